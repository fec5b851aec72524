/** The small picture that the player has drawn. It hangs in one of the houses. */
import { PROP } from '../../core/motion/tween';
import { FileRecord } from '../../core/save/FileRecord';
import { fromBase64, RenderTexture, type Sprite, type Texture2D, toBase64, unzip, zlib } from '../../platform';
import { createTextureFromData, drawToRtx } from '../../ui/helper/pictures';
import { textureH, textureW } from './constants';
import { FILE_DRAWING } from './saved';

const BYTES = textureW * textureH * 4;

let shown: Texture2D | null = null;
function show(pixels: Uint8Array) {
  shown?.destroy();
  shown = createTextureFromData(pixels, textureW, textureH);
  // The board copies the texture into its own picture. Without the lock, the texture would count as unused.
  shown.lock = true;
  return shown;
}

/** Saves what a node shows as the player's drawing. */
export function setDrawTexture(drawing: Sprite) {
  const target = new RenderTexture(textureW, textureH);
  const scaleX = textureW / drawing.width;
  const scaleY = textureH / drawing.height;
  Object.assign(drawing, { scaleX, scaleY });
  drawToRtx(drawing, drawing.pivotX * scaleX, drawing.pivotY * scaleY, target);
  Object.assign(drawing, PROP.SCALE1);
  const pixels = target.getPixels();
  target.destroy();
  FileRecord.setDataToFile(FILE_DRAWING, toBase64(zlib(pixels)));
  show(pixels);
}

/** The player's drawing; null if there is none or it is damaged. */
export function getDrawTexture(): Texture2D | null {
  if (shown && !shown.destroyed) return shown;
  const packed = fromBase64(FileRecord.getDataFromFile(FILE_DRAWING));
  const pixels = packed && unzip(packed);
  return pixels?.length === BYTES ? show(pixels) : null;
}
