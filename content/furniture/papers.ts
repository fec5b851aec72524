/** Walls and floors: two of each for every theme. They are paler than the things in front of them. */
import { staggered } from '../art/arranged';
import { softShadow } from '../art/motifs';
import type { Picture } from '../art/picture';
import { stripes } from '../art/scenes/furniture';
import { box, contour, down, each, filled, group, oval, path, round, times } from '../art/svg';
import { mix } from '../kit/theme/color';
import { ROOM } from './room';
import type { RoomTheme } from './themes';

const { width: WIDTH, ground: WALL } = ROOM;
const FLOOR = ROOM.height - WALL;

const lightOnWall = oval(WIDTH / 2, 330, 400, 340, { fill: round(['#fff/.6', '#fff/0']) });

const skirting = ({ wall }: RoomTheme, height: number) =>
  box(0, WALL - height, WIDTH, height, 0, { fill: down('#ffffff', wall.light, wall.deep) }) +
  path(`M0,${WALL - height} H${WIDTH}`, { stroke: wall.deep, 'stroke-width': 3 }) +
  box(0, WALL - height + 8, WIDTH, 3, 0, { fill: '#fff' });

/**
 * Paper with the theme's sign all over. The signs have mixed colours, because the renderer fails on a translucent group
 * outside a cut-out.
 */
export function printed(theme: RoomTheme): string {
  const { wall, cloth, trim } = theme;
  return (
    filled(WIDTH, WALL, down(wall.main, wall.light, wall.main)) +
    staggered(0, 28.5, 92, 57, 11, 11, (x, y, index) =>
      index % 2
        ? theme.print(x, y, 30, mix(wall.light, cloth.main, 0.36))
        : theme.print(x, y, 18, mix(wall.light, trim.main, 0.3)),
    ) +
    lightOnWall +
    skirting(theme, 42)
  );
}

/** Stripes above panels, with a border between them. */
function panelled(theme: RoomTheme): string {
  const { wall, cloth, trim } = theme;
  const rail = WALL - 170;
  const panel = WIDTH / 8;
  return (
    filled(WIDTH, rail, down(wall.deep, wall.main, wall.light)) +
    stripes(66, rail, { fill: '#ffffff', 'fill-opacity': 0.5 }, WIDTH) +
    times(14, (i) =>
      times(6, (row) =>
        theme.print(i * 66 + 16.5, 60 + row * 104 + (i % 2) * 52, 16, mix(wall.light, cloth.main, 0.5)),
      ),
    ) +
    lightOnWall +
    box(0, rail, WIDTH, WALL - rail, 0, { fill: down('#ffffff', wall.light, wall.main) }) +
    times(
      8,
      (i) =>
        box(i * panel + 12, rail + 34, panel - 24, 118, 12, {
          fill: down(wall.light, '#ffffff'),
          stroke: wall.deep,
          'stroke-width': 3,
        }) + theme.print((i + 0.5) * panel, rail + 93, 34, mix('#ffffff', i % 2 ? trim.main : cloth.main, 0.55)),
    ) +
    times(23, (i) => oval(i * 41 + 1, rail + 12, 20.5, 15, { fill: i % 2 ? cloth.light : trim.light })) +
    box(0, rail - 6, WIDTH, 17, 0, { fill: down('#ffffff', wall.main), stroke: wall.deep, 'stroke-width': 2 }) +
    skirting(theme, 34)
  );
}

/** The shadow of the wall, and light in the middle. */
const lightOnFloor = (line: string) =>
  oval(WIDTH / 2, 230, 420, 170, { fill: round(['#fff/.42', '#fff/0']) }) +
  filled(WIDTH, 26, down(`${line}/.3`, `${line}/0`));
/** A line on the floor that runs towards the player, by its place at the wall. */
const toFront = (x: number, y: number) => WIDTH / 2 + (x - WIDTH / 2) * (1 + y / 480);
/** Where the rows of the floor start: they get larger towards the viewer. */
const rowsOf = (first: number, growth: number) => {
  const rows = [0];
  for (let depth = first; rows.at(-1)! < FLOOR; depth *= growth) rows.push(rows.at(-1)! + depth);
  return rows;
};

export function boarded(theme: RoomTheme): string {
  const { wood, wall } = theme;
  const boards = Array.from({ length: 15 }, (_, i) => (i * WIDTH) / 14);
  return (
    filled(WIDTH, FLOOR, wood.main) +
    each(boards.slice(1), (x, i) => {
      const from = boards[i]!;
      const shade = [wood.light, wood.main, wall.deep][(i * 2) % 3];
      return path(`M${from},0 H${x} L${toFront(x, FLOOR)},${FLOOR} H${toFront(from, FLOOR)}Z`, {
        fill: shade,
        'fill-opacity': 0.55,
        stroke: wood.deep,
        'stroke-width': 2,
      });
    }) +
    each(boards.slice(1), (x, i) =>
      each(rowsOf(70 + (i % 3) * 34, 1.35).slice(1), (y) =>
        path(`M${toFront(boards[i]!, y)},${y} H${toFront(x, y)}`, { stroke: wood.deep, 'stroke-width': 2 }),
      ),
    ) +
    lightOnFloor(wood.line)
  );
}

function tiledFloor(theme: RoomTheme): string {
  const { cloth, wall, trim } = theme;
  const rows = rowsOf(44, 1.22);
  const columns = 12;
  const place = (column: number, y: number) => toFront((column * WIDTH) / columns, y);
  return (
    filled(WIDTH, FLOOR, wall.light) +
    each(rows.slice(1), (bottom, row) => {
      const top = rows[row]!;
      const middle = (top + bottom) / 2;
      return times(columns, (column) => {
        const isDark = (row + column) % 2 === 1;
        const tile = path(
          `M${place(column, top)},${top} H${place(column + 1, top)} L${place(column + 1, bottom)},${bottom} H${place(column, bottom)}Z`,
          { fill: isDark ? cloth.light : '#ffffff', stroke: wall.deep, 'stroke-width': 2 },
        );
        const size = (bottom - top) * 0.62;
        const sign = group(
          { transform: `translate(${place(column + 0.5, middle)} ${middle}) scale(1 0.62)` },
          theme.print(0, 0, size, mix('#ffffff', isDark ? cloth.light : trim.light, 0.5)),
        );
        return tile + sign;
      });
    }) +
    lightOnFloor(cloth.line)
  );
}

/** Each is drawn from 0, 0, and is as wide as the room. */
export const walls = { printed, panelled } as const;
export const floors = { boards: boarded, tiles: tiledFloor } as const;
export const PAPER_SIZE = {
  wall: { width: WIDTH, height: WALL },
  floor: { width: WIDTH, height: FLOOR },
} as const;

/** The icon of a paper: a square piece of it, which looks like a sticker. */
export function sampleOf(
  path: string,
  size: number,
  paper: () => string,
  [x, y, width]: readonly [number, number, number],
): Picture {
  const edge = size * 0.12;
  const inside = size - 2 * edge;
  return {
    path,
    width: size,
    height: size,
    draw: () =>
      box(edge - 4, edge, inside + 8, inside + 8, 10, softShadow(0.4, 2)) +
      box(edge - 4, edge - 4, inside + 8, inside + 8, 10, { fill: '#fff' }) +
      `<svg x="${edge}" y="${edge}" width="${inside}" height="${inside}" viewBox="${x} ${y} ${width} ${width}">${paper()}</svg>` +
      box(edge, edge, inside, inside, 5, contour('#8e3f78', 2)),
  };
}
