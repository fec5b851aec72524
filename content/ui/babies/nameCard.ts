/** A small card with one part of the new baby's name. Code shows the bright frame of the chosen one. */
import { box, middle, panel, type ViewNode } from '../../kit';

export const NAME_CARD = 66;
const MARGIN = 3;

export const nameCard = (shown: ViewNode): ViewNode =>
  box({ width: NAME_CARD + 2 * MARGIN, height: NAME_CARD + 2 * MARGIN }, [
    panel('card', {
      width: NAME_CARD,
      height: NAME_CARD,
      ...middle,
      x: NAME_CARD / 2 + MARGIN,
      y: NAME_CARD / 2 + MARGIN,
      name: 'bg',
    }),
    panel('card_on', { width: NAME_CARD, height: NAME_CARD, x: MARGIN, y: MARGIN, name: 'focus' }),
    shown,
  ]);
