/** Finds all films. Each file of the folder "reels" is one, and gives it its name. */
import { sourcesIn } from '../pipeline/sources';
import type { Film } from './language/film';

export const allFilms = () => sourcesIn<Film>('content/films/reels');
