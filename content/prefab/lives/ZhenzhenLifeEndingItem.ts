/** An ending in the collection. The diamonds below it wait until the player takes them. */
import { box, buttonFace, group, hidden, holding, icon, image, kit, label, middle } from '../../kit';
import { picture } from '../../ui/lives/garden';

/**
 * No `y` is given, so the picture starts at the top and ends at 192, just above the diamonds at
 * 196.
 */
const CARD = { x: 11, width: 154, height: 192 };

/**
 * Both pictures start as the unseen one and lie in the same place. The second is hidden, and once
 * code shows it, it covers the grey one. The reward is one group, so its diamonds, count and
 * button come and go together.
 */
export default box({ width: 176, height: 236 }, [
  image(picture('unseen'), { name: 'spriteGray', ...CARD }),
  hidden(image(picture('unseen'), { name: 'spriteIcon', ...CARD })),
  hidden(
    group({ name: 'boxReward' }, [
      image(icon('diamond'), { x: 6, y: 196, width: 36, height: 36 }),
      label('50', 'count', 40, { name: 'labelRewardCount', x: 42, y: 197, height: 34 }),
      holding(buttonFace('领奖', { name: 'spriteRewardGet', tone: 'gold', size: 'small', width: 88, x: 130, y: 211 }), [
        image(kit('red_dot'), { ...middle, x: 80, y: 12 }),
      ]),
    ]),
  ),
]);
