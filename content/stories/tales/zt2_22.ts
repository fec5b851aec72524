/** Before the case "谁掉了东西". */
import { caseStory } from '../caseStory';

/**
 * Che lists a feather, chestnuts and a jar of honey, dropped by three visitors last night.
 */
export default caseStory({
  place: 'street',
  client: 'che',
  arrives: '戏台门口好热闹呀！',
  trouble: '昨晚有三个人来过，还*掉了东西*！',
  plea: '羽毛、栗子，还有一罐蜂蜜。会是谁的呢？',
  answer: '问问它们的主人！',
});
