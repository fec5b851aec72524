/** The queen's class: the room, the stranger, the key and the speech bubbles. */
import { tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { letters } from '../letters';
import { edged, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { queensClass, stranger } from '../scenes/queensClass';
import { at, blur, down, moved, path } from '../svg';

const FOLDER = 'res/ui/pnl_class_queen';
const { gold, lilac, rose } = tones;

const BUBBLE = { width: 268, height: 122 };
/** Its tail points down to the left. */
const bubble = () => {
  const shape = 'M34,6 H234 Q262,6 262,34 V64 Q262,92 234,92 H96 L58,116 L64,92 H34 Q6,92 6,64 V34 Q6,6 34,6Z';
  return (
    path(shape, { fill: lilac.line, opacity: 0.35, transform: 'translate(0 3)', filter: blur(2) }) +
    path(shape, {
      fill: down('#ffffff', '#fffafd', '#f6ecff'),
      stroke: lilac.deep,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    })
  );
};
/** A cloud with spikes, for a character who is startled. */
const startled = () =>
  moved(
    48,
    46,
    path(
      'M0,-42 L10,-24 L32,-32 L27,-10 L44,2 L26,12 L28,34 L8,26 L-12,42 L-13,23 L-36,24 L-27,7 L-42,-8 L-22,-14 L-22,-36 L-6,-25Z',
      { fill: down('#ffffff', gold.light, gold.main), ...edged(gold, 4) },
    ),
  );

export default [
  { path: 'res/ui/bg/class_queen.jpg', ...FULL_SCREEN, draw: queensClass },
  { path: `${FOLDER}/stranger.png`, width: 480, height: 520, draw: () => moved(240, 256, stranger()) },
  {
    path: `${FOLDER}/key.png`,
    width: 110,
    height: 110,
    draw: () => at(55, 55, 0.96, 0, emoji('key')(), star4(30, -32, 26), star4(-34, 26, 18)),
  },
  { path: `${FOLDER}/bubble.png`, ...BUBBLE, draw: bubble },
  { path: `${FOLDER}/startled.png`, width: 96, height: 92, draw: startled },
  { path: `${FOLDER}/mark.png`, width: 44, height: 64, draw: () => letters('！', 22, 50, 52, rose) },
] satisfies Picture[];
