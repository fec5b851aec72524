import { mgrRes } from '../../core/load/mgrRes';
import { mgrAlert } from '../../hub/mgrAlert';
import { CINEMA_LIST } from '../../scripts/cinema/constants';
import { DebugBase } from '../kit/DebugBase';
import { DebugList } from '../kit/DebugList';

/** Plays any story, with the tools of its writers. */
export class DebugCinema extends DebugBase {
  override buildUi() {
    mgrRes.loadJson(CINEMA_LIST, (list) => {
      const ids = Array.isArray(list) ? list.map(String) : [];
      this.closeWith(() => DebugList.openList(ids, (index) => playStory(ids[index]!), 3));
    });
  }
}

function playStory(cinemaId: string) {
  const context = { cinemaId, bReload: true, bIgnoreMenuCondition: true, bDevtest: true };
  mgrAlert.openPanelLoading('vCinemaDialog', context);
}
