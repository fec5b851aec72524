/** Before the case "会打呼噜的沙子". */
import { caseStory } from '../caseStory';

/**
 * Peizheng's ball and bucket lie on a snoring heap of sand, so they must be taken quietly.
 */
export default caseStory({
  place: 'dunes',
  client: 'peizheng',
  arrives: '呼噜……呼噜……你睡着了？',
  trouble: '不是我！是*沙堆*在打呼噜！',
  plea: '我的球和水桶都在上面，我不敢去拿……',
  answer: '轻轻地收东西！',
});
