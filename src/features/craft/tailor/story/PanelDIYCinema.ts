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
/** At these steps of the talk the film goes on: a fairy comes, she paints the dress, and both friends wave. */
const CHAPTERS = [2, 5, 11];
/** The step that follows when the player wishes for stars on the dress. */
const STARS_WISHED = 7;
/** Seconds for which the last picture stays when the film ends before the talk. */
const LAST_PICTURE = 1;

/** A fairy paints a stained dress, and it is more beautiful than before. */
class PaintedDressFilm extends StoryFilm {
  protected readonly script: FilmScript = { film: FILM, cues: FILM_CUES[FILM] };
}

/** The story of the tailor's shop, before the first visit: two friends act it, and their talk runs over the film. */
export class PanelDIYCinema extends withNodes(PanelBase<void>, { cc_nodeScene: 'Sprite' }) {
  override panelStyle = PANEL_STYLE.fullScreen;

  film: PaintedDressFilm | null = null;
  /** The step at which the talk is. */
  private step = 0;
  private chapter = 0;
  private isFilmRunning = false;
  /** What the player wants on the dress. The film has both. */
  private wish: 'flowers' | 'stars' = 'flowers';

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
    // The talk may begin while the film still loads.
    this.film.director.once('START', this, () => {
      this.isFilmRunning = true;
      this.followTalk();
    });
    this.film.load();
    mgrPanel.openPanel('vCinemaDialog', {
      cinemaId: TALK,
      bReload: true,
      bIgnoreMenuCondition: true,
      bHideMask: true,
      fOnStep: (step) => {
        this.step = step;
        this.followTalk();
      },
      fCloseCallback: () => {
        mgrDIY.setCinemaFinished();
        this.close();
      },
    });
  }

  private followTalk() {
    const { film, step } = this;
    if (step === STARS_WISHED) this.wish = 'stars';
    if (!film || !this.isFilmRunning) return;
    while (step >= (CHAPTERS[this.chapter] ?? Number.POSITIVE_INFINITY)) {
      this.chapter += 1;
      for (const look of ['flowers', 'stars'] as const) {
        // The node above is the film's own, which switches it on and off.
        const dress = film.director.findChildPath(`${look}/mesh`);
        if (dress) dress.active = look === this.wish;
      }
      film.goOn();
    }
  }

  override dispose() {
    this.film?.director.offCaller(this);
    this.film?.destroy();
    super.dispose();
  }
}
