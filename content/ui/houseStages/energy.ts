/** What the lists and previews of the stages share: the player's energy, photographs and prices. */
import { button, energyCounter, image, label, middle, panel, row, sprite, type ViewNode } from '../../kit';
import { sign } from './window';

/** The player's energy. Only lists have the button for more. */
export const energy = (hasButton = false): ViewNode => energyCounter(sign('energy'), hasButton);

/** What a stage costs. */
export const price: ViewNode = row({ name: 'nodeEnergy', gap: 4 }, [
  label('消耗：', 'name', 76, { height: 40, fontSize: 24 }),
  image(sign('energy'), { width: 44, height: 44 }),
  label('1', 'name', 40, { name: 'labelCostEnergy', height: 40, align: 'left' }),
]);

/** Starts the stage, for energy or for an ad. */
export const startButtons: readonly ViewNode[] = [
  button('开 始', { name: 'buttonStart', size: 'large' }),
  button('免费开始', { name: 'buttonStartAd', size: 'large', sign: 'video' }),
];

/** The picture of a stage, pinned to the board. Code loads it. */
export const photo = (size: number): ViewNode => {
  const border = Math.round(size * 0.06);
  const width = size + 2 * border;
  return panel('card', { width, height: width }, [
    sprite(size, size, { name: 'spriteIcon', x: border, y: border }),
    image(sign('pin'), { ...middle, x: width / 2, y: 2, width: size * 0.26, height: size * 0.26 }),
  ]);
};
