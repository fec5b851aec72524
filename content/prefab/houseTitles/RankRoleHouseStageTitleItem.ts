/** A player on the board of titles. The cells of the list are 480 x 76. */
import { box, digits, hidden, image, label, panel } from '../../kit';

const medal = (place: number) =>
  hidden(image(`res/ui/house_title/medal_${place}.png`, { name: `spriteRank${place}`, x: 22, y: 4 }));

export default box({ width: 480, height: 76 }, [
  panel('row', { width: 474, height: 70, x: 3, y: 3 }),
  medal(1),
  medal(2),
  medal(3),
  digits('0', 'laji', 90, { name: 'labelRank', x: 10, y: 16, fontSize: 32 }),
  label('玩家名称', 'name', 220, { name: 'labelName', x: 112, y: 18, height: 40 }),
  label('0', 'count', 90, { name: 'labelTitleCount', x: 362, y: 18, height: 40, fontSize: 26 }),
]);
