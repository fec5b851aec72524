/** A question: still to come, current, or answered. The line leads to the next one. */
import { box, hidden, image, panel } from '../../kit';

const mark = (name: 'focus' | 'finished') => hidden(image(`res/ui/quiz/${name}.png`, { name }));

export default box({ width: 62, height: 36 }, [
  panel('well', { name: 'line', x: 30, y: 13, width: 38, height: 10 }),
  image('res/ui/quiz/mark.png'),
  mark('focus'),
  mark('finished'),
]);
