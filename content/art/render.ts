/** Turns a picture into the bytes of its file. */
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { type Bytes, hashOf, type Output } from '../pipeline/output';
import type { Picture } from './picture';
import { toSvg } from './svg';

/** Pixels to a design pixel, by the start of the path. All others are made for 3D materials and have one. */
export const density: Readonly<Record<string, number>> = {
  'res/ui/': 2,
  'res/icon': 2,
  'res/bg/': 2,
  'res/house/': 2,
  'res/games/': 2,
  'res/_cvsdk_ui/': 2,
  'res/atlas/': 2,
};
export const densityOf = (path: string) =>
  density[Object.keys(density).find((start) => path.startsWith(start)) ?? ''] ?? 1;

/** Fonts for words in pictures: chubby digits and letters, Chinese signs. */
export const FONT_FILES = [
  'node_modules/@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf',
  'node_modules/@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf',
];
const font = { fontFiles: FONT_FILES, loadSystemFonts: false, defaultFontFamily: 'ZCOOL KuaiLe' };

export function render(picture: Picture, output: Output): Promise<Bytes> {
  const { path, width, height, draw, paste = [] } = picture;
  const zoom = densityOf(path);
  const svg = toSvg(width, height, draw());
  const source = [path.slice(-4), zoom, svg, JSON.stringify(paste), hashOf(...paste.map(({ file }) => file))].join(
    '\n',
  );
  return output.cached(source, async () => {
    const drawn = (await renderAsync(svg, { fitTo: { mode: 'zoom', value: zoom }, font })).asPng();
    const isJpeg = path.endsWith('.jpg');
    if (!isJpeg && !paste.length) return drawn;
    const layers = paste.map(async ({ file, x, y, width }) => ({
      input: await sharp(file)
        .resize(Math.round(width * zoom))
        .toBuffer(),
      left: Math.round(x * zoom),
      top: Math.round(y * zoom),
    }));
    const image = sharp(drawn).composite(await Promise.all(layers));
    return isJpeg ? image.jpeg({ quality: 86, mozjpeg: true }).toBuffer() : image.png().toBuffer();
  });
}
