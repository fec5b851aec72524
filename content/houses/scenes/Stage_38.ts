/** Who gives what to whom? The prince needs the flute, but the singer has it. */
import { palaceGarden } from '../kingdoms';
import { puzzle, trade } from '../recipes';
import { person, thing } from '../scene';

export default puzzle(
  {
    name: '王子的笛子',
    task: '先看看，是谁最怕晒太阳？',
    theme: 'sea',
    backdrop: palaceGarden,
    ground: 440,
  },
  {
    wanjun: person('q_puwanjun', [100, 630], { size: 1.5 }),
    peizheng: person('q_peizheng', [455, 630], { size: 1.5 }),
    prince: person('q_chewangzi', [285, 780], { size: 1.5 }),
    sun: thing('sun', [96, 150], { size: 1.8 }),
    umbrella: thing('umbrella', [95, 830], { size: 1.4 }),
    microphone: thing('microphone', [200, 640], { size: 1.1 }),
    flute: thing('flute', [365, 640], { size: 1.1 }),
  },
  trade(['umbrella', 'wanjun'], ['microphone', 'peizheng'], ['flute', 'prince']),
);
