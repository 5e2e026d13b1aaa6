import { stageReport } from "./battle/report";
import { checkSheets } from "./check";
import { readSheets, writeSheet } from "./folder";
import { ruledSheets } from "./sheets";

for (const [path, sheet] of Object.entries(ruledSheets)) writeSheet(path, sheet);

const only = process.argv[2];
console.log(stageReport(only));

const problems = checkSheets(readSheets());
for (const problem of problems) console.error(problem);
if (problems.length > 0) process.exitCode = 1;
