/** The gems in which the characters sleep, each in a gold wire. Their middle is their origin. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import { type ToneName, tones } from '../../kit/theme/color';
import { modelOfShape } from '../../models/file/modelOfShape';
import { tube } from '../../models/shape/forms';
import { TURN } from '../../models/shape/numbers';
import { motion } from './motion';
import type { Props } from './props';
import { GOLD, Ramps } from './ramps';
import { type Cut, stone } from './stones';

const SIZE = 0.17;

/**
 * Models and pictures are both made from this list, so a new entry gets both. Ids with the same
 * tone share its picture too, whatever their cut.
 */
export const gemstones: Readonly<Record<string, readonly [Cut, ToneName]>> = {
  gemstone01: ['brilliant', 'pink'],
  gemstone02: ['drop', 'lilac'],
  gemstone03: ['heart', 'rose'],
  gemstone04: ['oval', 'sky'],
  gemstone05: ['crystal', 'mint'],
  gemstone06: ['star', 'gold'],
  gemstone07: ['brilliant', 'sky'],
  gemstone08: ['drop', 'pink'],
  gemstone09: ['heart', 'lilac'],
  gemstone10: ['oval', 'mint'],
  gemstone11: ['crystal', 'rose'],
  gemstone12: ['star', 'pink'],
  gemstone13: ['brilliant', 'lilac'],
  gemstone14: ['drop', 'sky'],
  gemstone19: ['heart', 'gold'],
  gemstone20: ['oval', 'rose'],
  gemstone23: ['crystal', 'sky'],
  gemstone27: ['star', 'lilac'],
  gemstone28: ['brilliant', 'mint'],
  gemstone36: ['drop', 'gold'],
  gemstone38: ['heart', 'peach'],
  gemstone39: ['oval', 'lilac'],
  gemstone40: ['crystal', 'pink'],
  gemstone41: ['star', 'sky'],
  gemstone42: ['brilliant', 'rose'],
  gemstone43: ['drop', 'mint'],
  gemstone44: ['heart', 'pink'],
  yry_qybs: ['oval', 'gold'],
};

/**
 * Each call makes a new Ramps. gemstone() paints with one and `pictures` takes the drawing of
 * another, so the two fit only while the layout follows from the tone alone.
 */
export const rampsOf = (tone: ToneName) => {
  const { line, deep, main, light } = tones[tone];
  return new Ramps({ gem: [deep, main, light, '#ffffff'], gold: GOLD }, line);
};
export const gemPicture = (tone: ToneName) => `res/texture/prop/gem_${tone}.webp`;

/**
 * An id that isn't in the list throws at the destructuring, as the `!` checks nothing.
 */
function gemstone(id: string): ModelFile {
  const [cut, tone] = gemstones[id]!;
  const ramps = rampsOf(tone);
  const { shape, light, rim } = stone(cut, SIZE);
  const gem = ramps.paint('gem', shape, light);
  // The wire follows the rim that comes with the cut, so the two have to be taken from the same
  // stone. Its radius grows with the gem: 0.17 * 0.045 = 0.00765.
  const wire = ramps.paint('gold', tube(rim, SIZE * 0.045, { rings: 65, sides: 5, isClosed: true }));
  const material = { type: 'unlit', texture: gemPicture(tone) } as const;
  const { root, ...model } = modelOfShape('gemstone', 'mesh', ramps.outlined(gem, wire), material);
  // The clips move "gem". The game looks for "gemstone" in it, and replaces its first child with a flame or a drop.
  return { ...model, root: { name: 'stone', children: [{ name: 'gem', children: [root] }] } };
}

/**
 * A model is built when its function is called, but the pictures are collected at once. The 28
 * entries write the same paths repeatedly with equal drawings, so seven pictures remain, one for
 * each tone in use. One clip serves all the gems, because each has a node called 'gem'.
 */
export default {
  models: Object.fromEntries(Object.keys(gemstones).map((id) => [id, () => gemstone(id)])),
  pictures: Object.fromEntries(Object.values(gemstones).map(([, tone]) => [gemPicture(tone), rampsOf(tone).drawing])),
  clips: {
    /** A gem sleeps: it floats and turns back and forth. */
    'come-gemstone_yuandian': motion(4, (t) => ({
      gem: {
        place: [0, 0.018 * Math.sin(t * TURN), 0],
        turn: [0, 32 * Math.sin(t * TURN), 3 * Math.sin(2 * t * TURN)],
      },
    })),
  },
} satisfies Props;
