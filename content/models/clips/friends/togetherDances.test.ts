/*
 * Samples each dance over its whole length and measures the poses of both dancers, so that a
 * change to the choreography cannot push them into each other, keep their hands apart or break the
 * loop.
 */
import { Vector3 } from 'three';
import { expect, test } from 'vitest';
import { namesOf } from '../../../pipeline/namesOf';
import { placeOf, type Side } from '../../doll/bones';
import type { Pose } from '../pose';
import { type Chain, movedBy } from './ballroom/hands';
import { coupleOf, togetherDances } from './togetherDances';

/** Where a wrist is on the floor of the ball. */
function wrist(pose: Pose, side: Side): Vector3 {
  const chain: Chain = [
    ['root', 'Bip001'],
    ['spine', 'Bip001 Spine'],
    ['chest', 'Bip001 Spine1'],
    [`collar${side}`, `Bip001 ${side} Clavicle`],
    [`arm${side}`, `Bip001 ${side} UpperArm`],
    [`elbow${side}`, `Bip001 ${side} Forearm`],
  ];
  // The clone matters because applyMatrix4 and add change the vector they are called on.
  return placeOf(`Bip001 ${side} Hand`)
    .clone()
    .applyMatrix4(movedBy(pose, chain))
    .add(new Vector3(...pose.shift!));
}

const names = namesOf(togetherDances);
const MOMENTS = 144;

test.each(names)('in "%s" the two meet, and nobody passes through the other', (name) => {
  for (const who of ['boy', 'girl'] as const) {
    const { partner, doll, seconds } = coupleOf(name, who);
    let joined = 0;
    for (let i = 0; i <= MOMENTS; i++) {
      const time = (seconds * i) / MOMENTS;
      const left = partner(time);
      const right = doll(time);
      const [x, , z] = left.shift!;
      const [otherX, , otherZ] = right.shift!;
      // Height is left out, so a hop does not count as distance.
      expect(Math.hypot(x - otherX, z - otherZ), `apart at ${time} s`).toBeGreaterThan(0.44);
      const near = wrist(left, 'L').distanceTo(wrist(right, 'R'));
      const far = wrist(left, 'R').distanceTo(wrist(right, 'L'));
      // Either pair of hands is enough, since some dances join only one.
      if (Math.min(near, far) < 0.11) joined += 1;
    }
    // At least 29 of the 145 samples must have joined hands, as 29 / 144 is just above 0.2.
    expect(joined / MOMENTS).toBeGreaterThan(0.2);
  }
});
test.each(names)('"%s" can repeat without a jump', (name) => {
  const { partner, doll, seconds } = coupleOf(name, 'boy');
  for (const dancer of [partner, doll]) {
    const start = dancer(0);
    const end = dancer(seconds);
    // Whole turns are dropped and the sign stays: from -90 to -450 passes, as -450 % 360 is -90.
    expect(end.root![1] % 360).toBeCloseTo(start.root![1], 3);
    for (const part of [0, 1, 2] as const) expect(end.shift![part]).toBeCloseTo(start.shift![part], 3);
  }
});
