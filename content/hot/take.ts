/**
 * Last part of `npm run taken`: cuts the figures and their backdrop out of each poster, for the cards of activities.
 * The posters show pictures that the other parts have taken.
 */
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { FONT_FILES } from '../art/render';
import { each, moved, toSvg } from '../art/svg';
import { POSTER, type Poster } from '../promotions/poster';
import { savePhoto } from '../studio/savePhoto';
import { takeAll } from '../studio/taken';
import { activities } from './activities';
import { STRIP, stripFile } from './banner';
import { hotPlays } from './plays';

const { width, height } = POSTER;
/** Heads and shoulders. Most heads start below the edge of the poster. */
const CUT = { left: 12, width: 476, height: 300 };
const HEADS = 50;
/** The picture has two pixels for each of the card's. */
const SIZE = { width: STRIP.width * 2, height: STRIP.height * 2 };
/** Round on the left, and fading on the right. */
const mask = Buffer.from(
  `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE.width}" height="${SIZE.height}">` +
    `<linearGradient id="f" gradientUnits="userSpaceOnUse" x1="0" x2="${SIZE.width}" y1="0" y2="0">` +
    '<stop offset=".8" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>' +
    `<rect width="${SIZE.width + 80}" height="${SIZE.height}" rx="52" fill="url(#f)"/></svg>`,
);

const look = (name: string | number, { place, cast, heads = HEADS }: Poster) => ({
  picture: stripFile(name),
  seen: { files: [], look: toSvg(width, height, moved(10, 44, place()) + each(cast, (member) => member())) },
  heads,
});
const looks = [
  ...activities.flatMap(({ id, poster, later }) => [
    look(id, poster),
    ...(later ? [look(`${id}_2`, later.poster)] : []),
  ]),
  ...Object.entries(hotPlays).map(([button, poster]) => look(button, poster)),
];
await takeAll('cards of activities', looks, async (_studio, { picture, seen, heads }) => {
  const font = { fontFiles: FONT_FILES, loadSystemFonts: false };
  const poster = (await renderAsync(seen.look, { fitTo: { mode: 'width', value: width * 2 }, font })).asPng();
  const cut = await sharp(poster)
    .extract({ left: CUT.left * 2, top: heads * 2, width: CUT.width * 2, height: CUT.height * 2 })
    .resize(SIZE)
    .png()
    .toBuffer();
  const strip = sharp(cut).composite([{ input: mask, blend: 'dest-in' }]);
  await savePhoto(picture, await strip.webp({ quality: 90 }).toBuffer());
});
