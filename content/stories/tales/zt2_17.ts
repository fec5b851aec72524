/** Before the case "落日集市". */
import { caseStory } from '../caseStory';

/**
 * Wanjun has only peanuts to get a little lion its crown, which leads into bartering.
 */
export default caseStory({
  place: 'dunes',
  client: 'wanjun',
  arrives: '好热闹的集市！',
  trouble: '小狮子想要*王冠*，可是它没有钱。',
  plea: '我口袋里只有一把花生。这够吗？',
  answer: '花生也能换宝贝！',
});
