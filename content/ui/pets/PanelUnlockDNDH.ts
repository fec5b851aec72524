/** The page of the fox. */
import { petHome } from './home';

export default petHome({
  title: '靛霓缎狐',
  picture: 'dusk',
  tipsName: 'nodeTips',
  tips: '召唤靛霓缎狐，让它陪你回家吧！',
});
