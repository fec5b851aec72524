/** The three stones of the jade sceptre: in the chest, in the lotus and with the cat. */
import { palaceGarden } from '../kingdoms';
import { assemble, find, puzzle, work } from '../recipes';
import { inside, thing } from '../scene';

export default puzzle(
  {
    name: '玉如意之谜',
    task: '帮玉如意找回三颗宝石！',
    theme: 'sun',
    backdrop: palaceGarden,
    ground: 430,
  },
  {
    sceptre: thing('jadeSceptre', [278, 600]),
    chest: thing('chest', [85, 760], { theme: 'sea' }),
    sun: thing('gemSun', inside('chest', 'inside')),
    lotus: thing('lotusBud', [270, 750]),
    drop: thing('gemDrop', [335, 800]),
    kitten: thing('kitten', [475, 765], { size: 1.1 }),
    heart: thing('gemHeart', [415, 800]),
    can: thing('wateringCan', [170, 880], { theme: 'berry' }),
    fish: thing('fish', [400, 885]),
  },
  find('chest', 'sun'),
  work('can', 'lotus', 'drop'),
  work('fish', 'kitten', 'heart'),
  assemble('sceptre', { sun: 'sun', heart: 'heart', drop: 'drop' }),
);
