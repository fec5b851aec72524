/** The hall of a show: a vault full of small lights, a wall with curtains at the far end, and beams from above. */
import { around } from '../../art/arranged';
import { heart, star4 } from '../../art/motifs';
import { across, blur, box, contour, disc, down, filled, path, round, times } from '../../art/svg';
import { mix, pick, seeded, TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { curtain, swag } from '../build/furniture';
import { type Look, type Piece, placed } from '../build/piece';
import { rectangle, sheet } from '../build/shapes';
import { END, FLOOR, START } from './runway';

export interface HallColors {
  /** The air of the hall: high up, at the height of the fans, and on the floor. */
  readonly air: readonly [high: string, low: string, floor: string];
  /** The small lights far away. */
  readonly lights: readonly string[];
  readonly curtain: readonly [light: string, deep: string];
  /** The beams from above. */
  readonly beams: readonly string[];
}

const SIDE = 13;
const TOP = 9;
const BACK = START - 2.6;
const FRONT = END + 5;

/** Lights out of focus. */
function glimmer(w: number, h: number, colors: readonly string[], count: number, size: number): string {
  const roll = seeded(count);
  return times(count, () => {
    const r = size * (0.35 + roll());
    return disc(roll() * w, roll() * h, r, {
      fill: pick(colors, roll),
      opacity: 0.16 + roll() * 0.4,
    });
  });
}

/** The lit floors on both sides of the runway on which the audience sits, in centimetres. */
const STAND = { from: 96, width: 210 };
function stand(w: number, h: number): string {
  const { from, width } = STAND;
  const side = (x: number) =>
    box(x - 70, 0, width + 140, h, 90, { fill: '#fff', opacity: 0.28, filter: blur(40) }) +
    box(x, 0, width, h, 30, { fill: across('#ffe3f4/.85', '#fff4fb/.7', '#ffe3f4/.85') }) +
    box(x, 0, 12, h, 6, { fill: '#ffe08a' }) +
    box(x + width - 12, 0, 12, h, 6, { fill: '#ffe08a' });
  return side(w / 2 - from - width) + side(w / 2 + from);
}

/** Visible only from inside, so that the camera can look in from above. */
export function vault({ air: [high, low, floor], lights }: HallColors): Piece[] {
  const sky = (w: number, h: number) =>
    // The colours go from the left floor over the top to the right one.
    filled(w, h, across(low, high, high, low)) + glimmer(w, h, lights, 150, 30);
  const ground = (w: number, h: number) =>
    filled(w, h, across(low, floor, floor, low)) +
    // It is polished, and reflects the lights.
    glimmer(w, h, lights, 220, 46) +
    stand(w, h) +
    // Far away it melts into the wall.
    filled(w, h * 0.3, down(low, `${low}/.8`, `${low}/0`));
  const dome = sheet({ paint: sky, glow: 1, isGhost: true, detail: 0.16 }, 18, 1, (x, along) => {
    const angle = (1 - x) * Math.PI;
    return v(Math.cos(angle) * SIDE, FLOOR + Math.sin(angle) * TOP, mix(FRONT, BACK, along));
  });
  return [
    dome,
    placed(
      { y: FLOOR, z: FRONT, lean: -90 },
      rectangle({ paint: ground, glow: 1, isGhost: true, detail: 0.16 }, SIDE * 2, FRONT - BACK),
    ),
  ];
}

/** The wall from which the dolls come: a lit picture between curtains. */
export function farWall(
  { air: [high, low], lights, curtain: [light, deep] }: HallColors,
  screen: Look['paint'],
): Piece[] {
  const wall = (w: number, h: number) => filled(w, h, down(high, low)) + glimmer(w, h, lights, 90, 30);
  const cloth = (w: number, h: number) =>
    filled(w, h, down(light, deep)) +
    times(14, (i) => box((w / 14) * i, 0, w / 34, h, 0, { fill: i % 2 ? light : deep, opacity: 0.5 }));
  const drape: Look = { paint: cloth, glow: 0.72, detail: 0.5 };
  const gold: Look = { paint: '#ffdc8c', glow: 1 };
  return placed({ y: FLOOR, z: BACK }, [
    placed({ z: 0.01 }, rectangle({ paint: wall, glow: 1, isGhost: true, detail: 0.2 }, SIDE * 2, TOP + 0.4)),
    // The camera sees over the wall while it flies down.
    placed({ y: TOP + 0.4, z: 0.01 }, rectangle({ paint: high, glow: 1, isGhost: true }, SIDE * 2, 8)),
    placed({ z: 0.12 }, rectangle({ paint: screen, glow: 1, detail: 1.1 }, 4.4, 5.2)),
    placed({ z: 0.34 }, curtain(drape, -4.4, -1.55, 5.4, 7)),
    placed({ z: 0.34 }, curtain(drape, 1.55, 4.4, 5.4, 7)),
    placed({ y: 5.5, z: 0.46 }, swag(drape, 8.8, 5, 0.8)),
    placed({ y: 5.32, z: 0.5 }, rectangle(gold, 8.9, 0.12)),
  ]);
}

/** Beams that cross above the runway. They are light, so things behind them shine through. */
export function beams({ beams: colors }: HallColors): Piece[] {
  const places = [2.6, 7.3, 12, 16.7, 21.4];
  return places.flatMap((z, i) =>
    [-1, 1].map((side) => {
      const color = colors[(i * 2 + (side > 0 ? 1 : 0)) % colors.length]!;
      const beam = (w: number, h: number) =>
        path(`M${w * 0.46},0 H${w * 0.54} L${w * 0.86},${h} H${w * 0.14}Z`, {
          fill: down(`${color}/.62`, `${color}/.26`, `${color}/0`),
          filter: blur(6),
        });
      const look: Look = { paint: beam, see: 'as light', glow: 1, isGhost: true, detail: 0.12 };
      return placed({ x: side * 3.5, y: 5.6, z, tilt: side * -34 }, placed({ y: -5.6 }, rectangle(look, 2.2, 5.6)));
    }),
  );
}

/** The usual screen behind a runway: a crown of light around a heart. */
export const heartScreen =
  ([outer, inner, middle]: readonly [outer: string, inner: string, heart: string]) =>
  (w: number, h: number) => {
    const x = w / 2;
    const y = h * 0.47;
    return (
      filled(w, h, down(inner, outer)) +
      around(x, y, 24, path(`M0,0 L${-0.065 * w},${-w} H${0.065 * w}Z`, { fill: '#fff', opacity: 0.2 })) +
      disc(x, y, w * 0.46, { fill: round(['#fff/.95', '#fff/.5', '#fff/0']) }) +
      heart(x, y, w * 0.33, { fill: middle, stroke: '#fff', 'stroke-width': 9 }) +
      heart(x, y - 3, w * 0.23, contour('#fff', 4, { opacity: 0.7 })) +
      times(22, (i) => {
        const angle = (i / 22) * TURN;
        const r = w * (0.4 + (i % 3) * 0.05);
        return star4(x + Math.cos(angle) * r, y + Math.sin(angle) * r, 8 + (i % 4) * 5, '#fff', 0.95);
      })
    );
  };
