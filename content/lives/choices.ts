/**
 * The choices of the life story. Colour and symbol of a bubble show what it counts for; each counts one, so that a
 * child can see how a life will end.
 */
import { emoji } from '../art/items/emoji';
import { own } from '../art/items/own';
import type { Drawing } from '../art/items/sticker';
import type { ToneName } from '../kit/theme/color';

export const categories = {
  music: { id: 1, tone: 'rose', sign: own('note', 'rose') },
  wisdom: { id: 2, tone: 'sky', sign: emoji('open-book') },
  kindness: { id: 3, tone: 'gold', sign: emoji('red-heart') },
} as const satisfies Record<string, { id: number; tone: ToneName; sign: Drawing }>;
type Category = keyof typeof categories;

/** In groups of four, in the order in which the game draws them. Each thing is a name of the icon set. */
const groups: readonly (readonly [Category, ...things: readonly string[]])[] = [
  ['music', 'musical-keyboard', 'microphone', 'ballet-shoes', 'headphone'],
  ['wisdom', 'books', 'puzzle-piece', 'magnifying-glass-tilted-left', 'pencil'],
  ['wisdom', 'telescope', 'test-tube', 'globe-showing-asia-australia', 'light-bulb'],
  ['kindness', 'dog-face', 'shortcake', 'love-letter', 'adhesive-bandage'],
  ['kindness', 'rabbit-face', 'wrapped-gift', 'seedling', 'teddy-bear'],
  ['music', 'violin', 'guitar', 'drum', 'musical-score'],
];
export const choices = groups.flatMap(([category, ...things]) => things.map((thing) => ({ category, thing })));

export const choicePicture = (index: number) => `res/ui/zhenzhen_life/choice/${index + 1}.png`;
