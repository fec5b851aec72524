/** What the doll says while rice dumplings are made and given away. */
import type { Sounds } from '../catalogue';
import { doll } from '../voice/lines';

export default {
  duanwu_01: doll('invite', 'Let us make a rice dumpling!'),
  duanwu_02: doll('wonder', 'Who would like to taste it?'),
} satisfies Sounds;
