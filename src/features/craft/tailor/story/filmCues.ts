/** The cues of the film before the first visit to the tailor's shop. */
import type { FilmCues } from '../../../../scripts/timeline/cues';

export const FILM_CUES = {
  /** A fairy paints a stained dress. The last pose holds until the talk over it ends. */
  penhui_gushi: {
    figures: [
      { path: 'ty_shenti00', role: 14 },
      {
        path: 'ruiqiao/ty_shenti00_ruiqiao',
        role: 3,
        face: 'ty_lian00_ruiqiao',
        handEffect: 'e_penhuigushi_trail',
      },
    ],
    stops: [{ window: [358, 359], jump: 360 }],
  },
} as const satisfies Record<string, FilmCues>;
