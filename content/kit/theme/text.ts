import { color, tones } from './color';

/** Chubby digits and letters come before the Chinese characters of the title font. */
export const fonts = { title: 'GameDigits,GameTitle', text: 'GameText' } as const;

export interface TextStyle {
  font: string;
  fontSize: number;
  color: string;
  stroke?: number;
  strokeColor?: string;
}

/** White on pink. On another colour, its own line replaces this outline. */
const onPink = (fontSize: number, stroke = 5): TextStyle => ({
  font: fonts.title,
  fontSize,
  color: color.white,
  stroke,
  strokeColor: tones.pink.line,
});

/** Every text of the game uses one of these. White text always has the outline of the colour behind it. */
export const text = {
  title: onPink(34), // on a ribbon
  button: onPink(30), // on a button; the button sets its own tone
  buttonSmall: onPink(21, 4),
  name: { font: fonts.title, fontSize: 26, color: color.ink }, // name of an item, title of a row
  body: { font: fonts.text, fontSize: 25, color: color.ink }, // messages: at most three lines
  note: { font: fonts.text, fontSize: 18, color: color.inkSoft },
  count: { font: fonts.title, fontSize: 22, color: color.ink }, // numbers in bars
  onBar: { font: fonts.title, fontSize: 22, color: color.white, stroke: 5, strokeColor: '#5b3a86' }, // numbers in progress bars
  caption: { font: fonts.title, fontSize: 20, color: color.white, stroke: 5, strokeColor: '#7a4aa6' }, // under hub icons
  onNight: { font: fonts.title, fontSize: 24, color: color.white, stroke: 5, strokeColor: '#5b3a86' }, // directly on the mask or a scene
} satisfies Record<string, TextStyle>;
export type TextName = keyof typeof text;
