/** The sounds of the pets' films. */
import type { Sounds } from '../catalogue';
import { pets } from '../effects/pets';
import { ice } from '../pieces/ice';
import { doll } from '../voice/lines';

export default {
  bj_ymx: ice,
  // The bear in the ice: it sleeps, two friends find it, the ice melts, it wakes and is happy.
  mianxiong1_1: pets.snore,
  mianxiong1_2: doll('wonder', 'Ooh, who is sleeping there?'),
  mianxiong1_3: pets.snore,
  mianxiong1_4: doll('hush', 'Let us warm it, gently.'),
  mianxiong1_6: pets.thaw,
  mianxiong1_7: pets.yawn,
  kt_bx: pets.laugh,
  mianxiong1_8: pets.hum,
  // The bear comes.
  mianxiong2_1: pets.snore,
  mianxiong2_2: pets.yawn,
  mianxiong2_3: pets.hum,
  // Fox, bird and butterfly.
  dh01: pets.coo,
  dh02: pets.yip,
  bc_01: pets.tweet,
  bc_02: pets.song,
  twd01: pets.flutter,
} satisfies Sounds;
