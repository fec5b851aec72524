/** Paints the charts of a room, including the light. */
import sharp, { type Sharp } from 'sharp';
import { filled } from '../../art/svg';
import { type Chart as AnyChart, MARGIN } from '../../models/file/charts';
import { beyondEdges, drawn } from '../../models/file/pictures';
import { clamp } from '../../models/shape/numbers';
import { cross, type Vector3, v } from '../../models/shape/vectors';
import type { Light } from './light';
import type { Piece } from './piece';

type Chart = AnyChart<Piece>;

/** Light changes slowly, so one measurement serves this many pixels each way. */
const STEP = 6;

/** The ground between the charts: as pale as they are, because small versions of the picture mix both. */
const GROUND = Buffer.from([246, 228, 238, 0]);

interface Grid {
  readonly columns: number;
  readonly rows: number;
  readonly values: readonly Vector3[];
}

export async function paint(charts: readonly Chart[], size: number, light: Light): Promise<Sharp> {
  const picture = Buffer.alloc(size * size * 4, GROUND);
  const colors = await Promise.all(charts.map(colorOf));
  for (const [number, chart] of charts.entries()) {
    const { x: left, y: top, width, height, piece } = chart;
    const own = colors[number]!;
    const lit = lightOn(chart, light, number);
    for (let y = -MARGIN; y < height + MARGIN; y++) {
      for (let x = -MARGIN; x < width + MARGIN; x++) {
        const column = clamp(x, 0, width - 1);
        const row = clamp(y, 0, height - 1);
        const from = (row * width + column) * 4;
        const to = ((top + y) * size + left + x) * 4;
        const factor = between(lit, column / (width - 1), row / (height - 1));
        picture[to] = Math.min(255, own[from]! * factor.x);
        picture[to + 1] = Math.min(255, own[from + 1]! * factor.y);
        picture[to + 2] = Math.min(255, own[from + 2]! * factor.z);
        picture[to + 3] = piece.see ? own[from + 3]! : 255;
      }
    }
  }
  return sharp(picture, { raw: { width: size, height: size, channels: 4 } });
}

async function colorOf({ piece, width, height }: Chart): Promise<Buffer> {
  const w = piece.width * 100;
  const h = piece.height * 100;
  const { paint } = piece;
  const body = typeof paint === 'string' ? filled(w, h, paint) : paint(w, h);
  const image = (await drawn({ width: w, height: h, pixels: width, body })).resize(width, height, { fit: 'fill' });
  return (await beyondEdges(image)).data;
}

function lightOn({ piece, width, height }: Chart, light: Light, number: number): Grid {
  const { glow = 0 } = piece;
  const pointsAlong = (pixels: number) => Math.max(3, Math.round(pixels / STEP) + 1);
  const columns = pointsAlong(width);
  const rows = pointsAlong(height);
  const white = v(1, 1, 1);
  const values = Array.from({ length: columns * rows }, (_, i) => {
    if (glow === 1) return white;
    const column = i % columns;
    const row = Math.floor(i / columns);
    const [place, normal] = surfaceAt(piece, column / (columns - 1), row / (rows - 1));
    return light.at(place, normal, (column * 7 + row * 13 + number) * 0.618).lerp(white, glow);
  });
  return calm({ columns, rows, values });
}

/** A point of a piece's surface, and the direction in which it faces. */
function surfaceAt({ at, isTurned }: Piece, x: number, y: number): [Vector3, Vector3] {
  const NEAR = 0.004;
  const u = clamp(x, 2 * NEAR, 1 - 2 * NEAR);
  const w = clamp(y, 2 * NEAR, 1 - 2 * NEAR);
  const right = at(u + NEAR, w).sub(at(u - NEAR, w));
  const down = at(u, w + NEAR).sub(at(u, w - NEAR));
  const normal = cross(down, right).normalize();
  return [at(x, y), isTurned ? normal.negate() : normal];
}

/** Removes the noise from the light. */
function calm({ columns, rows, values }: Grid): Grid {
  const softened = values.map((_, i) => {
    const column = i % columns;
    const row = Math.floor(i / columns);
    const sum = v(0, 0, 0);
    let shares = 0;
    for (const [right, down] of NEIGHBOURS) {
      const x = column + right;
      const y = row + down;
      if (x < 0 || x >= columns || y < 0 || y >= rows) continue;
      const share = (2 - Math.abs(right)) * (2 - Math.abs(down));
      sum.addScaledVector(values[y * columns + x]!, share);
      shares += share;
    }
    return sum.divideScalar(shares);
  });
  return { columns, rows, values: softened };
}
const NEIGHBOURS = [-1, 0, 1].flatMap((down) => [-1, 0, 1].map((right) => [right, down] as const));

/** The light between the points of the grid. This is called for every pixel. */
function between({ columns, rows, values }: Grid, x: number, y: number): Vector3 {
  const column = x * (columns - 1);
  const row = y * (rows - 1);
  const i = Math.min(Math.floor(column), columns - 2);
  const j = Math.min(Math.floor(row), rows - 2);
  const above = j * columns + i;
  const below = (j + 1) * columns + i;
  const upper = values[above]!.clone().lerp(values[above + 1]!, column - i);
  const lower = values[below]!.clone().lerp(values[below + 1]!, column - i);
  return upper.lerp(lower, row - j);
}
