import { Config_Kelm } from "../data/Config_Kelm";
import { LocalStorageUtils } from "../framework/storage/LocalStorageUtils";

const KEY = Config_Kelm.LOCALDATA_KEY;

/**
 * The stored text of the player's record. It never replaces a text that is kept nowhere else: neither one that could
 * not be read, nor one that another page of the game has stored in the meantime.
 */
export class SaveFile {
  /** Texts that could not be read and still have to be put aside. */
  private readonly unread = new Set<string>();
  /** What the storage held when this page last looked; undefined before it has. */
  private seen?: string | null;

  /** The stored texts, the preferred one first: a host that has files keeps one there and one in its storage. */
  read(): string[] {
    this.seen = LocalStorageUtils.localStorage_getItem(KEY);
    const texts = new Set([LocalStorageUtils.getItem(KEY), this.seen]);
    return [...texts].flatMap((text) => text || []);
  }

  /** Keeps a copy of a text under a key of its own; false when there is no room. */
  keep(text: string): boolean {
    return LocalStorageUtils.setItem(keyFor(text), text);
  }

  /** The same for a text that could not be read: until there is a copy, nothing takes its place. */
  putAside(text: string): void {
    if (!this.keep(text)) this.unread.add(text);
  }

  /** Another page of the game was opened after this one and has the record now. */
  get isTakenOver(): boolean {
    const stored = LocalStorageUtils.localStorage_getItem(KEY);
    return this.seen !== undefined && stored !== null && stored !== this.seen;
  }

  /** False when the text could not be stored; what was there before is then still there. */
  write(text: string): boolean {
    if (!this.keepUnread() && !this.moveUnread()) return false;
    const isStored = LocalStorageUtils.setItem(KEY, text);
    this.seen = LocalStorageUtils.localStorage_getItem(KEY);
    return isStored;
  }

  private keepUnread(): boolean {
    for (const text of this.unread) if (this.keep(text)) this.unread.delete(text);
    return this.unread.size === 0;
  }

  /** Where there is no room for a copy, the text itself makes some. */
  private moveUnread(): boolean {
    const text = LocalStorageUtils.localStorage_getItem(KEY);
    if (text === null || !this.unread.has(text)) return false;
    LocalStorageUtils.localStorage_removeItem(KEY);
    if (this.keepUnread()) return true;
    LocalStorageUtils.localStorage_setItem(KEY, text);
    return false;
  }
}

/** The first key that is free, or has this very text. */
function keyFor(text: string): string {
  for (let number = 1; ; number++) {
    const key = `${KEY}_unread${number}`;
    if ([null, "", text].includes(LocalStorageUtils.getItem(key))) return key;
  }
}
