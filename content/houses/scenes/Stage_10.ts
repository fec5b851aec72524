/** A storm has blown everybody out of their homes. */
import { forest } from '../places';
import { give, puzzle } from '../recipes';
import { thing } from '../scene';

/**
 * Pairs four lost animals with four homes, the animal as the key and its home as the value. Each
 * animal starts on the far side from its home, so position gives no hint: the bee at x 340 belongs
 * to the hive at x 110, and the goldfish at x 80 to the bowl at x 430.
 */
export default puzzle(
  {
    name: '送你回家',
    task: '大风吹散了大家，快送回家！',
    icon: 'kennel',
    theme: 'sun',
    backdrop: forest,
    ground: 380,
  },
  {
    hive: thing('beehive', [110, 420], { size: 1.2 }),
    nest: thing('cosyNest', [420, 400], { size: 1.2 }),
    kennel: thing('kennel', [140, 660], { size: 1.1, theme: 'berry' }),
    bowl: thing('fishBowl', [430, 640], { size: 1.2, theme: 'sea' }),
    goldfish: thing('goldfish', [80, 820], { size: 1.2 }),
    chick: thing('chick', [210, 820], { size: 0.8 }),
    bee: thing('bee', [340, 800], { size: 1.2 }),
    puppy: thing('puppy', [470, 820], { size: 0.9 }),
  },
  give({ bee: 'hive', puppy: 'kennel', goldfish: 'bowl', chick: 'nest' }),
);
