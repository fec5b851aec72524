/** The cues of the films in which characters are sealed and freed, by the names of the films. */
import { named, type StopCue } from '../../../scripts/timeline/cues';

/** One lock of the blue mirror. It waits for its key, and a tap opens it. */
const lock = { figures: [], stops: [{ window: [0, 10], jump: 11, finger: [100, 50] }], nodes: ['key'] } as const;

/**
 * A seal that five keys break. The film has one stop for each number of keys, from 0 on. The jump from there shows what
 * the next key does.
 */
const FIVE_KEYS = [
  { window: [0, 210], jump: 211 },
  { window: [285, 495], jump: 496 },
  { window: [570, 780], jump: 781 },
  { window: [855, 1065], jump: 1066 },
  { window: [1140, 1350], jump: 1351 },
  { window: [1425, 1545], jump: 1546 },
] satisfies readonly StopCue[];

export const FILM_CUES = named({
  /** A girl is locked up in a mirror with four locks. */
  jw_beisuo: {
    figures: [{ path: 'ty_shenti00', role: 16 }],
    stops: [
      { window: [213, 273], jump: 274, finger: [100, 400] },
      { window: [512, 513], jump: 514 },
    ],
    nodes: ['e_jz_tmzm_shangsheng'],
  },
  jw_kaisuo01: lock,
  jw_kaisuo02: lock,
  jw_kaisuo03: lock,
  /** When the last lock opens, the girl wakes up. */
  jw_kaisuo04: { ...lock, figures: [{ path: 'ty_shenti00', role: 16 }] },
  /** A girl vanishes in a round mirror. */
  ruanxiao_beisuo: { figures: [{ path: 'ty_shenti00', role: 17 }], stops: [] },
  /** The girl comes back, and waits as long as her panel is open. */
  ruanxiao_beijiu: { figures: [{ path: 'ty_shenti00', role: 17 }], stops: [{ window: [100, 160], jump: 161 }] },
  /** Two girls measure their magic. One of them falls asleep behind five false memories. */
  zhandou: {
    figures: [
      { path: 'ty_shenti00', role: 18, isHuman: true },
      { path: 'ty_shenti00_j', role: 9, face: 'ty_lian00_j' },
    ],
    stops: [{ window: [328, 329], jump: 330 }],
  },
  dapojingzi: { figures: [{ path: 'ty_shenti00', role: 18, isHuman: true }], stops: FIVE_KEYS },
  /** Five cards keep a fortune teller asleep. */
  taluopai: { figures: [{ path: 'ty_shenti00', role: 19 }], stops: FIVE_KEYS },
});
