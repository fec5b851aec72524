/** The cases of the detectives: the story before each of them, and the pictures of their chapters. */
import type { CinemaId } from '../../src/tables/types';

/** The stories by stage. The first one has an id that the game knows. */
export const caseStories: Readonly<Record<string, CinemaId>> = {
  ...Object.fromEntries(
    Array.from({ length: 25 }, (_, index) => [31 + index, `zt2_${String(index + 1).padStart(2, '0')}`]),
  ),
  101: 'zt2_26',
};

export type Chapter = 'jade' | 'sun' | 'theatre';
/** The picture behind the list of a chapter's cases, and the characters in it. */
export const chapterPictures = (chapter: Chapter): [place: string, hero: string] => [
  `res/ui/pnl_role_house_chapter/${chapter}_place.png`,
  `res/ui/pnl_role_house_chapter/${chapter}_hero.png`,
];
