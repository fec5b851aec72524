/** The tailor's shop. */
import type { Sounds } from '../catalogue';
import { doll } from '../voice/lines';

export default {
  // A garment comes out of its box.
  diy__10: doll('cheer', 'Thank you! This one is for you!'),
  // A garment comes into the wardrobe.
  diy__11: doll('praise', 'How pretty! Try it on!'),
} satisfies Sounds;
