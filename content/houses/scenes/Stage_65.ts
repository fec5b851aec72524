/** For the class photograph all stand in a line by height, the smallest first. */
import { opens, reveals, sound } from '../deeds';
import { schoolyard } from '../places';
import { order, puzzle } from '../recipes';
import { thing } from '../scene';

/**
 * The list in `order` is the rule that the child must find. The sizes rise with it, 0.75, 0.9, 1.2
 * and 1.5, so whoever changes a size must keep that sequence. Places are mixed on purpose of the
 * puzzle, and the map under the boulder only offers stage 73.
 */
export default puzzle(
  {
    name: '从矮到高排排队',
    task: '从矮到高站好，拍毕业照啦！',
    theme: 'sea',
    backdrop: schoolyard,
    ground: 420,
  },
  {
    wall: thing('heightWall', [278, 560], { size: 1.08 }),
    camera: thing('camera', [278, 680], { size: 1.3 }),
    boulder: thing('stone', [75, 880], {
      size: 1.2,
      steps: 2,
      tap: [opens, sound('zlvsd_11'), reveals('treasureMap')],
    }),
    treasureMap: thing('map', [150, 895], { isUnseen: true, offers: '73', tipAt: [14, -16] }),
    bear: thing('bear', [110, 740], { size: 1.2 }),
    elephant: thing('elephant', [420, 860], { size: 1.5 }),
    mouse: thing('mouse', [270, 870], { size: 0.75 }),
    chick: thing('chick', [480, 690], { size: 0.9 }),
  },
  order('wall', ['mouse', 'chick', 'bear', 'elephant']),
);
