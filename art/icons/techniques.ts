import { borrowed } from "../hand/borrowed";
import { at, dyed, glow, streak } from "../hand/strokes";
import { C } from "../hand/tokens";
import {
  arrow,
  BOLT,
  batFlying,
  blueHero,
  boneHand,
  chain,
  dragonHead,
  drawn,
  flower,
  headOf,
  leaf,
  palm,
  spikedBall,
  sword,
  taiji,
  thunderBall,
  toad,
  tube,
  wolfHead,
} from "./motifs";

/** What leaves two fingers that are held like a sword. */
const QI = "M-9 -62V-84M9 -67V-98";

/** Weapons and techniques of the hero. */
export const techniques: Record<number, string> = {
  201: drawn((f) => {
    f.p(f.e(0, 0, 42), "#f0b63a", { k: 0 })
      .p(f.e(0, 0, 26), "#7a2a1c", { k: 0 })
      .p(f.e(0, 0, 14), "#ffd35a", { k: 3 });
    for (let i = 0; i < 3; i++) f.at(0, 0, i * 120 + 30, () => f.at(40, 10, 0, () => sword(f), 0.94));
  }),
  202:
    glow(2, 0, 62, 62, "#69b4ff", 0.95) +
    drawn((f) => {
      f.at(26, 10, 14, () => f.p(BOLT, "#8fd4ff", { k: 3, s: "#3d86d8" }), 0.66);
      f.at(-12, 0, 0, () => f.p(BOLT, "#fff07a", { k: 5, s: "#f0a82a" }), 0.98);
    }),
  203:
    glow(22, -24, 42, 42, "#69c4ff", 1) +
    at(-8, 19, 0.88, streak(QI, "#2380cf", 11) + streak(QI, "#e8f8ff", 5), 26) +
    drawn((f) => {
      const skin = "#f8d5ab",
        sh = "#d79a70";
      f.at(
        -8,
        19,
        26,
        () => {
          f.p("M-18 -6V-45Q-9 -56 0 -45V-6Z", skin, { k: 4, s: sh });
          f.p("M0 -6V-50Q9 -61 18 -50V-6Z", skin, { k: 4, s: sh });
          f.p("M-24 -4Q-24 -13 -12 -13H16Q31 -13 31 2V16Q27 30 3 30Q-21 30 -24 12Z", skin, { k: 6, s: sh })
            .l("M19 -11V3", 3, "#a86a48")
            .p("M-25 8Q-22 0 -6 5L15 8Q22 14 13 19Q-8 23 -19 19Z", skin, { k: 3, s: sh })
            .p("M-20 25Q4 35 28 23L33 46Q4 58 -26 48Z", "#f4eedf", { k: 4 })
            .l("M-21 29Q4 39 29 27", 5, "#c8392a");
        },
        0.88,
      );
    }),
  204: drawn((f) => {
    for (const a of [-35, 35, 0])
      f.at(0, 66, a, () =>
        f.at(
          0,
          -48,
          0,
          () =>
            f
              .p("M-8.5 4V-50L0 -70L8.5 -50V4Z", "#eef8f8", { s: "#a6c3ca", k: 4 })
              .l("M0 0V-54", 2.4, "#6cc0e6")
              .p("M-15 2H15V11H-15Z", C.goldLight, { k: 2 })
              .p("M-5 11H5V27H-5Z", "#c8392a", { k: 2 }),
          a ? 0.94 : 1,
        ),
      );
  }),
  205: at(
    0,
    0,
    1,
    drawn((f) =>
      f.p("M-50 -40H46V40H-50Z", "#fbf1d8", { k: 5 }).p("M-58 -46H-46V46H-58ZM42 -46H54V46H42Z", "#a8402c", { k: 3 }),
    ) +
      at(
        -2,
        6,
        0.66,
        drawn((f) => dragonHead(f, "#f2b632", "#e2562f"), { out: 7 }),
      ),
  ),
  208: drawn((f) => {
    for (let i = 0; i < 11; i++)
      f.at(0, 0, i * 32.7, () => f.p("M-16 -30Q-12 -56 0 -60Q14 -54 16 -30Z", i % 2 ? "#c2571f" : "#da7a2a", { k: 4 }));
    f.p("M-34 -8C-34 -30 -16 -36 0 -36C16 -36 34 -30 34 -8C34 24 20 40 0 40C-20 40 -34 24 -34 -8Z", "#ffc45a", {
      k: 6,
      s: "#d98a2c",
    })
      .f(f.e(-15, -12, 5, 5.5), C.ink)
      .f(f.e(15, -12, 5, 5.5), C.ink)
      .l("M-25 -24L-8 -18M25 -24L8 -18", 5)
      .p("M-8 -6H8L0 4Z", "#5a2a1c", { k: 0 })
      .p("M-18 8Q0 2 18 8Q20 32 0 33Q-20 32 -18 8Z", "#8a1f18", { k: 0 })
      .f("M-14 9l5 10l5 -11ZM14 9l-5 10l-5 -11ZM-8 31l3 -7l4 8ZM8 31l-3 -7l-4 8Z", "#fff");
  }),
  209:
    at(0, 24, 1, `<ellipse cy="7" rx="58" ry="35" fill="${C.ink}"/><g transform="scale(1 .62)">${taiji(54)}</g>`) +
    drawn((f) => {
      f.at(0, -32, 180, () => sword(f, "#d9f6ff", C.goldLight, "#7fc4e6"), 0.86);
      for (const x of [-36, 36]) f.at(x, -24, 180, () => sword(f, "#d9f6ff", C.goldLight, "#7fc4e6"), 0.56);
    }),
  211:
    streak("M-58 16L-26 -14M-40 48L-6 18M-52 34L-34 18", "#a9dff4", 6) +
    drawn((f) =>
      f.at(4, -4, 45, () => {
        f.p("M0 -62C18 -40 18 -12 8 6H-8C-18 -12 -18 -40 0 -62Z", "#eef6f6", { k: 6, s: "#93adb6" })
          .l("M0 -50V2", 2.6, "#93adb6")
          .p("M-6 6H6V34H-6Z", "#6a4330", { k: 2 })
          .l("M-6 14H6M-6 22H6", 3, "#d9a24a")
          .p(f.e(0, 41, 8), C.gold, { k: 2 });
      }),
    ) +
    streak("M-28 30Q-40 34 -40 48M-28 32Q-30 46 -24 56", "#d8412c", 7),
  212: glow(0, 0, 60, 60, "#ffb04a", 0.9) + borrowed("phoenix-bird", 112),
  213: drawn((f) => {
    leaf(f, -24, -6, -52, 1.1, "#5fae52");
    leaf(f, 26, -8, 48, 1.1, "#3f9060");
    leaf(f, 2, -24, 0, 1.02, "#86c25a");
    flower(f, 0, 22, 1.08);
  }),
  214: thunderBall,
  215: drawn((f) => {
    f.p(
      "M-58 4C-50 -16 -48 -34 -34 -48C-34 -36 -28 -34 -22 -40C-18 -52 -8 -54 0 -62C0 -48 12 -46 18 -40C28 -36 34 -40 36 -50C50 -34 50 -16 58 4Z",
      "#ee5a26",
      { k: 5, s: "#b8321c" },
    )
      .p("M-56 6Q0 -46 56 6Q0 56 -56 6Z", "#fff3cf", { k: 0 })
      .p(f.e(0, 5, 22), "#f2a51f", { k: 5, s: "#c23b1c" })
      .f(f.e(0, 5, 9, 14), C.ink)
      .f(f.e(-7, -4, 5), "#fff");
  }),
  216: drawn((f) => {
    f.p(
      "M-18 44C-48 30 -46 -2 -20 -14C-6 -26 22 -40 56 -60C46 -44 44 -34 48 -28C40 -22 36 -14 42 -6C36 2 32 6 32 16C28 40 6 54 -18 44Z",
      "#ee6a2a",
      { k: 7, s: "#b8321c" },
    )
      .f("M-16 38C-36 26 -34 4 -12 -6C4 -12 18 -22 32 -34C24 -16 26 -4 22 10C18 34 0 44 -16 38Z", "#ffc23f")
      .p(f.e(-10, 16, 21), "#6a4038", { k: 6 })
      .f(f.e(-17, 8, 5, 4), "#a87058")
      .l("M-14 20l10 4M-4 10l6 8", 3.5, "#ff9a3c");
  }),
  217:
    glow(0, 0, 60, 60, "#6ab0ff", 0.9) +
    at(-28, 94, 0.82, headOf(blueHero)) +
    at(8, 107, 0.94, headOf(blueHero)) +
    at(
      -22,
      30,
      0.56,
      drawn((f) => f.p(BOLT, "#fff07a", { k: 4, s: "#f0a82a" }), { out: 8 }),
    ),
  218: glow(0, 0, 60, 60, "#8affb0", 0.8) + drawn((f) => boneHand(f)),
  219:
    glow(0, 0, 60, 60, "#a8ecff", 0.9) +
    at(
      2,
      4,
      0.8,
      drawn((f) => dragonHead(f, "#8fd8f4", "#3f7fd0", "#1f4a80"), { out: 7 }),
    ),
  220:
    chain([
      [-48, 44, -50, "#a19b8c"],
      [-34, 33, -40, "#c9c4b4"],
      [-20, 22, -30, "#a19b8c"],
    ]) + drawn((f) => f.at(16, -14, 0, () => spikedBall(f, 29, "#6a6672", "#e4dece"))),
  221:
    glow(0, 0, 60, 60, "#8fa4ff", 0.9) +
    drawn((f) => {
      f.p(
        "M-10 46C-44 50 -62 20 -54 -10C-50 -2 -46 -2 -42 -6C-46 -28 -36 -46 -20 -58C-20 -44 -12 -40 -4 -40L10 10Z",
        "#6a8cf0",
        { k: 5, s: "#3a4aa8" },
      );
      f.at(6, 8, 0, () => wolfHead(f, "#4a4f80", "#8affe0"), 0.92);
    }),
  222: glow(0, 0, 60, 56, "#a4e860", 0.9) + at(0, 44, 0.62, dyed(batFlying, `type="hueRotate" values="130"`)),
  223:
    glow(0, -6, 60, 60, "#ffd25a", 0.95) +
    drawn((f) => {
      f.p(
        "M-50 40C-66 8 -52 -22 -32 -40C-34 -24 -26 -20 -18 -26C-20 -44 -6 -56 8 -62C4 -50 12 -46 20 -44C32 -44 36 -52 38 -56C58 -36 64 8 46 40Z",
        "#f0862a",
        { k: 6, s: "#c2481c" },
      );
      f.at(0, 8, 0, () => palm(f, "#ffe08a", "#e0a23a"), 0.88);
    }),
  224:
    drawn((f) => f.at(0, 12, 0, () => toad(f, "#6aa84a"), 0.9)) +
    drawn((f) =>
      f
        .p("M0 -62C14 -44 18 -36 14 -26C8 -16 -8 -16 -14 -26C-18 -36 -14 -44 0 -62Z", "#5cc0f4", { k: 4 })
        .f(f.e(-5, -32, 3, 5), "#fff"),
    ),
  225:
    streak("M-56 -8Q-36 -30 -12 -34M-46 40Q-20 52 8 46", "#9fe0b8", 6) +
    drawn((f) =>
      f.at(0, 0, 45, () => {
        tube(f, "M-44 12Q-40 -30 0 -34Q40 -30 44 12", 9, "#3f9a6a");
        f.l("M-44 12L0 26L44 12", 3.4, "#f6ecd4");
        f.at(0, 0, 0, () => arrow(f, 0, -8, 0, 1.02, "#3f9a6a"));
      }),
    ),
};
