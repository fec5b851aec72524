/** Before the case "星星回来了". */
import { caseStory } from '../caseStory';

/**
 * Wanjun misses the stage's stars and notices friends sewing in secret; the last line reveals a
 * surprise.
 */
export default caseStory({
  place: 'starryPark',
  client: 'wanjun',
  arrives: '天黑了，戏台怎么还不亮？',
  trouble: '台上的*星星*不见了，戏服也还没找到……',
  plea: '小伙伴们都神神秘秘的，好像在缝什么东西。',
  answer: '原来是一个惊喜！',
});
