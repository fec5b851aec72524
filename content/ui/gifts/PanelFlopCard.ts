import { group, label, list, paper, ribbon, sizeOf } from '../../kit';
import cardItem from '../../prefab/gifts/flopCardItem';

export default paper({ width: 520, height: 800, close: 'btnClose' }, [
  ribbon('神秘大奖', { tone: 'gold', width: 320, y: -30 }),
  label('恭喜你触发神秘大奖！\n快来试试运气吧！', 'body', 440, { x: 40, y: 64, height: 76 }),
  // The enlarged card is moved in the middle of this box.
  group({ x: 275, y: 330 }, [list('scrollView', 540, { cell: sizeOf(cardItem), columns: 3, x: -237, y: -176 })]),
  label('', 'name', 440, { name: 'labelDesc', x: 40, y: 716, height: 40 }),
]);
