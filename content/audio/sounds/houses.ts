/** Greetings of the friends' houses. */
import type { Sounds } from '../catalogue';
import { shells } from '../effects/shells';

export default {
  /** The coral nest asks whether it may open. */
  shc_01: shells.wave,
} satisfies Sounds;
