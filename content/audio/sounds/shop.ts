/** What the doll says in the shop and at the blind boxes. */
import type { Sounds } from '../catalogue';
import { doll } from '../voice/lines';

export default {
  zlv_06: doll('invite', 'Pick a box, any box!'),
  zlv_07: doll('wonder', 'Look, a magic circle!'),
  zlv_22: doll('invite', 'Come in, let us play!'),
  zlv_24: doll('cheer', 'Clap hands with me!'),
  zlv_25: doll('praise', 'Wow, you are amazing!'),
} satisfies Sounds;
