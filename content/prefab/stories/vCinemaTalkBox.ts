/** The talk box of stories. Code puts the name on its top edge. */
import { box, group, image, label, middle } from '../../kit';
import { BOX } from '../../stories/stage';

const size = { width: BOX.width, height: BOX.height };

export default box(BOX, [
  box({ name: 'nodeContent', ...size }, [
    image('res/ui/story/box.png', size),
    group({ name: 'richTextContent', x: 36, y: 27 }),
  ]),
  group({ name: 'nodeName' }, [
    image('res/ui/story/name.png', middle),
    label('', 'button', 150, { name: 'labelName', ...middle, y: -2, fontSize: 26 }),
  ]),
]);
