/** The partner test: its symbols, the heart that they fill, and the pictures of the acts. */

import { type Tone, tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { emoji } from '../items/emoji';
import { own } from '../items/own';
import { sticker } from '../items/sticker';
import { heart, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { friendship } from '../scenes/friendship';
import { box, contour, disc, down, oval, round, times } from '../svg';

const FOLDER = 'res/ui/pnl_cp_test';
/** Three rows of three: where somebody loves to be, what she loves to do, and what makes her happy. */
const SYMBOLS = [
  'castle',
  'sunflower',
  'rocket',
  'musical-notes',
  'open-book',
  'soccer-ball',
  'shortcake',
  'cat-face',
  'gem-stone',
];
const ACTS = ['raising-hands', 'heart-hands', 'ballet-shoes', 'scroll', 'fireworks'];

/** The large heart, as empty glass and full of love. */
const HEART_SIZE = 190;
const middle = HEART_SIZE / 2;
const size = 166;
const shine = oval(58, 58, 20, 12, { fill: '#fff', opacity: 0.9, transform: 'rotate(-38 58 58)' });
const hearts = {
  bar_glass: () =>
    heart(middle, middle, size, { fill: down('#ffffff/.75', '#f6dcf4/.75'), stroke: '#fff', 'stroke-width': 13 }) +
    heart(middle, middle, size, contour(tones.pink.main, 5)) +
    shine,
  bar_full: () =>
    heart(middle, middle, size, {
      fill: down(tones.pink.light, tones.pink.main, tones.rose.main),
      stroke: tones.rose.line,
      'stroke-width': 5,
    }) +
    shine +
    star4(128, 82, 26) +
    star4(92, 128, 18),
};

/** The place behind the figures on a card. */
const CARD = { width: 242, height: 332 };
const card = (name: string, { light, main }: Tone): Picture => ({
  path: `${FOLDER}/${name}.png`,
  ...CARD,
  draw: () => {
    const roll = dice(name.length);
    return (
      box(0, 0, CARD.width, CARD.height, 16, { fill: down(main, light, '#ffffff') }) +
      disc(121, 150, 118, { fill: round(['#ffffff/.85', '#ffffff/.3', '#ffffff/0']) }) +
      times(9, () =>
        heart(roll() * 230, roll() * 220, 12 + roll() * 18, { fill: '#fff', opacity: 0.5 }, roll() * 40 - 20),
      ) +
      oval(121, 306, 108, 20, { fill: round([`${main}/.8`, `${main}/0`]) })
    );
  },
});

export default [
  card('card_pink', tones.pink),
  card('card_sky', tones.sky),
  sticker(`${FOLDER}/heart.png`, own('heart', 'rose'), 128),
  sticker(`${FOLDER}/nails.png`, emoji('nail-polish'), 138),
  sticker(`${FOLDER}/mark_fire.png`, emoji('fire'), 44),
  sticker(`${FOLDER}/mark_water.png`, emoji('droplet'), 44),
  sticker(`${FOLDER}/mark_key.png`, emoji('key'), 44),
  ...SYMBOLS.map((name, i) => sticker(`${FOLDER}/symbol${i}.png`, emoji(name), 120)),
  ...ACTS.map((name, i) => sticker(`${FOLDER}/act${i}.png`, emoji(name))),
  ...Object.entries(hearts).map(
    ([name, draw]): Picture => ({ path: `${FOLDER}/${name}.png`, width: HEART_SIZE, height: HEART_SIZE, draw }),
  ),
  { path: 'res/ui/bg/partner_bg.jpg', ...FULL_SCREEN, draw: friendship },
] satisfies Picture[];
