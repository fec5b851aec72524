/** The four chips of a pet, around its picture. */
import { box, button, group, hidden, image, middle, middleRow, panel, rays, type ViewNode } from '../../kit';

const SIZE = 400;
const CHIP = 104;
const PLACES = [
  [64, 84],
  [SIZE - 64, 84],
  [64, SIZE - 96],
  [SIZE - 64, SIZE - 96],
];

/** There is an empty place for each missing chip. Effects come from the group "cc_nodeParticle". */
export const petChips = (petId: number, chip: string): ViewNode =>
  box({ width: SIZE, height: SIZE - 30 }, [
    rays({ width: 380, height: 380, x: SIZE / 2, y: SIZE / 2 - 20 }),
    image(`res/icon/pet/${petId}.png`, { width: 236, height: 236, ...middle, x: SIZE / 2, y: SIZE / 2 - 10 }),
    ...PLACES.flatMap(([x, y], index) => [
      panel('card', { width: CHIP, height: CHIP, ...middle, x, y, alpha: 0.75 }),
      hidden(
        image(`res/icon/${chip}.png`, {
          name: `spriteChip${index + 1}`,
          width: CHIP - 12,
          height: CHIP - 12,
          ...middle,
          x,
          y,
        }),
      ),
    ]),
    group({ name: 'nodeParticle', x: SIZE / 2, y: SIZE / 2 - 10 }),
  ]);

/** The bottom of a chip dialog: what a chip costs, and the other buttons. Those that are visible stand in a row. */
export const chipFoot = (buttons: readonly ViewNode[]): ViewNode =>
  box({ width: 440, height: 74 }, [
    middleRow({ gap: 14, x: 220, y: 2 }, [
      button('150', { name: 'buttonBuyUnlock', cost: 'diamond', width: 156 }),
      button('领碎片', { name: 'buttonAdvUnlock', sign: 'video', width: 196 }),
      ...buttons,
    ]),
  ]);
