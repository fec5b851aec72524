/** An arched window with the sky, clouds and castles of the interface behind it. */
import { castle, cloud, sky, sparkles, sunGlow } from '../../art/scenes/nature';
import { box, scaled } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { type Look, type Piece, placed } from './piece';
import { arch, aroundArch, board, roundBox, tube } from './shapes';

const frame: Look = { paint: '#fffaff' };
const gold: Look = { paint: '#ffdf8a', glow: 0.6 };

/** The view from the window, which is pale because it is far away. */
const view = (width: number, height: number) => {
  const W = 560;
  const horizon = (W * height) / width;
  return scaled(
    width / W,
    sky(W, horizon * 1.15),
    sunGlow(280, horizon * 0.45, 260),
    castle(140, horizon, 230, tones.lilac, 0.4),
    castle(425, horizon + 5, 200, tones.pink, 0.4),
    cloud(60, horizon * 0.45, 60, 0.8),
    cloud(500, horizon * 0.32, 66, 0.8),
    cloud(40, horizon - 10, 110, 0.9),
    cloud(290, horizon + 15, 130, 0.9),
    cloud(530, horizon - 10, 110, 0.9),
    sparkles(7, 14, W, horizon * 0.7, 20),
    box(0, 0, W, horizon * 1.2, 0, { fill: '#fbf3ff', opacity: 0.3 }),
  );
};

/** An arched window that stands on its sill at y = 0. */
export function archWindow(width: number, height: number, detail = 1): Piece[] {
  const straight = height - width / 2;
  const rim = (look: Look, radius: number, out: number, z: number) =>
    tube(look, aroundArch(width, height, out, z), radius, { rings: 36 });
  const bar = 0.02 + width * 0.01;
  return [
    placed({ z: 0.004 }, board({ paint: view, glow: 1, detail }, arch(width, height))),
    rim(frame, width * 0.037, width * 0.02, 0.02),
    rim(gold, width * 0.011, width * 0.063, 0.03),
    ...placed({ z: 0.01 }, roundBox(frame, [bar, height, bar], bar * 0.4)),
    ...placed({ y: straight }, roundBox(frame, [width, bar, bar], bar * 0.4)),
    ...placed({ y: -0.05, z: 0.07 }, roundBox(frame, [width * 1.2, 0.065, 0.17], 0.028)),
  ];
}
