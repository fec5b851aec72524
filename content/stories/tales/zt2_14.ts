/** Before the case "晴天和雨天". */
import { caseStory } from '../caseStory';

/**
 * Tang wears a raincoat in sunshine and sunglasses in rain, which sets up sorting by weather.
 */
export default caseStory({
  place: 'dunes',
  client: 'tang',
  arrives: '今天会下雨吗？',
  trouble: '我晴天穿*雨衣*，雨天戴墨镜，又湿又热！',
  plea: '大家都在笑我。你帮我分一分好不好？',
  answer: '太阳和小云来帮忙',
});
