import type { SkeletonSource } from "#engine";
import { borrowed } from "../../../../../art/hand/borrowed";
import type { Art, Picture } from "../../../../../art/hand/picture";
import { glow } from "../../../../../art/hand/strokes";
import { centred } from "../../../../../art/strikes/picture";

/** Rises; its fire is behind it. */
const bird = (light: string, hue: number): Picture => ({
  ...centred(
    [
      glow(0, 30, 170, 190, light, 0.9),
      `<path d="M-34 20C-64 110 -30 150 -44 214C-10 170 -8 130 0 96C8 130 10 170 44 214C30 150 64 110 34 20Z" fill="${light}" opacity=".85"/>`,
      `<path d="M-14 30C-24 100 -6 130 0 176C6 130 24 100 14 30Z" fill="#fff6cf"/>`,
      borrowed("phoenix-bird", 250, { hue }),
    ].join(""),
    350,
    440,
  ),
  density: 0.5,
});

const figure = (picture: string): SkeletonSource => ({
  width: 0,
  height: 0,
  bones: [{ name: "bird" }],
  slots: [{ name: "bird", bone: "bird", frame: picture }],
  clips: {
    animation: {
      length: 0.4,
      loop: true,
      bones: {
        bird: {
          scaleX: [
            [0, 1],
            [0.16, 0.72, "quadOut"],
            [0.4, 1, "quadIn"],
          ],
          scaleY: [
            [0, 1],
            [0.16, 1.08],
            [0.4, 1],
          ],
        },
      },
    },
  },
});

const tongues = Array.from({ length: 6 }, (_, i) => {
  const y = 40 + i * 76;
  const side = i % 2 ? 1 : -1;
  return `<path d="M0 ${y + 44}C${-52 * side} ${y + 30} ${-46 * side} ${y - 12} ${-16 * side} ${y - 46}C${-8 * side} ${y - 18} ${30 * side} ${y - 14} ${34 * side} ${y + 12}C${34 * side} ${y + 34} ${16 * side} ${y + 44} 0 ${y + 44}Z" fill="#ff9a2e" stroke="#fffbe6" stroke-width="5"/><path d="M0 ${y + 34}C${-20 * side} ${y + 24} ${-18 * side} ${y + 4} ${-4 * side} ${y - 10}C${2 * side} ${y + 4} ${16 * side} ${y + 8} 0 ${y + 34}Z" fill="#fff0a0"/>`;
});

const phoenix: Art = {
  atlas: "phoenix",
  pictures: {
    phoenix_bird: bird("#ff9a3c", 0),
    phoenix_birdGreat: bird("#ff5a7a", 300),
    phoenix_fire: {
      svg: glow(0, 231, 78, 240, "#ff6a2a", 0.9, 0.7) + tongues.join(""),
      left: -80,
      width: 160,
      height: 462,
      density: 0.4,
    },
  },
  skeletons: { phoenix: figure("phoenix_bird"), super_phoenix: figure("phoenix_birdGreat") },
};

export default phoenix;
