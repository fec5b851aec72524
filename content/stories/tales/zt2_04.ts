/** Before the case "书桌与茶桌". */
import { caseStory } from '../caseStory';

/**
 * Zhuoyun drank ink for tea, so food and drink must be parted from writing things.
 */
export default caseStory({
  place: 'palaceHall',
  client: 'zhuoyun',
  arrives: '咦？你的牙齿怎么黑黑的？',
  trouble: '我把*墨汁*当成茶喝啦！呸呸呸！',
  plea: '桌子太乱了，茶和笔都分不清。帮帮我！',
  answer: '吃的喝的放一边！',
});
