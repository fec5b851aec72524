/** What is said in the games, the school and the houses. */
import type { Sounds } from '../catalogue';
import { cat } from '../effects/cat';
import { doll, fairy, gentleman, lady } from '../voice/lines';

/**
 * Each key is the name of a sound. A call such as doll(...) gives only a small object with
 * speaker, mood and text, while the four fx_ entries take their sounds from the cat effects. A
 * text is more than a caption: speak takes the syllables and the random variations from it, so
 * another wording also sounds different. Mind the nail salon's keys: 'mj-1' is the lady's welcome,
 * but mj_01 is the doll's wish, and a hyphen needs quotes. The numbers have gaps because some
 * neighbours are kept elsewhere: zlv_87 is with the fate test, mj_03 and mj_04 are with the hub.
 */
export default {
  // The cat, the beauty contest, surprise boxes.
  zlv_60: doll('say', 'Our lucky cat has saved some coins.'),
  fx_meow: cat.meow,
  fx_chirp: cat.chirp,
  fx_purr: cat.purr,
  fx_jingle: cat.jingle,
  zlv_75: doll('cheer', 'Welcome to the style contest!'),
  zlv_76: doll('ask', 'Do you think she is pretty?'),
  zlv_77: doll('invite', 'Judge the others, and win a gift.'),
  zlv_78: doll('wonder', 'Ooh, boxes with surprises!'),
  zlv_79: doll('ask', 'Which box would you like?'),
  zlv_80: doll('cheer', 'Quick! Draw it in one line!'),

  // The shop and its games.
  zlv_82: doll('say', 'Everything into its own bin.'),
  zlv_83: doll('invite', 'Clap when the ring lights up!'),
  zlv_84: doll('wonder', 'Oh, catch the butterflies!'),
  zlv_85: doll('say', 'The more suits, the more ideas.'),
  zlv_86: doll('invite', 'Find what the guests would like.'),

  // The ball, and the test for two.
  zlv_88: doll('wonder', 'Ooh, the ball begins!'),
  zlv_89: doll('ask', 'Which colour shall it be?'),
  zlv_90: doll('invite', 'Draw your own magic ring.'),
  zlv_91: doll('cheer', 'Done! Who will come and dance?'),
  zlv_92: doll('ask', 'Who is your perfect partner?'),
  zlv_93: doll('hush', 'Each sign tells you a secret.'),

  // School.
  zlv_95: doll('cheer', 'The makeup class begins!'),
  zlv_96: doll('invite', 'Drag the pieces to their places.'),
  zlv_97: doll('cheer', 'Well done, now the next!'),
  zlv_98: doll('comfort', 'Hold it until the time is up.'),

  // The nail salon.
  'mj-1': lady('cheer', 'Welcome! Who would like new nails?'),
  'mj-2': lady('ask', 'Which shape would you like?'),
  'mj-3': lady('say', 'When the bar is full, we go on.'),
  'mj-4': lady('invite', 'Drag the polish onto a nail.'),
  'mj-5': lady('comfort', 'Wonderful. Now it is your turn.'),
  mj_01: doll('invite', 'I dream of nails like these!'),
  mj_02: doll('cheer', 'Brush it on my nails, please!'),

  // The fairies' houses, the pet in the eggs, the detective's games.
  wawawu_01: fairy('cheer', 'Welcome to my little house!'),
  wawawu_02: fairy('ask', 'Whom shall we invite?'),
  wawawu_03: fairy('invite', 'Offer our guest some cake.'),
  wawawu_04: fairy('hush', 'This house has many secrets.'),
  wawawu_05: fairy('wonder', 'Look, here live all the fairies.'),
  zuoqi_01: fairy('hush', 'Four gems are hidden in the eggs.'),
  'yy-ym-01': gentleman('say', 'Find what fits the shadow.'),
  'yy-ym-03': gentleman('say', 'Bring each thing to its owner.'),
} satisfies Sounds;
