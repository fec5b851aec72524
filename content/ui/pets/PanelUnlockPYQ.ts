/** The page of the bird. */
import { petHome } from './home';

export default petHome({
  title: '珀羽雀',
  picture: 'amber',
  tipsName: 'nodeTips',
  tips: '召唤珀羽雀，让它陪你回家吧！',
});
