/** The messenger rises, a board comes down, and the player chooses who gets the power. */
import {
  adCounter,
  atEdge,
  backButton,
  button,
  group,
  hidden,
  holding,
  icon,
  image,
  list,
  panel,
  pictureBox,
  ribbon,
  root,
  screen,
  sizeOf,
} from '../../kit';
import characterItem from '../../prefab/powers/PowetTestContractItem';
import { picture } from './scene';

/**
 * The ribbon's y is derived from this one, but the buttons' is not. The board ends at 392 and the
 * buttons are at 448, so a taller board needs them moved by hand.
 */
const BOARD = { width: 540, height: 420, y: -28 };

/**
 * Both messengers get the same place and size, so code has to show just the one whose trial it is.
 * They end at -40, 12 above the board's top edge.
 */
const messenger = (name: string, file: string) =>
  image(picture(file), { name, x: -160, y: -472, width: 320, height: 432 });
/**
 * Counted from the button that holds it, and 8 above its top edge. The fire and water flags cover
 * each other, so one at a time should be visible.
 */
const flag = (name: string, sign: string) => image(icon(sign), { name, x: 8, y: -8, width: 72, height: 72 });

/**
 * The background has no picture here, because both trials use this screen and code sets it. The ad
 * button is hidden together with its counter, as hidden goes around the whole of holding; hiding
 * the button alone would be a different structure.
 */
export default root([
  pictureBox(screen.maxWidth, screen.maxHeight, { name: 'bg', centerX: 0, centerY: 0 }),
  group({ name: 'nodeEffect1', centerX: 0, centerY: -300 }),
  atEdge('nodeAll', { centerX: 0, centerY: 0 }, [
    messenger('nodeNpcFire', 'messenger_fire'),
    messenger('nodeNpcWater', 'messenger_water'),
    panel('dialog', { ...BOARD, centerX: 0 }, [
      list('scrollView', 334, { cell: sizeOf(characterItem), columns: 4, x: 20, y: 62 }),
    ]),
    group({ name: 'nodeHead', y: BOARD.y - 26 }, [ribbon('', { textName: 'labelTips', width: 480 })]),
    group({ name: 'spriteButtons', y: 448 }, [
      button('缔结契约', { name: 'buttonPowerContract', textName: 'labelPowerContract', size: 'large', width: 300 }),
      holding(button('契约升级', { name: 'buttonUpContract', size: 'large', width: 300 }), [
        flag('spriteFireFlag', 'hot'),
        flag('spriteWaterFlag', 'water'),
      ]),
      hidden(
        holding(
          button('免费升级', { name: 'buttonAdvUpContract', tone: 'gold', size: 'large', width: 210, flag: true }),
          [adCounter('labelAdProgress', -8)],
        ),
      ),
      hidden(button('取 消', { name: 'buttonCancel', tone: 'lilac', size: 'large', width: 190 })),
    ]),
  ]),
  backButton({ slider: 'spriteTopLeft' }),
]);
