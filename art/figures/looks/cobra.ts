import type { Fig } from "../../hand/fig";
import { dark } from "../../hand/tokens";
import { serpent } from "../serpents";

const SKIN = "#6d7c36";
const BELLY = "#e4b762";
const MARK = "#be371f";

const head =
  (isOpen: boolean) =>
  (fig: Fig): void => {
    if (isOpen) {
      fig
        .p("M-4 4L32 14Q34 26 22 26Q2 24 -10 14Z", BELLY, { k: 2 })
        .f("M0 -2L36 4L26 18L2 14Z", "#8b1d13")
        .f("M26 2l2 12l5 -11ZM14 0l2 10l4 -9Z", "#fff");
    } else fig.l("M38 6q8 2 12 8M38 6q10 -2 14 1", 2.8, "#ed4933");
    fig
      .p("M-24 -2C-24 -20 -6 -26 12 -22Q34 -18 44 -2Q46 8 34 10Q8 14 -10 10Q-22 8 -24 -2Z", SKIN, { k: 5 })
      .l("M40 5Q24 8 8 4", 2.6, dark(SKIN, 0.6))
      .f("M6 -13L26 -7Q22 3 11 0Z", "#f8cc5a")
      .f("M16 -10l3.5 0l0 8l-3.5 1Z", "#2a2320")
      .l("M1 -17L28 -8", 4.6, dark(SKIN, 0.7))
      .f(fig.e(38, -3, 1.7), dark(SKIN, 0.6));
  };

/** Hood up, swaying before it bites. */
export const cobra = serpent({
  scale: 1.2,
  skin: SKIN,
  tip: MARK,
  neck: (fig) =>
    fig
      .p(
        "M-18 6C-22 -14 -18 -24 -10 -32C-44 -38 -58 -70 -34 -96C-20 -110 20 -116 34 -104C62 -92 64 -48 26 -32C18 -22 20 -8 18 8Q0 16 -18 6Z",
        SKIN,
        { k: 7 },
      )
      .f("M2 10C0 -12 0 -26 8 -38C-10 -58 -4 -92 18 -98C46 -92 48 -54 24 -36C16 -24 18 -6 16 8Z", BELLY)
      .l("M4 -6L16 -7M4 -20L17 -21M8 -35L24 -36M2 -51L38 -51M0 -67L42 -67", 2.4, dark(BELLY, 0.4))
      .f("M-38 -62C-40 -80 -28 -92 -18 -92C-24 -80 -22 -66 -14 -54C-26 -50 -36 -54 -38 -62Z", MARK)
      .f(fig.e(-25, -72, 5, 7), "#f8cc5a"),
  head: { calm: head(false), bite: head(true) },
});
