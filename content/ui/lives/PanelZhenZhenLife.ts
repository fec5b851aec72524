/** The page that leads to the life story: the girl stands on the keys, and her chips are in front of her. */
import { backButton, box, button, group, hidden, image, label, panel, plate, pressable, redDot, root } from '../../kit';
import { chipSlot } from '../chips/chipOffer';
import { garden, picture } from './garden';

/**
 * Side of a chip's slot; the places below follow from it.
 */
const SLOT = 72;
/**
 * Place 3 is the middle one. With a step of 82, the first slot starts at -2 * 82 - 36 = -200 and
 * the last ends at 128 + 72 = 200, so the row is centred. Another number of slots needs another
 * middle.
 */
const slots = [1, 2, 3, 4, 5].map((place) =>
  chipSlot('smttzz_chip', `spriteChip${place}`, SLOT, { x: (place - 3) * (SLOT + 10) - SLOT / 2 }),
);

/**
 * nodeRole comes before the bottom group, which puts the chips and buttons over the girl.
 * buttonStart and buttonAddAd have the same place and width, so only one may show at a time; the
 * second starts hidden.
 */
export default root([
  garden,
  backButton(),
  group({ centerX: 0, top: 0 }, [
    image(picture('title'), { x: -170, y: 70, width: 340, height: 97 }),
    plate('veil', '模拟我的人生，\n达成新结局，\n与我缔结契约吧！', 350, 134, {
      x: -175,
      y: 172,
      style: 'body',
      wordWrap: true,
    }),
  ]),
  group({ name: 'nodeRightTop', right: 0, top: 0 }, [
    pressable(
      box({ name: 'buttonEnding', width: 92, height: 124, x: -62, y: 118 }, [
        image(picture('unseen'), { x: 14, width: 64, height: 80 }),
        panel('veil', { x: 4, y: 68, width: 84, height: 56 }),
        label('结局', 'caption', 92, { y: 68 }),
        label('0/9', 'count', 92, { name: 'labelEnding', y: 94, height: 28 }),
        redDot(80, 8),
      ]),
      1.1,
    ),
  ]),
  group({ name: 'nodeRole', centerX: 0, centerY: 250, scale: 1.25 }),
  group({ centerX: 0, bottom: 0 }, [
    group({ name: 'boxProgress', y: -216 }, slots),
    button('开始', { name: 'buttonStart', size: 'large', width: 270, y: -92 }),
    hidden(button('增加3次', { name: 'buttonAddAd', size: 'large', tone: 'gold', width: 270, y: -92, flag: true })),
    plate('pill', '今日剩余免费2次', 250, 38, { x: -125, y: -46, textName: 'labelCount', style: 'note', fontSize: 21 }),
  ]),
]);
