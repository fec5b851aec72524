import { box, hidden, image, kit, label, panel } from '../../kit';

const text = { height: 36, fontSize: 24 };
const medal = (place: number, tone: 'gold' | 'sky' | 'pink') =>
  hidden(image(kit(`flag_${tone}`), { name: `medal${place}`, x: 18, y: 10, width: 88, height: 44 }));

export default box({ width: 480, height: 64 }, [
  panel('row', { width: 472, height: 58, x: 4, y: 3 }),
  medal(1, 'gold'),
  medal(2, 'sky'),
  medal(3, 'pink'),
  label('', 'name', 100, { name: 'labelRank', x: 12, y: 14, ...text }),
  label('', 'name', 220, { name: 'labelName', x: 122, y: 14, ...text }),
  label('', 'name', 110, { name: 'labelTime', x: 354, y: 14, ...text }),
]);
