import { box, button, hidden, image, kit, label, middle, panel, plate } from '../../kit';
import { showEntry } from './entry';

const chip = 'res/icon/dcgz_chip.png';

/** The chips of the princess: a pale one for each missing chip. */
const marks = [1, 2, 3, 4, 5].flatMap((number) => {
  const place = { x: 208 + number * 54, y: 38, width: 50, height: 50, ...middle };
  return [image(chip, { ...place, alpha: 0.3 }), hidden(image(chip, { ...place, name: `spriteChip${number}` }))];
});

export default showEntry({
  background: 'res/ui/pnl_fashion_show3/bg.jpg',
  title: 'res/ui/pnl_fashion_show/title3.png',
  words: '盛装走过红毯，赢得铎琮公主的信任！',
  start: box({ width: 240, height: 70 }, [
    button('开始', { name: 'buttonBegin', width: 240, x: 120, y: 35 }),
    hidden(button('增加3次', { name: 'buttonAddAd', sign: 'video', width: 240, x: 120, y: 35 })),
    plate('pill', '今日剩余免费2次', 230, 38, { x: 5, y: -42, textName: 'labelCount', fontSize: 20 }),
  ]),
  foot: [
    panel('card_gold', { width: 540, height: 76, x: -270, y: -76 }, [
      image(kit('star_on'), { x: 14, y: 14, width: 46, height: 46 }),
      label('公主的信任', 'name', 150, { x: 64, y: 18, height: 40, fontSize: 22, align: 'left' }),
      ...marks,
    ]),
  ],
});
