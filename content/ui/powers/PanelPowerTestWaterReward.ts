/** The player chooses one of the five drops. A mark shows which ones are missing. */
import { button, called, column, dialog, image, kit, label, panel, plate, pressable, row } from '../../kit';

const SIZE = 124;

/**
 * The number names both the button and its picture. "focus" and "empty" have the same names in all
 * five cards, so code must look them up within a card. The "empty" mark reaches 10 below the
 * card's edge.
 */
const choice = (number: number) =>
  pressable(
    panel('card_sky', { name: `button${number}`, width: SIZE, height: SIZE }, [
      image(`res/icon/power_test_water${number}.png`, { x: 12, y: 8, width: 100, height: 100 }),
      called('focus', image(kit('card_ring'), { width: SIZE, height: SIZE })),
      called('empty', plate('card_gold', '还缺', 64, 34, { x: 30, y: SIZE - 24, fontSize: 18 })),
    ]),
  );

/**
 * Three cards and two gaps make 400, within the label's 410. The gap of 24 between the rows leaves
 * 14 below the marks that stick out.
 */
export default dialog({
  title: '选一滴水',
  tone: 'lilac',
  close: 'buttonClose',
  body: [
    label('试炼完成啦！你想要哪一滴？', 'body', 410, { height: 40 }),
    column({ gap: 24 }, [row({ gap: 14 }, [1, 2, 3].map(choice)), row({ gap: 14 }, [4, 5].map(choice))]),
  ],
  buttons: [button('收 下', { name: 'buttonSure', size: 'large', width: 250 })],
});
