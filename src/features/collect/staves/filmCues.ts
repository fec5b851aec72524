/** The cues of the films of the staves, by the names of the films. */
import type { FilmCues } from '../../../scripts/timeline/cues';

export const FILM_CUES = {
  /** The call of the staff 26003. */
  shouchi_zyq: {
    figures: [{ path: 'ty_shenti00', handEffect: 'e_hand_fx' }],
    stops: [{ window: [444, 445], jump: 446 }],
  },
} as const satisfies Record<string, FilmCues>;
