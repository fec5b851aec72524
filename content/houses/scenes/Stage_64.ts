/** Each instrument finds its shadow. */
import { line, oval } from '../../art/svg';
import { lesson } from '../places';
import { give, puzzle } from '../recipes';
import { thing } from '../scene';

/**
 * The stem starts 15 to the right of the centre, inside the head's radius of 17, so the two join
 * without a gap. For a head at (-120, 34) it rises from (-105, 34) to y -24, and its flag ends at
 * (-83, 2).
 */
const note = (x: number, y: number) =>
  oval(x, y, 17, 13, { fill: '#fff' }) + line(`M${x + 15},${y} v-58 q20,4 22,26`, '#fff', 7);

/**
 * The pairs in `give` decide what fits, not the places. The shadows stand in another order than
 * the instruments, so none lies right above its own instrument.
 */
export default puzzle(
  {
    name: '乐器的影子',
    task: '把乐器放到自己的影子上！',
    theme: 'moon',
    backdrop: lesson('moon', note(-120, 34) + note(-40, 14) + note(44, 36) + note(122, 10)),
    ground: 420,
  },
  {
    guitarShadow: thing('guitarShadow', [82, 610], { theme: 'candy' }),
    trumpetShadow: thing('trumpetShadow', [212, 610], { theme: 'sea' }),
    saxophoneShadow: thing('saxophoneShadow', [343, 610], { theme: 'meadow' }),
    violinShadow: thing('violinShadow', [473, 610], { theme: 'berry' }),
    violin: thing('violin', [85, 770], { size: 1.35 }),
    saxophone: thing('saxophone', [210, 765], { size: 1.35 }),
    guitar: thing('guitar', [345, 770], { size: 1.35 }),
    trumpet: thing('trumpet', [475, 765], { size: 1.35 }),
    mouse: thing('mouse', [278, 895], { size: 1.1 }),
  },
  give({ guitar: 'guitarShadow', trumpet: 'trumpetShadow', saxophone: 'saxophoneShadow', violin: 'violinShadow' }),
);
