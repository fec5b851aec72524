/** The screen on which the player puts on a title, over the doll on her stage. */
import { backButton, button, group, hidden, list, middle, pictureBox, root, sheet, type ViewNode } from '../../kit';
import { sky } from '../suits/stage';

const SHEET = 292;
/** A title's picture. */
export const TITLE = { width: 240, height: 64 };
const CELL = { width: 182, height: 118 };

export const titleWardrobe = (more: readonly ViewNode[]): ViewNode =>
  root([
    sky,
    group({ centerX: 0, top: 92 }, [
      pictureBox(TITLE.width * 1.25, TITLE.height * 1.25, { name: 'imageTitle', ...middle }),
    ]),
    group({ centerX: 0, bottom: 0 }, [
      sheet(SHEET),
      list('scroll', 552, { cell: CELL, vertical: false, isSpread: true, y: 26 - SHEET }),
      hidden(button('佩戴', { name: 'buttonWear', y: -62, width: 220 })),
      hidden(button('取 下', { name: 'buttonLeave', tone: 'lilac', y: -62, width: 220 })),
      hidden(button('去获得', { name: 'buttonGo', tone: 'mint', y: -62, width: 220 })),
      ...more,
    ]),
    backButton({ name: 'btnClose', y: 52, slider: 'topLeftNode' }),
  ]);
