/** What both pages of a special quest show: what happens, the progress, and the gift. */
import {
  image,
  kit,
  label,
  panel,
  paper,
  pictureBox,
  plate,
  pressable,
  progress,
  ribbon,
  type ViewNode,
} from '../../kit';

/** The gift leads to the list of all gifts. */
const gift = pressable(
  panel('card_gold', { name: 'buttonRewardPreview', width: 150, height: 150, x: 413, y: 560 }, [
    pictureBox(108, 108, { name: 'imageRewardIcon', x: 21, y: 8 }),
    label('完成奖励', 'note', 140, { x: 5, y: 116, fontSize: 20 }),
    image(kit('round_info'), { x: 112, y: -14, width: 52, height: 52 }),
  ]),
);

export const errandPage = (height: number, more: readonly ViewNode[]): ViewNode =>
  paper({ width: 520, height, close: 'buttonClose' }, [
    ribbon('0/2', { name: 'spriteTitleNode', textName: 'labelTitle', width: 300, y: -30 }),
    pictureBox(408, 272, { name: 'spriteEventIcon', x: 56, y: 66 }),
    plate('card', '', 456, 116, { x: 32, y: 352, textName: 'labelDes', style: 'body', fontSize: 23, wordWrap: true }),
    progress(290, 'pink', { name: 'barMask', x: 32, y: 540, height: 40 }),
    gift,
    ...more,
  ]);
