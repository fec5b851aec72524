/** Before the case "泽衍权之谜". */
import { caseStory } from '../caseStory';

/**
 * Dairong says the sun will not set until three scales return, from the largest to the smallest.
 */
export default caseStory({
  place: 'sunTemple',
  client: 'dairong',
  arrives: '这就是太阳权杖泽衍权！',
  trouble: '它掉了*三片鳞*，所以太阳一直不肯下山！',
  plea: '大家都三天没睡觉了……哈啊……',
  answer: '从大到小装回去！',
});
