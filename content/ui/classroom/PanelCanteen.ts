/** The canteen: the line behind the counter, the plates on it, and the dishes in front. */
import { backButton, backdrop, button, gridAdPlace, group, image, panel, root, sprite, type ViewNode } from '../../kit';
import { giftBag } from '../gifts/giftBag';
import { lessonProgress, plates } from './lesson';

const picture = (name: string, ending = 'png') => `res/ui/pnl_canteen/${name}.${ending}`;
/**
 * Where the three classmates wait. The first and the last of them move 130 to the middle when they step up to the
 * counter, and everyone 80 to the front. The last one comes first: the gap lets her stand beside the others, not before
 * them.
 */
const LINE = { places: [-200, -92, 142], y: -118 };
/** The middle of the two plates, in front of whoever eats. */
const PLATES_X = -36;
const COUNTER_TOP = -74;
const SLOT = 100;

const slots = Array.from({ length: 10 }, (_, index): ViewNode => {
  const x = ((index % 5) - 2) * (SLOT + 8);
  const y = Math.floor(index / 5) * (SLOT + 8);
  return group({ x, y }, [
    panel('card', { width: SLOT, height: SLOT, centerX: 0, centerY: 0 }),
    group({ name: `nodeFood${index + 1}` }),
  ]);
});
const action = (name: string, words: string) => button(words, { name, size: 'large', width: 240, y: 424 });

export default root([
  backdrop(picture('bg', 'jpg')),
  // Behind the classmates, whose words may reach up to it.
  lessonProgress('值日进度', [3, 2, 1]),
  group({ centerX: 0, centerY: 0 }, [
    // In a group of their own, in which code decides who stands in front.
    group({}, [
      ...LINE.places.map((x, place) => group({ name: `nodeStand${place + 1}`, x, y: LINE.y })),
      group({ name: 'nodeManager', x: 196, y: LINE.y + 80 }),
    ]),
    image(picture('counter'), { x: -384, y: COUNTER_TOP }),
    giftBag(1, -240, 90),
    giftBag(2, 240, 90),
    plates(PLATES_X, COUNTER_TOP + 30, 170),
    group({ name: 'nodeFoods', y: 184 }, slots),
    action('buttonStart', '值 日'),
    action('buttonFinishSelect', '选好了'),
    action('buttonEat', '开吃啦'),
  ]),
  backButton(),
  group({ right: 0, top: 0 }, [sprite(72, 72, { name: 'spriteRoleHead', x: -88, y: 26 })]),
  // On the counter, until the plates come.
  gridAdPlace({ centerX: -184, centerY: -112 }),
]);
