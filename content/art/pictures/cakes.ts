/** The cake game: its two skies, the board on which cakes come, and a sweet for each level. */
import { drawCake } from '../../cakes/cakeFigure';
import { chocolateCake } from '../../cakes/looks';
import { tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { edged, rimmed } from '../motifs';
import type { Picture } from '../picture';
import { CAKE_SKY, cakeDay, cakeNight, cakeStall, cakeStand, STALL } from '../scenes/cakeLand';
import { box, disc, moved } from '../svg';

const BOARD = { width: 320, height: 60 };
const SWEETS = [
  'cupcake',
  'cookie',
  'doughnut',
  'pancakes',
  'pie',
  'custard',
  'shortcake',
  'soft-ice-cream',
  'birthday-cake',
  'candy',
  'lollipop',
];

export default [
  /** Empty: effects are drawn on it. */
  { path: 'res/alpha_0.png', width: 4, height: 4, draw: () => '' },
  { path: 'res/ui/cakes/day.jpg', ...CAKE_SKY, draw: cakeDay, isSoft: true },
  { path: 'res/ui/cakes/night.jpg', ...CAKE_SKY, draw: cakeNight, isSoft: true },
  { path: 'res/ui/cakes/stall.png', width: STALL.width, height: STALL.height, draw: cakeStall },
  { path: 'res/ui/cakes/stand.png', width: 116, height: 40, draw: cakeStand },
  {
    path: 'res/ui/pnl_doufu_game/bangzi.png',
    ...BOARD,
    draw: () =>
      box(8, 16, 304, 26, 13, rimmed(tones.gold, 3)) +
      box(26, 21, 268, 6, 3, { fill: '#fff', opacity: 0.6 }) +
      disc(292, 29, 7, { fill: tones.rose.main, ...edged(tones.gold) }),
  },
  { path: 'res/ui/cakes/cake.png', width: 280, height: 126, draw: () => moved(140, 116, drawCake(chocolateCake)) },
  ...SWEETS.map((name, index) => sticker(`res/ui/cakes/level${index + 1}.png`, emoji(name))),
] satisfies Picture[];
