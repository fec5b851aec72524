/** Partners and judges of the dances and contests. */
import { boyish, type Figure, girlish } from '../figure';

export default {
  /** The messenger of water. Her clothes are those of character 102. */
  npc01: {
    clothes: ['../designs/dresses/starlight', '../designs/shoes/maryJanes', ['../designs/headwear/wreath', 'white']],
    color: 'aqua',
    hair: 'curls',
    dye: 'blue',
    face: girlish('arched', '#3f9a94', 'aqua', 'round', 'fan', ['#e58aa0', '#b0607c']),
  },
  npc02: {
    clothes: ['clothes/sporty'],
    color: 'mint',
    hair: 'short',
    dye: 'brown',
    face: boyish('#5c3830', 'cocoa'),
  },
  /** The messenger of fire. Her clothes are those of character 101. */
  npc12: {
    clothes: ['../designs/dresses/petals', '../designs/shoes/boots', ['../designs/headwear/wreath', 'white']],
    color: 'red',
    hair: 'buns',
    dye: 'red',
    face: girlish('arched', '#b04838', 'ruby', 'flower', 'fan', ['#e0506c', '#a82c4c']),
  },
} satisfies Record<string, Figure>;
