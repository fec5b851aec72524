/** The clouds in front of the sun are tired. When they are in bed, the sun wakes up. */
import { heaven } from '../places';
import { puzzle, uncover } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '太阳起床了',
    task: '送云朵去睡觉，再点点太阳公公！',
    theme: 'sun',
    backdrop: heaven,
    ground: 420,
  },
  {
    sun: thing('sleepySun', [278, 390], { size: 1.6 }),
    leftCloud: thing('sleepyCloud', [150, 400], { size: 1.25, theme: 'candy' }),
    rightCloud: thing('sleepyCloud', [405, 400], { size: 1.25, theme: 'moon' }),
    middleCloud: thing('sleepyCloud', [278, 440], { size: 1.45, theme: 'sun' }),
    pinkBed: thing('cloudBed', [120, 680], { theme: 'candy', size: 1.15 }),
    violetBed: thing('cloudBed', [430, 680], { theme: 'moon', size: 1.15 }),
    goldBed: thing('cloudBed', [278, 850], { theme: 'sun', size: 1.25 }),
  },
  uncover('sun', { leftCloud: 'pinkBed', rightCloud: 'violetBed', middleCloud: 'goldBed' }),
);
