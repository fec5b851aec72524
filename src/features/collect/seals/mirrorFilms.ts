/** The films of the two characters whose mirrors are locked. */
import type { StatisticsId } from '../../../contracts/rows';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Sprite, timer, Vector3 } from '../../../platform';
import { after, type Deed, goOn } from '../../../scripts/timeline/deeds';
import { type FilmScript, StoryFilm } from '../../../scripts/timeline/StoryFilm';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { FILM_CUES } from './filmCues';

/**
 * Statistics events: the player seals the girl; the first lock opens (the numbers of the others follow); all are open.
 */
const SEALED = 20707;
const OPENS_FIRST = 20708;
const ALL_OPEN = 20712;

const LOCKS = 4;
/** The scale of the mirror in a panel. */
const IN_PANEL = 0.8;

const count =
  (event: StatisticsId): Deed =>
  () =>
    GameStatistics.statisCommonEvent(event);

/** Keeps the size of the light in the mirror, whatever the film does with its parents. */
const steadyLight: Deed = (film) => {
  const EVERY_FRAMES = 30;
  const light = film.director.findChild('e_jz_tmzm_shangsheng');
  timer.frameLoop(EVERY_FRAMES, film, () => {
    if (light) light.transform.localScale = new Vector3(1, 1, 1);
  });
};
const endRecording: Deed = ({ director }) =>
  director.on('LOOP_START', director, () => mgrVideoRecorder.stopRecordGameVideo());

/** The player touches a shining heart, and the mirror takes the girl in. At the end the film can be shared. */
export class JiaoWeiLockAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.jw_beisuo,
    ready: [steadyLight],
    stops: [[count(SEALED), endRecording, after(10, goOn)]],
  };

  override load() {
    mgrVideoRecorder.startRecordGameVideo();
    this.director.on('STOPPED', this, this.offerShare);
    super.load();
  }
  private offerShare() {
    // If the film could not be loaded, there is nothing to share.
    if (this.director.elapsedTime === 0) return mgrVideoRecorder.stopRecordGameVideo();
    mgrAlert.offerShare({
      shareIdx: 25,
      desc: '娇薇被封印了！快找小伙伴们来帮忙营救娇薇吧！',
      descWithoutShare: '娇薇被关在镜子里了！一起加油，把她救出来吧！',
    });
  }
}

/** The film of a lock, 1 to 4. */
export const lockFilm = (lock: number) => `jw_kaisuo0${lock}` as 'jw_kaisuo01';

/** One of the mirror's four locks. A tap opens it; as a picture in a panel, it only waits. */
export class JiaoWeiUnlockAnim extends StoryFilm {
  protected readonly script: FilmScript;

  constructor(lock: number, parentNode?: Sprite) {
    super(parentNode);
    const opens = [count(OPENS_FIRST + lock - 1), ...(lock === LOCKS ? [count(ALL_OPEN)] : [])];
    this.script = { cues: FILM_CUES[lockFilm(lock)], ready: parentNode ? [asPicture] : [], stops: [opens] };
  }
}
/** In a panel the mirror is smaller, and no key waits for a tap. */
const asPicture: Deed = ({ director }) => {
  director.transform.localScale = new Vector3(IN_PANEL, IN_PANEL, 1);
  for (const part of director.findChild('key')?.children ?? []) part.active = false;
};

export class RuanXiaoLockAnim extends StoryFilm {
  protected readonly script = { cues: FILM_CUES.ruanxiao_beisuo };
}
export class RuanXiaoUnlockAnim extends StoryFilm {
  protected readonly script = { cues: FILM_CUES.ruanxiao_beijiu };
}
