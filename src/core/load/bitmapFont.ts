/**
 * Fonts whose characters are parts of a picture. A text file describes them: one line for each character, with
 * `key=value` pairs separated by spaces.
 */
import { BitmapFont, Texture } from '../../platform';
import { Logger } from '../Logger';
import { splitToNumber } from '../tools/texts';

/** The name of the picture that holds the characters; a font has one. */
export function findFontPicture(description: string) {
  return /file="([^"]*\.png)/.exec(description)?.[1] ?? null;
}

export function readBitmapFont(description: string, picture: Texture) {
  const font = new BitmapFont();
  font.texture = picture;
  font.fontSize = readNumber(description, 'size');
  font.padding = splitToNumber(readValue(description, 'padding') ?? '', ',').map((side) => side ?? 0);
  for (const [sign] of description.matchAll(/^char .*/gm)) {
    const value = (key: string) => readNumber(sign, key);
    const advance = value('xadvance');
    font.glyphs[value('id')] = {
      texture: Texture.cut(
        picture,
        value('x'),
        value('y'),
        value('width'),
        value('height'),
        value('xoffset'),
        value('yoffset'),
      ),
      advance,
    };
    font.maxWidth = Math.max(font.maxWidth, advance + font.letterSpacing);
  }
  return font;
}

function readValue(text: string, key: string) {
  const value = new RegExp(`\\b${key}=(\\S*)`).exec(text)?.[1];
  if (value === undefined) Logger.warn('parse start error:', text, key);
  return value;
}
function readNumber(text: string, key: string) {
  return Number.parseInt(readValue(text, key) ?? '', 10) || 0;
}
