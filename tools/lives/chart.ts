import type { Story } from "./Life";
import { needOf, type Trials } from "./odds";
import { medianOf } from "./report";

const [WIDTH, HEIGHT, EDGE] = [960, 540, 48];
const INK = "#2b2622";
const HAD = "#365e41";
const NEEDED = "#a3372b";

/** Strength had, day by day, against the strength that each stage needs on the day of the arrival there. */
export function draw(stories: readonly Story[], trials: Trials): string {
  const longest = medianOf(stories, ({ days }) => days.length);
  const stays = longest?.stays ?? [];
  const needs = stays.flatMap(({ stage, day }) => {
    const known = trials[stage]?.trials;
    const ofDay = stays.filter((stay) => stay.day === day).map((stay) => stay.stage);
    const time = day - 1 + (ofDay.indexOf(stage) + 1) / ofDay.length;
    return known ? [{ stage, day: time, might: needOf(known) }] : [];
  });
  const mights = (longest?.days ?? []).map(({ might }, i) => ({ day: i + 1, might }));
  const all = [...mights, ...needs].map(({ might }) => might);
  const [least, most] = [Math.min(...all), Math.max(...all)];
  const x = (day: number): number => EDGE + ((WIDTH - 2 * EDGE) * day) / mights.length;
  const y = (might: number): number =>
    HEIGHT - EDGE - ((HEIGHT - 2 * EDGE) * Math.log(might / least)) / Math.log(most / least);
  const line = (points: readonly { day: number; might: number }[]): string =>
    points.map(({ day, might }) => `${x(day).toFixed(1)},${y(might).toFixed(1)}`).join(" ");
  const weeks = Array.from({ length: Math.ceil(mights.length / 7) }, (_, i) => 7 * i + 1);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" font-family="sans-serif" font-size="12">
<rect width="100%" height="100%" fill="#f4ecd8"/>
${weeks.map((day) => `<text x="${x(day)}" y="${HEIGHT - 16}" fill="${INK}">day ${day}</text>`).join("\n")}
<polyline points="${line(mights)}" fill="none" stroke="${HAD}" stroke-width="3"/>
<polyline points="${line(needs)}" fill="none" stroke="${NEEDED}" stroke-width="1.5"/>
${needs.map(({ stage, day, might }) => `<circle cx="${x(day)}" cy="${y(might)}" r="3" fill="${NEEDED}"/><text x="${x(day) + 5}" y="${y(might) + 14}" fill="${NEEDED}" font-size="9">${stage}</text>`).join("\n")}
<text x="${EDGE}" y="24" fill="${HAD}">strength had</text><text x="${EDGE + 100}" y="24" fill="${NEEDED}">strength with which two of three battles are won</text>
</svg>
`;
}
