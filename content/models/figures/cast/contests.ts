/** Partners and judges of the dances and contests. */
import { lips } from '../../face/cheeksAndLips';
import { brow, iris, lashes } from '../../face/eyes';
import { lashForms } from '../../face/lashForms';
import { eyeColours } from '../../wardrobe/eyeColours';
import { boyish, type Figure } from '../figure';

export default {
  npc01: {
    clothes: ['clothes/prince'],
    colour: 'sky',
    hair: 'short',
    dye: 'blonde',
    face: boyish('straight', '#a8703c', 'aqua'),
  },
  npc02: {
    clothes: ['clothes/sporty'],
    colour: 'mint',
    hair: 'short',
    dye: 'brown',
    face: boyish('straight', '#5c3830', 'cocoa'),
  },
  /** She is also the spirit of fire, and npc01 that of water. */
  npc12: {
    clothes: ['../designs/dresses/mermaid'],
    colour: 'sun',
    hair: 'curls',
    dye: 'red',
    face: {
      brows: brow('arched', '#b04838'),
      lashes: lashes(lashForms.fan),
      iris: iris(eyeColours.rose, 'flower'),
      lips: lips({ form: 'heart', colour: '#e0506c', deep: '#a82c4c' }),
    },
  },
} satisfies Record<string, Figure>;
