/**
 * How loaded pictures get to PixiJS, which needs colours multiplied by alpha. For 3D they are kept as stored, and WebGL
 * does not multiply such bitmaps itself, but a canvas does.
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
  // Otherwise browsers keep the pixels of a canvas for a long time.
  canvas.width = 0;
}

extensions.add({
  type: ExtensionType.TextureUploaderWebGL,
  name: PICTURE_UPLOAD,
  ref: { id: PICTURE_UPLOAD, upload },
});
