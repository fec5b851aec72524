/** The toy theatre: its stage, and the words at its end. `npm run taken` photographs its things and toys. */
import { tones } from '../../kit/theme/color';
import { letters } from '../letters';
import { heart } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { spark } from '../resultWords';
import { toyTheatre } from '../scenes/toyTheatre';
import { each } from '../svg';

const FOLDER = 'res/ui/pnl_story';
const { gold, rose } = tones;

const friends = () =>
  heart(230, 104, 196, { fill: rose.main, stroke: '#fff', 'stroke-width': 7 }) +
  heart(230, 100, 160, { fill: '#ff9db6' }) +
  letters('找到好朋友', 230, 148, 76, gold, -3) +
  each(
    [
      [50, 60, 44],
      [408, 54, 50],
      [76, 190, 26],
      [388, 188, 30],
    ],
    ([x, y, size]) => spark(x, y, size),
  );

export default [
  { path: `${FOLDER}/stage.jpg`, ...FULL_SCREEN, draw: toyTheatre },
  { path: `${FOLDER}/friends.png`, width: 460, height: 230, draw: friends },
] satisfies Picture[];
