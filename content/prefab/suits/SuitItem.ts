/** A suit on the carousel, with how much of it the player has and the reward for the whole suit. */
import { box, icon, image, kit, label, middle, panel, pressable, progress } from '../../kit';

const width = 300;
/** So narrow that the plates of neighbours fit side by side. */
const PLATE = { width: 212, height: 128 };
const BAR = { x: 18, y: 50, width: PLATE.width - 36, height: 32 };

const award = pressable(
  box({ name: 'buttonAward', width: 104, height: 104, x: 218, y: 376, scale: 0.8 }, [
    image(kit('doily'), { width: 104, height: 104 }),
    image(icon('diamond'), { name: 'awardIcon', x: 25, y: 14, width: 54, height: 54 }),
    label('*0', 'buttonSmall', 104, { name: 'awardCount', y: 62, height: 28 }),
  ]),
);

export default box({ width, height: 560, ...middle }, [
  // Code fades the suit at the back, because the one in front would hide it.
  box({ name: 'stand', width, height: 560 }, [
    image('res/icon/suitPosed/15.png', { name: 'suitSprite', x: 10, width: 280, height: 400 }),
    panel('card_pink', { ...PLATE, centerX: 0, y: 412 }, [
      label('', 'name', PLATE.width, { name: 'suitName', y: 8, height: 38, fontSize: 30 }),
      progress(BAR.width, 'pink', { ...BAR, name: 'barMask', countName: 'barValue' }),
      label('', 'note', PLATE.width, { name: 'collectInfo', y: 88, height: 28 }),
    ]),
    award,
  ]),
]);
