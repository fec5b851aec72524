/** The cues of the films in which a contract is made or ended, by the names of the films. */
import type { FilmCues } from '../../../scripts/timeline/cues';

export const FILM_CUES = {
  /** The contract of character 37. */
  da_djqy: {
    figures: [{ path: 'zhujue/ty_shenti00', role: 37, face: 'ty_lian00' }],
    stops: [{ window: [146, 206], jump: 207, finger: [100, -100] }],
  },
  /** The contract of character 18. */
  tzzqiyue: {
    figures: [
      { path: 'zhujue/ty_shenti00', role: 18 },
      { path: 'jw/ty_shenti00_jw', role: 16, face: 'ty_lian00_jw' },
    ],
    stops: [
      { window: [0, 120], jump: 121, finger: [100, 50] },
      { window: [260, 320], jump: 321, finger: [100, -150] },
      { window: [520, 521], jump: 522 },
    ],
  },
} as const satisfies Record<string, FilmCues>;
