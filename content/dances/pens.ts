/** The seven pens of the magic circle, by the number of their buttons. */
import type { Tone } from '../kit/theme/color';

interface Pen {
  readonly name: string;
  /** The colour of the line. */
  readonly color: string;
  /** The colours of its button. */
  readonly tone: Tone;
}

export const pens: readonly Pen[] = [
  { name: 'red', color: '#ff5d7a', tone: { light: '#ffb3c0', main: '#ff6f8b', deep: '#e63f63', line: '#9c2247' } },
  { name: 'green', color: '#5fe08a', tone: { light: '#ccf9d2', main: '#74e394', deep: '#3dbf6c', line: '#1f7a4a' } },
  { name: 'purple', color: '#d3a0ff', tone: { light: '#e2ccff', main: '#b98af8', deep: '#925ce6', line: '#5b35a0' } },
  { name: 'blue', color: '#62b4ff', tone: { light: '#cbe7ff', main: '#7dbdff', deep: '#4b8ff0', line: '#2f559f' } },
  { name: 'pink', color: '#ff9bd0', tone: { light: '#ffdcef', main: '#ffa9d6', deep: '#f678b6', line: '#b43a78' } },
  { name: 'orange', color: '#ffa24d', tone: { light: '#ffdcb5', main: '#ffb06a', deep: '#f4843b', line: '#a34a1f' } },
  { name: 'yellow', color: '#ffe04f', tone: { light: '#fff7b8', main: '#ffe163', deep: '#f5b92f', line: '#9c6420' } },
];
export const penPicture = (index: number) => `res/ui/pnl_dance/pen_${pens[index]!.name}.png`;
