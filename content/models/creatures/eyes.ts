/** Drawings of a creature's face: large shining eyes and an open mouth. */
import { at, disc, down, filled, group, oval, path, round } from '../../art/svg';
import type { Drawing } from '../file/pictures';
import { Swatches } from '../file/Swatches';

export interface EyeColors {
  /** From under the lid down to the part that glows. */
  readonly top: string;
  readonly middle: string;
  readonly glow: string;
  /** The colour around the eye, of lashes, mouth and nose. */
  readonly ink: string;
}

export const facePieces = new Swatches({
  eyeL: [360, 420],
  eyeR: [360, 420],
  laugh: [200, 200],
  ink: [40, 40],
  tongue: [40, 40],
  nose: [40, 40],
});

/** An eye, drawn around 0, 0 and 200 wide and high. The lights are on the same side in both. */
function eye({ top, middle, glow, ink }: EyeColors): string {
  const star = 'M0,-17 C1.5,-5 5,-1.5 16,0 C5,1.5 1.5,5 0,17 C-1.5,5 -5,1.5 -16,0 C-5,-1.5 -1.5,-5 0,-17Z';
  return [
    disc(0, 0, 140, { fill: ink }),
    oval(0, 5, 87, 88, { fill: down(top, top, middle, glow) }),
    oval(0, 52, 62, 36, { fill: round([glow, `${glow}/.7`, `${glow}/0`]) }),
    oval(0, -6, 44, 52, { fill: down(ink, ink, `${ink}/.35`) }),
    path('M-58,44 C-40,84 40,84 58,44 C34,70 -34,70 -58,44Z', { fill: '#fff', opacity: 0.55 }),
    path('M-100,-100 H100 V-22 C60,-66 -60,-66 -100,-22Z', { fill: ink, opacity: 0.35 }),
    at(-30, -38, 1, -16, oval(0, 0, 27, 33, { fill: '#fff' })),
    at(34, 34, 1, -16, oval(0, 0, 14, 17, { fill: '#fff', opacity: 0.95 })),
    oval(-36, 14, 7, 8, { fill: '#fff', opacity: 0.85 }),
    at(36, -34, 0.9, 0, path(star, { fill: '#fff', opacity: 0.9 })),
  ].join('');
}

const laugh = ({ ink }: EyeColors) =>
  disc(0, 0, 140, { fill: ink }) +
  oval(0, 0, 90, 92, { fill: down('#a83a5c', '#d85a7c') }) +
  oval(0, 66, 62, 56, { fill: down('#ffa4b4', '#ff8ba4') });

export function faceDrawing(colors: EyeColors): Drawing {
  const whole = (width: number, height: number, drawing: string) =>
    group({ transform: `translate(${width / 2} ${height / 2}) scale(${width / 200} ${height / 200})` }, drawing);
  const flat = (fill: string) => filled(40, 40, fill);
  return facePieces.draw({
    eyeL: whole(360, 420, eye(colors)),
    eyeR: whole(360, 420, eye(colors)),
    laugh: whole(200, 200, laugh(colors)),
    ink: flat(colors.ink),
    tongue: flat('#ff9cb0'),
    nose: flat(down('#fff', colors.ink, colors.ink)),
  });
}
