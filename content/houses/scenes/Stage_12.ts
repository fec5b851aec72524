/** The bear has the key of the door, and wants honey. All friends wait behind the door. */
import { night } from '../places';
import { find, puzzle, work } from '../recipes';
import { inside, thing } from '../scene';

export default puzzle(
  {
    name: '门后的秘密',
    task: '谁在门后偷笑？钥匙在哪里？',
    theme: 'candy',
    backdrop: night,
    ground: 420,
  },
  {
    door: thing('partyDoor', [180, 590], { size: 1.25 }),
    mushroom: thing('mushroom', [490, 500], { size: 1.1, theme: 'moon' }),
    bear: thing('bear', [430, 690], { size: 1.5 }),
    chest: thing('chest', [150, 810], { size: 1.3, theme: 'sea' }),
    honey: thing('honey', inside('chest', 'inside'), { size: 1.2 }),
    key: thing('key', [370, 810], { size: 1.2 }),
  },
  find('chest', 'honey'),
  work('honey', 'bear', 'key'),
  work('key', 'door'),
);
