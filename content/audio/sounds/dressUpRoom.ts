/** What the doll says in her room. */
import type { Sounds } from '../catalogue';
import { doll } from '../voice/lines';

export default {
  zbfj: doll('invite', 'Come in and make my room pretty!'),
  mm: doll('praise', 'How lovely it is here!'),
} satisfies Sounds;
