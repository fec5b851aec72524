/** The sounds of winning and calling staves. */
import type { Sounds } from '../catalogue';
import { staves } from '../effects/staves';
import { doll, girl } from '../voice/lines';

export default {
  // The heart staff.
  mofa1: doll('hush', 'Little heart, do you hear me?'),
  mofa: doll('cheer', 'Come to me!'),
  // The mirror.
  jingzi: staves.crack,
  // The book of rain: it is read, flutters, shines; a spell grows too large, the book flies apart, the friends are
  // sorry.
  sgxz_3: staves.pages,
  sgxz_4: staves.flutter,
  sgxz_5: staves.chime,
  sgxz_1: staves.fizz,
  sgxz_2: staves.poof,
  sgxz_7: girl('sigh', 'Oh, my book.'),
  // Its pieces come back one by one, and it is given away.
  sgyg_02_1: staves.mends,
  sgyg_02_2: girl('praise', 'Oh, thank you!'),
  sgyg_02_3: girl('cheer', 'Only one more!'),
  sgyg_02_4: staves.chime,
  sgyg_02_5: girl('invite', 'It is for you.'),
  // The fan that ends the rain.
  jhws_1: doll('wonder', 'Listen, the rain.'),
  jhws_2: doll('ask', 'Shall I try?'),
  jhws_3: doll('invite', 'Clouds, make way!'),
  jhws_4: doll('cheer', 'There is the sun!'),
  jhws_5: doll('praise', 'And a rainbow.'),
  jgz_zy_01: staves.sweets,
} satisfies Sounds;
