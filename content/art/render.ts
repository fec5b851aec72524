/** Converts a picture into the bytes of its file. */
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { type Bytes, hashOf } from '../pipeline/output';
import type { Picture } from './picture';
import { toSvg } from './svg';
import { isTaken } from './taken';
import { encode, type Format } from './webp';
import { densityOf, formatOf } from './weight';

/** Fonts for text in pictures: chubby digits and letters, Chinese characters. */
export const FONT_FILES = [
  'node_modules/@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf',
  'node_modules/@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf',
];

/** The digest of the encoder's code, because the way in which pictures are stored is part of every file's cache key. */
export const ENCODER = hashOf('content/art/webp.ts');

/** Everything that determines a picture's file, as plain data. */
export interface Plan {
  /** Pictures for an atlas are kept as they were drawn. */
  readonly format: Format | 'png';
  readonly zoom: number;
  readonly svg: string;
  readonly paste: NonNullable<Picture['paste']>;
  /** The SVG in front of the pasted pictures; empty if there is none. */
  readonly front: string;
}

export function planOf(picture: Picture, isForAtlas: boolean): Plan {
  const { width, height, draw, paste = [], cover } = picture;
  return {
    format: isForAtlas ? 'png' : formatOf(picture),
    zoom: densityOf(picture),
    svg: toSvg(width, height, draw()),
    paste: paste.filter(({ file }) => isTaken(file)),
    front: cover ? toSvg(width, height, cover()) : '',
  };
}

/** For the cache: changes with everything on which the file depends. */
export function sourceOf({ format, zoom, svg, paste, front }: Plan): string {
  const way = format === 'png' ? format : `${format} ${ENCODER}`;
  return [way, zoom, svg + front, JSON.stringify(paste), hashOf(...paste.map(({ file }) => file))].join('\n');
}

export async function render({ format, zoom, svg, paste, front }: Plan): Promise<Bytes> {
  const layers = paste.map(async ({ file, x, y, width }) => ({
    input: await sharp(file)
      .resize(Math.round(width * zoom))
      .toBuffer(),
    left: Math.round(x * zoom),
    top: Math.round(y * zoom),
  }));
  const over = front ? [{ input: await drawn(front, zoom) }] : [];
  const image = sharp(await drawn(svg, zoom)).composite([...(await Promise.all(layers)), ...over]);
  return format === 'png' ? image.png({ compressionLevel: 1 }).toBuffer() : encode(image, format);
}

async function drawn(svg: string, zoom: number): Promise<Buffer> {
  // The fonts are read again for each drawing, which takes longer than drawing most of them.
  const fontFiles = svg.includes('<text') ? FONT_FILES : [];
  const font = { fontFiles, loadSystemFonts: false, defaultFontFamily: 'ZCOOL KuaiLe' };
  return (await renderAsync(svg, { fitTo: { mode: 'zoom', value: zoom }, font })).asPng();
}
