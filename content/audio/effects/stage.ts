import { scaled } from '../sound/sound';
import { air, family, inRoom, often, run, slide, stroke, together } from './sketch';

/** The show: hands, drums, the camera, the curtain. */
export const stage = family('event', {
  clap: () => inRoom(stroke('clap'), 'bedroom', 0.25),
  applause: () =>
    inRoom(
      often(46, 0.036, (i) => stroke('clap', 0.15 + 0.6 * Math.sin((Math.PI * (i + 3)) / 50)), 0.06),
      'bedroom',
      0.4,
    ),
  camera: () =>
    together(
      [0, stroke('snap', 0.6)],
      [0, slide({ from: 260, to: 160, seconds: 0.04 }), -4],
      [0.075, stroke('snap')],
      [0.08, air({ from: 2300, to: 1500, seconds: 0.12, attack: 0.03 }), -9],
    ),
  drumroll: () =>
    often(
      26,
      0.045,
      (i) =>
        scaled(
          together([0, slide({ from: 210, to: 165, seconds: 0.08 })], [0, stroke('brush', 0.4 + i / 50), -9]),
          0.35 + i / 40,
        ),
      0.006,
    ),
  curtain: () =>
    together(
      [0, air({ from: 500, to: 1200, seconds: 0.8, attack: 0.35, width: 0.8 })],
      [0.5, run('celesta', 'D5 A5 D6', 0.08), -4],
    ),
  /** The phone on its table: it hums twice and plays its little tune. */
  phone: () =>
    often(2, 0.62, () =>
      together(
        [0, often(9, 0.035, () => slide({ from: 150, to: 140, seconds: 0.03 })), -10],
        [0.02, run('marimba', 'D6 A5 G5 A5', 0.09, 0.2)],
      ),
    ),
});
