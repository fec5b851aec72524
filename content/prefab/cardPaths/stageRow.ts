/** A stage's row on a painted way. Its place is on the left or the right side, and its reward in the middle. */
import { WAY } from '../../../src/features/card/paths/way';
import { box, button, called, group, hidden, image, label, middle, panel, sprite, type ViewNode } from '../../kit';

type Side = 'Left' | 'Right';
/** The place's height in the row, from the top. */
const PLACE = WAY.row - WAY.place;
/** The height of a row's buttons. */
export const BUTTON_Y = PLACE - 62;
const FACE = 124;
const BUBBLE = { width: 108, height: 118 };
const way = (name: string) => `res/ui/card_way/${name}.png`;

const tag = (rarity: 'SR' | 'SSR' | 'UR') =>
  hidden(called(`spriteType${rarity}`, image(way(`tag_${rarity}`), { x: 25, y: 78 })));
/** One kind of reward in the bubble. */
const reward = (name: string, inside: readonly ViewNode[]) => hidden(box({ name, ...BUBBLE }, inside));

const half = (side: Side, extra: (side: Side, x: number) => readonly ViewNode[]) => {
  const sign = side === 'Left' ? -1 : 1;
  const x = sign * WAY.side;
  const buttonX = -sign * 148;
  return group({ name: `box${side}` }, [
    image(way('light'), { name: `spriteLight${side}`, x: x - 105, y: PLACE - 152 }),
    sprite(FACE, FACE, { name: `imageStageIcon${side}`, x: x - FACE / 2, y: PLACE - 64 - FACE / 2 }),
    image(way('selected'), { name: `spriteSelected${side}`, ...middle, x, y: PLACE - 66 }),
    panel('pill', { x: x - 88, y: PLACE - 8, width: 176, height: 42 }),
    label('', 'count', 156, { name: `labelStageName${side}`, x: x - 78, y: PLACE - 4, height: 32, fontSize: 21 }),
    box({ ...BUBBLE, x: -sign * 8 - BUBBLE.width / 2, y: PLACE - 122 }, [
      image(way('bubble')),
      label('奖励', 'buttonSmall', 80, { x: 14, y: 8, height: 24, fontSize: 18 }),
      reward(`boxReward${side}1`, [
        sprite(56, 56, { name: `spriteCurrency${side}`, x: 26, y: 32 }),
        label('', 'count', 90, { name: `labelCurrency${side}`, x: 9, y: 78, height: 24, fontSize: 19 }),
      ]),
      reward(`boxReward${side}2`, [
        sprite(60, 66, { name: `spriteLittleIcon${side}`, x: 24, y: 34 }),
        tag('SR'),
        tag('SSR'),
        tag('UR'),
      ]),
      reward(`boxReward${side}3`, [sprite(62, 68, { name: `spriteCardDrawIcon${side}`, x: 23, y: 33 })]),
    ]),
    hidden(button('挑战', { name: `buttonChallenge${side}`, x: buttonX, y: BUTTON_Y, width: 156 })),
    ...extra(side, buttonX),
  ]);
};

/** `extra` returns the further buttons of a side, at an x beside the reward. */
export const stageRow = (extra: (side: Side, x: number) => readonly ViewNode[]): ViewNode =>
  group({}, [half('Left', extra), half('Right', extra)]);
