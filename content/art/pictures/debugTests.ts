/** What developers' test panels show: a clock, a painted face, a backdrop, armbands, and the field for a level. */
import { honours } from '../../classroom/honours';
import { tones } from '../../kit/theme/color';
import { inCircle, inGrid } from '../arranged';
import { rankSign } from '../items/honours';
import { heart, shaded, softShadow } from '../motifs';
import { H, type Picture, W } from '../picture';
import { garden } from '../scenes/scenes';
import { at, box, disc, down, moved, path, scaled, times } from '../svg';

const { pink, lilac, sky, mint, gold, rose } = tones;

const CLOCK = 240;
/** The hand turns around a point 20 above its bottom end. */
const HAND = { width: 32, height: 104 };
const hour = (index: number) =>
  index % 3 ? disc(0, -78, 4, { fill: lilac.main }) : disc(0, -78, 8, { fill: pink.main });

const ARMBAND = { width: 26, height: 33 };
const FACE = 256;
const BACKDROP = 0.5;

export default [
  {
    path: 'res/ui/pnl_skincare/time_1.png',
    width: CLOCK,
    height: CLOCK,
    draw: () =>
      moved(
        CLOCK / 2,
        CLOCK / 2 - 4,
        disc(0, 8, 108, softShadow(0.35, 4)),
        disc(0, 0, 108, { fill: shaded(pink) }),
        disc(0, 0, 94, { fill: '#fff', stroke: gold.main, 'stroke-width': 3 }),
        inCircle(12, hour),
      ),
  },
  {
    path: 'res/ui/pnl_skincare/time_2.png',
    ...HAND,
    draw: () =>
      path(`M16,6 Q26,48 22,${HAND.height - 20} H10 Q6,48 16,6Z`, {
        fill: shaded(rose),
        stroke: '#fff',
        'stroke-width': 2,
      }) + disc(16, HAND.height - 20, 13, { fill: shaded(gold), stroke: '#fff', 'stroke-width': 3 }),
  },
  {
    path: 'res/ui/pnl_loading/loading_bg2.jpg',
    width: FACE,
    height: FACE,
    in3D: true,
    draw: () =>
      times(8, (i) => box(0, i * 32, FACE, 32, 0, { fill: [pink, gold, mint, sky][i % 4]!.main })) +
      inGrid(32, 32, 64, 64, 4, 4, (x, y) => heart(x, y, 30, { fill: '#fff' })),
  },
  {
    path: 'res/bg/bg7.jpg',
    width: W * BACKDROP,
    height: H * BACKDROP,
    in3D: true,
    draw: () => scaled(BACKDROP, garden()),
  },
  {
    path: 'res/icon/item_bg.png',
    width: 48,
    height: 48,
    grid: [14, 14, 14, 14],
    draw: () => box(1.5, 1.5, 45, 45, 14, { fill: down('#fff', lilac.light), stroke: lilac.main, 'stroke-width': 3 }),
  },
  ...honours.slice(0, 3).map(
    (honour): Picture => ({
      path: `res/icon_class_level/icon_0${honour.level}.png`,
      ...ARMBAND,
      draw: () => at(ARMBAND.width / 2, ARMBAND.height / 2 - 1, 0.3, 0, rankSign(honour)),
    }),
  ),
] satisfies Picture[];
