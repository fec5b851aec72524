/** A speech bubble, with the tip of its tail at 0, 0. Code fits the body to the text. */
import { box, group, image, label, middle } from '../../kit';

const TAIL = { x: 54, height: 20 };

export default group({}, [
  box({ name: 'richTextContent', x: -TAIL.x, y: -TAIL.height, anchorY: 1, width: 200, height: 70 }, [
    image('res/ui/story/bubble.png', { left: 0, right: 0, top: 0, bottom: -TAIL.height }),
    label('', 'body', 150, { name: 'labelContext', ...middle, wordWrap: true }),
  ]),
]);
