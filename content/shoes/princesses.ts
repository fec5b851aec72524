/**
 * The princesses who have lost a shoe. Each has one colour and one motif: they are on her portrait, her hem and her
 * nails, so that a child can find out which shoe is hers.
 */
import { around, inCircle } from '../art/arranged';
import { emoji } from '../art/items/emoji';
import { type Drawing, stuck } from '../art/items/sticker';
import { disc, path } from '../art/svg';
import { clothTones } from '../people/colors';
import type { Recipe } from '../people/person';
import type { SettingName } from './ornaments';
import type { HeelName } from './soles';
import type { CutName } from './vamps';

/** The icon set only has a sunflower with a stalk. */
const sunflower: Drawing = () =>
  inCircle(14, (index) =>
    path('M0,-18 C-13,-28 -9,-44 0,-50 C9,-44 13,-28 0,-18Z', {
      fill: index % 2 ? '#ffc93a' : '#ffdb63',
      stroke: '#e6962b',
      'stroke-width': 1.5,
    }),
  ) +
  disc(0, 0, 22, { fill: '#8a5340' }) +
  around(0, 0, 8, disc(0, -12, 3, { fill: '#c98a5c' })) +
  disc(0, 0, 3, { fill: '#c98a5c' });

export interface Princess {
  readonly name: string;
  readonly color: keyof typeof clothTones;
  readonly accent: keyof typeof clothTones;
  readonly motif: Drawing;
  readonly heel: HeelName;
  readonly cut: CutName;
  readonly setting: SettingName;
  readonly looks: Omit<Recipe, 'kind'>;
  /** How many tries are needed before she comes. */
  readonly plays?: number;
  /** An ad brings her. */
  readonly isByAd?: true;
}

/** In the order in which the player sees them. The index of a princess is her id. */
// biome-ignore format: one princess a paragraph
export const princesses: readonly Princess[] = [
  { name: '樱花公主', color: 'pink', accent: 'rose', motif: emoji('cherry-blossom'), heel: 'slim', cut: 'pump', setting: 'bow',
    looks: { hair: ['long', 'blonde'], eyes: ['round', 'blue'], outfit: ['gown', 'pink', 'rose'] } },
  { name: '星星公主', color: 'navy', accent: 'gold', motif: emoji('star'), heel: 'block', cut: 'strap', setting: 'rosette',
    looks: { skin: 'golden', hair: ['ponytail', 'midnight'], eyes: ['almond', 'violet'], outfit: ['starlight', 'navy', 'gold'] } },
  { name: '四叶草公主', color: 'mint', accent: 'gold', motif: emoji('four-leaf-clover'), heel: 'ball', cut: 'petals', setting: 'pearls',
    looks: { skin: 'rosy', hair: ['braids', 'ginger'], eyes: ['round', 'green'], outfit: ['petals', 'mint', 'mint'] } },
  { name: '草莓公主', color: 'red', accent: 'mint', motif: emoji('strawberry'), heel: 'wedge', cut: 'strap', setting: 'bow',
    looks: { hair: ['twintails', 'cherry'], eyes: ['round', 'rose'], outfit: ['pinafore', 'red', 'red'] } },
  { name: '向日葵公主', color: 'gold', accent: 'cocoa', motif: sunflower, heel: 'block', cut: 'open', setting: 'pearls',
    looks: { skin: 'brown', hair: ['puffs', 'cocoa'], eyes: ['round', 'amber'], outfit: ['gown', 'gold', 'gold'] } },
  { name: '雪花公主', color: 'pearl', accent: 'sky', motif: emoji('snowflake'), heel: 'slim', cut: 'petals', setting: 'rosette',
    looks: { hair: ['wavy', 'silver'], eyes: ['gentle', 'blue'], outfit: ['gown', 'pearl', 'sky'] } },

  { name: '蝴蝶公主', color: 'lilac', accent: 'sky', motif: emoji('butterfly'), heel: 'ball', cut: 'open', setting: 'wings', plays: 2,
    looks: { skin: 'rosy', hair: ['ringlets', 'lilac'], eyes: ['gentle', 'violet'], outfit: ['petals', 'lilac', 'lilac'] } },
  { name: '枫叶公主', color: 'peach', accent: 'red', motif: emoji('maple-leaf'), heel: 'wedge', cut: 'pump', setting: 'bow', plays: 5,
    looks: { skin: 'golden', hair: ['bob', 'chestnut'], eyes: ['almond', 'amber'], outfit: ['coat', 'peach', 'peach'] } },
  { name: '贝壳公主', color: 'sky', accent: 'pearl', motif: emoji('spiral-shell'), heel: 'slim', cut: 'strap', setting: 'pearls', plays: 9,
    looks: { hair: ['wavy', 'blue'], eyes: ['gentle', 'teal'], outfit: ['gown', 'sky', 'pearl'] } },
  { name: '小熊公主', color: 'cocoa', accent: 'cream', motif: emoji('bear'), heel: 'block', cut: 'petals', setting: 'rosette', plays: 14,
    looks: { skin: 'golden', hair: ['buns', 'cocoa'], eyes: ['round', 'brown'], outfit: ['pinafore', 'cocoa', 'cocoa'] } },

  { name: '月亮公主', color: 'plum', accent: 'gold', motif: emoji('crescent-moon'), heel: 'ball', cut: 'pump', setting: 'wings', isByAd: true,
    looks: { hair: ['long', 'midnight'], fringe: 'swept', eyes: ['almond', 'violet'], outfit: ['starlight', 'plum', 'gold'] } },
  { name: '天鹅公主', color: 'cream', accent: 'gold', motif: emoji('swan'), heel: 'slim', cut: 'open', setting: 'bow', isByAd: true,
    looks: { skin: 'brown', hair: ['topknot', 'midnight'], eyes: ['gentle', 'brown'], outfit: ['gown', 'cream', 'gold'] } },
];

/** The princess's motif with a white edge, so that it stands out on her own colour. */
export const emblemOf =
  ({ motif }: Princess): Drawing =>
  () =>
    stuck(motif, 0, 0, 100);

export const colorOf = ({ color }: Princess) => clothTones[color];
export const accentOf = ({ accent }: Princess) => clothTones[accent];
