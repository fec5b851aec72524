/** The furniture of rooms, and their floors. Everything stands on y = 0 and faces the camera. */
import { box, filled, times } from '../../art/svg';
import { degrees, smooth, TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { inPairs, type Look, type Paint, type Piece, placed } from './piece';
import { ball, globe, lathe, rounded, sheet } from './shapes';

/** A floor of tiles in two colours, `size` centimetres wide. */
export const tiles =
  (light: string, dark: string, size: number): Paint =>
  (w, h) => {
    const columns = Math.ceil(w / size);
    return (
      filled(w, h, light) +
      times(columns * Math.ceil(h / size), (i) => {
        const x = i % columns;
        const y = Math.floor(i / columns);
        return (x + y) % 2 ? box(x * size, y * size, size, size, 0, { fill: dark }) : '';
      })
    );
  };

/** Cloth in folds from `left` to `right`; it is a little narrower at its waist. */
export function curtain(look: Look, left: number, right: number, height: number, folds: number, waist = 0.1): Piece {
  return sheet(look, folds * 8, 12, (x, down) => {
    const pull = 1 - waist * Math.sin(Math.PI * smooth(0.1, 1, down));
    const folded = Math.sin(x * folds * TURN) * 0.05 * (0.6 + 0.4 * down) + Math.sin(x * folds * 2.6 + 1) * 0.02;
    return v(left + (right - left) * x * pull, height * (1 - down), folded + 0.02 * Math.sin(down * 3 + x * 5));
  });
}

/** Gathered cloth that hangs down from a rail in this many curves. */
export const swag = (look: Look, width: number, drops: number, depth: number): Piece =>
  sheet(look, drops * 12, 8, (x, down) => {
    const bow = Math.sin(((x * drops) % 1) * Math.PI);
    const folds = 0.05 * bow * Math.sin(down * 2.4) + 0.012 * Math.sin(down * 22) * bow;
    return v((x - 0.5) * width, -(0.1 + depth * bow) * down, folds);
  });

export function cushion(look: Look, width: number, height: number, depth: number): Piece[] {
  const side = (front: 1 | -1) =>
    sheet(look, 10, 10, (x, down) => {
      const u = (x * 2 - 1) * front;
      const up = 1 - down * 2;
      const byWidth = 1 - u * u;
      const byHeight = 1 - up * up;
      const corner = 1 - 0.09 * byWidth - 0.09 * byHeight;
      const full = (byWidth * byHeight) ** 0.4;
      return v((u * width * corner) / 2, height / 2 + (up * height * corner) / 2, (front * depth * full) / 2);
    });
  return [side(1), side(-1)];
}

/** A padded ring around a hollow. */
export function nest(look: Look, radius: number, thickness: number): Piece {
  const ring = Array.from({ length: 13 }, (_, i) => {
    const angle = degrees(162 - (i / 12) * 243);
    return [radius + Math.cos(angle) * thickness, thickness * (0.7 + Math.sin(angle) * 0.8)] as const;
  });
  return lathe(look, ring, 32);
}

export function bottle(look: Look, cap: Look, radius: number, height: number): Piece[] {
  const glass = rounded(
    [
      [0.3 * radius, height],
      [0.35 * radius, height * 0.86],
      [radius, height * 0.6],
      [radius, height * 0.14],
      [radius * 0.8, 0],
    ],
    12,
  );
  return [lathe(look, glass, 14), placed({ y: height }, globe(cap, radius * 0.42, 10))];
}

/** A plush rabbit, sitting. */
export function rabbit(fur: Look, inside: Look, eyes: Look): Piece[] {
  return [
    placed({ y: 0.1 }, ball(fur, 0.095, 0.105, 0.085)),
    placed({ y: 0.265 }, ball(fur, 0.095, 0.082, 0.08)),
    placed({ y: 0.24, z: 0.062 }, ball(fur, 0.038, 0.026, 0.028, 10)),
    placed({ y: 0.25, z: 0.09 }, ball(inside, 0.011, 0.008, 0.006, 8)),
    ...inPairs(
      placed({ x: 0.045, y: 0.4, z: 0.005, tilt: -12 }, ball(fur, 0.028, 0.085, 0.018, 12)),
      placed({ x: 0.045, y: 0.4, z: 0.015, tilt: -12 }, ball(inside, 0.015, 0.06, 0.013, 10)),
      placed({ x: 0.045, y: 0.275, z: 0.074 }, ball(eyes, 0.0085, 0.012, 0.006, 10)),
      placed({ x: 0.085, y: 0.12, z: 0.05, tilt: 35 }, ball(fur, 0.028, 0.055, 0.03, 10)),
      placed({ x: 0.065, y: 0.03, z: 0.1, lean: 15 }, ball(fur, 0.036, 0.032, 0.055, 12)),
    ),
  ];
}
