/** Before the case "王子的笛子". */
import { caseStory } from '../caseStory';

/**
 * Wanjun explains that the prince's flute was lent on and on; swaps bring it back.
 */
export default caseStory({
  place: 'palace',
  client: 'wanjun',
  arrives: '今天的太阳好晒呀！',
  trouble: '王子要吹笛子，可是*笛子*借出去了！',
  plea: '借给谁了？谁又借给了谁？我都晕了……',
  answer: '一个一个去换！',
});
