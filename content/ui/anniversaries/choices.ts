/** What can be chosen in the questions of the review. */
import { box, hidden, label, panel, type ViewNode } from '../../kit';

/** A year or a month in its list. */
export const CHOICE = { width: 210, height: 78 } as const;

export const choice = (buttonName: string, textName: string): ViewNode =>
  box(CHOICE, [
    panel('row', { name: buttonName, width: 198, height: 68, x: 6, y: 4 }, [
      hidden(panel('card_pink', { name: 'spriteClick', width: 198, height: 68 })),
      label('', 'name', 170, { name: textName, x: 14, y: 13, height: 40 }),
    ]),
  ]);
