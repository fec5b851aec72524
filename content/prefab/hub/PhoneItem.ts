/** A client's message on the phone. Its colours come from code. */
import { box, hidden, image, label, sprite } from '../../kit';

const width = 488;
const height = 132;

export default box({ width, height }, [
  image('res/ui/pnl_phone/art_02.png', { name: 'bg', x: 2, y: 1, width: width - 4, height: height - 2 }),
  sprite(92, 92, { name: 'head', x: 16, y: 18 }),
  label('', 'name', 262, { name: 'title', x: 118, y: 14, height: 100, fontSize: 20, align: 'left', wordWrap: true }),
  sprite(70, 70, { name: 'itemIcon', x: 394, y: 16 }),
  label('', 'count', 104, { name: 'itemCount', x: 377, y: 86, height: 30 }),
  // It is stamped on the gift, beside the text.
  hidden(image('res/ui/pnl_phone/seal_served.png', { name: 'getted', x: 378, y: 30, width: 108, height: 69 })),
]);
