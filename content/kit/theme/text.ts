import { palette, tones } from './color';

/** Chubby digits and letters come before the Chinese characters of the title font. */
export const fonts = { title: 'GameDigits,GameTitle', text: 'GameText' };

interface TextStyle {
  font: string;
  fontSize: number;
  color: string;
  stroke?: number;
  strokeColor?: string;
}

/** White text always has the outline of the colour behind it. */
const white = (fontSize: number, strokeColor: string, stroke = 5): TextStyle => ({
  font: fonts.title,
  fontSize,
  color: palette.white,
  stroke,
  strokeColor,
});
const PINK = tones.pink.line;

/** Every text of the game uses one of these. */
export const text = {
  title: white(34, PINK), // on a ribbon; the ribbon sets its own tone
  button: white(30, PINK), // on a button; the button sets its own tone
  buttonSmall: white(21, PINK, 4),
  name: { font: fonts.title, fontSize: 26, color: palette.ink }, // name of an item, title of a row
  body: { font: fonts.text, fontSize: 25, color: palette.ink }, // messages: at most three lines
  note: { font: fonts.text, fontSize: 18, color: palette.inkSoft },
  count: { font: fonts.title, fontSize: 22, color: palette.ink }, // numbers in bars
  onBar: white(22, '#5b3a86'), // numbers in progress bars
  caption: white(20, '#7a4aa6'), // under hub icons
  onNight: white(24, '#5b3a86'), // directly on the mask or a scene
} satisfies Record<string, TextStyle>;
export type TextName = keyof typeof text;
