/** The cues of the films of the staves, by the names of the films. */
import { named } from '../../../scripts/timeline/cues';

/** The player's own character, in the clothes that she is wearing. */
const her = { path: 'ty_shenti00' } as const;
/** The same, in a film with a second character. */
const herBeside = { path: 'ty_shenti00_wj', face: 'ty_lian00_wj' } as const;
const tanZhenZhen = { path: 'ty_shenti00_tzz', face: 'ty_lian00_tzz', role: 18, isHuman: true } as const;

/** The doll stands in front of the mirror. Its light repeats until the player taps it. */
const crack = { figures: [her], stops: [{ window: [0, 60], jump: 61, finger: [100, 50] }] } as const;

export const FILM_CUES = named({
  // The films in which staves arrive, each with the id of its staff.
  /** 26001 */
  shouchi018: { figures: [her], stops: [{ window: [137, 176], jump: 177, finger: [100, -50] }] },
  /** 26002 */
  shouchi012_09: { figures: [her], stops: [] },
  /** 26003 */
  shouchi_zyq: {
    figures: [{ ...her, handEffect: 'e_hand_fx' }],
    stops: [{ window: [444, 445], jump: 446 }],
  },
  /** 26004 */
  shouchi_yry: {
    figures: [{ ...her, handEffect: 'eff_ry04', effectHand: 'R' }],
    stops: [
      { window: [0, 60], jump: 61, finger: [100, 50] },
      { window: [432, 433], jump: 434 },
    ],
  },
  /** 26005 */
  shouchi002_huoqu: { figures: [tanZhenZhen, herBeside], stops: [] },
  /** 26006 */
  shouchi005: {
    figures: [{ path: 'ty_shenti00_ygz', face: 'ty_lian00_ygz', role: 2 }, herBeside],
    stops: [{ window: [380, 381], jump: 382 }],
  },
  /** 26007 */
  shouchi028: { figures: [her], stops: [], nodes: ['zlv_ip028_shouchi_01'] },
  /** 26008 */
  shouchi038: { figures: [her], stops: [], nodes: ['zlv_ip038_shouchi001'] },

  // How the book of 26005 is blown apart.
  shouchi002: {
    figures: [tanZhenZhen, { path: 'ty_shenti00_kc', face: 'ty_lian00_kc', role: 14, isHuman: true }],
    stops: [{ window: [333, 334], jump: 335 }],
  },

  // The mirror that holds 26002 cracks eight times.
  shouchi012_01: crack,
  shouchi012_02: crack,
  shouchi012_03: crack,
  shouchi012_04: crack,
  shouchi012_05: crack,
  shouchi012_06: crack,
  shouchi012_07: crack,
  shouchi012_08: crack,
});
