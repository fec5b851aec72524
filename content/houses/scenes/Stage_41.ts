/** The boat can sail again when all its parts are there. */
import { beach } from '../places';
import { assemble, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '小船要出海',
    task: '帆、旗、舵、救生圈，装好就开船！',
    theme: 'berry',
    backdrop: beach,
    ground: 420,
  },
  {
    boat: thing('boatHull', [278, 560], { size: 1.15 }),
    crab: thing('crab', [490, 660], { size: 1.1 }),
    sail: thing('sail', [130, 830], { size: 1.1, theme: 'sea' }),
    pennant: thing('pennant', [290, 700], { size: 1.15 }),
    ring: thing('lifebuoy', [350, 830], { size: 1.3 }),
    helm: thing('boatWheel', [465, 820], { size: 1.1 }),
  },
  assemble('boat', { sail: 'mast', pennant: 'top', ring: 'side', helm: 'stern' }),
);
