/** A baby, who sits on the origin: picture, face and ornament, her name, and a bubble on each side. */
import { BABY, FACE } from '../../babies/baby';
import { ORNAMENT } from '../../babies/things';
import { box, group, image, label, middle, type Sized, sprite, type ViewNode } from '../../kit';

const SCALE = 0.48;
/** How high the middle of her head is. */
const HEAD = (BABY.height - BABY.y) * SCALE;
/** Puts a picture so that its own 0, 0 is at the middle of the baby's head. */
const onHead = (name: string, { width, height, x, y }: Required<Pick<Sized, 'width' | 'height' | 'x' | 'y'>>) =>
  sprite(width * SCALE, height * SCALE, { name, x: -x * SCALE, y: -HEAD - y * SCALE });

const BUBBLE = { width: 78, height: 82 };
const bubble = (side: 'Left' | 'Right'): ViewNode => {
  const isLeft = side === 'Left';
  const wish = (box: string, picture: string) =>
    group({ name: `${box}${side}`, x: BUBBLE.width / 2, y: 35 }, [
      sprite(50, 50, { name: `${picture}${side}`, x: -25, y: -25 }),
    ]);
  const place = { x: isLeft ? 34 : -34, y: -HEAD - 44, anchorX: isLeft ? 1 : 0, anchorY: 1 };
  return box({ name: `nodeTalk${side}`, ...BUBBLE, ...place }, [
    image('res/ui/pnl_make_baby/bubble.png', { ...middle, ...BUBBLE, x: 39, y: 41, scaleX: isLeft ? -1 : 1 }),
    wish('nodeEat', 'spriteFood'),
    wish('nodeWear', 'spritePart'),
  ]);
};

export default group({}, [
  group({ name: 'nodeBaby' }, [onHead('spriteBaby', BABY), onHead('spriteFace', FACE), onHead('spritePart', ORNAMENT)]),
  label('', 'caption', 130, { name: 'labelName', x: -65, y: 1, height: 22, fontSize: 15 }),
  bubble('Left'),
  bubble('Right'),
]);
