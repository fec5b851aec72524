/** A balloon from a dream. Its model is between the light and the text. */
import { box, button, label, mask, middle, rays, ribbon, root } from '../../kit';

export default root([
  mask('midnight'),
  // Code puts it behind the model.
  rays({ name: 'spriteLight', width: 900, height: 900, centerX: 0, centerY: -140 }),
  box({ name: 'bg', width: 520, height: 860, ...middle, centerX: 0, centerY: 0 }, [
    ribbon('守护礼物', { width: 360, x: 80, y: 0 }),
    label('', 'onNight', 480, { name: 'labelQiqiuName', x: 20, y: 690, height: 50, fontSize: 34 }),
    button('收 下', { name: 'buttonReward', size: 'large', width: 250, x: 260, y: 800 }),
  ]),
]);
