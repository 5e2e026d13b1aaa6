import type { Fig } from "../hand/fig";
import { dark } from "../hand/tokens";
import type { Joint, Part } from "./figure";
import type { Swing } from "./follow";

interface Ribbon {
  /** Joint it hangs on, and where on the figure it begins. */
  parent: string;
  x: number;
  y: number;
  /** Direction of each link at rest in degrees: 180 backward, −90 down. */
  links: readonly number[];
  /** Length of a link. */
  length: number;
  /** Widths at the joints; the last one is the end's. */
  widths: readonly number[];
  color: string;
  /** "forked" is cut in two, "point" runs out. */
  end: "forked" | "point";
  /** Colour of the last link. */
  tip?: string;
  swing?: Partial<Swing>;
}

const round = (value: number): number => Math.round(value * 10) / 10;

/** From its joint at 0, 0 backwards. The round beginning fills the gap when the link before it turns. */
function link(fig: Fig, length: number, near: number, far: number, color: string): void {
  const [r, q] = [near / 2, far / 2].map(round) as [number, number];
  fig.p(`M0 ${-r}L${-length} ${-q}V${q}L0 ${r}A${r} ${r} 0 0 0 0 ${-r}Z`, color, {
    k: 0,
    w: 0,
  });
}

function forkedEnd(fig: Fig, length: number, near: number, far: number, color: string): void {
  const [r, q] = [near / 2, far / 2].map(round) as [number, number];
  const cut = `L${-length - 5} ${-q - 3}Q${-length} ${-q * 0.4} ${round(-length + q * 1.3)} 0L${-length + 1} ${q + 4}`;
  fig.p(
    `M0 ${-r}Q${-length * 0.5} ${-r} ${-length * 0.8} ${-q}${cut}Q${-length * 0.4} ${r} 0 ${r}A${r} ${r} 0 0 0 0 ${-r}Z`,
    color,
    {
      k: 0,
      w: 0,
    },
  );
}

function pointedEnd(fig: Fig, length: number, near: number, color: string): void {
  const r = round(near / 2);
  fig.p(
    `M0 ${-r}Q${-length * 0.7} ${-r} ${-length} ${r * 0.3}Q${-length * 0.5} ${r} 0 ${r}A${r} ${r} 0 0 0 0 ${-r}Z`,
    color,
    {
      k: 0,
      w: 0,
    },
  );
}

/** A scarf, a tail or long hair: a chain of links that looks like one piece however it bends. */
export function ribbon(name: string, look: Ribbon): { joints: Record<string, Joint>; parts: Part[] } {
  const { parent, links, length, widths, color, end, swing } = look;
  const joints: Record<string, Joint> = {};
  const parts: Part[] = [];
  let { x, y } = look;
  links.forEach((to, i) => {
    const joint = `${name}${i + 1}`;
    joints[joint] = {
      parent: i === 0 ? parent : `${name}${i}`,
      x,
      y,
      swings: {
        to,
        length: length * 2.4,
        stiffness: 80 - i * 10,
        damping: 7,
        hold: i === 0 ? 0.4 : 0.85,
        flutter: 4 + i * 2,
        lag: i * 0.17,
        ...swing,
      },
    };
    const near = widths[i] as number;
    const far = widths[i + 1] as number;
    const isEnd = i === links.length - 1;
    const shade = near * 0.3;
    const tint = isEnd ? (look.tip ?? color) : color;
    const draw = (fig: Fig): void => {
      if (!isEnd) link(fig, length, near, far, color);
      else if (end === "forked") forkedEnd(fig, length, near, far, tint);
      else pointedEnd(fig, length, near, tint);
      const reach = isEnd ? length * 0.6 : length;
      fig.l(
        `M0 ${round(near / 2 - shade / 2)}L${-reach} ${round((isEnd ? near * 0.8 : far) / 2 - shade / 2)}`,
        shade,
        dark(tint, 0.3),
      );
    };
    // The end lies lowest, so that each link covers the joint of the next.
    parts.unshift({ name: joint, joint, draw: (fig) => fig.at(0, 0, 180 - to, draw) });
    x += Math.cos((to * Math.PI) / 180) * length;
    y -= Math.sin((to * Math.PI) / 180) * length;
  });
  return { joints, parts };
}
