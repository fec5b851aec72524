/** The card game: its hall, its fights, and the packs. */
import type { Sounds } from '../catalogue';
import { cards } from '../effects/cards';
import { cardFight } from '../pieces/cardFight';
import { cardHall } from '../pieces/cardHall';

export default {
  kp_bj_01: cardHall,
  kp_bj_02: cardFight,
  kp_sikai: cards.tear,
  kp_xiyou: cards.rare,
  kp_chuanqi: cards.legend,
} satisfies Sounds;
