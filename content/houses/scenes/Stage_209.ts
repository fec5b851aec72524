/** Three sleepers and three beds: each fits only one. */
import { give, puzzle } from '../recipes';
import { room } from '../rooms';
import { thing } from '../scene';

/**
 * Matches sleepers to beds by size, with the theme as a second clue. All beds use the same
 * drawing, so these two values tell them apart: the cat has size 0.75 and 'candy', its bed 0.8 and
 * 'candy'. Change a pair together, or the two clues contradict each other.
 */
export default puzzle(
  {
    name: '大床小床',
    task: '谁睡大床，谁睡小床呢？',
    theme: 'sea',
    backdrop: room('sea', 'stars'),
    ground: 360,
  },
  {
    smallBed: thing('bed', [120, 450], { size: 0.8, theme: 'candy' }),
    middleBed: thing('bed', [395, 480], { size: 1.15, theme: 'meadow' }),
    largeBed: thing('bed', [278, 710], { size: 1.75, theme: 'moon' }),
    bear: thing('tiredBear', [460, 890], { size: 1.4, theme: 'moon' }),
    cat: thing('tiredCat', [100, 870], { size: 0.75, theme: 'candy' }),
    koala: thing('tiredKoala', [265, 880], { theme: 'meadow' }),
  },
  give({ cat: 'smallBed', koala: 'middleBed', bear: 'largeBed' }),
);
