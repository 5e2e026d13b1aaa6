import { type Component, input, KEY_UP } from "#engine";

/** Keys that help to try a game out, for as long as this part of it lives. Players have none of them. */
export function allowCheats(owner: Component, cheats: Readonly<Record<string, () => void>>): void {
  if (!import.meta.env.DEV) return;
  input.on(KEY_UP, (code: string) => cheats[code]?.(), owner);
  owner.undoLater(() => input.offTarget(owner));
}
