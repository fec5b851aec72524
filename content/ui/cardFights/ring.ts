/** What all screens of a card fight share. */
import { backdrop, type Extra, middle, pictureBox, type ViewNode } from '../../kit';

export const fightPicture = (name: string) => `res/ui/pnl_card_fighting/${name}.png`;
export const cardRing = backdrop('res/ui/bg/card_ring.jpg');

/** A picture that code loads, placed by its middle, so that code can mirror it. */
export const figure = (name: string, width: number, height: number, extra: Extra = {}): ViewNode =>
  pictureBox(width, height, { name, ...middle, ...extra });
