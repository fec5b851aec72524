/** Before the case "玉如意之谜". */
import { caseStory } from '../caseStory';

/**
 * Ningheng gives three clues to the lost gems: one fears darkness, one loves water, one followed a
 * kitten.
 */
export default caseStory({
  place: 'palace',
  client: 'ningheng',
  arrives: '终于见到你了，玉如意在哪里？',
  trouble: '它就在这里，可是*三颗宝石*全跑丢了！',
  plea: '一颗怕黑，一颗爱水，一颗跟着小猫走了。',
  answer: '一颗都不能少！',
});
