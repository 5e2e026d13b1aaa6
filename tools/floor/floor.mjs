/** The oldest browsers that play the whole game, by the names that MDN gives them. */
const FLOOR = { webview_android: 98, safari_ios: 15.4, firefox: 104 };

/** The same for the builder, which says newer syntax and styles in older words. */
export const target = [`chrome${FLOOR.webview_android}`, `ios${FLOOR.safari_ios}`, `firefox${FLOOR.firefox}`];

/**
 * Those of these browsers that lack a thing; what MDN says nothing about counts as old.
 * @param {import("@mdn/browser-compat-data").Identifier | undefined} thing
 */
export function whoLacks(thing) {
  return Object.entries(FLOOR).flatMap(([browser, floor]) => {
    const times = [thing?.__compat?.support[browser] ?? []].flat();
    return times.length === 0 || times.some((time) => isThere(time, floor)) ? [] : [`${browser} ${floor}`];
  });
}

function isThere({ version_added, version_removed, flags, alternative_name, prefix = "-" }, floor) {
  // "≤79" is 79, and false and "preview" are no number
  const [added, removed] = [version_added, version_removed].map((version) =>
    Number.parseFloat(`${version}`.replace("≤", "")),
  );
  // a style's prefix is the builder's task
  return added <= floor && !(removed <= floor) && !flags && !alternative_name && prefix.startsWith("-");
}
