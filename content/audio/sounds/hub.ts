/** What is said on the hub and its pages. */
import type { Sounds } from '../catalogue';
import { doll, fairy } from '../voice/lines';

export default {
  // The first contract.
  tiannv_01: fairy('invite', 'You choose a doll, and she chooses you.'),
  zlv_34: doll('invite', 'Hello! Touch the gem, and we are friends!'),
  // Human characters, with no power, with fire and with water.
  wenrou: doll('say', 'I will always be with you.'),
  heihua: doll('cheer', 'My heart burns like fire!'),
  keai: doll('giggle', 'Splash! Now we are friends!'),
  zlv_35: doll('cheer', 'Now we are friends for ever!'),

  // The doll's room: she falls asleep, wakes up, arrives, shows her badge and her nails.
  zlv_29: doll('hush', 'Haaa, good night.'),
  zlv_30: doll('cheer', 'Good morning! There you are!'),
  zlv_36: doll('cheer', 'Hello! I am so happy!'),
  zlv_99: doll('praise', 'Look, this is my badge.'),
  zlv_100: doll('ask', 'Shall I get a badge, too?'),
  mj_03: doll('praise', 'Look at my pretty nails.'),
  mj_04: doll('ask', 'Will you do my nails?'),
  xs_bc_1: doll('invite', 'Take care of me, and I will grow!'),
  xs_bc_2: doll('invite', 'Come, we collect memories!'),

  // Panels with a greeting: today's quests, rankings, free dressing up, the ladder, suits, how to find the game.
  zlv_05: doll('invite', 'Look what we can do today!'),
  zlv_11: doll('wonder', 'Ooh, who is the best?'),
  zlv_12: doll('cheer', 'Today we do as we like!'),
  zlv_19: doll('cheer', 'Who dresses best? We do!'),
  zlv_08: doll('wonder', 'Wow, so many dresses!'),
  zlv_09: doll('invite', 'Follow me, it is easy!'),
  xs_bc_3: doll('say', 'Let us look at the suits first.'),
  xs_bc_4: doll('ask', 'How do we get this dress?'),
  xs_bc_5: doll('say', 'Help my friends, and it is yours.'),

  // When the doll is tapped or has nothing to do.
  doll_hello: doll('cheer', 'Hello!'),
  doll_giggle: doll('giggle', 'Hi hi hi hi!'),
  doll_tickle: doll('giggle', 'Hahaha, that tickles!'),
  doll_wow: doll('wonder', 'Wow!'),
  doll_play: doll('ask', 'Shall we play?'),
  doll_bored: doll('sigh', 'Uhm, nothing to do.'),
  doll_thanks: doll('praise', 'Thank you, my friend.'),
} satisfies Sounds;
