import type { ResLoader } from '../../../../core/load/ResLoader';
import { mgrPanel } from '../../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { addFilmFiles } from '../../../../scripts/timeline/addFilmFiles';
import { type FilmScript, StoryFilm } from '../../../../scripts/timeline/StoryFilm';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrDIY } from '../../garments/mgrDIY';
import { FILM_CUES } from './filmCues';

const FILM = 'penhui_gushi';
const TALK = 'diy_1';
/** Seconds for which the last picture stays when the film ends before the talk. */
const LAST_PICTURE = 1;

/** A fairy paints a stained dress, and it is more beautiful than before. */
class PaintedDressFilm extends StoryFilm {
  protected readonly script: FilmScript = { film: FILM, cues: FILM_CUES[FILM] };
}

/** The story of the tailor's shop, before the first visit: two friends act it, and their talk runs over the film. */
export class PanelDIYCinema extends withNodes(PanelBase<void>, { cc_nodeScene: 'Sprite' }) {
  override resourceName = 'res/ui/PanelDIYCinema.json';
  override panelStyle = PANEL_STYLE.fullScreen;

  private film: PaintedDressFilm | null = null;

  static addStoryFiles(loader: ResLoader) {
    addFilmFiles(loader, FILM, FILM_CUES[FILM]);
    loader.addPrefab2D('res/ui/vCinemaDialog.json');
    loader.addJson(`res/cfg/cinema/${TALK}.json`);
  }
  override addPreloadRes(loader: ResLoader) {
    PanelDIYCinema.addStoryFiles(loader);
  }

  override buildUi() {
    this.film = new PaintedDressFilm(this.nodeScene);
    this.film.stays = true;
    this.film.director.on('STOPPED', this, () => {
      mgrDIY.setCinemaFinished();
      this.scheduleOnce(LAST_PICTURE, () => this.close());
    });
    this.film.load();
    mgrPanel.openPanel('vCinemaDialog', {
      cinemaId: TALK,
      bReload: true,
      bIgnoreMenuCondition: true,
      bHideMask: true,
      fCloseCallback: () => {
        mgrDIY.setCinemaFinished();
        this.close();
      },
    });
  }

  override dispose() {
    this.film?.director.offCaller(this);
    this.film?.destroy();
    super.dispose();
  }
}
