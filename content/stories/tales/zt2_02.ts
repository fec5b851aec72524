/** Before the case "桂花糕不见了". */
import { caseStory } from '../caseStory';

/**
 * Yao turns round and her cake has shrunk; the last line points to the crumbs.
 */
export default caseStory({
  place: 'palaceHall',
  client: 'yao',
  arrives: '闻到了！是桂花糕的香味！',
  trouble: '我才转了个身，*桂花糕*就少了一大块！',
  plea: '我听见有人在吧唧嘴，可是没看到人……',
  answer: '嘘，跟着碎渣走！',
});
