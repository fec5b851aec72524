/**
 * What remains of each quality in the fate test's ball: a gem that circles around the fairy with a tail of light. All
 * gems are equally fast, so six of them make a wheel.
 */
import type { ModelFile } from '../../../src/platform/files3d/write';
import { type Quality, qualities } from '../../fate/qualities';
import { ROOT, type Skeleton } from '../../models/doll/bones';
import { modelOfShape } from '../../models/file/modelOfShape';
import { ball, tube } from '../../models/shape/forms';
import { degrees, mix, TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { gemPicture, rampsOf } from './gemstones';
import { motion } from './motion';
import type { Props } from './props';
import { stone } from './stones';

/** Lengths in the scene of the effects, where 102.4 design pixels are 1. */
const RADIUS = 1.17;
const GEM = 0.235;
/** Degrees of the circle behind the gem. */
const TAIL = { from: 12, to: 46 };
/** The pearls in the tail: their angles and sizes. */
const PEARLS = [
  [24, 0.07],
  [36, 0.05],
  [45, 0.034],
] as const;
const ROUND_SECONDS = 6;

const onCircle = (angle: number) => v(Math.cos(degrees(angle)) * RADIUS, Math.sin(degrees(angle)) * RADIUS, 0);
const movedTo = (shape: Shape, angle: number) => shape.move((place) => place.add(onCircle(angle)));

function circling({ tone, gem }: Quality): ModelFile {
  const ramps = rampsOf(tone);
  const { shape, light } = stone(gem, GEM);
  const tail = tube(
    Array.from({ length: 8 }, (_, i) => onCircle(mix(TAIL.from, TAIL.to, i / 7))),
    (along) => 0.085 * (1 - along),
    { rings: 18, sides: 10 },
  );
  const pearls = PEARLS.map(([angle, size]) => ramps.paint('gem', movedTo(ball(v(0, 0, 0.1), size), angle)));
  // The tail has no outline, because it is light.
  const behind = Shape.join(
    ramps.paint('gem', tail, () => 0.62),
    ramps.outlined(...pearls),
  );
  const cut = movedTo(ramps.outlined(ramps.paint('gem', shape, (_, i) => 0.25 + 0.75 * light[i]!)), 0);
  const skeleton: Skeleton = {
    orbit: ROOT,
    gem: { place: onCircle(0), parent: 'orbit' },
  };
  const whole = Shape.join(behind.on('orbit'), cut.on('gem'));
  return modelOfShape('quality', 'mesh', whole, { type: 'unlit', texture: gemPicture(tone) }, { skeleton });
}

/** The gem stays upright on its way. */
const circles = motion(ROUND_SECONDS, (share) => ({
  orbit: { turn: [0, 0, -360 * share] },
  'orbit/gem': {
    turn: [0, 12 * Math.sin(2 * share * TURN), 360 * share],
    scale: 1 + 0.08 * Math.sin(3 * share * TURN),
  },
}));

/** By the index of the bottle. The last two models have swapped numbers. */
const MODELS = ['01', '02', '03', '05', '04'];
const byBottle = <Thing>(idOf: (place: number) => string, make: (quality: Quality) => Thing) =>
  Object.fromEntries(qualities.map((quality, place) => [idOf(place), make(quality)]));

export default {
  models: byBottle(
    (place) => `83_ui_loop_trailanim_${MODELS[place]}`,
    (quality) => () => circling(quality),
  ),
  clips: byBottle(
    (place) => `83_e_loop_middleball_0${place + 1}-83_e_loop_middleball_0${place + 1}`,
    () => circles,
  ),
} satisfies Props;
