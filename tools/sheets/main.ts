import { checkSheets } from "./check";
import { readSheets } from "./folder";

/** Whoever writes a sheet reads what is wrong with it; only a fault of the tools shows where it lies. */
const say = (error: Error): unknown[] => [error.constructor === Error ? error.message : error];

const problems = await import("./write").then(() => checkSheets(readSheets()), say);
for (const problem of problems) console.error(problem);
if (problems.length > 0) process.exitCode = 1;
