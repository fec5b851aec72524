/** The dishes of the canteen, four of each kind. */
import { emoji } from '../art/items/emoji';
import type { Drawing } from '../art/items/sticker';
import { disc, down, line, path } from '../art/svg';

/** A grilled chop with its bone. The icon set only has a raw one. */
const chop: Drawing = () =>
  path('M-38,34 C-54,16 -40,-10 -16,-22 C-2,-30 4,-46 24,-44 C48,-42 52,-14 40,8 C28,32 -16,54 -38,34Z', {
    fill: down('#ffe9d2', '#f3c7a2'),
  }) +
  path('M-31,27 C-42,13 -30,-5 -10,-14 C5,-21 9,-36 23,-35 C40,-33 42,-12 32,5 C20,25 -14,42 -31,27Z', {
    fill: down('#c8795c', '#a05545'),
  }) +
  line('M-24,8 L-8,28 M-7,-4 L11,18', '#7a3f3d', 5) +
  disc(20, -18, 12, { fill: '#fff4e6' }) +
  disc(20, -18, 5, { fill: '#e3b394' });

/**
 * The position of a kind and the position of a dish within it become the dish's id and type, so
 * reordering entries renumbers them and changes their picture paths. New kinds belong at the end.
 */
export const kinds = [
  {
    wish: '想吃饭饭面面～',
    dishes: [emoji('cooked-rice'), emoji('steaming-bowl'), emoji('spaghetti'), emoji('dumpling')],
  },
  { wish: '我想吃蔬菜！', dishes: [emoji('green-salad'), emoji('broccoli'), emoji('carrot'), emoji('cucumber')] },
  { wish: '今天想吃肉肉！', dishes: [emoji('poultry-leg'), chop, emoji('fried-shrimp'), emoji('meat-on-bone')] },
  { wish: '来点水果吧～', dishes: [emoji('strawberry'), emoji('watermelon'), emoji('red-apple'), emoji('grapes')] },
  {
    wish: '好想吃甜点呀！',
    dishes: [emoji('shortcake'), emoji('custard'), emoji('soft-ice-cream'), emoji('doughnut')],
  },
];

/**
 * The tens digit is the kind and the units digit the place, both counted from 1: the carrot is
 * third in the second kind, so its id is '23' and its type 2. An eleventh dish in a kind would
 * take the id of the next kind's first.
 */
export const dishes = kinds.flatMap((kind, index) =>
  kind.dishes.map((drawing, place) => ({ id: `${(index + 1) * 10 + place + 1}`, type: index + 1, drawing })),
);
export const pictureOf = (id: string) => `res/icon_canteen/food_${id}.png`;
