/** Before the case "消失的皇冠". */
import { caseStory } from '../caseStory';

/**
 * Wanjun misses a stage costume and a lion's crown; the dusty floor hints at traces.
 */
export default caseStory({
  place: 'theatre',
  client: 'wanjun',
  arrives: '戏台上怎么空空的？',
  trouble: '*锦绣戏服*不见了，连狮子的*皇冠*也找不到！',
  plea: '地上灰蒙蒙的，好像有谁来过……',
  answer: '放大镜，出发！',
});
