interface Box {
  width: number;
  height: number;
}

export interface Sheet<T> extends Box {
  places: { box: T; x: number; y: number }[];
}

/** The largest texture that every phone can hold. */
const MOST = 2048;
const STEP = 16;

/** Which boxes to lay first: none of these is the best for all. */
const ORDERS: ((a: Box, b: Box) => number)[] = [
  (a, b) => b.height - a.height || b.width - a.width,
  (a, b) => Math.max(b.width, b.height) - Math.max(a.width, a.height),
];

/** Lays boxes on as few and as small sheets as it can. */
export function layOut<T extends Box>(boxes: readonly T[]): Sheet<T>[] {
  const sheets: Sheet<T>[] = [];
  let rest = [...boxes];
  while (rest.length > 0) {
    const best = fullest(rest);
    const done = new Set(best.places.map(({ box }) => box));
    if (done.size === 0) throw new Error(`a picture is larger than ${MOST} px`);
    rest = rest.filter((box) => !done.has(box));
    sheets.push(best);
  }
  return sheets;
}

function fullest<T extends Box>(boxes: readonly T[]): Sheet<T> {
  const widest = Math.max(...boxes.map(({ width }) => width));
  let best: Sheet<T> = { width: 0, height: 0, places: [] };
  for (const order of ORDERS) {
    const sorted = [...boxes].sort(order);
    for (let width = MOST; width >= Math.min(MOST, widest); width -= STEP) {
      const sheet = fill(sorted, width);
      const isFuller =
        sheet.places.length - best.places.length || best.width * best.height - sheet.width * sheet.height;
      if (isFuller > 0) best = sheet;
    }
  }
  return best;
}

/** Puts one box after the other where its top comes lowest on the outline of those before it. */
function fill<T extends Box>(boxes: readonly T[], width: number): Sheet<T> {
  const sheet: Sheet<T> = { width: 0, height: 0, places: [] };
  let outline = [{ x: 0, y: 0, width }];
  for (const box of boxes) {
    let best = { x: 0, y: MOST };
    outline.forEach(({ x }, i) => {
      if (x + box.width > width) return;
      let y = 0;
      for (let k = i; k < outline.length; k++) {
        const piece = outline[k] as (typeof outline)[number];
        if (piece.x >= x + box.width) break;
        y = Math.max(y, piece.y);
      }
      if (y < best.y) best = { x, y };
    });
    if (best.y + box.height > MOST) continue;
    const end = best.x + box.width;
    outline = [
      ...outline.filter((piece) => piece.x < best.x),
      { x: best.x, y: best.y + box.height, width: box.width },
      ...outline
        .filter((piece) => piece.x + piece.width > end)
        .map((piece) => {
          const x = Math.max(piece.x, end);
          return { ...piece, x, width: piece.x + piece.width - x };
        }),
    ];
    sheet.places.push({ box, ...best });
    sheet.width = Math.max(sheet.width, end);
    sheet.height = Math.max(sheet.height, best.y + box.height);
  }
  return sheet;
}
