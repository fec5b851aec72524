/** A poster over the screen, which can be closed at its corner. */
import { type Children, group, image, mask, root, roundButton, type ViewNode } from '../../kit';
import { POSTER, pathOf } from '../../promotions/poster';

/** The poster's top edge, from the middle of the screen. */
export const POSTER_TOP = -390;

/** `over` are the nodes on the poster of this panel and below it. */
export const posterPage = (panel: string, over: Children): ViewNode =>
  root([
    mask(),
    group({ name: 'bg', centerX: 0, centerY: 0 }, [
      image(pathOf(panel), { name: 'spriteContent', x: -POSTER.width / 2, y: POSTER_TOP }),
      ...over,
      roundButton('close', { name: 'buttonClose', x: POSTER.width / 2 - 14, y: POSTER_TOP + 52 }),
    ]),
  ]);
