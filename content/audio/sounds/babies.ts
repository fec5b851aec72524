/** The nursery of the magic dolls. */
import type { Sounds } from '../catalogue';
import { babies } from '../effects/babies';

export default {
  fx_baby_laugh: babies.laugh,
  fx_baby_pout: babies.pout,
  fx_baby_born: babies.born,
} satisfies Sounds;
