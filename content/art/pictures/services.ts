/** The pictures of the channel's services: "res/ui/pnl_chn". */
import { palette, tones } from '../../kit/theme/color';
import { candy } from '../candy';
import { glyphs } from '../glyphs';
import { letters, words } from '../letters';
import { edged, flower, pale, rich } from '../motifs';
import type { Picture } from '../picture';
import { findGuides } from '../services/findSteps';
import { ownTile } from '../services/pieces';
import { postcards } from '../services/postcards';
import { at, box, clipped, contour, line, moved } from '../svg';

const FOLDER = 'res/ui/pnl_chn';
const { pink, mint } = tones;

/** The game's own icon, shown until the channel has sent another. */
const ownIcon: Picture = { path: `${FOLDER}/game_icon.png`, width: 64, height: 64, draw: () => ownTile(32, 31, 56) };

/** The frame of the strips with other games. */
const strip: Picture = {
  path: `${FOLDER}/more_game_banner_bg.png`,
  width: 100,
  height: 115,
  grid: [40, 30, 40, 30],
  draw: () =>
    [
      box(1.5, 1.5, 97, 112, 22, { fill: pale(pink), ...edged(pink, 2.5) }),
      box(6, 6, 88, 103, 18, { fill: palette.paperShade, stroke: palette.white, 'stroke-width': 2.5 }),
      flower(10, 10, 20, 10),
      flower(90, 105, 20, 40),
    ].join(''),
};

const cellShape = (look = {}) => box(1.5, 1.5, 87, 119, 20, look);

/** The card behind one game of a strip. The whole card is the button, and a square icon does not cover its bottom. */
const cell: Picture = {
  path: `${FOLDER}/game_cell.png`,
  width: 90,
  height: 122,
  draw: () =>
    [
      cellShape({ fill: palette.white }),
      clipped(cellShape(), box(0, 90, 90, 32, 0, { fill: rich(pink) })),
      words('去玩', 36, 113, 22, palette.white, 'middle'),
      at(69, 105, 0.45, 0, glyphs.play(palette.white)),
      cellShape(contour(pink.main, 2.5)),
    ].join(''),
};

/** The mark of a reward that was taken. */
const rewarded: Picture = {
  path: `${FOLDER}/rewarded.png`,
  width: 200,
  height: 70,
  draw: () =>
    [
      candy(6, 8, 54, 56, 27, mint, { foot: 4 }),
      moved(33, 34, line('M-12,0 L-4,9 L12,-9', palette.white, 7)),
      letters('已领取', 130, 48, 38, mint),
    ].join(''),
};

export default [ownIcon, strip, cell, rewarded, ...postcards, ...findGuides];
