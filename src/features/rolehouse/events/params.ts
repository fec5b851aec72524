/** Parameters of verbs and commands. They are written as text. */

/** The number at the start of the text. */
export function decimal(text: string | undefined, instead: number) {
  const number = Number.parseFloat(text ?? '');
  return Number.isNaN(number) ? instead : number;
}
/** The number at the start of the text, without its fraction. */
export const integer = (text: string | undefined, instead: number) => Math.trunc(decimal(text, instead));
/** "0", "false" and an empty text mean off. */
export const flag = (text: string | undefined) => !['', '0', 'false'].includes((text ?? '').toLowerCase());
