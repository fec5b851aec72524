/** A girl combines hair, hats, jewels and dresses as she likes. Whatever she takes must fit. */
import { expect, test } from 'vitest';
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { lazily } from '../../pipeline/lazily';
import { Obstacles } from '../bake/rays';
import { HEAD, holders } from '../doll/bones';
import { ear, headShape, toHead } from '../doll/head';
import type { Hairstyle } from '../hair/hair';
import { over, way } from '../hair/lock';
import { designOf } from '../sewing/designOf';
import { ringOf } from '../shape/ringOf';
import { Shape } from '../shape/Shape';
import { type Vector3, v } from '../shape/vectors';
import { type DesignName, designNames, designs } from './designs';
import { hairstyles } from './hair';

const allOf = (...folders: readonly string[]) => designNames.filter((name) => folders.includes(designs[name].folder));
const shapeOf = async (name: DesignName) => Shape.join(...Object.values(await (await designOf(name)).shapes()));
const combed = lazily(() =>
  Promise.all(
    Object.keys(hairstyles).map(async (name) => {
      const { default: style } = (await import(`../hair/styles/${name}.ts`)) as { default: Hairstyle };
      return { name, hair: new Obstacles(style.shape()) };
    }),
  ),
);
const AHEAD = v(0, 0, 1);

test.each(allOf('earrings'))('the %s touch her ears', async (name) => {
  const { corners } = await shapeOf(name);
  expect(Math.min(...corners.map(({ place }) => ear(Math.abs(place.x), place.y, place.z)))).toBeLessThan(0);
});

/** From the front, and turned so that we see more of an ear. In degrees. */
const TURNS = [0, 20, 35];

test.each(allOf('earrings'))('no hair hides the %s', async (name) => {
  const { corners } = await shapeOf(name);
  const faults: string[] = [];
  for (const { name: style, hair } of await combed()) {
    for (const turn of TURNS) {
      const towardsUs = (place: Vector3) => way(place.x > 0 ? turn : -turn, 0);
      const front = corners.filter(({ place, normal }) => normal.dot(towardsUs(place)) > 0.3);
      const free = front.filter(({ place }) => hair.isFree(place, towardsUs(place), HEAD)).length / front.length;
      // A strand may fall over a part of them.
      if (free < 0.3) faults.push(`turned by ${turn}°, ${style} leaves ${(free * 100).toFixed()} % free`);
    }
  }
  expect(faults).toEqual([]);
});

test('no hair hides a sticker on her cheeks', async () => {
  const sticker = headShape(60).corners.filter(({ place, normal }) => {
    const { x, y } = toHead(place);
    return normal.z > 0.1 && Math.hypot(Math.abs(x) - 0.315, y - 0.22) < 0.03;
  });
  const faults = (await combed()).flatMap(({ name, hair }) => {
    const free = sticker.filter(({ place }) => hair.isFree(place, AHEAD, HEAD)).length / sticker.length;
    return free > 0.9 ? [] : [`${name} leaves ${(free * 100).toFixed()} % free`];
  });
  expect(faults).toEqual([]);
});

/** Buns and tails are this far from the skull, in head heights, and may stand out of a hat. */
const TIED = 0.25;
/** Directions from the middle of the head to its upper part. */
const ABOVE = Array.from({ length: 324 }, (_, i) => ({ turn: (i % 36) * 10, up: 40 + 6 * Math.floor(i / 36) }));
/** How far from the skull something is in each of them, or 0. */
const heights = (thing: Obstacles) =>
  ABOVE.map(({ turn, up }) => {
    const hit = thing.hit(over(turn, up, 1), way(turn, up).negate(), HEAD);
    return hit ? 1 - hit.distance / HEAD : 0;
  });

test('no hair comes through a hat or a veil', async () => {
  const styles = (await combed()).map(({ name, hair }) => ({ name, heights: heights(hair) }));
  const faults: string[] = [];
  for (const hat of allOf('headwear')) {
    const own = heights(new Obstacles(await shapeOf(hat)));
    const covered = own.flatMap((height, i) => (height > 0 ? [i] : []));
    // Bands, wreaths and pins leave most of the hair free.
    if (covered.length < own.length / 3) continue;
    for (const { name, heights: all } of styles) {
      const through = covered.filter((i) => all[i]! > own[i]! + 0.01 && all[i]! < TIED);
      const share = through.length / covered.length;
      // A tip may come through here and there, as where a tail begins.
      if (share > 0.06) faults.push(`${name} comes through ${(share * 100).toFixed()} % of the ${hat}`);
    }
  }
  expect(faults).toEqual([]);
});

/** The fist in which she holds things: its middle, how wide it is, and how thick a thing her fingers can close around. */
const GRIP = holders.Guadian_shouchi!.place;
const FIST = 0.024;
const GRASP = 0.014;

test.each(designNames.filter((name) => designs[name].type === PART_TYPE.heldInHand))(
  'her fingers close around the %s',
  async (name) => {
    const thing = new Obstacles(await shapeOf(name));
    const REACH = 0.06;
    const thickness = [-FIST / 2, 0, FIST / 2].flatMap((up) =>
      ringOf(16, (angle) => {
        const inwards = v(-Math.cos(angle), -Math.sin(angle), 0);
        const outside = GRIP.clone()
          .add(v(0, 0, up))
          .addScaledVector(inwards, -REACH);
        return REACH - (thing.hit(outside, inwards, REACH)?.distance ?? REACH);
      }),
    );
    expect(Math.max(...thickness)).toBeGreaterThan(0);
    expect(Math.max(...thickness)).toBeLessThan(GRASP);
  },
);

/** These have a cape, which hides whatever is around her neck. */
const CAPES: readonly DesignName[] = ['coat', 'cape'];

test('necklaces lie on the clothes, not in them', async () => {
  const faults: string[] = [];
  const necklaces = await Promise.all(allOf('necklaces').map(async (name) => ({ name, shape: await shapeOf(name) })));
  for (const dress of allOf('dresses', 'garments').filter((name) => !CAPES.includes(name))) {
    const cloth = new Obstacles(await shapeOf(dress));
    for (const { name, shape } of necklaces) {
      const front = shape.corners.filter(({ place, normal }) => place.z > 0.02 && normal.z > 0.3);
      const hidden = front.filter(({ place }) => !cloth.isFree(place, AHEAD, 0.2)).length / front.length;
      if (hidden > 0.6) faults.push(`${(hidden * 100).toFixed()} % of the ${name} are inside of the ${dress}`);
    }
  }
  expect(faults).toEqual([]);
});
