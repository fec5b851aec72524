/** The cues of the film before the first visit to the tailor's shop. */
import { named } from '../../../../scripts/timeline/cues';

export const FILM_CUES = named({
  /** A fairy paints a stained dress. The film waits for the talk, and holds its last pose until the talk ends. */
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
    stops: [
      { window: [30, 90], jump: 91 },
      { window: [165, 225], jump: 226 },
      { window: [284, 344], jump: 345 },
      { window: [358, 359], jump: 360 },
    ],
    nodes: ['flowers', 'stars'],
  },
});
