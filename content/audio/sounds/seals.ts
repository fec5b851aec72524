/** The sounds of characters being sealed away and freed. */
import type { Sounds } from '../catalogue';
import { seals } from '../effects/seals';
import { girl } from '../voice/lines';

export default {
  // Two girls compare their magic, and one of them falls asleep.
  tzz_1: seals.duel,
  tzz_2: seals.meet,
  tzz_3: seals.closes,
  // A girl sleeps in the mirror, and moves a little more with each key.
  tzz2_1: girl('sigh', 'Mm, so sleepy.'),
  tzz2_2: seals.taps,
  tzz2_3: girl('hush', 'What a strange dream.'),
  tzz2_4: girl('ask', 'Is anybody there?'),
  tzz2_5: girl('wonder', 'I remember something!'),
  tzz2_6: seals.taps,
  tzz2_7: seals.breaks,
  tzz2_8: girl('cheer', 'Oh, how bright!'),
  tzz2_9: girl('cheer', 'I am awake! Thank you, my friend!'),
  zy_01: seals.card,
} satisfies Sounds;
