/** Only one of the three ladies has nothing in her hair and wears jade on her dress. */
import { palaceGarden } from '../kingdoms';
import { give, guided, puzzle } from '../recipes';
import { person, thing } from '../scene';

const scene = puzzle(
  {
    name: '玉簪是谁的',
    task: '谁的头发上少了一支玉簪？',
    theme: 'berry',
    backdrop: palaceGarden,
    ground: 450,
  },
  {
    kecen: person('q_kecen', [100, 640], { size: 1.55 }),
    ningheng: person('q_ningheng', [280, 675], { size: 1.55 }),
    dairong: person('q_daironghei', [458, 640], { size: 1.55 }),
    lotus: thing('lotusBud', [100, 830], { look: 1 }),
    hairpin: thing('hairpin', [330, 830], { size: 1.25 }),
  },
  give({ hairpin: ['ningheng', 'inHair'] }),
);

export default guided(scene, { ningheng: 'ROLE_HOUSE_STAGE_END' });
