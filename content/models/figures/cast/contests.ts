/** Partners and judges of the dances and contests. */
import { lips } from '../../face/cheeksAndLips';
import { brow, iris, lashes } from '../../face/eyes';
import { lashForms } from '../../face/lashForms';
import { eyeColours } from '../../wardrobe/eyeColours';
import { boyish, type Figure } from '../figure';

export default {
  /** The messenger of water. Her clothes are those of character 102. */
  npc01: {
    clothes: ['../designs/dresses/starlight', '../designs/shoes/maryJanes', ['../designs/headwear/wreath', 'white']],
    colour: 'aqua',
    hair: 'curls',
    dye: 'blue',
    face: {
      brows: brow('arched', '#3f9a94'),
      lashes: lashes(lashForms.fan),
      iris: iris(eyeColours.aqua),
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
  /** The messenger of fire. Her clothes are those of character 101. */
  npc12: {
    clothes: ['../designs/dresses/petals', '../designs/shoes/boots', ['../designs/headwear/wreath', 'white']],
    colour: 'red',
    hair: 'buns',
    dye: 'red',
    face: {
      brows: brow('arched', '#b04838'),
      lashes: lashes(lashForms.fan),
      iris: iris(eyeColours.ruby, 'flower'),
      lips: lips({ form: 'heart', colour: '#e0506c', deep: '#a82c4c' }),
    },
  },
} satisfies Record<string, Figure>;
