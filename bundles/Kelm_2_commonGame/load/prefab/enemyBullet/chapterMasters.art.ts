import { Fig } from "../../../../../art/hand/fig";
import type { Art } from "../../../../../art/hand/picture";
import { at, glow } from "../../../../../art/hand/strokes";
import { C } from "../../../../../art/hand/tokens";
import { inArena } from "../../../parts/arenaArt";

const SCALES = "#7f9fb0";

const carp = new Fig();
carp
  .p("M-62 -6L-104 -42L-96 -4L-106 34L-62 10Z", "#9fc3d4", { k: 5, s: SCALES })
  .p("M-16 -38Q6 -70 34 -62L30 -34Z", "#9fc3d4", { k: 4, s: SCALES })
  .p("M-70 2Q-30 -50 34 -44Q82 -36 100 2Q80 40 30 44Q-30 48 -70 2Z", "#d3e8f0", { k: 9, s: SCALES })
  .l("M-34 -14Q-24 2 -34 18M-12 -24Q0 2 -12 28M10 -28Q22 2 10 32", 4, SCALES)
  .l("M50 -32Q36 2 50 34", 5, SCALES)
  .f(carp.e(68, -12, 8), C.ink)
  .l("M84 16Q92 14 97 8", 4, C.ink)
  .l("M98 2Q126 -6 118 -30", 4, C.gold);

const RED = "#b9271f";

const sedan = new Fig();
sedan
  .p("M-190 34H190V48H-190Z", "#5a2f26", { k: 2 })
  .p("M-92 -66H92L86 78H-86Z", RED, { k: 10 })
  .p("M-38 -44H38V78H-38Z", "#2a1720", { k: 0 })
  .f(sedan.e(-12, -2, 7, 5) + sedan.e(12, -2, 7, 5), "#7affc8")
  .p("M-40 -46H-2Q-8 6 -34 30L-40 76ZM40 -46H2Q8 6 34 30L40 76Z", "#e0483a", { k: 4 })
  .l("M-66 -40V58M66 -40V58", 5, C.goldLight)
  .p("M-116 -62Q-70 -74 -52 -116H52Q70 -74 116 -62L100 -46H-100Z", "#d8352a", { k: 7 })
  .l("M-104 -56H104M-50 -112H50", 6, C.goldLight)
  .p("M-14 -116L0 -142L14 -116Z", C.goldLight, { k: 3 })
  .l("M-104 -46V-22M104 -46V-22", 5, C.gold);

const line = { out: 6, rim: 5, rimColor: "#ff7a3c" };

/** What the masters of the later chapters throw or call. */
const chapterMasters: Art = {
  pictures: {
    carp: {
      ...inArena(280, 280, glow(0, 0, 120, 100, "#ff4a22", 0.55) + at(0, 0, 1.05, carp.svg(line))),
      atlas: "boss_401",
    },
    sedan: {
      ...inArena(440, 340, glow(0, 0, 200, 150, "#43d6a0", 0.5) + at(0, 16, 1, sedan.svg(line))),
      atlas: "boss_402",
    },
  },
};

export default chapterMasters;
