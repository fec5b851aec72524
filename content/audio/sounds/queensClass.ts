/** The story of the queen's class, line by line, with its music and its fight. */
import type { Sounds } from '../catalogue';
import { spells } from '../effects/spells';
import { plot } from '../pieces/plot';
import { doll, fairy, girl, lady } from '../voice/lines';

/**
 * The numbers 01 to 10 follow the course of the story. The lady, the girl and the doll talk to
 * each other, and the fairy tells what happens around them. The keys with hyphens need their
 * quotes, for without them they are no valid names.
 */
export default {
  'nv-bj': plot,
  fashu: spells.fight,
  'yy-jq-01': lady('giggle', 'Seven days, and nobody will remember her!'),
  'yy-jq-02': girl('invite', 'But I remember. Tell them the truth!'),
  'yy-jq-03': lady('wonder', 'How can you know that?'),
  'yy-jq-04': doll('cheer', 'No more talking!'),
  'yy-jq-05': fairy('cheer', 'Now the spells fly.'),
  'yy-jq-06': fairy('wonder', 'She runs to the queen for help.'),
  'yy-jq-07': lady('sigh', 'I will be back!'),
  'yy-jq-08': fairy('invite', 'Look, she has dropped a key.'),
  'yy-jq-09': fairy('hush', 'Oh! Who?'),
  'yy-jq-10': fairy('ask', 'Who took the key?'),
} satisfies Sounds;
