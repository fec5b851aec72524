/** A suit on the carousel, with how much of it the player has and what the whole suit pays. */
import { box, icon, image, label, middle, panel, pressable, progress } from '../../kit';

const width = 300;
const PLATE = { width: 264, height: 128 };

const award = pressable(
  box({ name: 'buttonAward', width: 104, height: 104, x: 262, y: 392, scaleX: 0.9, scaleY: 0.9, ...middle }, [
    image('res/ui/kit/doily.png', { width: 104, height: 104 }),
    image(icon('diamond'), { name: 'awardIcon', x: 25, y: 14, width: 54, height: 54 }),
    label('*0', 'buttonSmall', 104, { name: 'awardCount', y: 62, height: 28 }),
  ]),
);

export default box({ width, height: 560, ...middle }, [
  image('res/icon/suitPosed/15.png', { name: 'suitSprite', x: 10, width: 280, height: 400 }),
  panel('card_pink', { ...PLATE, x: (width - PLATE.width) / 2, y: 412 }, [
    label('', 'name', PLATE.width, { name: 'suitName', y: 8, height: 38, fontSize: 30 }),
    progress(220, 'pink', { name: 'barMask', x: 22, y: 50, height: 32, value: 0 }),
    label('0/0', 'buttonSmall', 220, { name: 'barValue', x: 22, y: 50, height: 31 }),
    label('', 'note', PLATE.width, { name: 'collectInfo', y: 88, height: 28 }),
  ]),
  award,
]);
