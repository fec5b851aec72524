/** A bear is sitting on the fairy's staff. The shade of the tree would be a softer seat. */
import { guided, puzzle, uncover } from '../recipes';
import { outdoors } from '../rooms';
import { thing } from '../scene';

const scene = puzzle(
  {
    name: '小熊快让让',
    task: '请小熊去树荫下，拿回法杖吧！',
    theme: 'candy',
    backdrop: outdoors,
    ground: 400,
  },
  {
    mushroom: thing('mushroom', [290, 470], { size: 1.1 }),
    fountain: thing('fountain', [445, 590], { theme: 'moon' }),
    shu: thing('shadyTree', [165, 650], { size: 1.2 }),
    fazhang: thing('fairyStaff', [360, 810], { size: 1.15 }),
    xiongyi: thing('teddy', [384, 824], { size: 1.6, theme: 'sun' }),
  },
  uncover('fazhang', { xiongyi: 'shu' }),
);

export default guided(scene, { shu: 'ROLE_HOUSE_STAGE_LEAVE', fazhang: 'ROLE_HOUSE_STAGE_END' });
