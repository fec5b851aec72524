/** The partners of the partner test, and its pairs. `npc02` is in contests.ts. */
import { boyish, type Figure, girlish } from '../figure';

/**
 * Describes figures as data: clothes, a colour, a hair style, a dye and a face for each name.
 * Clothes are paths seen from the figures folder, not from this one: `clothes/prince` is an outfit
 * beside `cast`, and `../designs/` leads out to the designs. A path in a pair, such as the ribbon
 * with `rose`, carries a colour word of its own. The faces are made by `boyish` and `girlish` as
 * soon as the module loads. The two colour pairs declared first are the last argument of the
 * `girlish` calls here.
 */
const rosy = ['#f0708c', '#b83c5c'] as const;
/**
 * `as const` keeps this a tuple of exactly two colours; without it the type would widen to
 * `string[]`, which promises no length. The figures in contests.ts write such a pair inline
 * instead.
 */
const coral = ['#f08468', '#b84c3c'] as const;

/**
 * An entry with a single `clothes/` path needs no shoes of its own, because those outfits build
 * trousers and footwear along with the top. An entry made from designs has to list the dress and
 * the shoes separately. Outfits are shared, so a change to one shows on several figures:
 * `clothes/prince` is worn in red by `royal` and in rose by `prince`, and `clothes/sporty` also by
 * `npc02`.
 */
export default {
  royal: {
    clothes: ['clothes/prince'],
    color: 'red',
    hair: 'short',
    dye: 'blonde',
    face: boyish('#a8703c', 'violet', 'star'),
  },
  tea: {
    clothes: ['../designs/dresses/lace', '../designs/shoes/maryJanes', ['../designs/headwear/ribbon', 'rose']],
    color: 'rose',
    hair: 'bob',
    dye: 'lilac',
    face: girlish('arched', '#7c60c0', 'violet', 'heart', 'fan', rosy),
  },
  scholar: {
    clothes: ['clothes/scholar'],
    color: 'mint',
    hair: 'ponytail',
    dye: 'black',
    face: boyish('#3a3350', 'green'),
  },
  angel: {
    clothes: ['../designs/dresses/gown', '../designs/shoes/slippers', ['../designs/wings/angel', 'white']],
    color: 'night',
    hair: 'straight',
    dye: 'silver',
    face: girlish('arched', '#9a94c4', 'ice', 'star', 'wispy', rosy),
  },
  astronaut: {
    clothes: ['clothes/astronaut'],
    color: 'sun',
    hair: 'short',
    dye: 'blue',
    face: boyish('#3858b4', 'honey', 'star'),
  },
  kitten: {
    clothes: ['../designs/dresses/jacket', '../designs/shoes/boots', ['../designs/headwear/kitten', 'pink']],
    color: 'ink',
    hair: 'tails',
    dye: 'pink',
    face: girlish('arched', '#d85f97', 'rose', 'cat', 'cat', rosy),
  },
  gardener: {
    clothes: ['../designs/dresses/pinafore', '../designs/shoes/sneakers', ['../designs/headwear/sunhat', 'sun']],
    color: 'sun',
    hair: 'braids',
    dye: 'red',
    face: girlish('straight', '#a03030', 'green', 'round', 'natural', coral),
  },
  skater: {
    clothes: ['clothes/sporty'],
    color: 'red',
    hair: 'short',
    dye: 'black',
    face: boyish('#28223c', 'ruby'),
  },
  dancer: {
    clothes: ['../designs/dresses/qipao', '../designs/shoes/maryJanes', ['../designs/headwear/ribbon', 'red']],
    color: 'red',
    hair: 'buns',
    dye: 'brown',
    face: girlish('arched', '#6e372c', 'cocoa', 'flower', 'fan', coral),
  },

  // The pairs.
  prince: {
    clothes: ['clothes/prince'],
    color: 'rose',
    hair: 'short',
    dye: 'brown',
    face: boyish('#6e372c', 'violet'),
  },
  princess: {
    clothes: ['../designs/dresses/gown', '../designs/shoes/slippers', ['../designs/headwear/wreath', 'pink']],
    color: 'pink',
    hair: 'curls',
    dye: 'blonde',
    face: girlish('arched', '#c07c56', 'aqua', 'heart', 'fan', rosy),
  },
  poet: {
    clothes: ['clothes/scholar'],
    color: 'lilac',
    hair: 'ponytail',
    dye: 'silver',
    face: boyish('#7c78a4', 'violet'),
  },
  maiden: {
    clothes: ['../designs/dresses/hanfu', '../designs/shoes/slippers'],
    color: 'rose',
    hair: 'buns',
    dye: 'black',
    face: girlish('arched', '#3a3350', 'cocoa', 'flower', 'wispy', coral),
  },
  pilot: {
    clothes: ['clothes/astronaut'],
    color: 'sky',
    hair: 'short',
    dye: 'blonde',
    face: boyish('#a8703c', 'aqua'),
  },
  mermaid: {
    clothes: ['../designs/dresses/mermaid', '../designs/shoes/slippers'],
    color: 'mint',
    hair: 'long',
    dye: 'mint',
    face: girlish('arched', '#34988a', 'aqua', 'crystal', 'wispy', coral),
  },
  classmate: {
    clothes: ['clothes/sporty'],
    color: 'sky',
    hair: 'short',
    dye: 'peach',
    face: boyish('#b06450', 'green'),
  },
  sailor: {
    clothes: ['../designs/dresses/sailor', '../designs/shoes/sneakers', ['../designs/headwear/ribbon', 'sky']],
    color: 'sky',
    hair: 'ponytail',
    dye: 'peach',
    face: girlish('straight', '#b06450', 'honey', 'round', 'doll', coral),
  },
} satisfies Record<string, Figure>;
