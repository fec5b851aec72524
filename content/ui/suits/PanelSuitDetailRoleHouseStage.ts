/** The rewards of the chapters of the detective story. First the player chooses one of them. */
import { group, image, label, panel, plate, pressable, ribbon } from '../../kit';
import { partsBelow, preview } from './stage';

/**
 * Here x is the middle of the card. The picture is centred in the 160 of the card: a width of 128
 * starts at 16, one of 90 at 35.
 */
const choice = (name: string, words: string, picture: string, x: number, width = 128) =>
  pressable(
    panel('card_pink', { name, width: 160, height: 196, x, y: 158 }, [
      image(picture, { x: 80 - width / 2, y: 12, width, height: 128 }),
      label(words, 'name', 144, { x: 8, y: 146, height: 36, fontSize: 22 }),
    ]),
  );

/**
 * The cards are 170 apart, which leaves gaps of 10 and a margin of 26 on both sides of the 552.
 * The panel's x of -276 is half its width.
 */
const chooser = group({ centerX: 0, bottom: 286 }, [
  panel('dialog', { name: 'nodeType', width: 552, height: 280, x: -276 }, [
    ribbon('选择分类', { width: 300, y: -20 }),
    choice('buttonYry', '玉如意', 'res/icon/part/26004.png', 106),
    choice('buttonZyq', '泽衍权', 'res/icon/part/26003.png', 276),
    choice('buttonPwrn', '专属套装', 'res/icon/suit/44.png', 446, 90),
  ]),
]);
const line = group({ centerX: 0, bottom: 120 }, [
  plate('card_gold', '玩穿越谜案，得专属换装部件', 460, 76, { name: 'nodeTips', x: -230 }),
]);

/**
 * The chooser is last so that it lies over the line.
 */
export default preview({ title: '穿越谜案', below: partsBelow({ width: 127, height: 160 }, 1), more: [line, chooser] });
