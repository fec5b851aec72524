/** An ending in the collection. The diamonds below it wait until they are taken. */
import { box, buttonFace, group, hidden, holding, icon, image, kit, label, middle } from '../../kit';
import { picture } from '../../ui/lives/garden';

const CARD = { x: 18, y: 4, width: 140, height: 175 };

export default box({ width: 176, height: 236 }, [
  image(picture('unseen'), { name: 'spriteGray', ...CARD }),
  hidden(image(picture('unseen'), { name: 'spriteIcon', ...CARD })),
  hidden(
    group({ name: 'boxReward' }, [
      image(icon('diamond'), { x: 12, y: 187, width: 38, height: 38 }),
      label('50', 'count', 50, { name: 'labelRewardCount', x: 44, y: 189, height: 34 }),
      holding(buttonFace('领奖', { name: 'spriteRewardGet', tone: 'gold', size: 'small', width: 92, x: 122, y: 207 }), [
        image(kit('red_dot'), { ...middle, x: 84, y: 12 }),
      ]),
    ]),
  ),
]);
