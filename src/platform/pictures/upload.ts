/**
 * How loaded pictures come to PixiJS, which wants colour multiplied by alpha. They are kept as they were stored, for 3D,
 * and WebGL does not multiply such bitmaps by itself; a canvas does.
 */
import { system } from '#system';
import { ExtensionType, extensions, type GlTexture, type TextureSource } from '../pixi';

export const PICTURE_UPLOAD = 'stored-picture';

function upload(source: TextureSource, texture: GlTexture, context: WebGL2RenderingContext) {
  const { pixelWidth: width, pixelHeight: height, resource } = source;
  const canvas = system.createCanvas(width, height);
  canvas.getContext('2d', { willReadFrequently: true })!.drawImage(resource, 0, 0);
  context.texImage2D(texture.target, 0, texture.internalFormat, width, height, 0, texture.format, texture.type, canvas);
  texture.width = width;
  texture.height = height;
  // Browsers keep the pixels of a canvas for long otherwise.
  canvas.width = 0;
}

extensions.add({
  type: ExtensionType.TextureUploaderWebGL,
  name: PICTURE_UPLOAD,
  ref: { id: PICTURE_UPLOAD, upload },
});
