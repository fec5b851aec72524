/**
 * The shelf with the six blind boxes. The game finds the tapped box by the marks "col1" and "col2": they are between
 * the columns, at the foot of the top row.
 */
import type { Point, Triple } from '../../src/tables/types';
import { heart, star4 } from '../art/motifs';
import { down, filled, oval, round, times } from '../art/svg';
import { modelOf } from '../models/file/model';
import { type Look, type Piece, placed } from './build/piece';
import type { Room } from './build/room';
import { ball, board, globe, rectangle, roundBox } from './build/shapes';
import type { Things } from './build/things';
import { blindBox } from './props/presents';

const COLUMN = 0.41;
const ROWS = [0.74, 0.22];
const FRONT = 0.1;

const white: Look = { paint: '#fffaff' };
const pink: Look = { paint: '#ffc4dc' };
const gold: Look = { paint: '#ffe3a0', glow: 0.7 };

const WIDTH = 1.32;
const back = (w: number, h: number) =>
  filled(w, h, down('#8f73e6', '#a98bf0', '#c8a8f4')) +
  times(40, (i) => star4(((i * 37) % 100) * w * 0.01, ((i * 61) % 100) * h * 0.01, 3 + (i % 4) * 2, '#fff', 0.55)) +
  times(3, (i) =>
    oval(w / 2 + (i - 1) * COLUMN * 100, h * 0.5, 22, h * 0.6, { fill: round(['#fff/.35', '#ffe9fb/.16', '#fff/0']) }),
  );

/** A board with a hem of scallops and a row of lamps. */
const shelf = (y: number): Piece[] => [
  ...placed({ y: y - 0.05, z: 0.02 }, roundBox(white, [WIDTH, 0.05, 0.42], 0.02, { back: null })),
  ...Array.from({ length: 15 }, (_, i) => (i - 7) * 0.087).map((x) =>
    placed({ x, y: y - 0.055, z: 0.21 }, ball(pink, 0.044, 0.042, 0.016, 12)),
  ),
  ...Array.from({ length: 8 }, (_, i) => (i - 3.5) * 0.17).map((x) =>
    placed({ x, y: y - 0.025, z: 0.235 }, globe({ ...gold, isGhost: true }, 0.013, 8)),
  ),
];
const roof = (w: number, h: number) =>
  filled(w, h, down('#ffd9ea', '#ffb7d5')) + heart(w / 2, h * 0.46, h * 0.56, { fill: '#fff' });

/** A low arch over the middle of the roof. */
const gable = Array.from({ length: 25 }, (_, i): Point => {
  const angle = (i / 24) * Math.PI;
  return [Math.cos(angle) * 0.3, Math.sin(angle) * 0.16];
});

const pieces: Piece[] = [
  placed({ z: -0.16, y: 0.16 }, rectangle({ paint: back }, WIDTH - 0.06, 1.06)),
  ...ROWS.flatMap(shelf),
  ...[-1, 1].flatMap((side) =>
    placed({ x: side * (WIDTH / 2 - 0.02), y: 0.14 }, roundBox(white, [0.06, 1.1, 0.36], 0.02, { back: null })),
  ),
  ...placed({ y: 1.2 }, roundBox(pink, [WIDTH + 0.04, 0.08, 0.4], 0.03, { back: null })),
  placed({ y: 1.25, z: 0.16 }, board({ paint: roof, detail: 1.3 }, gable)),
];

const columns = [-COLUMN, 0, COLUMN];
const places = ROWS.flatMap((y) => columns.map((x): Triple => [x, y, FRONT]));

export const things: Things = {
  model: modelOf({ name: 'manghe', meshes: [{ name: 'present', slots: blindBox() }] }),
  at: Object.fromEntries(places.map((place, index) => [`manghe${index}`, place])),
};

export default {
  name: 'manghe',
  light: {
    mainStrength: 0.45,
    reach: 0.4,
    shades: ['#7c5cd2', '#b195e9', '#ecd6fa', '#ffffff'],
    lamps: [{ at: [0, 0.9, 0.5], color: '#ffdaa1', reach: 0.5, strength: 0.08 }],
  },
  parts: [{ node: 'shelf', pieces, picture: 'res/texture/room/boxes.webp', size: 1024, material: 'unlit' }],
  cameras: { MainCamera: { from: [0, 1, 5], to: [0, 1, 0], fieldOfView: 30 } },
  places: {
    col1: [-COLUMN / 2, ROWS[0]! - 0.03, FRONT],
    col2: [COLUMN / 2, ROWS[0]! - 0.03, FRONT],
    label: [0, -0.07, FRONT],
    destPos: [0, 0.83, 1.5],
  },
} satisfies Room;
