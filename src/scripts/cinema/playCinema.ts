import type { CinemaId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { mgrAlert } from '../../hub/mgrAlert';
import type { CinemaContext } from './CinemaPlayer';

/** Plays a story over the open page, from its first step and with all its menu entries. */
export function playCinema(
  cinemaId: CinemaId,
  ended: Done,
  options: Pick<CinemaContext, 'bHideSkip' | 'replaceMap'> = {},
) {
  mgrAlert.openPanelLoading('vCinemaDialog', {
    cinemaId,
    bReload: true,
    bIgnoreMenuCondition: true,
    bHideMask: true,
    fCloseCallback: ended,
    ...options,
  });
}
