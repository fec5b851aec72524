/** The penguin is cold. The lamb gives wool for a clover, and the kitten knits a scarf from it. */
import { snow } from '../places';
import { puzzle, trade } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '一条暖围巾',
    task: '小企鹅好冷，谁会织围巾呀？',
    theme: 'candy',
    backdrop: snow,
    ground: 420,
  },
  {
    clover: thing('clover', [80, 885], { size: 1.6 }),
    lamb: thing('lambWantsClover', [110, 700], { size: 1.35 }),
    wool: thing('wool', [230, 730], { size: 1.5 }),
    kitten: thing('kittenWantsWool', [435, 620], { size: 1.35 }),
    scarf: thing('scarf', [300, 600], { size: 1.5 }),
    penguin: thing('penguinWantsScarf', [380, 885], { size: 1.4 }),
  },
  trade(['clover', 'lamb'], ['wool', 'kitten'], ['scarf', 'penguin']),
);
