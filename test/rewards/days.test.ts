import { afterEach, expect, test } from "vitest";
import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import { Visit } from "../menu/visit";
import type { Offer } from "./offers/Offer";

/** Each file there brings what its feature offers. */
const files = import.meta.glob<Record<string, Offer>>("./offers/[a-z]*.ts", { eager: true, import: "default" });
const offers = Object.values(files).flatMap((file) => Object.entries(file));

let visit: Visit;
afterEach(() => visit.close());

/** The tickets of the side modes come without a tap. */
const COMING: readonly number[] = [Item.c_standOver, Item.c_goldPig];
/** What else the player has, as far as it can be counted. */
const purse = (): string =>
  visit.player.itemData_id
    .flatMap((id, i) => (COMING.includes(id) ? [] : [`${id}: ${visit.player.itemData_count[i]}`]))
    .join();

/** Takes everything that can be had, each thing twice. Returns what he got, and what he got once more. */
async function takeAll(): Promise<{ got: string[]; twice: string[] }> {
  const got: string[] = [];
  const twice: string[] = [];
  for (const [name, offer] of offers) {
    offer.earn?.(visit.player);
    for (const list of [got, twice]) {
      const before = purse();
      await offer.take(visit);
      if (purse() !== before) list.push(name);
    }
  }
  return { got, twice };
}

const named = (...kinds: Offer["again"][]): string[] =>
  offers.filter(([, { again }]) => kinds.includes(again)).map(([name]) => name);

const NOON = "2026-03-10T12:00:00";
const NIGHT = ["at midnight", "at midnight, for a week", "at midnight, for two"] as const;
const MORNING = ["at 04:00", "at 04:00, for two weeks"] as const;
const DAILY = [...NIGHT, ...MORNING] as const;

test.each([
  ["later on the day", [NOON, "2026-03-10T23:59:59"], []],
  ["at midnight", [NOON, "2026-03-11T00:00:00"], NIGHT],
  ["in the last second before 04:00", [NOON, "2026-03-11T03:59:59"], NIGHT],
  ["at 04:00", [NOON, "2026-03-11T04:00:00"], DAILY],
  ["at 04:00 after a night that lost an hour", ["2026-03-28T12:00:00", "2026-03-29T04:00:00"], DAILY],
  ["before 04:00 after a night that won one", ["2026-10-24T12:00:00", "2026-10-25T03:59:59"], NIGHT],
  ["after days without a visit", [NOON, "2026-03-14T12:00:00"], DAILY],
  [
    "in the last second of the week",
    [NOON, "2026-03-17T23:59:59"],
    ["at midnight", "at midnight, for two", ...MORNING],
  ],
  ["in the next week", [NOON, "2026-03-18T00:00:00"], ["at midnight", "at midnight, for two", ...MORNING, "next week"]],
  ["a year later", [NOON, "2027-03-10T12:00:00"], ["at midnight", "at 04:00", "next week"]],
  ["with the clock set back by hours", [NOON, "2026-03-10T03:00:00"], []],
  ["with the clock set back by a month", [NOON, "2026-02-10T12:00:00"], []],
  ["with the clock set back by days and right again", [NOON, "2026-03-07T09:00:00", "2026-03-10T12:10:00"], []],
  [
    "on the day after a clock was wrong for an hour",
    [NOON, "2026-02-10T23:00:00", "2026-02-10T23:59:00", "2026-03-10T12:59:00", "2026-03-11T04:00:00"],
    DAILY,
  ],
  [
    "on the day after a clock that ran a year ahead was set right",
    ["2027-03-10T12:00:00", "2026-03-10T12:10:00", "2026-03-10T23:59:59", "2026-03-11T04:00:00"],
    DAILY,
  ],
] as const)("%s comes again what should, and nothing before", async (_, [first, ...visits], kinds) => {
  for (const isClosed of [false, true]) {
    visit = await Visit.begin(undefined, { now: first, timeZone: "Europe/Berlin" });
    expect(await takeAll()).toEqual({ got: offers.map(([name]) => name), twice: [] });
    for (const time of visits) {
      const before = purse();
      await visit.game.step();
      visit.game.clock.set(time);
      if (isClosed) await visit.reload();
      expect(purse()).toBe(before);
      expect(await takeAll()).toEqual({ got: time === visits.at(-1) ? named(...kinds) : [], twice: [] });
    }
    visit.close();
  }
});
