/** Partners and judges of the dances and contests. */
import { lips } from '../../face/cheeksAndLips';
import { brow, iris, lashes } from '../../face/eyes';
import { lashForms } from '../../face/lashForms';
import { eyeColours } from '../../wardrobe/eyeColours';
import { boyish, type Figure } from '../figure';

export default {
  /** The messenger of water. She wears what character 102 does. */
  npc01: {
    clothes: [
      '../designs/dresses/starlight',
      '../designs/shoes/maryJanes',
      '../designs/headwear/veil',
      '../designs/wings/dragonfly',
    ],
    colour: 'aqua',
    hair: 'curls',
    dye: 'blue',
    face: {
      brows: brow('arched', '#3f9a94'),
      lashes: lashes(lashForms.fan),
      iris: iris(eyeColours.aqua, 'round'),
      lips: lips({ form: 'heart', colour: '#e58aa0', deep: '#b0607c' }),
    },
  },
  npc02: {
    clothes: ['clothes/sporty'],
    colour: 'mint',
    hair: 'short',
    dye: 'brown',
    face: boyish('straight', '#5c3830', 'cocoa'),
  },
  /** The messenger of fire. She wears what character 101 does. */
  npc12: {
    clothes: [
      '../designs/dresses/petals',
      '../designs/shoes/boots',
      '../designs/headwear/tiara',
      '../designs/wings/butterfly',
    ],
    colour: 'red',
    hair: 'buns',
    dye: 'red',
    face: {
      brows: brow('arched', '#b04838'),
      lashes: lashes(lashForms.fan),
      iris: iris(eyeColours.rose, 'flower'),
      lips: lips({ form: 'heart', colour: '#e0506c', deep: '#a82c4c' }),
    },
  },
} satisfies Record<string, Figure>;
