/** What stays of each quality in the fate test's ball: a gem that circles with pearls and a ribbon of light behind it. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import { type Quality, qualities } from '../../fate/qualities';
import { modelOf } from '../../models/file/model';
import { ball, tube } from '../../models/shape/forms';
import { degrees, mix, TURN } from '../../models/shape/numbers';
import type { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { gemPicture, rampsOf } from './gemstones';
import { motion } from './motion';
import type { Props } from './props';
import { stone } from './stones';

/** Lengths in the scene of the effects, where 102.4 design pixels are 1. */
const RADIUS = 1.14;
const GEM = 0.17;
/** The ribbon's length, in degrees of its circle. */
const RIBBON = 210;
/** The pearls behind the gem: their angles and sizes. */
const PEARLS = [
  [34, 0.07],
  [58, 0.05],
  [86, 0.062],
  [118, 0.038],
  [160, 0.03],
] as const;

const onCircle = (angle: number, radius = RADIUS) =>
  v(Math.cos(degrees(angle)) * radius, 0, Math.sin(degrees(angle)) * radius);
const moved = (shape: Shape, angle: number) => shape.move((place) => place.clone().add(onCircle(angle)));

function swirl({ tone, gem }: Quality): ModelFile {
  const ramps = rampsOf(tone);
  const { shape, light } = stone(gem, GEM);
  const ribbon = tube(
    Array.from({ length: 12 }, (_, i) => onCircle(mix(6, RIBBON, i / 11))),
    (along) => 0.034 * (1 - along) ** 0.8,
    { rings: 40, sides: 6 },
  );
  const parts = [
    ramps.paint('gem', ribbon, () => 0.82),
    ...PEARLS.map(([angle, size]) => ramps.paint('gem', moved(ball(v(0, 0, 0), size), angle))),
    moved(
      ramps.paint('gem', shape, (corner) => light[corner]!),
      0,
    ),
  ];
  const slot = { shape: ramps.outlined(...parts), material: { type: 'unlit', texture: gemPicture(tone) } } as const;
  const { root, ...model } = modelOf({ name: 'swirl', meshes: [{ name: 'mesh', slots: [slot] }] });
  return { ...model, root: { name: 'quality', children: [{ name: 'orbit', children: [root] }] } };
}

/** A round takes so many seconds; the qualities differ, so that their gems meet at ever new places. */
const ROUNDS = [3.2, 2.4, 3.6, 2, 2.8];
const circles = (seconds: number) =>
  motion(seconds, (share) => ({
    orbit: { place: [0, 0.1 * Math.sin(share * TURN), 0], turn: [0, 360 * share, 0] },
  }));

/** By the place of the bottle. The last two models have each other's numbers. */
const MODELS = ['01', '02', '03', '05', '04'];
const byBottle = <Thing>(idOf: (place: number) => string, make: (place: number) => Thing) =>
  Object.fromEntries(qualities.map((_, place) => [idOf(place), make(place)]));

export default {
  models: byBottle(
    (place) => `83_ui_loop_trailanim_${MODELS[place]}`,
    (place) => () => swirl(qualities[place]!),
  ),
  clips: byBottle(
    (place) => `83_e_loop_middleball_0${place + 1}-83_e_loop_middleball_0${place + 1}`,
    (place) => circles(ROUNDS[place]!),
  ),
} satisfies Props;
