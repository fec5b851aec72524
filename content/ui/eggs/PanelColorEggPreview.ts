/** The two walls of colour eggs. Each is one large button. */
import { box, dialog, image, kit, label, pressable } from '../../kit';

/**
 * Builds both walls with one helper, so they differ only in picture, words and node name. The
 * ribbon is centred on the wall, since 105 + 260 + 105 = 470, and so is its text.
 */
const wall = (picture: string, words: string, name: string) =>
  pressable(
    box({ name, width: 470, height: 250 }, [
      image(`res/ui/eggs/wall_${picture}.png`),
      image(kit('ribbon_gold'), { x: 105, y: 200, width: 260 }),
      label(words, 'title', 180, { x: 145, y: 206, height: 48, fontSize: 28 }),
    ]),
    1.04,
  );

export default dialog({
  title: '彩蛋墙',
  width: 524,
  close: 'buttonClose',
  body: [wall('shoe', '水晶鞋彩蛋', 'buttonShoeEgg'), wall('class', '教室彩蛋', 'buttonClassEgg')],
});
