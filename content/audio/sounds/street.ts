/** What the doll says in the street. */
import type { Sounds } from '../catalogue';
import { doll } from '../voice/lines';

export default {
  // The doll comes to the street.
  zlv_23: doll('cheer', 'Wow, what a lovely street!'),
  // Butterflies come out at night.
  zlv_26: doll('wonder', 'Look, the butterflies wake up!'),
  // A thing flies into the right bin, or the doll shakes her head.
  zlv_27: doll('praise', 'Yes, in it goes!'),
  zlv_28: doll('comfort', 'Oh no, not that one.'),
} satisfies Sounds;
