import { relative } from "node:path";
import { whoLacks } from "./floor.mjs";

/** Styles that a browser may lack without a loss, and why. One between `@supports` is fine as well. */
const unmissed = {
  "overscroll-behavior": "the page has nothing to scroll",
  resize: "no phone lets a field be resized",
};

/**
 * Stops a build that holds what the oldest browsers don't know, where the compiler doesn't see it.
 * @returns {import("vite").Plugin}
 */
export function floorGuard() {
  return {
    name: "floor-guard",
    apply: (_, { command, isSsrBuild }) => command === "build" && !isSsrBuild,
    generateBundle: {
      order: "post",
      async handler(_, bundle) {
        const files = Object.entries(bundle).flatMap(([name, { modules = {}, source }]) => [
          ...Object.entries(modules).map(([id, { code }]) => [relative(".", id), code ?? ""]),
          ...(/\.(html|css)$/.test(name) ? [[name, `${source}`]] : []),
        ]);
        const problems = await findNewer(files);
        if (problems.length > 0) this.error(problems.join("\n"));
      },
    },
  };
}

/**
 * Names newer styles, a lookbehind, which makes a whole script unreadable, and in scripts that aren't the game's own, such
 * as those of packages and of the page itself, newer functions too.
 * @param {[name: string, text: string][]} files
 * @returns {Promise<string[]>}
 */
export async function findNewer(files) {
  const { default: data } = await import("@mdn/browser-compat-data/forLegacyNode");
  const [stylesIn, callsIn] = [styleReader(data.css), callReader(data)];
  const { lookbehind_assertion } = data.javascript.regular_expressions;
  const isOwn = (name) => /^(src|bundles|art|built)\b/.test(name);
  const foreign = files.flatMap(([name, text]) => (isOwn(name) ? [] : text)).join("\n");

  const problems = files.flatMap(([name, text]) =>
    [
      ...(text.match(/\(\?<[=!][^)]*\)/g) ?? []).map((found) => [found, lookbehind_assertion]),
      ...stylesIn(name.endsWith(".css") ? `<style>${text}</style>` : text),
      ...(isOwn(name) ? [] : callsIn(text, foreign)),
    ].flatMap(([found, thing]) => {
      const browsers = whoLacks(thing);
      return browsers.length > 0 ? `${name}: "${found}" is unknown to ${browsers.join(" and ")}` : [];
    }),
  );
  return [...new Set(problems)];
}

/** Finds what the styles in a file say: rules, selectors, properties, and the words, functions and units of their values. */
function styleReader({ properties, selectors, types, "at-rules": rules }) {
  const words = new Map();
  const learn = (part) => {
    for (const [name, inner] of Object.entries(part)) {
      if (name === "__compat") continue;
      // "<code>oklch()</code>", or "<code>dvh</code>, <code>dvw</code> units"
      const text = inner.__compat?.description ?? "";
      for (const [, word, bracket] of text.matchAll(/<code>([-\w]+)(\(?)\)?<\/code>/g))
        if (bracket || /\bunits?\b/.test(text)) words.set(word + bracket, inner);
      learn(inner);
    }
  };
  learn(types);
  const signs = { "@": rules, "(": rules.media, ":": selectors, "::": selectors };

  return (file) => {
    const styles = [...file.matchAll(/<style>(.*?)<\/style>|cssText \+?= (["'`])(.*?)\2/gs)];
    const text = styles
      .map(([, whole, , line]) => `${whole ?? line};`)
      .join("")
      .replace(/url\([^)]*\)|"[^"]*"/g, "")
      .replace(/@supports[^{]*\{([^{}]*\{[^{}]*\})*[^{}]*\}/g, "");
    const heads = [...text.matchAll(/[^{};]+(?=\{)/g)].flatMap(([head]) => [...head.matchAll(/(@|::?|\()([-\w]+)/g)]);
    const lines = [...text.matchAll(/([-\w]+):([^{};]+)(?=[;}])/g)].filter(
      ([, property]) => !(property in unmissed || /^-[a-z]/.test(property)),
    );
    return [
      ...heads.map(([head, sign, name]) => [head, signs[sign][name]]),
      ...lines.flatMap(([line, property, value]) => [
        [line, properties[property]],
        ...(value.match(/[-a-z]+\(?/gi) ?? []).map((word) => [line, words.get(word) ?? properties[property]?.[word]]),
      ]),
    ];
  };
}

/** Finds things by name: "Object.groupBy", or a newer one that nothing older has too and that no script makes itself. */
function callReader({ api, javascript }) {
  const things = { ...api, ...javascript.builtins };
  const parts = Object.entries(things).flatMap(([name, thing]) => [[name, thing], ...Object.entries(thing)]);
  const newer = new Map(parts.filter(([, part]) => whoLacks(part).length > 0));
  for (const [name, part] of parts) if (whoLacks(part).length === 0) newer.delete(name.replace("_static", ""));
  const isMade = (name, scripts) => RegExp(`(?<!\\.|new )\\b${name}\\b|\\.${name} ?=[^=]`).test(scripts);

  return (script, all) =>
    [...script.matchAll(/(?:(\w*)\.|\bnew )(\w+)\b(?!\?\.)/g)].map(([use, owner, name]) => {
      const own = things[owner]?.[`${name}_static`] ?? things[owner]?.[name];
      return [use, own ?? (newer.has(name) && !isMade(name, all) ? newer.get(name) : undefined)];
    });
}
