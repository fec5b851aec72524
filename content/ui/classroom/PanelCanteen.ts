/** The canteen: the line behind the counter, the plates on it, and the dishes in front. */
import {
  backButton,
  box,
  button,
  group,
  image,
  label,
  middle,
  middleRow,
  panel,
  root,
  sprite,
  type ViewNode,
  withScript,
} from '../../kit';
import { giftBag } from '../gifts/giftBag';

const picture = (name: string, ending = 'png') => `res/ui/pnl_canteen/${name}.${ending}`;
/** Each classmate who steps up to the counter moves 130 to the middle of the line, and 80 to the front. */
const LINE = { x: -76, y: -118, step: 130 };
const COUNTER_TOP = -74;
const SLOT = 100;

const slots = Array.from({ length: 10 }, (_, index): ViewNode => {
  const x = ((index % 5) - 2) * (SLOT + 8);
  const y = Math.floor(index / 5) * (SLOT + 8);
  return group({ x, y }, [
    panel('card', { width: SLOT, height: SLOT, x: -SLOT / 2, y: -SLOT / 2 }),
    group({ name: `nodeFood${index + 1}` }),
  ]);
});
const plate = (number: number) => group({ name: `nodePlate${number}` }, [image(picture('plate'), { x: -78, y: 12 })]);
const mark = (number: number) =>
  box({ width: 48, height: 48 }, [
    image(picture('undone'), { width: 48, height: 48 }),
    image(picture('done'), { name: `spriteProgress${number}`, width: 56, height: 56, x: 24, y: 24, ...middle }),
  ]);
const action = (name: string, words: string) => button(words, { name, size: 'large', width: 240, y: 424 });

export default root([
  image(picture('bg', 'jpg'), { centerX: 0, centerY: 0 }),
  group({ centerX: 0, centerY: 0 }, [
    group({}, [
      ...[0, 1, 2].map((place) =>
        group({ name: `nodeStand${place + 1}`, x: LINE.x + (place - 1) * LINE.step, y: LINE.y }),
      ),
      group({ name: 'nodeManager', x: 196, y: LINE.y + 80 }),
    ]),
    image(picture('counter'), { x: -384, y: COUNTER_TOP }),
    giftBag(1, -240, 90),
    giftBag(2, 240, 90),
    withScript(
      group({ name: 'layoutPlates', x: LINE.x + 20, y: COUNTER_TOP + 30 }, [plate(1), plate(2)]),
      'UIHVLayout',
      {
        itemSize: 170,
      },
    ),
    group({ name: 'nodeFoods', y: 184 }, slots),
    action('buttonStart', '值 日'),
    action('buttonFinishSelect', '选好了'),
    action('buttonEat', '开吃啦'),
  ]),
  group({ centerX: 0, top: 0 }, [
    panel('pill', { width: 330, height: 62, x: -165, y: 30 }, [
      label('值日进度', 'name', 116, { x: 20, y: 12, height: 34, fontSize: 23 }),
      middleRow({ gap: 6, x: 228, y: 6 }, [mark(3), mark(2), mark(1)]),
    ]),
  ]),
  backButton(),
  group({ right: 0, top: 0 }, [sprite(72, 72, { name: 'spriteRoleHead', x: -88, y: 26 })]),
  group({ name: 'nodeGridAdNode', left: 0, centerY: -200 }),
]);
