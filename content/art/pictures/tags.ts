/**
 * The styles of parts, in the order of their tags: a sign on a disc, so that a child recognises them even when they are
 * small.
 */
import { type ToneName, tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { down, oval, scaled } from '../svg';

const signs: readonly (readonly [sign: string, tone: ToneName])[] = [
  ['teddy-bear', 'peach'], // cute
  ['swan', 'lilac'], // elegant
  ['four-leaf-clover', 'mint'], // fresh
  ['sunglasses', 'gold'], // cool
  ['unicorn', 'pink'], // dreamy
  ['sun-with-face', 'sky'], // lively
  ['lollipop', 'rose'], // sweet
  ['folding-hand-fan', 'pearl'], // classical
];

const badge = (sign: string, tone: ToneName) => () =>
  oval(0, 0, 50, 50, { fill: down('#fff', tones[tone].light, tones[tone].main) }) + scaled(0.74, emoji(sign)());

export default signs.map(([sign, tone], i) => ({
  ...sticker(`res/ui/tag/${i + 1}.png`, badge(sign, tone), 64),
  // They also appear on the gates of the summer run.
  in3D: true,
}));
