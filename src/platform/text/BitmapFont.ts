import type { Texture } from '../pictures/textures';

interface Glyph {
  texture: Texture;
  advance: number;
}

/** A font whose characters are parts of a picture. Missing characters are left out. */
export class BitmapFont {
  /** The picture that contains the characters. */
  texture!: Texture;
  /** The font size at which the characters are drawn unscaled. */
  fontSize = 20;
  /** Top, right, bottom, left. */
  padding: readonly number[] = [0, 0, 0, 0];
  letterSpacing = 0;
  /** The widest advance. */
  maxWidth = 0;
  /** By character code: the picture and the distance to the next character. */
  readonly glyphs: Record<number, Glyph> = {};

  /** @internal */
  glyph(sign: string): Glyph | undefined {
    return this.glyphs[sign.codePointAt(0)!];
  }
  /** @internal */
  widthOf(sign: string): number {
    const glyph = this.glyph(sign);
    return glyph ? glyph.advance + this.letterSpacing : 0;
  }
}
