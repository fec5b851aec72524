/** What is said in skincare, in the makeup room and by the clients. */
import type { Sounds } from '../catalogue';
import { doll, gentleman, girl, lady } from '../voice/lines';

/**
 * The talk_ keys form a grid: girl, lady and gentleman each have hello, ask, thanks and sigh, so
 * another client's voice would need the same four to match. The same moment may have a different
 * mood for each speaker: the girl's thanks are a cheer, the lady's and the gentleman's are praise.
 * The speaker sets pitch, mouth size and slowness, so the gentleman, from D3 with slowness 1.1,
 * sounds lower and slower than the girl, from E4 with 0.94, even in the same mood.
 */
export default {
  // Skincare.
  zlv_21: doll('cheer', 'Yes, now my face gets clean!'),
  zlv_20: doll('giggle', 'Hihi, it pinches!'),
  zlv_52: doll('invite', 'Shall we do something for my skin?'),
  zlv_53: doll('say', 'First, we choose a soap.'),
  zlv_54: doll('say', 'Hold it, and rub it on my face.'),
  zlv_55: doll('giggle', 'Now rinse the foam away!'),
  zlv_56: doll('say', 'Please wipe the drops off.'),
  zlv_57: doll('invite', 'And now a lovely mask.'),
  zlv_58: doll('say', 'It is dry. Now pull it off.'),

  // The first commission, and the makeup room.
  zlv_67: doll('invite', 'Somebody needs us. Shall we?'),
  zlv_37: doll('say', 'First, we choose the eyebrows.'),
  zlv_38: doll('ask', 'What about these?'),
  zlv_41: doll('praise', 'Beautiful! Now the eyes.'),
  zlv_42: doll('invite', 'Find me a pretty colour.'),
  zlv_59: doll('comfort', 'Now you! Mind the other parts, too.'),

  // Clients in their talks.
  talk_girl_hello: girl('cheer', 'Hey, there you are!'),
  talk_girl_ask: girl('ask', 'Can you make me pretty?'),
  talk_girl_thanks: girl('cheer', 'I love it so much!'),
  talk_girl_sigh: girl('sigh', 'Uhm, not quite.'),
  talk_lady_hello: lady('say', 'Good morning, my dear.'),
  talk_lady_ask: lady('ask', 'Would you help me, please?'),
  talk_lady_thanks: lady('praise', 'That is a lovely choice.'),
  talk_lady_sigh: lady('sigh', 'Oh dear, oh dear.'),
  talk_gentleman_hello: gentleman('say', 'Hello, how do you do?'),
  talk_gentleman_ask: gentleman('ask', 'May I ask for something?'),
  talk_gentleman_thanks: gentleman('praise', 'Very well done indeed.'),
  talk_gentleman_sigh: gentleman('sigh', 'Uhm, let me think.'),
} satisfies Sounds;
