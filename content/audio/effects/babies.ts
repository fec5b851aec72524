import { call } from './pets';
import { air, family, inRoom, run, stroke, together } from './sketch';

/** Magic dolls: they laugh, pout, and come out of the cradle with a chime. */
export const babies = family('event', {
  laugh: () =>
    call(
      'baby laughs',
      0.7,
      [0.07, 520, 'a'],
      [0.05, 440, 'm', 0.2],
      [0.08, 600, 'a'],
      [0.05, 480, 'm', 0.2],
      [0.08, 660, 'a'],
      [0.05, 500, 'm', 0.2],
      [0.16, 620, 'i', 0.7],
    ),
  pout: () =>
    call('baby pouts', 0.72, [0.12, 420, 'u', 0.7], [0.2, 520, 'a', 0.8], [0.26, 360, 'u', 0.6], [0.1, 320, 'm', 0.3]),
  born: () =>
    together(
      [0, air({ from: 500, to: 3600, seconds: 0.5, attack: 0.25 }), -8],
      [0, run('celesta', 'D5 A5', 0.12, 0.4), -8],
      [0.35, inRoom(run('celesta', 'D5 G5 A5 D6 G6 D6', 0.08, 0.5), 'hall', 0.35)],
      [0.35, stroke('shaker', 0.5), -6],
    ),
});
