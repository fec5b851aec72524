/*
 * A row with a rank, a name and a time, and three hidden crowns for code to show by name.
 */
import { box, hidden, image, label, panel } from '../../kit';

const text = { height: 36, fontSize: 24 };
/**
 * The crowns share one place, whose middle, 29 + 33 = 62, is also the middle of labelRank.
 */
const medal = (place: number) =>
  hidden(image(`res/ui/rank/crown_${place}.png`, { name: `medal${place}`, x: 29, y: -3, width: 66, height: 64 }));

export default box({ width: 480, height: 64 }, [
  panel('row', { width: 472, height: 58, x: 4, y: 3 }),
  medal(1),
  medal(2),
  medal(3),
  label('', 'name', 100, { name: 'labelRank', x: 12, y: 14, ...text }),
  label('', 'name', 220, { name: 'labelName', x: 122, y: 14, ...text }),
  label('', 'name', 110, { name: 'labelTime', x: 354, y: 14, ...text }),
]);
