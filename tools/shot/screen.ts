import type { Screen } from './takeShot';

/** The screen that the words of a command choose, as in "768 1024" or "768x1024". Without one it is the smallest. */
export function screenIn(words: readonly string[]): Screen {
  const [, width = 576, height = 1024] = / (\d{3,4})[ x](\d{3,4}) /.exec(` ${words.join(' ')} `) ?? [];
  return [Number(width), Number(height)];
}
