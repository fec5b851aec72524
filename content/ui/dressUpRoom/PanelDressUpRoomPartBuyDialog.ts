/** Asks before furniture coins are spent. */
import { button, currencyPlace, dialog, holding, label, slot } from '../../kit';

const view = dialog({
  title: '提示',
  close: 'buttonClose',
  body: [slot('spriteIcon', 190, 'card_gold'), label('', 'body', 400, { name: 'descLabel', height: 44 })],
  buttons: [
    button('不用了', { name: 'buttonNo', tone: 'lilac', width: 180 }),
    button('确 定', { name: 'buttonYes', tone: 'mint', width: 180, cost: 'coin', costName: 'spriteCost' }),
  ],
});

/** The currency bar slides down into "topNode". */
export default holding(view, [currencyPlace()]);
