/** The slipper game: the speaker is the character who searches for the owner of the slipper. */
import type { Sounds } from '../catalogue';
import { doll } from '../voice/lines';

export default {
  shoe_1: doll('ask', 'Whose glass slipper is this?'),
  shoe_2: doll('invite', 'Choose a sole that she likes.'),
  shoe_4: doll('cheer', 'It fits, it is hers!'),
  shoe_5: doll('comfort', 'Oh, not hers. Try again.'),
} satisfies Sounds;
