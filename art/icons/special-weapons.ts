import { hero } from "../figures/looks/hero";
import { at, dyed, glow, starPath } from "../hand/strokes";
import { C } from "../hand/tokens";
import { drawn, posed } from "./motifs";

const self = posed(hero, "idle", 0, { out: 5.5, inner: 3.4, rim: 3 });
const shade = dyed(self, `type="matrix" values=".3 .35 .1 0 .1 .3 .4 .1 0 .2 .2 .3 .2 0 .4 0 0 0 1 0"`);

/** Weapons that are carried besides the techniques. */
export const specialWeapons: Record<number, string> = {
  401:
    glow(0, 0, 62, 62, "#7fe8c0", 0.95) +
    drawn((f) =>
      f.at(-6, 14, 38, () =>
        f
          .p(
            "M-8 6C-14 -18 -18 -40 -22 -56L-8 -58Q0 -76 26 -84C30 -72 28 -64 24 -58L32 -54L23 -44L30 -38L20 -28L25 -21L14 -12L10 6Z",
            "#aef0d4",
            { k: 7, s: "#3f9a80" },
          )
          .l("M0 0C-4 -22 -4 -44 8 -64", 3.6, "#fff")
          .p("M-22 6Q0 -4 22 6L18 18Q0 10 -18 18Z", "#f2b632", { k: 3 })
          .p("M-5 16H6V40H-5Z", "#3a2f4a", { k: 2 })
          .p(f.e(0, 46, 8), "#f2b632", { k: 2 }),
      ),
    ),
  402: drawn((f) => {
    f.p(starPath(10, 60, 38), "#ff9a3c", { k: 4, s: "#e2452c" });
    f.at(-2, 4, -12, () =>
      f
        .p("M-6 -22L10 -52L24 -18Z", "#5a8cb0", { k: 4 })
        .p("M-46 6C-30 -24 10 -32 40 -14L58 -30L54 4L60 26L40 14C16 34 -22 34 -46 6Z", "#6aa0c8", {
          k: 7,
          s: "#3a6088",
        })
        .f("M-44 8C-20 18 10 20 38 12C14 32 -22 32 -44 8Z", "#eef6fa")
        .f(f.e(-20, -4, 4.4, 5.4), C.ink)
        .l("M-28 -13L-14 -9", 4.4)
        .f("M-38 10l5 8l5 -6l5 8l5 -7l4 7l5 -8Z", "#c8392a")
        .l("M8 -6Q4 2 8 10M18 -6Q14 2 18 10", 3, "#2f4f6a"),
    );
  }),
  403: `<circle r="55" fill="#f2b632" stroke="${C.ink}" stroke-width="11"/><clipPath id="selves"><circle r="54"/></clipPath><g clip-path="url(#selves)">${[
    glow(0, -10, 60, 60, "#fff6cf", 1),
    at(-36, 52, 0.54, shade),
    at(32, 52, 0.54, shade),
    at(-4, 84, 0.6, self),
  ].join("")}</g>`,
};
