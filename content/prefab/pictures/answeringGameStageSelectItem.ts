/** A stage of the picture quiz: its photograph, its name, and the button that starts it. */
import { box, buttonFace, image, kit, label, ofCard, panel, plate, sprite } from '../../kit';

const CARD = { width: 256, height: 262 };

export default box({ width: 270, height: 276 }, [
  panel('card', { ...CARD, x: 7, y: 7 }, [
    sprite(232, 150, { name: 'imagePreview', x: 12, y: 11 }),
    plate('pill', '', 58, 34, { x: 18, y: 16, textName: 'labelShortStageName1', fontSize: 20 }),
    label('', 'name', 240, { name: 'labelStageName1', x: 8, y: 162, fontSize: 24 }),
    // The button covers the lock when the stage is open.
    image(kit('card_lock'), { x: CARD.width / 2 - 20, y: 205, width: 40, height: 40 }),
    ofCard(
      CARD,
      buttonFace('开始考验', {
        name: 'spriteBtn',
        textName: 'labelBtnStart1',
        size: 'small',
        width: 176,
        x: CARD.width / 2,
        y: 226,
      }),
    ),
  ]),
]);
