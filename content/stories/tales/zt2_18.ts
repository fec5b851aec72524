/** Before the case "冰块里的企鹅". */
import { caseStory } from '../caseStory';

/**
 * Yao tells of a penguin stuck in ice; without matches, the sun has to help.
 */
export default caseStory({
  place: 'sunTemple',
  client: 'yao',
  arrives: '怎么越走越冷了？',
  trouble: '小企鹅玩捉迷藏，躲进了*冰块*里！',
  plea: '它赢了，可是出不来了。我们又没有火柴！',
  answer: '太阳会帮我们！',
});
