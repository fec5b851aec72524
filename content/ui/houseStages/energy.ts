/** What the lists and previews of the stages share: the player's energy, photographs and prices. */
import { box, image, kit, label, middle, panel, pressable, row, sprite, type ViewNode } from '../../kit';
import { sign } from './window';

/** The player's energy. With `plus` there is a button to get more. */
export const energy = (plus = false): ViewNode =>
  box({ width: 172, height: 64 }, [
    panel('pill', { x: 10, y: 9, width: 134, height: 46 }),
    image(sign('energy'), { x: -6, y: 2, width: 60, height: 60 }),
    label('5/5', 'count', 84, { name: 'labelEnergy', x: 50, y: 16, height: 32 }),
    ...(plus
      ? [
          pressable(
            box({ name: 'buttonStrengthAdd', width: 64, height: 64, x: 146, y: 32, ...middle }, [
              image(kit('add'), { x: 12, y: 12, width: 40, height: 40 }),
            ]),
          ),
        ]
      : []),
  ]);

/** What a stage costs. */
export const price = (): ViewNode =>
  row({ name: 'nodeEnergy', gap: 4 }, [
    label('消耗：', 'name', 76, { height: 40, fontSize: 24 }),
    image(sign('energy'), { width: 44, height: 44 }),
    label('1', 'name', 40, { name: 'labelCostEnergy', height: 40, align: 'left' }),
  ]);

/** The picture of a stage, pinned to the board. Code loads it into the named node. */
export const photo = (name: string, size: number): ViewNode => {
  const border = Math.round(size * 0.06);
  const width = size + 2 * border;
  return box({ width, height: width }, [
    panel('card', { width, height: width }),
    sprite(size, size, { name, x: border, y: border }),
    image(sign('pin'), { ...middle, x: width / 2, y: 2, width: size * 0.26, height: size * 0.26 }),
  ]);
};
