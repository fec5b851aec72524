/*
 * Films are checked here as the widest screen shows them, without drawing anything. For each shot
 * in which the camera comes nearer, points from `Staging` are projected to pixels and compared
 * with the edge of the screen or with the finger of the stop. Misses are collected as text, so one
 * run reports them all.
 */
import { expect, test } from 'vitest';
import { WIDEST } from '../../../src/scripts/timeline/shapes';
import { degrees } from '../../models/shape/numbers';
import type { Vector3 } from '../../models/shape/vectors';
import { Doll } from '../language/cast';
import duqiongqu from '../reels/duqiongqu';
import gongzhukecenqy from '../reels/gongzhukecenqy';
import lanjiaowei from '../reels/lanjiaowei';
import { Schedule, type TimedShot } from './Schedule';
import { FIELD_OF_VIEW, Staging } from './Staging';

const SCREEN_HEIGHT = 1024;
/**
 * Pixels for each unit of sideways distance divided by depth.
 */
const PIXELS = SCREEN_HEIGHT / 2 / Math.tan(degrees(FIELD_OF_VIEW / 2));
const HALF_WIDTH = (SCREEN_HEIGHT * WIDEST) / 2;

/** Where a place is on the widest screen, in pixels from the middle. */
function onWidest(staging: Staging, shot: TimedShot, frame: number, point: Vector3) {
  const { place, rotation } = staging.camera(shot, frame, WIDEST);
  // In the camera's own axes +z is ahead, +x is left and +y is up, hence the minus signs below,
  // which give right and down.
  const { x, y, z } = point.clone().sub(place).applyQuaternion(rotation.invert());
  return [(-x / z) * PIXELS, (-y / z) * PIXELS] as const;
}

test('on the widest screen the thing to tap is under the finger, and a group stays in the picture', () => {
  const faults: string[] = [];
  let invitations = 0;
  for (const [name, film] of Object.entries({ duqiongqu, gongzhukecenqy, lanjiaowei })) {
    const schedule = new Schedule(film);
    const staging = new Staging(schedule);
    for (const shot of schedule.shots.filter((each) => staging.comesNear(each))) {
      const finger = schedule.stopIn(shot)?.finger;
      // Without a stop it is the last frame of the shot, since `cut` already belongs to the next
      // one.
      const frame = schedule.stopIn(shot)?.window[0] ?? shot.cut - 1;
      for (const actor of shot.subjects.filter((each) => each instanceof Doll)) {
        const [right] = onWidest(staging, shot, frame, staging.heart(actor, frame));
        if (Math.abs(right) > HALF_WIDTH * 0.85) faults.push(`${name} ${frame}: somebody stands at ${right}`);
      }
      const inviting = shot.acts.find((act) => act.kind === 'move' && act.goal === 'finger');
      if (!finger || !inviting) continue;
      invitations += 1;
      const [right, down] = onWidest(staging, shot, frame, staging.place(inviting.actor, frame));
      // The finger is also in pixels from the middle, so the two can be subtracted directly.
      if (Math.hypot(right - finger[0], down - finger[1]) > 20) faults.push(`${name} ${frame}: ${right}, ${down}`);
    }
  }
  expect(faults).toEqual([]);
  // Without this the test would also pass if no shot had anything to tap.
  expect(invitations).toBeGreaterThan(3);
});
