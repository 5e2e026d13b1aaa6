import type { Art } from "../../../../art/hand/picture";

/** A soft spot of light: white in the middle, then the colour, then nothing. */
const glow = (id: string, color: string, core = 0.9, edge = 0.35): string =>
  `<radialGradient id="${id}"><stop offset="0" stop-color="#fff8e0" stop-opacity="${core}"/>` +
  `<stop offset=".45" stop-color="${color}" stop-opacity="${edge}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`;

const centred = (width: number, height: number, svg: string) => ({
  width,
  height,
  left: -width / 2,
  top: -height / 2,
  density: 0.7,
  svg,
});

/** Half of the largest part of the arena that any phone shows. */
const VIEW = { x: 1400, y: 2200 };
/** From the hero outwards; phones are narrow, so it gets dark sooner to the sides. Each place dyes it. */
const dusk =
  `<radialGradient id="d" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="1800" gradientTransform="scale(.78 1)"><stop offset=".16" stop-color="#fff" stop-opacity="0"/>` +
  `<stop offset=".42" stop-color="#fff" stop-opacity=".2"/><stop offset="1" stop-color="#fff" stop-opacity=".6"/></radialGradient>` +
  `<path d="M${-VIEW.x} ${-VIEW.y}H${VIEW.x}V${VIEW.y}H${-VIEW.x}Z" fill="url(#d)"/>`;

/** Four corners round somebody. */
const corners = [0, 90, 180, 270]
  .map((turn) => `<path d="M-122 -66V-98Q-122 -122 -98 -122H-66" transform="rotate(${turn})"/>`)
  .join("");
const framed = ["#fff0dc", "#e8301c"]
  .map(
    (color, i) =>
      `<g fill="none" stroke="${color}" stroke-width="${24 - 11 * i}" stroke-linecap="round">${corners}</g>`,
  )
  .join("");

/** What shines around the hero, and the dark that is left to the edges of the screen. */
const effects: Art = {
  atlas: "battle",
  pictures: {
    dusk: { ...centred(2 * VIEW.x, 2 * VIEW.y, dusk), density: 0.05 },
    light: {
      ...centred(900, 700, `${glow("l", "#fff1b8", 0.6, 0.26)}<ellipse rx="450" ry="350" fill="url(#l)"/>`),
      density: 0.25,
    },
    ring: centred(
      360,
      140,
      `<ellipse rx="168" ry="58" fill="none" stroke="#fff6d0" stroke-width="12"/><ellipse rx="168" ry="58" fill="none" stroke="#f2b63c" stroke-width="5"/><ellipse rx="138" ry="44" fill="none" stroke="#ffe9a8" stroke-opacity=".7" stroke-width="4" stroke-dasharray="26 14"/>`,
    ),
    // A blow has come from the right.
    gash: centred(
      110,
      260,
      `<path d="M-26 -124Q34 -66 34 0T-26 124Q2 66 2 26L-42 0L2 -26Q2 -66 -26 -124Z" fill="#e8301c" stroke="#fff0dc" stroke-width="7" stroke-linejoin="round"/><path d="M-16 -104Q26 -58 26 0T-16 104" fill="none" stroke="#7c1208" stroke-width="6" stroke-linecap="round" opacity=".6"/>`,
    ),
    culprit: centred(280, 280, framed),
    pillar: {
      width: 320,
      height: 620,
      density: 0.4,
      svg:
        `<linearGradient id="p" x1="0" y1="1" x2="0" y2="0"><stop stop-color="#ffb52e" stop-opacity=".95"/><stop offset=".45" stop-color="#ffc94a" stop-opacity=".6"/><stop offset="1" stop-color="#ffd76a" stop-opacity="0"/></linearGradient>` +
        `<linearGradient id="w" x1="0" y1="1" x2="0" y2="0"><stop stop-color="#fffbe6"/><stop offset="1" stop-color="#fffbe6" stop-opacity="0"/></linearGradient>` +
        `<path d="M20 584Q160 640 300 584L286 0H34Z" fill="url(#p)"/>` +
        `<path d="M20 584L34 60L44 590ZM300 584L286 60L276 590ZM78 598L86 150L98 602ZM242 598L234 150L222 602ZM128 606L142 0H178L192 606Z" fill="url(#w)"/>`,
    },
    spark: centred(
      92,
      92,
      `${glow("s", "#f2a52c", 0.9, 0.6)}<circle r="45" fill="url(#s)"/><path d="M0 -42L8 -8L42 0L8 8L0 42L-8 8L-42 0L-8 -8Z" fill="#fffbe8" stroke="#e0921f" stroke-width="4" stroke-linejoin="round"/>`,
    ),
    leaf: centred(
      88,
      88,
      `${glow("g", "#3fb878", 0.7, 0.6)}<circle r="43" fill="url(#g)"/><path d="M-8 -27H8V-8H27V8H8V27H-8V8H-27V-8H-8Z" fill="#e9fff0" stroke="#1f7a50" stroke-width="6" stroke-linejoin="round"/>`,
    ),
    shield: centred(
      300,
      340,
      `<radialGradient id="b" cy=".45"><stop offset=".55" stop-color="#ffe08a" stop-opacity=".06"/><stop offset=".95" stop-color="#f2b63c" stop-opacity=".38"/><stop offset="1" stop-color="#ffe08a" stop-opacity=".5"/></radialGradient><path d="M-124 128C-98 96 -112 -28 -92 -84Q-66 -152 0 -154Q66 -152 92 -84C112 -28 98 96 124 128Q0 168 -124 128Z" fill="url(#b)" stroke="#c9862a" stroke-width="5" stroke-linejoin="round"/><path d="M-106 88Q0 122 106 88M-101 60Q0 92 101 60M-97 -62Q0 -38 97 -62" fill="none" stroke="#fff3c4" stroke-opacity=".75" stroke-width="4"/><path d="M-14 -156Q-14 -168 0 -168Q14 -168 14 -156" fill="none" stroke="#c9862a" stroke-width="6"/><path d="M-74 -78Q-58 -122 -26 -132" fill="none" stroke="#fffdf2" stroke-width="9" stroke-linecap="round"/>`,
    ),
  },
};

export default effects;
