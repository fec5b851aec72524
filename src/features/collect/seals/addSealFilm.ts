import type { ResLoader } from '../../../core/load/ResLoader';
import { addFilmFiles } from '../../../scripts/timeline/addFilmFiles';
import { FILM_CUES } from './filmCues';

/** Makes a page load one of the films of the seals before it opens. */
export const addSealFilm = (loader: ResLoader, film: keyof typeof FILM_CUES) => addFilmFiles(loader, FILM_CUES[film]);
