/** At the market the elephant has a drum, the monkey has a crown, and the lion has nothing but a wish. */
import { sunDunes } from '../kingdoms';
import { puzzle, trade } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '落日集市',
    task: '一把花生，能换到王冠吗？',
    theme: 'berry',
    backdrop: sunDunes,
    ground: 380,
  },
  {
    elephant: thing('elephantWantsPeanuts', [115, 560], { size: 1.2 }),
    monkey: thing('monkeyWantsDrum', [430, 560], { size: 1.2 }),
    lion: thing('lionWantsCrown', [290, 800], { size: 1.3 }),
    peanuts: thing('peanuts', [90, 810], { size: 1.4 }),
    drum: thing('drum', [272, 520], { size: 0.9 }),
    crown: thing('tiara', [450, 660]),
  },
  trade(['peanuts', 'elephant'], ['drum', 'monkey'], ['crown', 'lion']),
);
