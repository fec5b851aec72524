import type { Screen } from './takeShot';

/** The shapes of screen on which the game must look right: the smallest, the tallest and the widest one. */
export const SCREENS = [
  [576, 1024],
  [576, 1252],
  [768, 1024],
] as const;

/** The screen size in the words of a command, such as "768 1024" or "768x1024". The default is the smallest. */
export function screenIn(words: readonly string[]): Screen {
  const [, width = 576, height = 1024] = / (\d{3,4})[ x](\d{3,4}) /.exec(` ${words.join(' ')} `) ?? [];
  return [Number(width), Number(height)];
}
