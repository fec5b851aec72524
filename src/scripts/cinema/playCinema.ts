import type { CinemaId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import type { ResLoader } from '../../core/load/ResLoader';
import { mgrAlert } from '../../hub/mgrAlert';
import type { CinemaContext } from './CinemaPlayer';
import { cinemaFile } from './constants';

/** Loads a story with the page that it is played over, so that it starts at once. */
export function addCinema(loader: ResLoader, cinemaId: CinemaId) {
  loader.addPrefab2D('res/ui/vCinemaDialog.json');
  loader.addJson(cinemaFile(cinemaId));
}

/**
 * Plays a story over the open page, from its first step and with all its menu entries. `ended` also runs if the story
 * does not load, so the player continues without it.
 */
export function playCinema(
  cinemaId: CinemaId,
  ended: Done,
  options: Pick<CinemaContext, 'bHideMask' | 'bHideSkip' | 'replaceMap' | 'fOnStep'> = {},
) {
  const context = { cinemaId, bIgnoreMenuCondition: true, bHideMask: true, fCloseCallback: ended, ...options };
  const stayHere = () => {};
  mgrAlert.openPanelLoading('vCinemaDialog', context, null, stayHere);
}
