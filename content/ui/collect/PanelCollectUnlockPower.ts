/** The messengers of fire and water, one of whom brings her power. */
import { button, dialog, image, label, rays, stack } from '../../kit';
import { figureOf } from '../../models/wardrobe/characters';

const FIGURE = { width: 210, height: 300 };
/**
 * The ids by which figureOf finds the pictures of the two messengers.
 */
const FIRE = 101;
const WATER = 102;

/**
 * Both figures get the same size and no place of their own, so they would cover each other: one
 * has to be hidden. The description starts empty, with its height of 112 already reserved.
 */
export default dialog({
  title: '解锁力量',
  close: 'buttonClose',
  body: [
    stack({ width: 400, height: 300 }, [
      rays({ width: 330, height: 330 }),
      image(figureOf(FIRE), { name: 'nodeNpcFire', ...FIGURE }),
      image(figureOf(WATER), { name: 'nodeNpcWater', ...FIGURE }),
    ]),
    label('', 'body', 400, { name: 'labelDesc', wordWrap: true, height: 112 }),
  ],
  buttons: [
    button('150', { name: 'buttonBuyUnlock', cost: 'diamond', width: 180 }),
    button('免 费', { name: 'buttonAdvUnlock', sign: 'video', width: 180 }),
  ],
});
