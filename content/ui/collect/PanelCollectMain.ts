/**
 * The collection: five islands in the sky. When one is chosen, code enlarges the picture around the island's place, so
 * each island is close to its place in `ZOOMS` of the panel.
 */
import { ZOOMS } from '../../../src/features/collect/zooms';
import type { Point } from '../../../src/tables/types';
import {
  asBar,
  backButton,
  box,
  group,
  hidden,
  image,
  label,
  mask,
  middle,
  panel,
  pressable,
  redDot,
  ribbon,
  root,
  screen,
  type ViewNode,
} from '../../kit';

const picture = (name: string) => `res/ui/pnl_collect_main/${name}.png`;
/** The size of the picture to which the places refer. */
const GROUND = { width: 766, height: 1280 };
const SIZE = { width: 240, height: 260 };
const PLATE = { width: 148, height: 46 };

/** How far an island is from its place, so that none covers the plate of another. */
const SHIFTS: Record<keyof typeof ZOOMS, Point> = {
  House: [0, -16],
  Pet: [4, -30],
  Role: [8, 40],
  Staff: [-8, 34],
  Suit: [-16, -30],
};

function island(name: keyof typeof ZOOMS, words: string, scale = 1): ViewNode {
  const { pivotX, pivotY } = ZOOMS[name];
  const [shiftX, shiftY] = SHIFTS[name];
  const heartAt = { x: -12, y: -5, width: 60, height: 56 };
  const plate = panel('pill', { ...PLATE, x: (SIZE.width - PLATE.width) / 2 + 8, y: 200 }, [
    image(picture('heart_glass'), heartAt),
    asBar(image(picture('heart_full'), { name: `barMask${name}`, ...heartAt }), 'vertical', 0.5),
    label(words, 'name', 46, { x: 50, y: 8, fontSize: 21 }),
    label('0%', 'count', 50, { name: `labelProgress${name}`, x: 92, y: 8, height: 30, fontSize: 19 }),
  ]);
  const button = pressable(
    box({ name: `button${name}`, ...SIZE, x: SIZE.width / 2, y: SIZE.height / 2 }, [
      image(picture(name.toLowerCase())),
      plate,
    ]),
    1.05,
  );
  return box({ name: `box${name}`, ...SIZE, ...middle, x: pivotX + shiftX, y: pivotY + shiftY, scale }, [
    button,
    name === 'Suit' && redDot(SIZE.width - 30, 40),
  ]);
}

export default root([
  group({ name: 'anchorCenter', centerX: 0, centerY: 0 }, [
    box({ name: 'bg', ...GROUND, x: -GROUND.width / 2, y: -GROUND.height / 2 }, [
      image('res/ui/pnl_collect_main/sky.jpg', { centerX: 0, y: (GROUND.height - screen.maxHeight) / 2 }),
      island('House', '小屋', 1.06),
      island('Suit', '套装', 0.92),
      island('Pet', '宠物', 0.92),
      island('Staff', '法杖', 0.92),
      island('Role', '角色'),
    ]),
  ]),
  ribbon('我的收集', { top: 70 }),
  backButton({ y: 74, slider: 'topLeftNode' }),
  hidden(mask()),
]);
