/** The cases of the detectives: the story before each of them, and the pictures of their chapters. */
import type { CinemaId } from '../../src/tables/types';

/** The stories by stage. The first one has an id that the game knows. */
export const caseStories: Readonly<Record<string, CinemaId>> = Object.fromEntries(
  Array.from({ length: 20 }, (_, index) => [`${31 + index}`, `zt2_${`${index + 1}`.padStart(2, '0')}`]),
);

type Chapter = 'jade' | 'sun' | 'theatre';
/** What lies behind the list of a chapter's cases, and who stands there. */
export const chapterPictures = (chapter: Chapter) =>
  ['place', 'hero'].map((what) => `res/ui/pnl_role_house_chapter/${chapter}_${what}.png`);
