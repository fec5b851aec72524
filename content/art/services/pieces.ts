/** The parts from which the pictures of the channel's services are built. */
import { readFileSync } from 'node:fs';
import { palette, type Tone, tones } from '../../kit/theme/color';
import { headFile } from '../girls';
import { edged, eyeLights, pale, rimmed, softShadow } from '../motifs';
import { at, box, clipped, contour, disc, down } from '../svg';
import { isTaken } from '../taken';

/** A photograph of the doll is inside the drawing, so that it can be cut and things can be in front of it. */
export function photo(file: string, x: number, y: number, width: number, height: number) {
  if (!isTaken(file)) return '';
  const data = readFileSync(file).toString('base64');
  return `<image x="${x}" y="${y}" width="${width}" height="${height}" xlink:href="data:image/png;base64,${data}"/>`;
}

/** The icon of an app, around x, y: a rounded tile with a drawing of 100 on it. */
export function tile(x: number, y: number, size: number, tone: Tone, drawing: string) {
  const shape = (look = {}) => box(-50, -50, 100, 100, 26, look);
  return at(
    x,
    y,
    size / 100,
    0,
    box(-48, -42, 96, 98, 26, softShadow(0.3, 4)),
    shape({ fill: pale(tone) }),
    clipped(shape(), drawing),
    shape(contour(palette.white, 6)),
  );
}

/** The icon of this game shows the doll's face. */
export const ownTile = (x: number, y: number, size: number) =>
  tile(x, y, size, tones.pink, photo(headFile('main'), -66, -68, 132, 132));

/** A toy phone of 116 x 196, around x, y. The content of its screen is drawn around 0, 0. */
export function phone(x: number, y: number, scale: number, turn: number, tone: Tone, ...shown: string[]) {
  const glass = (look = {}) => box(-50, -82, 100, 164, 14, look);
  return at(
    x,
    y,
    scale,
    turn,
    box(-58, -90, 116, 196, 24, softShadow(0.4, 5)),
    box(-62, -102, 124, 204, 28, { fill: palette.white }),
    box(-58, -98, 116, 196, 24, rimmed(tone, 2.5)),
    glass({ fill: down('#fffafd', '#f1e4ff') }),
    clipped(glass(), ...shown),
    glass({ fill: 'none', ...edged(tone) }),
    box(-13, -92, 26, 4.5, 2, { fill: tone.line, opacity: 0.6 }),
    disc(0, 90, 4, { fill: palette.white }),
    eyeLights(-38, -90, 16),
  );
}
