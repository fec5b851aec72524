/** The dialog of the lucky cat's visit and of its result. The cat sits on the title. */
import { box, button, dialog, label } from '../../kit';
import { bannerPlaces } from '../dialogs/bannerPlaces';

const CAT = 300;

export default dialog({
  title: '提示',
  close: 'buttonClose',
  centerY: 40,
  body: [label('', 'body', 410, { name: 'descLabel', wordWrap: true, height: 110 })],
  buttons: [
    button('取 消', { name: 'buttonNo', textName: 'noLabel', tone: 'lilac', width: 180 }),
    button('好 耶', { name: 'buttonYes', textName: 'yesLabel', width: 180 }),
  ],
  over: [
    box({ name: 'spriteCat', width: CAT, height: CAT, centerX: 0, y: -44, anchorX: 0.5, anchorY: 1 }),
    ...bannerPlaces,
  ],
});
