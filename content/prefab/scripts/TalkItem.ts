/** A line of a talk, on the left or on the right. */
import { box, hidden, image, kit, label, sprite, type ViewNode } from '../../kit';

const width = 484;
const height = 118;
/**
 * On the left, the head ends at 78 and the bubble runs from 84 to 480. The right side mirrors
 * this: the bubble runs from 4 to 400 and the head starts at 406.
 */
const HEAD = 78;
const BUBBLE = 396;

/**
 * Both sides fill the same area and start hidden, so code must show just one.
 */
const line = (side: 'left' | 'right', more: readonly ViewNode[] = []) => {
  const isLeft = side === 'left';
  return hidden(
    box({ name: `${side}Pnl`, width, height }, [
      sprite(HEAD, HEAD, { name: `${side}Head`, x: isLeft ? 0 : width - HEAD, y: 4 }),
      image(kit(`talk_${side}`), {
        name: `${side}Bg`,
        width: BUBBLE,
        height: 98,
        x: isLeft ? 84 : 400,
        y: 6,
        anchorX: isLeft ? 0 : 1,
      }),
      label('', 'body', BUBBLE - 56, {
        name: `${side}Text`,
        x: isLeft ? 116 : 32,
        y: 12,
        height: 82,
        fontSize: 22,
        align: 'left',
        wordWrap: true,
      }),
      ...more,
    ]),
  );
};

/**
 * Only the right side has the "read" mark. Its middle, 420 + 25 = 445, is that of the head above
 * it.
 */
export default box({ width, height }, [
  line('left'),
  line('right', [
    hidden(label('已读', 'note', 50, { name: 'readed', x: width - 64, y: 84, height: 26, fontSize: 16 })),
  ]),
]);
