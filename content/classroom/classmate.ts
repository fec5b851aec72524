/** What all views of a student have: a place to tap, her figure, and a speech bubble on each side. */
import { group, label, panel, sprite, type ViewNode } from '../kit';

/** The classmate's bubble is above her head, and extends to the side to which she looks. */
const ABOVE = { width: 196, x: 30, y: -212 };
/** A slightly taller frame would squeeze its middle into a seam. */
const HEIGHT = 60;

const bubble = (side: 'Left' | 'Right', { width, x, y }: typeof ABOVE) => {
  const sign = side === 'Left' ? -1 : 1;
  return group({ name: `nodeTalk${side}`, x: sign * x, y }, [
    panel('card', { width, height: HEIGHT, x: side === 'Left' ? -width + 30 : -30, bottom: 0 }, [
      label('', 'name', width - 20, {
        name: `labelTalk${side}`,
        x: 10,
        y: 4,
        height: HEIGHT - 12,
        fontSize: 18,
        wordWrap: true,
      }),
    ]),
  ]);
};

/** The classmate stands at the origin. `more` is in front of her, below her speech bubbles. */
export const classmate = (more: readonly ViewNode[], words = ABOVE) =>
  group({}, [
    sprite(130, 220, { name: 'bg', x: -65, y: -220 }),
    group({ name: 'nodeSpine' }),
    ...more,
    bubble('Left', words),
    bubble('Right', words),
  ]);
