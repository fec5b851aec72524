/** The partners of the partner test, and its pairs. `npc02` is in contests.ts. */
import { boyish, type Figure, girlish } from '../figure';

const rosy = ['#f0708c', '#b83c5c'] as const;
const coral = ['#f08468', '#b84c3c'] as const;

export default {
  royal: {
    clothes: ['clothes/prince'],
    colour: 'red',
    hair: 'short',
    dye: 'blonde',
    face: boyish('#a8703c', 'violet', 'star'),
  },
  tea: {
    clothes: ['../designs/dresses/lace', '../designs/shoes/maryJanes', ['../designs/headwear/ribbon', 'rose']],
    colour: 'rose',
    hair: 'bob',
    dye: 'lilac',
    face: girlish('arched', '#7c60c0', 'violet', 'heart', 'fan', rosy),
  },
  scholar: {
    clothes: ['clothes/scholar'],
    colour: 'mint',
    hair: 'ponytail',
    dye: 'black',
    face: boyish('#3a3350', 'green'),
  },
  angel: {
    clothes: ['../designs/dresses/gown', '../designs/shoes/slippers', ['../designs/wings/angel', 'white']],
    colour: 'night',
    hair: 'straight',
    dye: 'silver',
    face: girlish('arched', '#9a94c4', 'ice', 'star', 'wispy', rosy),
  },
  astronaut: {
    clothes: ['clothes/astronaut'],
    colour: 'sun',
    hair: 'short',
    dye: 'blue',
    face: boyish('#3858b4', 'honey', 'star'),
  },
  kitten: {
    clothes: ['../designs/dresses/jacket', '../designs/shoes/boots', ['../designs/headwear/kitten', 'pink']],
    colour: 'ink',
    hair: 'tails',
    dye: 'pink',
    face: girlish('arched', '#d85f97', 'rose', 'cat', 'cat', rosy),
  },
  gardener: {
    clothes: ['../designs/dresses/pinafore', '../designs/shoes/sneakers', ['../designs/headwear/sunhat', 'sun']],
    colour: 'sun',
    hair: 'braids',
    dye: 'red',
    face: girlish('straight', '#a03030', 'green', 'round', 'natural', coral),
  },
  skater: {
    clothes: ['clothes/sporty'],
    colour: 'red',
    hair: 'short',
    dye: 'black',
    face: boyish('#28223c', 'ruby'),
  },
  dancer: {
    clothes: ['../designs/dresses/qipao', '../designs/shoes/maryJanes', ['../designs/headwear/ribbon', 'red']],
    colour: 'red',
    hair: 'buns',
    dye: 'brown',
    face: girlish('arched', '#6e372c', 'cocoa', 'flower', 'fan', coral),
  },

  // The pairs.
  prince: {
    clothes: ['clothes/prince'],
    colour: 'rose',
    hair: 'short',
    dye: 'brown',
    face: boyish('#6e372c', 'violet'),
  },
  princess: {
    clothes: ['../designs/dresses/gown', '../designs/shoes/slippers', ['../designs/headwear/wreath', 'pink']],
    colour: 'pink',
    hair: 'curls',
    dye: 'blonde',
    face: girlish('arched', '#c07c56', 'aqua', 'heart', 'fan', rosy),
  },
  poet: {
    clothes: ['clothes/scholar'],
    colour: 'lilac',
    hair: 'ponytail',
    dye: 'silver',
    face: boyish('#7c78a4', 'violet'),
  },
  maiden: {
    clothes: ['../designs/dresses/hanfu', '../designs/shoes/slippers'],
    colour: 'rose',
    hair: 'buns',
    dye: 'black',
    face: girlish('arched', '#3a3350', 'cocoa', 'flower', 'wispy', coral),
  },
  pilot: {
    clothes: ['clothes/astronaut'],
    colour: 'sky',
    hair: 'short',
    dye: 'blonde',
    face: boyish('#a8703c', 'aqua'),
  },
  mermaid: {
    clothes: ['../designs/dresses/mermaid', '../designs/shoes/slippers'],
    colour: 'mint',
    hair: 'long',
    dye: 'mint',
    face: girlish('arched', '#34988a', 'aqua', 'crystal', 'wispy', coral),
  },
  classmate: {
    clothes: ['clothes/sporty'],
    colour: 'sky',
    hair: 'short',
    dye: 'peach',
    face: boyish('#b06450', 'green'),
  },
  sailor: {
    clothes: ['../designs/dresses/sailor', '../designs/shoes/sneakers', ['../designs/headwear/ribbon', 'sky']],
    colour: 'sky',
    hair: 'ponytail',
    dye: 'peach',
    face: girlish('straight', '#b06450', 'honey', 'round', 'doll', coral),
  },
} satisfies Record<string, Figure>;
