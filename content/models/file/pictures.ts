/** Pictures for 3D materials: drawn as SVG, kept as WebP. */
import { renderAsync } from '@resvg/resvg-js';
import sharp, { type Sharp } from 'sharp';
import { toSvg } from '../../art/svg';

/** A drawing in its own units, and how many pixels wide its file is. */
export interface Drawing {
  readonly width: number;
  readonly height: number;
  readonly pixels: number;
  readonly body: string;
  /** A layer is partly transparent. */
  readonly isLayer?: boolean;
  /** A sheet has pieces for several surfaces, and free places between them. */
  readonly isSheet?: boolean;
}

export async function drawn({ width, height, pixels, body }: Drawing): Promise<Sharp> {
  const options = { fitTo: { mode: 'width', value: pixels }, font: { loadSystemFonts: false } } as const;
  return sharp((await renderAsync(toSvg(width, height, body), options)).asPng());
}

export async function picture(drawing: Drawing): Promise<Buffer> {
  const image = await drawn(drawing);
  if (drawing.isSheet) return (drawing.isLayer ? layerFile : webp)(await withoutGaps(image));
  return drawing.isLayer ? layer(image) : webp(image);
}
/** How wide and high a sheet is when its colours are spread over the free places. */
const COARSE = { width: 32, height: 32 };
/**
 * Lets the colours of the pieces continue over the free places of a sheet. At the edges of folds, the graphics card
 * also reads what lies beside a piece, and black would draw dotted lines there.
 */
async function withoutGaps(image: Sharp): Promise<Sharp> {
  const { data, info } = await image.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const raw = { width: info.width, height: info.height, channels: 4 } as const;
  const { width, height } = COARSE;
  const coarse = await sharp(data, { raw }).resize(width, height, { fit: 'fill' }).raw().toBuffer();
  for (let i = 4; i < coarse.length; i += 4) {
    const before = i - 4 * (i < 4 * width ? 1 : width);
    if (coarse[i + 3]! < 32) coarse.copyWithin(i, before, before + 3);
    coarse[i + 3] = 255;
  }
  const ground = sharp(coarse, { raw: { width, height, channels: 4 } });
  const spread = await ground.resize(raw.width, raw.height, { fit: 'fill' }).raw().toBuffer();
  for (let i = 0; i < data.length; i += 4) if (data[i + 3]! < 8) data.set(spread.subarray(i, i + 3), i);
  return sharp(data, { raw });
}
export const webp = (image: Sharp, quality = 92) =>
  image.webp({ quality, smartSubsample: true, exact: true }).toBuffer();

export async function layer(image: Sharp): Promise<Buffer> {
  const { data, raw } = await beyondEdges(image);
  return layerFile(sharp(data, { raw }));
}
const layerFile = (image: Sharp) => image.webp({ quality: 90, alphaQuality: 95, exact: true }).toBuffer();
/**
 * The pixels of a transparent picture, whose colours continue beyond its edges: materials mix neighbouring pixels
 * before they look at their alpha, and black ones would draw a dark line.
 */
export async function beyondEdges(image: Sharp) {
  const { data, info } = await image.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const raw = { width: info.width, height: info.height, channels: 4 } as const;
  const spread = await sharp(data, { raw }).blur(4).raw().toBuffer();
  for (let i = 0; i < data.length; i += 4) if (data[i + 3]! < 8) data.set(spread.subarray(i, i + 3), i);
  return { data, raw };
}
