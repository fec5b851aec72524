import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { whenInFront } from '../../../../hub/game/afterGame';
import { addCinema, playCinema } from '../../../../scripts/cinema/playCinema';
import { addFilmFiles } from '../../../../scripts/timeline/addFilmFiles';
import { StoryFilm } from '../../../../scripts/timeline/StoryFilm';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrDIY } from '../../garments/mgrDIY';
import { FILM_CUES } from './filmCues';

const TALK = 'diy_1';
/** The film goes on at these steps of the talk: a fairy comes, she paints the dress, and both friends wave. */
const CHAPTERS = [2, 5, 11];
/** The talk reaches this step if the player wants stars on the dress. */
const STARS_WISHED = 7;
/** For how many seconds the last picture stays if the film ends before the talk. */
const LAST_PICTURE = 1;

/** A fairy paints a stained dress, which is then more beautiful than before. */
class PaintedDressFilm extends StoryFilm {
  protected readonly script = { cues: FILM_CUES.penhui_gushi };
}

/**
 * The story of the tailor's shop, before the first visit: two friends act in a film, and their talk is shown over it.
 */
export class PanelDIYCinema extends withNodes(PanelBase<void>, { cc_nodeScene: 'Sprite' }) {
  override panelStyle = PANEL_STYLE.fullScreen;

  film: PaintedDressFilm | null = null;
  /** The current step of the talk. */
  private step = 0;
  private chapter = 0;
  private isFilmRunning = false;
  /** What the player wants on the dress. The film has both versions. */
  private wish: 'flowers' | 'stars' = 'flowers';

  static addStoryFiles(loader: ResLoader) {
    addFilmFiles(loader, FILM_CUES.penhui_gushi);
    addCinema(loader, TALK);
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
    // The talk may start while the film is still loading.
    this.film.director.once('START', this, () => {
      this.isFilmRunning = true;
      this.followTalk();
    });
    this.film.load();
    whenInFront(this, () => this.talk());
  }
  private talk() {
    const end = () => {
      mgrDIY.setCinemaFinished();
      this.close();
    };
    const fOnStep = (step: number) => {
      this.step = step;
      this.followTalk();
    };
    playCinema(TALK, end, { fOnStep });
  }

  private followTalk() {
    const { film, step } = this;
    if (step === STARS_WISHED) this.wish = 'stars';
    if (!film || !this.isFilmRunning) return;
    while (step >= (CHAPTERS[this.chapter] ?? Infinity)) {
      this.chapter += 1;
      for (const look of ['flowers', 'stars'] as const) {
        // The parent node belongs to the film, which turns it on and off.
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
