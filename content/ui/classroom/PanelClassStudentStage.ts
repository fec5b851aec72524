/** The puzzle: the paper, the pieces that come one after the other, and the finished picture to look at. */
import { picture } from '../../classroom/homework/marking';
import { pieceOf } from '../../classroom/homework/puzzles';
import { paper, pieces, studentStage, tip } from '../../classroom/homework/views';
import { asBar, finger, group, hidden, image, middle, pictureBox } from '../../kit';

const MODEL = 0.34;
const RING = 150;
const { width, height } = pieceOf('clothes');

export default studentStage(tip('请将部件拖到准确的位置', 250, { name: 'nodeTip' }), [
  group({ x: 192, y: -312, scale: MODEL }, [paper, group({ name: 'nodeSprites' }, pieces('sprite'))]),
  // A waiting piece is even lower: its feet are just visible on the smallest screen.
  group({ y: 106 }, [
    paper,
    group({ name: 'nodePhotos' }, [
      pictureBox(width, height, { name: 'spritePhoto0', ...middle, alpha: 0.35 }),
      ...pieces('spritePhoto'),
      hidden(
        group({ name: 'spriteTimePa' }, [
          image(picture('ring'), { alpha: 0.3, centerX: 0, centerY: 0 }),
          asBar(image(picture('ring'), { name: 'barMaskTime', x: -RING / 2, y: -RING / 2 }), 'radial'),
          finger('spriteHand'),
        ]),
      ),
    ]),
  ]),
]);
