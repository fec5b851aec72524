/** Before the case "小船要出海". */
import { caseStory } from '../caseStory';

/**
 * Yao announces the journey to the sunset land, but half a boat must be completed first.
 */
export default caseStory({
  place: 'dunes',
  client: 'yao',
  arrives: '我们要去哪里破案？',
  trouble: '去*落日国*！那里的太阳权杖不亮了。',
  plea: '可是我的小船……嗯……只剩下半只了。',
  answer: '先把船装好！',
});
