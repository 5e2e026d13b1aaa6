import { newRemarks } from "./battle/remarks";
import { stageReport } from "./battle/report";
import { chapterStages, eventStages } from "./battle/stages";
import { writeSheet } from "./folder";
import { ruledSheets } from "./sheets";

for (const [path, sheet] of Object.entries(ruledSheets)) writeSheet(path, sheet);
console.log(stageReport(process.argv[2]));
for (const remark of newRemarks([...chapterStages, ...eventStages])) console.log(`New: ${remark}`);
