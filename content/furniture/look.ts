/**
 * Draws furnished rooms, as on the screen: `npx tsx content/furniture/look.ts FILE bear garden`. The first has the
 * printed wall and boards, the next one panels and tiles, and so on.
 */
import { writeFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import { each, moved, toSvg } from '../art/svg';
import { type Form, type FormName, forms, type HangingName, hangings } from './forms';
import { floors, walls } from './papers';
import { pictureOf } from './pictures';
import { ROOM } from './room';
import { type RoomThemeName, roomThemes } from './themes';

/**
 * Renders a view of a furnished room for each theme, side by side, and writes them to one PNG.
 * Each view is a nested svg, filled from back to front: wall, floor, what hangs, then what stands.
 * The command line gives the output file first and the themes after it.
 */
const [file = 'rooms.png', ...named] = process.argv.slice(2);
const shown = (named.length ? named : Object.keys(roomThemes)) as RoomThemeName[];

const HUNG: readonly [HangingName, number, number][] = [
  ['window', 452, 500],
  ['clock', 250, 480],
  ['portrait', 650, 460],
  ['garland', 452, 290],
  ['shelf', 452, 620],
];
/**
 * Later pieces cover earlier ones, so the rug comes before the lamp and the sofa.
 */
const STANDING: readonly [FormName, number, number][] = [
  ['wardrobe', 260, 800],
  ['vanity', 640, 800],
  ['rug', 452, 880],
  ['lamp', 380, 810],
  ['sofa', 480, 890],
  ['teaTable', 330, 960],
  ['toy', 640, 950],
];

const WIDTH = 576;
const rooms = shown.map((theme, i) => {
  const look = roomThemes[theme];
  const wall = i % 2 ? walls.panelled : walls.printed;
  const floor = i % 2 ? floors.tiles : floors.boards;
  // x is the piece's middle and y the bottom of its picture. The margin of 10 lifts the foot, so
  // the wardrobe at 800 stands on 790.
  const place = (form: Form, x: number, y: number) => {
    const picture = pictureOf('', form, theme);
    return moved(x - picture.width / 2, y - picture.height, picture.draw());
  };
  // The viewBox cuts out the room's middle, from 164, 188 to 740, 1212.
  return (
    `<svg x="${i * WIDTH}" y="0" width="${WIDTH}" height="1024" viewBox="${(ROOM.width - WIDTH) / 2} ${(ROOM.height - 1024) / 2} ${WIDTH} 1024">` +
    wall(look) +
    moved(0, ROOM.ground, floor(look)) +
    each(HUNG, ([name, x, y]) => place(hangings[name], x, y)) +
    each(STANDING, ([name, x, y]) => place(forms[name], x, y)) +
    '</svg>'
  );
});
const svg = toSvg(shown.length * WIDTH, 1024, rooms.join(''));
writeFileSync(file, (await renderAsync(svg, { fitTo: { mode: 'width', value: 1560 } })).asPng());
