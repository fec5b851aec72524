/** Speech while a contract is made. */
import type { Sounds } from '../catalogue';
import { doll } from '../voice/lines';

export default {
  // The spirit of water gives its magic to a doll, and greets a human character.
  sqy: doll('wonder', 'Feel the water, it dances with you!'),
  'qy-sw-01': doll('invite', 'Come, the sea is calling!'),
} satisfies Sounds;
