/** What is said at the magic mirror and on the stage of its contest. */
import type { Sounds } from '../catalogue';
import { doll } from '../voice/lines';

export default {
  zlv_13: doll('wonder', 'Mirror, who is the fairest?'),
  // Three votes: so so, nice, wonderful.
  zlv_14: doll('sigh', 'Oh, next time, then.'),
  zlv_15: doll('praise', 'Thank you, how kind!'),
  zlv_16: doll('cheer', 'Hooray, you love it!'),
  // Three acts: she waves, beams, and makes a wish.
  zlv_17: doll('cheer', 'Hello, everybody!'),
  zlv_18: doll('giggle', 'Hi hi, look at me!'),
  zlv_10: doll('hush', 'I wish you a lovely day.'),
} satisfies Sounds;
