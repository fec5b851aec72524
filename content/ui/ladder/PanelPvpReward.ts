/** The suit of the ladder: the next part with the button that leads to it, and all parts below. */
import {
  button,
  dialog,
  group,
  holding,
  image,
  label,
  list,
  panel,
  progress,
  redDot,
  sizeOf,
  slot,
  stars,
} from '../../kit';
import partItem from '../../prefab/ladder/PvpRewardItem';
import { FOLDER } from './pieces';

const CELL = sizeOf(partItem);
const SUIT = { width: 200, height: 270 };
/** The picture of the suit is taller than its window. */
const PICTURE = { width: 196, height: 280, x: 2 };

const next = group({ x: 222 }, [
  label('', 'name', 236, { name: 'labelDesc', y: 2, height: 40 }),
  progress(236, 'pink', { name: 'barProgress', y: 48 }),
  slot('spriteReward', 116, 'card_gold', { x: 60, y: 82 }),
  stars('stars', 26, { x: 118, y: 200 }),
  label('未达成', 'note', 236, { name: 'labelState', y: 238, height: 34, fontSize: 22 }),
  holding(button('领取', { name: 'buttonReceive', size: 'small', width: 160, x: 118, y: 256 }), [redDot(150, 10)]),
]);

export default dialog({
  title: '比赛奖励',
  width: 530,
  close: 'buttonClose',
  body: [
    panel('well', { width: 474, height: 290 }, [
      group({ x: 10, y: 10 }, [
        panel('card_pink', SUIT),
        image('res/icon/suitPosed/5.png', { name: 'spriteSuit', ...PICTURE }),
        image(`${FOLDER}/suit_mask.png`, { name: 'maskSuit', ...SUIT }),
        next,
      ]),
    ]),
    list('scroll', CELL.height * 2, { cell: CELL, columns: 3 }),
  ],
});
