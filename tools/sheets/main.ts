import { wordsOf } from "../wordsOf";
import { checkSheets } from "./check";
import { readSheets } from "./folder";

const problems = await import("./write").then(
  () => checkSheets(readSheets()),
  (error) => [wordsOf(error)],
);
for (const problem of problems) console.error(problem);
if (problems.length > 0) process.exitCode = 1;
