import { C, dark } from "./tokens";

type Matrix = readonly [number, number, number, number, number, number];

interface PartOptions {
  /** How far the shade at the lower right reaches. */
  k?: number;
  /** Colour of the shade. */
  s?: string;
  /** Width of the inner line; 0 for none, where two parts are to look like one. */
  w?: number;
  /** No line at all, inside or out. */
  glow?: boolean;
}
interface Part extends PartOptions {
  kind: "part";
  d: string;
  fill: string;
  m: Matrix;
}
interface Patch {
  kind: "patch";
  d: string;
  fill: string;
  alpha: number;
  m: Matrix;
}
interface Line {
  kind: "line";
  d: string;
  width: number;
  color: string;
  alpha: number;
  m: Matrix;
}

export interface FigStyle {
  /** Width of the line round the whole. */
  out?: number;
  /** A pale or coloured line round that, for whoever must be seen first. */
  rim?: number;
  rimColor?: string;
  /** White over everything, from 0 to 1: the moment of a hit. */
  flash?: number;
  ink?: string;
  inner?: number;
}

const times = (a: Matrix, b: Matrix): Matrix => [
  a[0] * b[0] + a[2] * b[1],
  a[1] * b[0] + a[3] * b[1],
  a[0] * b[2] + a[2] * b[3],
  a[1] * b[2] + a[3] * b[3],
  a[0] * b[4] + a[2] * b[5] + a[4],
  a[1] * b[4] + a[3] * b[5] + a[5],
];
const round = (value: number): number => Math.round(value * 1000) / 1000;

let lastId = 0;
/** An id that no other drawing of this run uses. */
export const uid = (prefix = "i"): string => `${prefix}${++lastId}`;

/**
 * A figure as a list of parts. Drawn in two passes it gets one thick line round the whole and thin lines inside.
 * The methods have short names because a figure is hundreds of calls: `p` a part, `f` a flat patch, `l` a line.
 */
export class Fig {
  readonly items: (Part | Patch | Line)[] = [];
  m: Matrix = [1, 0, 0, 1, 0, 0];

  /** Draws what `draw` adds moved, turned and scaled. */
  at(x: number, y: number, degrees: number, draw: (fig: Fig) => void, sx = 1, sy = sx): this {
    const old = this.m;
    const cos = Math.cos((degrees * Math.PI) / 180);
    const sin = Math.sin((degrees * Math.PI) / 180);
    this.m = times(old, [cos * sx, sin * sx, -sin * sy, cos * sy, x, y]);
    draw(this);
    this.m = old;
    return this;
  }

  /** A part with an outline and a shade. */
  p(d: string, fill: string, options: PartOptions = {}): this {
    this.items.push({ kind: "part", d, fill, m: this.m, ...options });
    return this;
  }

  /** A plain patch of colour. */
  f(d: string, fill: string, alpha = 1): this {
    this.items.push({ kind: "patch", d, fill, alpha, m: this.m });
    return this;
  }

  l(d: string, width = 2.5, color: string = C.ink, alpha = 1): this {
    this.items.push({ kind: "line", d, width, color, alpha, m: this.m });
    return this;
  }

  /** Adds all that another drawing shows. */
  add({ items }: Fig): this {
    for (const item of items) this.items.push({ ...item, m: times(this.m, item.m) });
    return this;
  }

  /** The path of an ellipse. */
  e(cx: number, cy: number, rx: number, ry = rx): string {
    return `M${cx - rx} ${cy}a${rx} ${ry} 0 1 0 ${rx * 2} 0a${rx} ${ry} 0 1 0 ${-rx * 2} 0Z`;
  }

  /** The turn of the parts that are being added, in degrees. */
  get turn(): number {
    return (Math.atan2(this.m[1], this.m[0]) * 180) / Math.PI;
  }

  svg(style: FigStyle = {}): string {
    const { out = 5, rim = 0, flash = 0, ink = C.ink, inner = 2.6 } = style;
    const body = this.items.map((item) => (item.kind === "part" ? shaded(item, ink, inner) : flat(item))).join("");
    return [
      rim ? this.ring("rim", style) : "",
      out ? this.ring("ink", style) : "",
      body,
      flash ? `<g fill="#fff" opacity="${flash}">${this.outlines}</g>` : "",
    ].join("");
  }

  /** The line round the whole alone, or the pale one round that; both are filled, and belong behind everything. */
  ring(which: "ink" | "rim", { out = 5, rim = 0, rimColor = "#fff8e6", ink = C.ink }: FigStyle = {}): string {
    const color = which === "rim" ? rimColor : ink;
    const width = (which === "rim" ? out + rim : out) * 2;
    const { outlines } = this;
    if (!outlines) return "";
    return `<g fill="${color}" stroke="${color}" stroke-width="${width}" stroke-linejoin="round">${outlines}</g>`;
  }

  private get outlines(): string {
    const outlined = this.items.filter((item): item is Part => item.kind === "part" && !item.glow);
    return outlined.map((part) => `<path d="${part.d}" ${place(part)}/>`).join("");
  }
}

const place = ({ m }: { m: Matrix }): string => `transform="matrix(${m.map(round).join(" ")})"`;

function flat(item: Patch | Line): string {
  if (item.kind === "patch") return `<path d="${item.d}" ${place(item)} fill="${item.fill}" opacity="${item.alpha}"/>`;
  return `<path d="${item.d}" ${place(item)} fill="none" stroke="${item.color}" stroke-width="${item.width}" stroke-linecap="round" stroke-linejoin="round" opacity="${item.alpha}"/>`;
}

/** The light comes from the upper left of the picture, whatever the part's own turn. */
function shaded(part: Part, ink: string, inner: number): string {
  const { m, d, fill, k = 5 } = part;
  const clip = uid("c");
  const det = m[0] * m[3] - m[1] * m[2];
  const dx = round((-k * m[3] + k * 1.2 * m[2]) / det);
  const dy = round((k * m[1] - k * 1.2 * m[0]) / det);
  const lit = k ? `<path d="${d}" fill="${fill}" transform="translate(${dx} ${dy})"/>` : "";
  const shade = k ? (part.s ?? dark(fill)) : fill;
  const line =
    part.glow || part.w === 0
      ? ""
      : `<path d="${d}" fill="none" stroke="${ink}" stroke-width="${part.w ?? inner}" stroke-linejoin="round"/>`;
  return `<g ${place(part)}><clipPath id="${clip}"><path d="${d}"/></clipPath><g clip-path="url(#${clip})"><path d="${d}" fill="${shade}"/>${lit}</g>${line}</g>`;
}
