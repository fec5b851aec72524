/**
 * The wand of the butterflies: a winged star on a twisted stick. The doll holds a small one; a large one is in front of
 * the street at night, and strikes.
 */
import type { ClipFile, ModelFile } from '../../../src/platform/files3d/write';
import { inRoom, stream } from '../../effects/kit';
import { smallWings } from '../../films/things/forms';
import { tones } from '../../kit/theme/color';
import type { Skeleton } from '../../models/doll/bones';
import { animator } from '../../models/file/model';
import { modelOfShape } from '../../models/file/modelOfShape';
import { ball, tube } from '../../models/shape/forms';
import { curve, degrees, TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { withLights } from './lights';
import { motion } from './motion';
import type { Props } from './props';
import { Ramps, shadesOf } from './ramps';
import { stone } from './stones';

const wandRamps = new Ramps(
  {
    gold: ['#e08a3c', '#ffcf50', '#fff3b4', '#ffffff'],
    pink: [...shadesOf(tones.pink), '#ffffff'],
    pearl: ['#c3aef2', '#efe4ff', '#ffffff'],
    lilac: shadesOf(tones.lilac),
  },
  tones.pink.line,
);
const PICTURE = 'res/texture/prop/wand.webp';
const material = { type: 'unlit', texture: PICTURE } as const;

/** The middle of the star, on a wand of 1 metre. */
const STAR = 0.84;

/** A wand of 1 metre that stands on the origin. */
function wand(): Shape {
  const rod = tube([v(0, 0, 0), v(0, 0.68, 0)], 0.02, { rings: 8, sides: 8 });
  const ribbon = Array.from({ length: 33 }, (_, i) => {
    const angle = (i / 32) * 5 * TURN;
    return v(Math.cos(angle) * 0.026, 0.04 + (i / 32) * 0.6, Math.sin(angle) * 0.026);
  });
  const star = stone('star', 0.15);
  const heart = stone('heart', 0.055);
  const jewel = (ramp: 'gold' | 'pink', { shape, light }: typeof star, z: number) =>
    wandRamps.paint(ramp, shape, (_, i) => 0.12 + light[i]!).move((place) => place.add(v(0, STAR, z)));
  const wings = smallWings(v(0, STAR - 0.04, -0.02), { size: 0.13, gap: 0.1, angles: [0.75, -0.05] });
  return wandRamps.outlined(
    wandRamps.paint('pearl', rod),
    wandRamps.paint('pink', tube(ribbon, 0.008, { rings: 90, sides: 5 })),
    wandRamps.paint('gold', Shape.join(ball(v(0, 0, 0), 0.034), ball(v(0, 0.68, 0), 0.034))),
    wandRamps.paint('pearl', Shape.join(...wings)),
    jewel('gold', star, 0),
    jewel('pink', heart, 0.07),
  );
}

/** Degrees between the wand and the axes of the doll's right hand, so that it is upright when she holds it up. */
const IN_HAND = 104;

function handWand(): ModelFile {
  const SIZE = 0.4;
  const turn = degrees(IN_HAND);
  const shape = wand().move(({ x, y, z }) => {
    const up = y - 0.2;
    return v(x * Math.cos(turn) - up * Math.sin(turn), x * Math.sin(turn) + up * Math.cos(turn), z).multiplyScalar(
      SIZE,
    );
  });
  return modelOfShape('mofabang', 'wand', shape, material);
}

const LENGTH = 0.5;
/** The large wand turns around a point below its middle. */
const PIVOT = 0.12;
const skeleton: Skeleton = {
  wand: { place: v(0, PIVOT, 0), parent: null },
  effect: { place: v(0, STAR * LENGTH, 0), parent: 'wand' },
};
const glimmer = inRoom(
  stream('sparkle', { rate: 9, size: [3, 8], life: [0.6, 1.2], area: [24, 22, 6], speed: [4, 12], at: [0, 30, 4] }),
);
function largeWand(): ModelFile {
  const shape = wand()
    .move((place) => place.multiplyScalar(LENGTH))
    .on('wand');
  const model = modelOfShape('mofabang_anim', 'stick', shape, material, { skeleton, animator });
  return withLights(model, 'wand', { glimmer });
}

/** The wand moves back, and strikes 0.45 s after the tap, when the spark leaves it. */
const strike = (side: 1 | -1): ClipFile => {
  const swing = curve([0, 0], [0.22, -34], [0.45, 46], [0.6, 38], [1, 0]);
  const lean = curve([0, 0], [0.22, -16], [0.45, 30], [0.62, 20], [1, 0]);
  const rise = curve([0, 0], [0.22, 0.05], [0.45, 0.02], [1, 0]);
  return motion(1, (second) => ({
    wand: { place: [0, PIVOT + rise(second), 0], turn: [lean(second), 0, -side * swing(second)] },
  }));
};

export default {
  models: { mofabang: handWand, mofabang_anim: largeWand },
  pictures: { [PICTURE]: wandRamps.drawing },
  clips: {
    'mozhang_anim-mz_idle': motion(3, (t) => ({
      wand: {
        place: [0, PIVOT + 0.012 * Math.sin(t * TURN), 0],
        turn: [0, 12 * Math.sin(t * TURN), 6 * Math.cos(t * TURN)],
      },
    })),
    'mozhang_anim-mz_atk01': strike(1),
    'mozhang_anim-mz_atk02': strike(-1),
  },
} satisfies Props;
