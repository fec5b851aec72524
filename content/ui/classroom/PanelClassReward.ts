/** The record of a student: she stands beside her certificate, above the red flowers that she has collected. */
import {
  backButton,
  button,
  group,
  image,
  kit,
  label,
  mask,
  middle,
  panel,
  pictureBox,
  rays,
  ribbon,
  root,
} from '../../kit';

/**
 * Each number is both the end of a name, spriteFlower1 to spriteFlower5, and a place in the row,
 * where 3 is the middle one. Another count of flowers needs another middle in both maps below.
 */
const FLOWERS = [1, 2, 3, 4, 5];
/**
 * From the middle of one flower to the next. Seen from 230, half the width of the well, flower 1
 * is at 230 - 2 * 84 = 62 and flower 5 at 398; pictures 80 wide keep 4 between them.
 */
const STEP = 84;
const picture = (name: string) => `res/ui/pnl_class_reward/${name}.png`;

/**
 * The empty places come first in the well and have no names. The red flowers come later at the
 * same x and y and cover them, so hiding spriteFlower4 uncovers the empty place under it.
 */
export default root([
  mask(),
  group({ centerX: 0, centerY: -20 }, [
    rays({ y: -120, width: 620, height: 620, alpha: 0.8 }),
    panel('dialog', { width: 536, height: 616, x: -268, y: -330 }),
    image(kit('shine'), { ...middle, x: 98, y: -150, width: 400, height: 330 }),
    group({ name: 'nodeSpine', x: -158, y: -6, scale: 0.92 }),
    ribbon('', { textName: 'labelTitle', width: 440, y: -368 }),
    pictureBox(300, 214, { name: 'imageReward', ...middle, x: 98, y: -150 }),
    panel('well', { width: 460, height: 112, x: -230, y: 10 }, [
      ...FLOWERS.map((number) =>
        image(picture('no_flower'), { ...middle, x: 230 + (number - 3) * STEP, y: 56, width: 80, height: 80 }),
      ),
      ...FLOWERS.map((number) =>
        image(picture('flower'), { ...middle, name: `spriteFlower${number}`, x: 230 + (number - 3) * STEP, y: 56 }),
      ),
    ]),
    label('', 'body', 440, { name: 'labelDesc', x: -220, y: 128, height: 40, fontSize: 26 }),
    group({ name: 'nodeBtns', y: 210 }, [
      button('确定评选', { name: 'buttonStart', size: 'large', width: 250 }),
      button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 180 }),
      button('评选', { name: 'buttonAdv', sign: 'video', width: 190 }),
      button('确 定', { name: 'buttonSure', size: 'large', width: 230 }),
    ]),
  ]),
  backButton(),
]);
