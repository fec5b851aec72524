/** The choices in the questions of the review. */
import { box, hidden, label, panel, type ViewNode } from '../../kit';

/** A year or a month in its list. */
export const CHOICE = { width: 210, height: 78 };
/** A frame of this height needs no stretching. */
const CARD = { width: 198, height: 60, y: 5 };

export const choice = (buttonName: string, textName: string): ViewNode =>
  box(CHOICE, [
    box({ name: buttonName, width: CARD.width, height: 70, x: 6, y: 4 }, [
      panel('card', CARD),
      hidden(panel('card_pink', { name: 'spriteClick', ...CARD })),
      label('', 'name', 170, { name: textName, x: 14, y: 13, height: 40 }),
    ]),
  ]);
