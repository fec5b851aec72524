import { box, button, currencyPlace, dialog, hidden, holding, label, slot, sprite, stars } from '../../kit';

const part = box({ width: 360, height: 214 }, [
  slot('spriteIcon', 170, 'card', { x: 95 }),
  sprite(54, 54, { name: 'tag1', x: 20, y: 58 }),
  sprite(54, 54, { name: 'tag2', x: 286, y: 58 }),
  stars('stars', 30, { gap: 2, x: 180, y: 182 }),
]);

const view = dialog({
  title: '购买',
  close: 'buttonClose',
  body: [part, label('', 'body', 390, { name: 'descLabel', height: 40 })],
  buttons: [
    // The button of the native banner replaces the first one.
    hidden(box({ name: 'spriteBannerBtn', width: 190, height: 70 })),
    button('取 消', { name: 'buttonNo', tone: 'lilac', width: 180 }),
    button('购 买', { name: 'buttonYes', tone: 'mint', width: 180, cost: 'coin', costName: 'spriteCost' }),
  ],
});

/** The currency bar slides down into "topNode". */
export default holding(view, [currencyPlace()]);
