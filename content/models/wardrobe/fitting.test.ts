/** A girl combines hair, hats, jewels and dresses as she likes. Whatever she takes must fit. */
import { expect, test } from 'vitest';
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { lazily } from '../../pipeline/lazily';
import { Obstacles } from '../bake/rays';
import { bodyShape } from '../doll/body';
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
      const shape = style.shape();
      return { name, corners: shape.corners, hair: new Obstacles(shape) };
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

/** Directions from the middle of the head, every so many degrees, from this height to its top. */
const directions = (step: number, lowest: number) =>
  Array.from({ length: (90 - lowest) / step }, (_, row) => lowest + row * step).flatMap((up) =>
    Array.from({ length: 360 / step }, (_, i) => ({ up, out: way(i * step, up), far: over(i * step, up, 1) })),
  );
const ABOVE = directions(6, 0);
/** How far from the skull something is in each of them, in head heights, or 0. */
const heights = (thing: Obstacles) =>
  ABOVE.map(({ out, far }) => {
    const hit = thing.hit(far, out.clone().negate(), HEAD);
    return hit ? 1 - hit.distance / HEAD : 0;
  });
/** Hair that stands out further than this is tied. */
const TIED = 0.25;
/** Nobody expects that buns and tails fit under a hat. Each begins within 25 degrees of where it stands out. */
const isTied = (hair: readonly number[], out: Vector3) =>
  ABOVE.some((other, i) => hair[i]! > TIED && other.out.dot(out) > 0.9);
const measured = lazily(async () => (await combed()).map((style) => ({ ...style, heights: heights(style.hair) })));

/** A hat ends above this many degrees, but a veil falls over all hair. */
const RIM = 40;

test('no hair comes through a hat or a veil', async () => {
  const faults: string[] = [];
  for (const hat of allOf('headwear')) {
    const { sheer } = await (await designOf(hat)).shapes();
    const own = heights(new Obstacles(sheer ?? (await shapeOf(hat))));
    const covered = ABOVE.flatMap(({ up }, i) => (own[i]! > 0 && (sheer || up > RIM) ? [i] : []));
    // Bands, wreaths and pins leave most of the hair free.
    if (covered.length < ABOVE.length / 5) continue;
    for (const { name, heights: hair } of await measured()) {
      const through = covered.filter((i) => hair[i]! > own[i]! && !isTied(hair, ABOVE[i]!.out));
      const share = through.length / covered.length;
      if (share > 0.01) faults.push(`${name} comes through ${(share * 100).toFixed(1)} % of the ${hat}`);
    }
  }
  expect(faults).toEqual([]);
});

/** The middle of the fist in which she holds things, and how wide it is. */
const GRIP = holders.Guadian_shouchi!.place;
const FIST = 0.024;
/** Her fingers cannot close around anything that is thicker than this radius. */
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

const SIDES = ['front', 'left', 'back', 'right'];

test.each(allOf('headwear'))('the %s lies on her hair, not in it', async (hat) => {
  const outside = (await shapeOf(hat)).corners.flatMap(({ place, normal }) => {
    const { x, y, z } = toHead(place);
    const out = v(x, y - 0.5, z).normalize();
    const side = SIDES[Math.round(Math.atan2(x, z) / (Math.PI / 2) + 4) % 4];
    return normal.dot(out) > 0.3 ? [{ place, out, side }] : [];
  });
  const faults: string[] = [];
  for (const { name, hair, heights: all } of await measured()) {
    for (const side of SIDES) {
      const seen = outside.filter((corner) => corner.side === side && !isTied(all, corner.out));
      // The ends of a band go into the hair.
      if (seen.length < outside.length / 10) continue;
      const free = seen.filter(({ place, out }) => hair.isFree(place, out, HEAD)).length / seen.length;
      if (free < 0.7) faults.push(`${side}: ${name} leaves ${(free * 100).toFixed()} % free`);
    }
  }
  expect(faults).toEqual([]);
});

test('nobody sees into the open end of a lock', async () => {
  const everywhere = directions(2, -30);
  const faults = (await combed()).flatMap(({ name, hair, corners }) => {
    const inside = everywhere.filter(({ out, far }) => {
      const hit = hair.hit(far, out.clone().negate(), HEAD);
      return hit && corners[hit.corner]!.normal.dot(out) < -0.6;
    });
    // The normals of a narrow tip are not exact.
    return inside.length > 2 ? [`${name} shows its inside in ${inside.length} places`] : [];
  });
  expect(faults).toEqual([]);
});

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

/** Above these heights hair hangs freely, and below them its ends may go into a full skirt. */
const SHOULDERS = 1.25;
const WAIST = 0.95;
/** Where we look at her: how far from her middle, and how high, in metres. */
const STEP = 0.02;
const SPOTS = Array.from({ length: 30 }, (_, column) => (column - 14.5) * STEP).flatMap((aside) =>
  Array.from({ length: (SHOULDERS - WAIST) / STEP }, (_, row) => ({ aside, height: WAIST + row * STEP })),
);
/** How much hair may be in sleeves and folds, in square centimetres. */
const MOST_HIDDEN = 60;

test('hair falls over clothes, and does not vanish in them', async () => {
  const skin = new Obstacles(await bodyShape());
  const clothes = await Promise.all(
    allOf('dresses', 'garments').map(async (name) => {
      const shape = await shapeOf(name);
      return { name, corners: shape.corners, cloth: new Obstacles(shape) };
    }),
  );
  const faults: string[] = [];
  for (const turn of [0, 35, 180]) {
    const towardsUs = way(turn, 0);
    const away = towardsUs.clone().negate();
    const eyes = SPOTS.map(({ aside, height }) =>
      way(turn + 90, 0)
        .multiplyScalar(aside)
        .add(towardsUs)
        .setY(height),
    );
    for (const { name: style, hair } of await combed()) {
      const seen = eyes.flatMap((eye) => {
        const distance = hair.hit(eye, away, 2)?.distance;
        return distance && skin.isFree(eye, away, distance) ? [eye.clone().addScaledVector(away, distance)] : [];
      });
      for (const { name, corners, cloth } of clothes) {
        // Whatever is inside of the cloth is behind its inner side. A sleeve may hang in front of hair.
        const inside = seen.filter((place) => {
          const hit = cloth.hit(place, towardsUs, 1);
          return hit && corners[hit.corner]!.normal.dot(towardsUs) > 0;
        });
        const hidden = Math.round(inside.length * STEP ** 2 * 1e4);
        if (hidden > MOST_HIDDEN) faults.push(`turned by ${turn}°, ${hidden} cm² of ${style} are in the ${name}`);
      }
    }
  }
  expect(faults).toEqual([]);
});
