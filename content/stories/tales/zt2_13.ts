/** Before the case "照着菜单做汉堡". */
import { caseStory } from '../caseStory';

/**
 * Zhuoyun stacks his burgers the wrong way round; the menu is read from bottom to top.
 */
export default caseStory({
  place: 'dunes',
  client: 'zhuoyun',
  arrives: '咕噜噜……是我的肚子在叫。',
  trouble: '我开了汉堡店，可是每次都*做反*了！',
  plea: '客人说面包不能夹在最中间。真的吗？',
  answer: '从下往上看菜单！',
});
