/** A balloon from a dream. Its model is between the light and the text. */
import { box, button, celebration, halo, label, middle, prizeCard, ribbon, root } from '../../kit';

export default root([
  celebration(140),
  // Code puts it behind the model.
  halo({ name: 'spriteLight', width: 760, height: 760, centerX: 0, centerY: -140 }),
  box({ name: 'bg', width: 520, height: 860, ...middle, centerX: 0, centerY: 0 }, [
    ribbon('守护礼物', { width: 360 }),
    prizeCard(380, 68, { x: 70, y: 682 }, [
      label('', 'name', 356, { name: 'labelQiqiuName', x: 12, y: 10, height: 46, fontSize: 32 }),
    ]),
    button('收 下', { name: 'buttonReward', size: 'large', width: 250, x: 260, y: 800 }),
  ]),
]);
