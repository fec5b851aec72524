import { expect, test } from 'vitest';
import { WIDEST } from '../../../src/scripts/timeline/shapes';
import { degrees } from '../../models/shape/numbers';
import type { Vector3 } from '../../models/shape/vectors';
import { allFilms } from '../films';
import { type Act, Doll, Prop } from '../language/cast';
import duqiongqu from '../reels/duqiongqu';
import gongzhukecenqy from '../reels/gongzhukecenqy';
import lanjiaowei from '../reels/lanjiaowei';
import { Schedule, type TimedShot } from './Schedule';
import { FIELD_OF_VIEW, SHAPES, Staging } from './Staging';

const SCREEN_HEIGHT = 1024;
const PIXELS = SCREEN_HEIGHT / 2 / Math.tan(degrees(FIELD_OF_VIEW / 2));
const HALF_WIDTH = (SCREEN_HEIGHT * WIDEST) / 2;

/** Where a place is on a screen, by default the widest one, in pixels from the middle. */
function onScreen(staging: Staging, shot: TimedShot, frame: number, point: Vector3, shape = WIDEST) {
  const { place, rotation } = staging.camera(shot, frame, shape);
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
      const frame = schedule.stopIn(shot)?.window[0] ?? shot.cut - 1;
      for (const actor of shot.subjects.filter((each) => each instanceof Doll)) {
        const [right] = onScreen(staging, shot, frame, staging.heart(actor, frame));
        if (Math.abs(right) > HALF_WIDTH * 0.85) faults.push(`${name} ${frame}: somebody stands at ${right}`);
      }
      const inviting = shot.acts.find((act) => act.kind === 'move' && act.goal === 'finger');
      if (!finger || !inviting) continue;
      invitations += 1;
      const [right, down] = onScreen(staging, shot, frame, staging.place(inviting.actor, frame));
      if (Math.hypot(right - finger[0], down - finger[1]) > 20) faults.push(`${name} ${frame}: ${right}, ${down}`);
    }
  }
  expect(faults).toEqual([]);
  expect(invitations).toBeGreaterThan(3);
});

test('on every screen the player sees whom a shot follows, and who appears or acts while the film waits', async () => {
  const faults: string[] = [];
  for (const [name, film] of Object.entries(await allFilms())) {
    if (!film.backdrop) continue;
    const schedule = new Schedule(film);
    const staging = new Staging(schedule);
    for (const shot of schedule.shots) {
      const isAnimal = ({ path }: Prop) => film.cues.figures.some((cue) => 'animal' in cue && cue.path === path);
      const animals = shot.subjects.filter((actor) => actor instanceof Prop).filter(isAnimal);
      for (const [animal, shape] of animals.flatMap((each) => SHAPES.map((shape) => [each, shape] as const))) {
        const end = shot.cut - 1;
        const [right, down] = onScreen(staging, shot, end, staging.heart(animal, end), shape);
        const isWhole = Math.max(Math.abs(right) / shape, Math.abs(down)) < (SCREEN_HEIGHT / 2) * 0.75;
        if (!isWhole) faults.push(`${name} ${shot.from}: half of ${animal.path} is missing at ${shape}`);
      }
      const isSeen = (act: Act) =>
        (act.kind === 'show' && act.isShown) || (act.kind === 'pose' && schedule.stopIn(shot) !== undefined);
      for (const { actor } of shot.acts.filter(isSeen)) {
        if (!(actor instanceof Doll) || !staging.isCutOff(actor, shot)) continue;
        faults.push(`${name} ${shot.from}: ${actor.cue.path} is outside of the picture`);
      }
    }
  }
  expect(faults).toEqual([]);
});
