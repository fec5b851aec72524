/** Thirty sums in pictures. */
import type { TableContent } from '../../src/tables/registry';
import { operatorUrl, type Thing, thingUrl } from '../classroom/homework/things';
import { byId } from '../pipeline/byId';

/**
 * The last thing is given only when the two sides show different pictures.
 */
type Sum = readonly [count: number, thing: Thing, operator: '+' | '-', count: number, thing?: Thing];

/**
 * The position of a sum gives its id and also picks its wrong answers, so moving a sum changes
 * both. The result should be at least 1: two of the three patterns in MISTAKES offer one less than
 * the right answer, which would be negative for a result of 0.
 */
const sums: readonly Sum[] = [
  [1, 'apple', '+', 2],
  [2, 'strawberry', '+', 2],
  [3, 'cupcake', '+', 1],
  [4, 'balloon', '+', 1],
  [2, 'tulip', '+', 3, 'sunflower'],
  [3, 'apple', '+', 3, 'pear'],
  [5, 'star', '+', 2],
  [4, 'cookie', '+', 3],
  [6, 'heart', '+', 1],
  [4, 'chick', '+', 4],
  [5, 'lollipop', '+', 3, 'ice'],
  [6, 'ladybird', '+', 3, 'butterfly'],
  [7, 'tangerine', '+', 2],
  [5, 'strawberry', '+', 5],
  [8, 'balloon', '+', 2],
  [7, 'tulip', '+', 4],
  [6, 'cupcake', '+', 6],
  [8, 'star', '+', 5, 'heart'],
  [2, 'pear', '-', 1],
  [3, 'ice', '-', 1],
  [4, 'butterfly', '-', 2],
  [5, 'lollipop', '-', 1],
  [5, 'sunflower', '-', 3],
  [6, 'cookie', '-', 2],
  [6, 'apple', '-', 5],
  [7, 'chick', '-', 3],
  [7, 'heart', '-', 4],
  [8, 'tangerine', '-', 2],
  [8, 'ladybird', '-', 4],
  [8, 'cupcake', '-', 5],
];

/** The two wrong answers, relative to the right one. */
const MISTAKES = [
  [-1, 1],
  [1, 2],
  [-1, 2],
] as const;

export default byId(
  sums.map(([itemCount1, thing, operator, itemCount2, other = thing], index) => {
    const correctScore = operator === '+' ? itemCount1 + itemCount2 : itemCount1 - itemCount2;
    // The patterns take turns, so the right answer is sometimes the smallest number and sometimes
    // the middle one. The remainder stays within the list, which is why the lookup cannot miss.
    const [one, two] = MISTAKES[index % MISTAKES.length]!;
    // The right answer stands first in displayScores. The first sum, 1 + 2, gives 3, 2, 4; the
    // second, 2 + 2, gives 4, 5, 6; the third, 3 + 1, gives 4, 3, 6.
    return {
      id: index + 1,
      itemIcon1: thingUrl(thing),
      itemCount1,
      operateIcon: operatorUrl(operator),
      itemIcon2: thingUrl(other),
      itemCount2,
      displayScores: [correctScore, correctScore + one, correctScore + two],
      correctScore,
    };
  }),
) satisfies TableContent<'class_math_stage_db'>;
