/** What all views of a student have: a place to tap, her figure, and a speech bubble on each side. */
import { box, group, label, panel, sprite, type ViewNode } from '../kit';

/** A frame that is a little higher would squeeze its middle into a seam. */
const BUBBLE = { width: 196, height: 60 };

const bubble = (side: 'Left' | 'Right', width: number) => {
  const sign = side === 'Left' ? -1 : 1;
  return group({ name: `nodeTalk${side}`, x: sign * 30, y: -212 }, [
    panel('card', { width, height: BUBBLE.height, x: side === 'Left' ? -width + 30 : -30, y: -BUBBLE.height }, [
      label('', 'name', width - 20, {
        name: `labelTalk${side}`,
        x: 10,
        y: 4,
        height: BUBBLE.height - 12,
        fontSize: 18,
        wordWrap: true,
      }),
    ]),
  ]);
};

/** She stands at the origin. `more` lies in front of her, below her words. */
export const classmate = (more: readonly ViewNode[], bubbleWidth: number = BUBBLE.width) =>
  box({ width: 0, height: 0 }, [
    sprite(130, 220, { name: 'bg', x: -65, y: -220 }),
    group({ name: 'nodeSpine' }),
    ...more,
    bubble('Left', bubbleWidth),
    bubble('Right', bubbleWidth),
  ]);
