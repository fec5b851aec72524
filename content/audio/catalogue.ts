/**
 * Every sound of the game by its id; each becomes "res/audio/ID.mp3". Music repeats without end, effects are short, and
 * voices babble a line: in its rhythm and mood, without its words.
 */
import { endings } from './effects/endings';
import { magic } from './effects/magic';
import { makeup } from './effects/makeup';
import type { Effect } from './effects/sketch';
import { stage } from './effects/stage';
import { touch } from './effects/touch';
import { treasure } from './effects/treasure';
import { wardrobe } from './effects/wardrobe';
import type { Piece } from './music/piece';
import { bedroom } from './pieces/bedroom';
import { contest } from './pieces/contest';
import { contract } from './pieces/contract';
import { cottage } from './pieces/cottage';
import { makeupRoom } from './pieces/makeupRoom';
import { suits } from './pieces/suits';
import type { MoodName } from './voice/moods';
import type { Line } from './voice/speak';
import type { SpeakerName } from './voice/speakers';

export const music: Record<string, Piece> = {
  bj_ip_001: bedroom,
  bj_001: makeupRoom,
  // The makeup room when dolls compete.
  bj_002: contest,
  bj_ip_003: suits,
  bj_ip_002: contract,
  bj_004: cottage,
};

export const effects: Record<string, Effect> = {
  // All buttons and toggles.
  zlvsd_01: touch.tap,

  // Skincare: soap on her face, a clean face, all done, the mask comes off.
  zlvsd_04: makeup.lather,
  zlvsd_06: makeup.clean,
  zlvsd_07: endings.done,
  zlvsd_08: makeup.peel,

  // Something found, won or collected.
  zlvsd_02: treasure.star,
  zlvsd_11: treasure.gift,
  zlvsd_12: treasure.diamond,
  zlvsd_14: treasure.reward,
  zlvsd_21: treasure.coins,

  // How levels, games and contests end.
  zlvsd_17: endings.passed,
  zlvsd_19: endings.failed,
  zlvsd_20: stage.applause,
  zlvsd_22: endings.won,
  zlvsd_23: endings.lost,

  // Clapping hands; what the audience throws at a dance.
  zlvsd_10: stage.clap,
  zlvsd_24: magic.appear,
  zlvsd_25: treasure.heart,
  zlvsd_26: magic.burst,

  // For talks, stories and other tables.
  fx_phone: stage.phone,
  fx_message: touch.message,
  fx_camera: stage.camera,
  fx_drumroll: stage.drumroll,
  fx_curtain: stage.curtain,
  fx_magic: magic.charge,
  fx_whoosh: magic.whoosh,
  fx_vanish: magic.vanish,
  fx_brush: makeup.brush,
  fx_powder: makeup.powder,
  fx_spray: makeup.spray,
  fx_comb: makeup.comb,
  fx_scissors: makeup.scissors,
  fx_water: makeup.water,
  fx_cloth: wardrobe.cloth,
  fx_zip: wardrobe.zip,
  fx_page: wardrobe.page,
  fx_drawer: wardrobe.drawer,
  fx_steps: wardrobe.steps,
};

const says =
  (speaker: SpeakerName) =>
  (mood: MoodName, text: string): Line => ({ speaker, mood, text });
const doll = says('doll');
const fairy = says('fairy');
const girl = says('girl');
const lady = says('lady');
const gentleman = says('gentleman');

export const voices: Record<string, Line> = {
  // The first contract.
  tiannv_01: fairy('invite', 'You choose a doll, and she chooses you.'),

  // Her room: she falls asleep, wakes up, arrives anew, shows her badge and her nails.
  zlv_29: doll('hush', 'Haaa, good night.'),
  zlv_30: doll('cheer', 'Good morning! There you are!'),
  zlv_36: doll('cheer', 'Hello! I am so happy!'),
  zlv_99: doll('praise', 'Look, this is my badge.'),
  zlv_100: doll('ask', 'Shall I get a badge, too?'),
  mj_03: doll('praise', 'Look at my pretty nails.'),
  mj_04: doll('ask', 'Will you do my nails?'),
  xs_bc_1: doll('invite', 'Take care of me, and I will grow!'),
  xs_bc_2: doll('invite', 'Come, we collect memories!'),

  // Panels that greet: ranks, free dressing up, suits, how to find us.
  zlv_11: doll('wonder', 'Ooh, who is the best?'),
  zlv_12: doll('cheer', 'Today we do as we like!'),
  zlv_08: doll('wonder', 'Wow, so many dresses!'),
  zlv_09: doll('invite', 'Follow me, it is easy!'),
  xs_bc_3: doll('say', 'Let us look at the suits first.'),
  xs_bc_4: doll('ask', 'How do we get this dress?'),
  xs_bc_5: doll('say', 'Help my friends, and it is yours.'),

  // Skincare.
  zlv_21: doll('cheer', 'Yes, now my face gets clean!'),
  zlv_20: doll('giggle', 'Hihi, it pinches!'),
  zlv_52: doll('invite', 'Shall we do something for my skin?'),
  zlv_53: doll('say', 'First, we choose a soap.'),
  zlv_54: doll('say', 'Hold it, and rub it on my face.'),
  zlv_55: doll('giggle', 'Now rinse the foam away!'),
  zlv_56: doll('say', 'Please wipe the drops off.'),
  zlv_57: doll('invite', 'And now a lovely mask.'),
  zlv_58: doll('say', 'Let it dry, then pull it off.'),

  // The first commission, and the makeup room.
  zlv_67: doll('invite', 'Somebody needs us. Shall we?'),
  zlv_37: doll('say', 'First, we choose the eyebrows.'),
  zlv_38: doll('ask', 'What about these?'),
  zlv_41: doll('praise', 'Beautiful! Now the eyes.'),
  zlv_42: doll('invite', 'Find me a pretty colour.'),
  zlv_59: doll('comfort', 'Now you! Mind the other parts, too.'),

  // The cat, the beauty contest, surprise boxes.
  zlv_60: doll('say', 'Our lucky cat has saved some coins.'),
  zlv_75: doll('cheer', 'Welcome to the beauty contest!'),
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
  'mj-2': lady('ask', 'Which shape would you like?'),
  'mj-3': lady('say', 'When the bar is full, we go on.'),
  'mj-4': lady('invite', 'Drag the polish onto a nail.'),
  'mj-5': lady('comfort', 'Wonderful. Now it is your turn.'),

  // The fairies' houses, the pet in the eggs, the detective's games.
  wawawu_01: fairy('cheer', 'Welcome to my little house!'),
  wawawu_02: fairy('ask', 'Whom shall we invite?'),
  wawawu_03: fairy('invite', 'Offer our guest some cake.'),
  wawawu_04: fairy('hush', 'This house has many secrets.'),
  wawawu_05: fairy('wonder', 'Look, here live all the fairies.'),
  zuoqi_01: fairy('hush', 'Four gems are hidden in the eggs.'),
  'yy-ym-01': gentleman('say', 'Find what fits the shadow.'),
  'yy-ym-03': gentleman('say', 'Bring each thing to its owner.'),

  // When she is tapped or has nothing to do.
  doll_hello: doll('cheer', 'Hello!'),
  doll_giggle: doll('giggle', 'Hi hi hi hi!'),
  doll_tickle: doll('giggle', 'Hahaha, that tickles!'),
  doll_wow: doll('wonder', 'Wow!'),
  doll_play: doll('ask', 'Shall we play?'),
  doll_bored: doll('sigh', 'Uhm, nothing to do.'),
  doll_thanks: doll('praise', 'Thank you, my friend.'),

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
};
