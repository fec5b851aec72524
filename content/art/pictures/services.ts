/** The pictures of the channel's services: "res/ui/pnl_chn". */
import { color, tones } from '../../kit/theme/color';
import { candy } from '../candy';
import { letters } from '../letters';
import { flower } from '../motifs';
import type { Picture } from '../picture';
import { findGuides } from '../services/findSteps';
import { ownTile, words } from '../services/pieces';
import { postcards } from '../services/postcards';
import { at, box, down, group, path } from '../svg';

const FOLDER = 'res/ui/pnl_chn';
const { pink, lilac, mint } = tones;

/** The game's own icon shows until the channel has sent another. */
const ownIcon: Picture = { path: `${FOLDER}/game_icon.png`, width: 64, height: 64, draw: () => ownTile(32, 31, 56) };

/** The frame of the strips with other games. */
const strip: Picture = {
  path: `${FOLDER}/more_game_banner_bg.png`,
  width: 100,
  height: 115,
  grid: [40, 30, 40, 30],
  draw: () =>
    [
      box(1.5, 1.5, 97, 112, 22, { fill: down(pink.light, pink.main), stroke: pink.line, 'stroke-width': 2.5 }),
      box(6, 6, 88, 103, 18, { fill: color.paperShade, stroke: color.white, 'stroke-width': 2.5 }),
      flower(10, 10, 20, 10),
      flower(90, 105, 20, 40),
    ].join(''),
};

/** The card behind one game of a strip. A square icon leaves its button free. */
const cell: Picture = {
  path: `${FOLDER}/game_cell.png`,
  width: 90,
  height: 122,
  draw: () =>
    [
      box(1.5, 1.5, 87, 119, 20, { fill: color.white, stroke: lilac.light, 'stroke-width': 3 }),
      candy(8, 88, 74, 28, 14, pink, { foot: 3, lights: false, shadow: false }),
      group(
        { stroke: pink.line, 'stroke-width': 4, 'stroke-linejoin': 'round', 'paint-order': 'stroke' },
        words('去玩', 45, 108, 21, color.white, 'middle'),
      ),
    ].join(''),
};

/** The mark of a reward that has been taken. */
const rewarded: Picture = {
  path: `${FOLDER}/rewarded.png`,
  width: 200,
  height: 70,
  draw: () =>
    [
      candy(6, 8, 54, 56, 27, mint, { foot: 4 }),
      at(
        33,
        34,
        1,
        0,
        path('M-12,0 L-4,9 L12,-9', {
          fill: 'none',
          stroke: color.white,
          'stroke-width': 7,
          'stroke-linecap': 'round',
          'stroke-linejoin': 'round',
        }),
      ),
      letters('已领取', 130, 48, 38, mint),
    ].join(''),
};

export default [ownIcon, strip, cell, rewarded, ...postcards, ...findGuides];
