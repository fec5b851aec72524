/** Before the case "太阳走过的路". */
import { caseStory } from '../caseStory';

/**
 * Tang hung four pictures in the wrong order; the last line gives sunrise as the first.
 */
export default caseStory({
  place: 'sunTemple',
  client: 'tang',
  arrives: '猫头鹰怎么还在睡？',
  trouble: '它分不清*早上和晚上*了，已经睡了三天！',
  plea: '我画了四张画，可是挂乱了顺序。',
  answer: '先从日出开始！',
});
