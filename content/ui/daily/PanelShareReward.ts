import { icon, image, label, list, middle, paper, ribbon, sizeOf } from '../../kit';
import taskItem from '../../prefab/daily/ShareRewardItem';

export default paper({ width: 530, height: 640, close: 'buttonClose' }, [
  ribbon('邀请好友', { top: -26 }),
  image(icon('gift'), { x: 92, y: 104, ...middle }),
  label('和好朋友一起玩，\n一起拿钻石！', 'body', 320, { x: 152, y: 66, height: 76, align: 'left' }),
  list('listItem', 436, { cell: sizeOf(taskItem), x: 24, y: 162 }),
]);
