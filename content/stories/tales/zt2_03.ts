/** Before the case "花瓶碎碎案". */
import { caseStory } from '../caseStory';

/**
 * Wanjun's vase lies broken and a kitten denies it; piecing it together comes first.
 */
export default caseStory({
  place: 'palaceHall',
  client: 'wanjun',
  arrives: '刚才什么东西“哐当”一声？',
  trouble: '我最爱的*花瓶*碎了！小猫说不是它……',
  plea: '它一边说一边舔爪子。先帮我拼起来好吗？',
  answer: '小鱼会告诉我们！',
});
