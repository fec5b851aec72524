/** Before the case "影子戏开场". */
import { caseStory } from '../caseStory';

/**
 * Peizheng finds the actors at the wrong places; their shadows show where each one belongs.
 */
export default caseStory({
  place: 'palaceHall',
  client: 'peizheng',
  arrives: '戏要开始了吗？我来看戏！',
  trouble: '灯一亮，影子都在，*演员*却站错了地方！',
  plea: '小象站到了小兔的影子前，笑死人了！',
  answer: '影子最诚实啦！',
});
