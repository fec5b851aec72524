/** The two doors of the detectives: puzzles in the open air, and cases at night. */
import { type PlaythingName, pictureOf } from '../../houses/playthings/all';
import { outdoors } from '../../houses/rooms';
import { tones } from '../../kit/theme/color';
import { drawPortrait, type Recipe } from '../../people/person';
import { emoji } from '../items/emoji';
import { stuck } from '../items/sticker';
import { star4 } from '../motifs';
import { standing } from '../picture';
import { at, box, clipped, disc, down, filled, oval, path, round, times } from '../svg';

export const DOOR = { width: 520, height: 290 };
const { width, height } = DOOR;
const SHAPE = box(0, 0, width, height, 24);
const { gold, lilac } = tones;

const thing = (name: PlaythingName, x: number, y: number, size: number, look = 0) =>
  standing(pictureOf(name, 'candy', look), x, y, size);
const glass = emoji('magnifying-glass-tilted-left', { grey: 335 });

export const plainDoor = () =>
  clipped(
    SHAPE,
    outdoors(width, height, 150),
    thing('tree', 446, 196, 0.9),
    thing('lamp', 60, 190, 0.8, 1),
    thing('chest', 250, 212, 1.05, 1),
    thing('teddy', 366, 236, 1.1),
    thing('plant', 150, 224, 0.9, 1),
    stuck(glass, 336, 92, 95, 12),
    star4(120, 60, 34, gold.light),
    star4(392, 52, 26),
  );

// biome-ignore format: one child a line
const CHILDREN = {
  girl: { kind: 'girl', hair: ['twintails', 'mint'], eyes: ['round', 'green'], outfit: ['coat', 'mint', 'gold'], wears: ['beret'] },
  boy: { kind: 'boy', hair: ['neat', 'midnight'], eyes: ['bright', 'blue'], outfit: ['blazer', 'navy', 'gold'], wears: ['glasses'] },
  friend: { kind: 'girl', hair: ['wavy', 'pink'], eyes: ['round', 'rose'], outfit: ['coat', 'lilac', 'pink'], wears: ['beret', 'glasses'] },
} satisfies Record<string, Recipe>;

export const caseDoor = () =>
  clipped(
    SHAPE,
    filled(width, height, down('#3f3298', '#6a4cc4', '#b07be0')),
    times(46, (i) => star4((i * 113) % width, (i * 47) % 200, 5 + (i % 5) * 3, '#fff', 0.3 + (i % 4) * 0.16)),
    disc(420, 64, 38, { fill: round(['#fffbe6', gold.light]) }),
    oval(260, 170, 240, 150, { fill: round([`${gold.light}/.55`, `${gold.light}/0`]) }),
    at(112, 160, 1.85, 0, drawPortrait(CHILDREN.girl, 'glad')),
    at(260, 150, 2.05, 0, drawPortrait(CHILDREN.boy, 'winking')),
    at(408, 160, 1.85, 0, drawPortrait(CHILDREN.friend, 'glad')),
    // A hedge at night.
    path(`M0,${height} V232 ${'q26,-22 52,0 '.repeat(10)} V${height}Z`, { fill: down('#5f46bd', '#43308f') }),
    times(12, (i) => star4(20 + i * 44, 256 + (i % 3) * 10, 14, i % 2 ? gold.light : lilac.light, 0.8)),
    stuck(glass, 188, 232, 86, 8),
    star4(60, 60, 30, gold.light),
    star4(270, 34, 22, lilac.light),
  );
