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
}

export async function drawn({ width, height, pixels, body }: Drawing): Promise<Sharp> {
  const options = { fitTo: { mode: 'width', value: pixels }, font: { loadSystemFonts: false } } as const;
  return sharp((await renderAsync(toSvg(width, height, body), options)).asPng());
}

export async function picture(drawing: Drawing): Promise<Buffer> {
  const image = await drawn(drawing);
  return drawing.isLayer ? layer(image) : webp(image);
}
/** How long the encoder looks for the smallest file, up to 6. */
const EFFORT = 6;
export const webp = (image: Sharp, quality = 92) =>
  image.webp({ quality, smartSubsample: true, exact: true, effort: EFFORT }).toBuffer();

export async function layer(image: Sharp): Promise<Buffer> {
  const { data, raw } = await beyondEdges(image);
  return sharp(data, { raw }).webp({ quality: 90, alphaQuality: 95, exact: true, effort: EFFORT }).toBuffer();
}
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
