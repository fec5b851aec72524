/** Pictures of the doll in the studio: her head, her whole figure. */
import sharp, { type Sharp } from 'sharp';
import { MathUtils } from 'three';
import type { Studio } from './Studio';
import type { Shot } from './scene/photograph';

/** A view from the front, from this distance, that is this tall. `x`, `y` is in its middle. */
export const frontView = (x: number, y: number, tall: number, distance: number) => ({
  from: [x, y, distance],
  to: [x, y, 0],
  fieldOfView: MathUtils.radToDeg(2 * Math.atan(tall / 2 / distance)),
});

/** The picture as the content of a file. */
export const pngOf = (picture: Sharp) => picture.png({ palette: true, quality: 92 }).toBuffer();
/** The figure on the bottom edge of a clear picture of this size. */
export const standingIn = (size: { width: number; height: number }, figure: Buffer): Sharp =>
  sharp(figure).resize({ ...size, fit: 'contain', position: 'bottom', background: '#0000' });
/** The size of a figure's picture, twice as large as in the game. */
const FIGURE = { width: 348, height: 498 };
/** The size of the large picture of a suit. */
export const POSED = { width: 560, height: 800 };

const head: Shot = { from: [0, 1.38, 4], to: [0, 1.36, 0], fieldOfView: 9.2, width: 256, height: 256, turn: 12 };
/** The round frame of a portrait. Things on the doll's head may stick out of it. */
const opening = `<svg width="256" height="256"><circle cx="128" cy="136" r="101"/><rect x="62" width="132" height="136" rx="30"/></svg>`;

export async function portraitOf(studio: Studio): Promise<Buffer> {
  const picture = await studio.still(head);
  return pngOf(sharp(picture).composite([{ input: Buffer.from(opening), blend: 'dest-in' }]));
}

/** All that is seen of the figure, as large as fits into the picture. */
async function fittedInto(size: { width: number; height: number }, studio: Studio, shot: Shot): Promise<Buffer> {
  const seen = await (await studio.shoot(shot)).trim({ threshold: 4 }).png().toBuffer();
  return pngOf(standingIn(size, seen));
}

const whole = { from: [0, 0.95, 5.25], to: [0, 0.86, 0], fieldOfView: 20 };
export function figureOf(studio: Studio, size = FIGURE, turn = 8): Promise<Buffer> {
  const resolution = size === FIGURE ? 900 : 1400;
  return fittedInto(size, studio, { ...whole, turn, width: resolution, height: resolution });
}
/** The same figure in the size of the small picture. */
export const smallFigure = (figure: Buffer): Promise<Buffer> => pngOf(standingIn(FIGURE, figure));

const bust: Shot = { from: [0, 1.15, 5.25], to: [0, 1.12, 0], fieldOfView: 11.6, width: 600, height: 600 };
/** The top half of the figure, in a frame that is the same for everybody. */
export const bustOf = async (studio: Studio, turn: number): Promise<Buffer> =>
  pngOf(await studio.shoot({ ...bust, turn }));
/** The size of a top half on a card. */
const NARROW = { width: 288, height: 450 };
/** The middle of that picture, for the lists: wings and arms end at the frames of the cards. */
export const narrowBust = (picture: Buffer): Promise<Buffer> =>
  pngOf(sharp(picture).extract({ left: 108, top: 0, width: 384, height: 600 }).resize(NARROW));
/** The whole top half, for cards with room beside her. */
export const fittedBust = (studio: Studio, turn: number): Promise<Buffer> =>
  fittedInto(NARROW, studio, { ...bust, turn });

/** A figure as if made of lilac porcelain, for a character whom the player has not won yet. */
export async function shadowOf(figure: Buffer): Promise<Buffer> {
  const alpha = await sharp(figure).ensureAlpha().extractChannel('alpha').toBuffer();
  const pale = sharp(await sharp(figure).flatten({ background: '#fff' }).greyscale().linear(0.5, 74).png().toBuffer());
  const porcelain = await pale.tint('#b29aee').removeAlpha().png().toBuffer();
  return pngOf(sharp(porcelain).joinChannel(alpha));
}
