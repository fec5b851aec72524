/** The result of a show: the prize, or a kind word. */
import { box, button, group, halo, icon, image, label, maskWithParty, middle, panel, root } from '../../kit';

/**
 * Holds both outcomes of a show, `spriteSuc` and `spriteFail`, in almost the same place above one
 * shared button. Neither starts hidden, so other code has to leave just one of them visible.
 */
const FOLDER = 'res/ui/pnl_fashion_show3';

/**
 * The pill starts at -108, half its width, and is thus centred under the halo. The amount has room
 * for 110 pixels, from 88 to 198 of 216.
 */
export default root([
  maskWithParty('spriteParty', 90),
  box({ name: 'bg', width: 480, height: 600, ...middle, centerX: 0, centerY: 0 }, [
    group({ name: 'spriteSuc', x: 240, y: 210 }, [
      halo({ name: 'imageLight' }),
      image(`${FOLDER}/art_won.png`, middle),
      panel('pill', { width: 216, height: 72, x: -108, y: 186 }, [
        image(icon('diamond'), { x: 22, y: 2, width: 68, height: 68 }),
        label('*10', 'title', 110, {
          name: 'labelDiamondCount',
          x: 88,
          y: 10,
          height: 52,
          fontSize: 40,
          color: '#7a4bb0',
        }),
      ]),
    ]),
    group({ name: 'spriteFail', x: 240, y: 230 }, [image(`${FOLDER}/art_lost.png`, middle)]),
    button('确定', { name: 'buttonSure', size: 'large', width: 240, x: 240, y: 540 }),
  ]),
]);
