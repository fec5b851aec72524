/** Turns a picture into the bytes of its file. */
import { renderAsync } from '@resvg/resvg-js';
import sharp, { type Sharp } from 'sharp';
import { type Bytes, hashOf, type Output } from '../pipeline/output';
import type { Picture } from './picture';
import { toSvg } from './svg';
import { encode } from './webp';
import { densityOf, formatOf } from './weight';

/** Fonts for words in pictures: chubby digits and letters, Chinese signs. */
export const FONT_FILES = [
  'node_modules/@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf',
  'node_modules/@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf',
];
const font = { fontFiles: FONT_FILES, loadSystemFonts: false, defaultFontFamily: 'ZCOOL KuaiLe' };

/** The digest of the encoder's code, since the way pictures are stored is part of every file's cache key. */
export const ENCODER = hashOf('content/art/webp.ts');

/** Renders the picture's own file. */
export function render(picture: Picture, output: Output): Promise<Bytes> {
  const format = formatOf(picture);
  return drawInto(picture, output, `${format} ${ENCODER}`, (image) => encode(image, format));
}
/** The picture as it was drawn, to be put into an atlas. */
export function renderForAtlas(picture: Picture, output: Output): Promise<Bytes> {
  return drawInto(picture, output, 'png', (image) => image.png({ compressionLevel: 1 }).toBuffer());
}

/** `way` names how `store` makes the file, for the cache. */
function drawInto(picture: Picture, output: Output, way: string, store: (image: Sharp) => Promise<Bytes>) {
  const { width, height, draw, paste = [], cover } = picture;
  const zoom = densityOf(picture);
  const svg = toSvg(width, height, draw());
  const front = cover ? toSvg(width, height, cover()) : '';
  const source = [way, zoom, svg + front, JSON.stringify(paste), hashOf(...paste.map(({ file }) => file))].join('\n');
  const drawingOf = async (text: string) =>
    (await renderAsync(text, { fitTo: { mode: 'zoom', value: zoom }, font })).asPng();
  return output.cached(source, async () => {
    const drawn = await drawingOf(svg);
    const layers = paste.map(async ({ file, x, y, width }) => ({
      input: await sharp(file)
        .resize(Math.round(width * zoom))
        .toBuffer(),
      left: Math.round(x * zoom),
      top: Math.round(y * zoom),
    }));
    const over = front ? [{ input: await drawingOf(front) }] : [];
    return store(sharp(drawn).composite([...(await Promise.all(layers)), ...over]));
  });
}
