/** Before the case "小狗四岁啦". */
import { caseStory } from '../caseStory';

/**
 * Tang asks for secrecy about a puppy's birthday; the candles must be counted before they are
 * blown out.
 */
export default caseStory({
  place: 'theatre',
  client: 'tang',
  arrives: '三个大谜案都解开啦！',
  trouble: '嘘——还有*最后一个秘密*，千万别告诉小狗！',
  plea: '今天是它的生日，可是蛋糕上缺了点什么。',
  answer: '数好了就吹蜡烛！',
});
