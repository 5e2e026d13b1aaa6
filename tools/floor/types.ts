import { readdirSync, readFileSync } from "node:fs";
import data, { type Identifier } from "@mdn/browser-compat-data/forLegacyNode";
import { writeWhole } from "../files";
import { whoLacks } from "./floor.mjs";

// The compiler's own description of browsers, in which whatever the oldest ones lack may be undefined: so it names each
// place that uses such a thing without a look whether it is there.

const COMPILER = `node_modules/@typescript/typescript-${process.platform}-${process.arch}/lib`;

const inside = (thing: Identifier | undefined, name: string): Identifier | undefined =>
  thing && Object.hasOwn(thing, name) ? thing[name] : undefined;

/** Things by the page that tells of them, which the compiler's description names as well. */
const pages = new Map<string, Identifier>();
function collect(thing: Identifier): void {
  const page = thing.__compat?.mdn_url;
  if (page && !pages.has(page)) pages.set(page, thing);
  for (const name of Object.keys(thing)) if (name !== "__compat") collect(thing[name] as Identifier);
}
collect(data.api);
collect(data.css);

const builtins = data.javascript["builtins"] as Identifier;
const find = (name: string): Identifier | undefined =>
  inside(builtins, name) ?? inside(builtins["Intl"], name) ?? inside(data.api, name);

function markNewer(description: string): string {
  let owner = "";
  let page = "";
  const mark = (line: string): string => {
    page = /\[MDN Reference\]\((.*?)\)/.exec(line)?.[1]?.replace(/\w+WorkerGlobalScope/, "Window") ?? page;
    if (/^\s*(\/?\*|\/\/|$)/.test(line)) return line;
    const told = pages.get(page);
    page = "";

    const [, opened] = /\binterface (?:Readonly)?(\w+?)(?:Constructor|Object)?\b/.exec(line) ?? [];
    owner = opened ?? owner;
    const [, global] = /^\s*(?:declare )?(?:var|const|function) (\w+)/.exec(line) ?? [];
    if (global && whoLacks(told ?? find(global)).length > 0)
      return line.replace(/function (\w+)(.*\)): (.*);/, "var $1: ($2 => $3);").replace(": ", ": undefined | ");
    const [, member] = /^\s+(?:readonly |get )?(\w+)[(<:]/.exec(line) ?? [];
    // whoever has found the owner has its members
    if (opened || global || !member || whoLacks(find(owner)).length > 0) return line;
    const family = /\dArray$/.test(owner) ? "TypedArray" : owner;
    const thing = told ?? inside(find(owner), member) ?? inside(find(family), member);
    return whoLacks(thing).length > 0
      ? line.replace(/get (\w+)\(\)/, "readonly $1").replace(/^\s+(readonly )?\w+/, "$&?")
      : line;
  };
  return description.split("\n").map(mark).join("\n");
}

for (const file of readdirSync(COMPILER))
  if (/^lib\.(es|dom|decorators)/.test(file))
    writeWhole(`built/browser/${file}`, markNewer(readFileSync(`${COMPILER}/${file}`, "utf8")));
