/** What is said in the lists of the collection. */
import type { Sounds } from '../catalogue';
import { doll } from '../voice/lines';

export default {
  zlv_33: doll('ask', 'Whom would you like to see today?'),
} satisfies Sounds;
