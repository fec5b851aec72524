/** A tall mirror with a room of light in it. A character who stands there is a reflection. */
import { inRoom, shine, stream } from '../../effects/kit';
import { type ToneName, tones } from '../../kit/theme/color';
import { ball, bow, sheet, tube } from '../../models/shape/forms';
import type { Corner } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { arch } from '../../rooms/build/shapes';
import { stone } from '../../rooms/props/stones';
import { build, type Thing } from '../language/things';
import { biscuit, block, moved, towardsInside } from './forms';

/**
 * Builds an arched mirror as a box with real depth that is open at the front. The outline `edge`
 * gives the walls, end, back, shell, frame and pearls their form, so they stay in line when WIDTH
 * or HEIGHT changes. The front lies at z 0, and the room runs back to -DEPTH. The frame then
 * covers the front edge where walls and shell meet.
 */
const WIDTH = 1.24;
const HEIGHT = 2.05;
const DEPTH = 0.6;

export const mirror = (tone: ToneName): Thing =>
  build(tone, { height: 2.2, middle: 1.05 }, (ramps) => {
    const edge = arch(WIDTH, HEIGHT);
    // Takes the outline point nearest to a share from 0 to 1. A sheet with edge.length - 1 columns
    // meets each point exactly once.
    const at = (round: number) => edge[Math.round(round * (edge.length - 1))]!;
    const heart = stone('heart', 0.13);
    const walls = sheet(
      (round, back) => {
        const [x, y] = at(round);
        return v(x, y, -DEPTH * back);
      },
      { columns: edge.length - 1, rows: 3 },
    );
    // Each row joins two points equally far from the ends of the outline: a fall of 0.5 joins
    // those at 0.25 and 0.75. At 1 both sides meet.
    const end = sheet(
      (across, fall) => {
        const [x, y] = at(across < 0.5 ? fall / 2 : 1 - fall / 2);
        return v(x, y, -DEPTH);
      },
      { columns: 2, rows: edge.length - 1 },
    );
    const floor = sheet((across, back) => v((across - 0.5) * WIDTH, 0.01, -DEPTH * back), { columns: 1, rows: 1 });
    const back = moved(
      biscuit(
        edge.map(([x, y]) => [x * 1.04, y * 1.015]),
        0.04,
      ),
      0,
      0,
      -DEPTH - 0.03,
    );
    const shell = sheet(
      (round, depth) => {
        const [x, y] = at(round);
        return v(x * 1.04, y * 1.015, -DEPTH * depth);
      },
      { columns: edge.length - 1, rows: 3 },
    );
    const inside = v(0, 1, -DEPTH / 2);
    // z is negative in the room, so the last term adds light with depth: 0.45 at the front of the
    // floor, 0.95 at the top of the end.
    const lightOf = ({ place }: Corner) => 0.45 + 0.3 * (place.y / HEIGHT) - 0.2 * (place.z / DEPTH);
    const room = [walls, end, floor].map((shape) =>
      ramps.paint('own', towardsInside(shape, inside), lightOf).unlined(),
    );
    const frame = edge.map(([x, y]) => v(x * 1.05, y * 1.02, 0));
    // Takes points 1, 4, 7 and so on. A pearl reaches z 0.077, a little past the 0.06 of the
    // frame.
    const pearls = edge.filter((_, i) => i % 3 === 1).map(([x, y]) => ball(v(x * 1.05, y * 1.02, 0.055), 0.022));
    return [
      ...room,
      ramps.paint('body', shell).bold(3),
      ramps.paint('body', back),
      ramps.paint('gold', tube(frame, 0.06, { rings: 64, sides: 10 })).bold(3),
      ...pearls.map((pearl) => ramps.paint('white', pearl)),
      ramps.paint('gold', block(WIDTH * 1.2, 0.07, 0.3)).bold(3),
      ramps.paint('rose', moved(heart.shape, 0, HEIGHT + 0.1, 0.07), heart.light).bold(2),
      ramps.paint('body', bow(v(0, HEIGHT - 0.05, 0.09), v(0, 0, 1), 0.2, { tails: 0.7 })).bold(2),
    ];
  });

/** The light that runs over the glass. */
export const glint = (tone: ToneName): Thing => ({
  tone,
  height: 1,
  model: inRoom(
    shine('glow', { size: 190, life: 3, colors: tones[tone].light, opacity: 0.35 }),
    stream('sparkle', { rate: 7, size: [6, 16], life: [0.8, 1.3], area: [90, 150, 4] }),
  ),
});
