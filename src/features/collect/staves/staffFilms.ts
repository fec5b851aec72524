/** The films of the staves: how each arrives, how the mirror cracks, and how the book is blown apart. */
import { registry } from '../../../core/registry';
import { Timer } from '../../../core/Timer';
import { PART_TYPE } from '../../../data/constants/PART_TYPE';
import { mgrAlert } from '../../../hub/mgrAlert';
import { after, appear, type Deed, FPS, goOn, sound, voice } from '../../../scripts/timeline/deeds';
import { StoryFilm } from '../../../scripts/timeline/StoryFilm';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { FILM_CUES } from './filmCues';

/** Removes everything from the figures' hands but the staff of the film. */
const emptyHands: Deed = ({ figures }) => {
  // Runs for each figure, so in a film with two characters neither keeps what she held before.
  for (const figure of figures) figure.removePartType(PART_TYPE.heldInHand);
};

export class StavesKeCenAnim extends StoryFilm {
  protected readonly script = {
    cues: FILM_CUES.shouchi018,
    start: [voice('mofa1')],
    stops: [[after(4.6, voice('mofa'))]],
  };
}

export class StavesPeiZhengAnim extends StoryFilm {
  protected readonly script = { cues: FILM_CUES.shouchi012_09 };
}

/** The stages in which the mirror cracks. */
export type MirrorStage = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8;

export class StavesPeiZhengChipGetAnim extends StoryFilm {
  protected readonly script;

  /**
   * The cues depend on the stage, so the script is set here and not in a field initialiser. Stage
   * 3 gives `shouchi012_03`; the fixed zero in the name fits because MirrorStage ends at 8.
   */
  constructor(stage: MirrorStage) {
    super();
    this.script = { cues: FILM_CUES[`shouchi012_0${stage}`], stops: [[voice('jingzi')]] };
  }
}

export class ZeYanQuanAnim extends StoryFilm {
  /**
   * 446 is the frame to which the stop of shouchi_zyq jumps, so the delay is the time to that
   * frame plus two seconds. Change it together with the cues.
   */
  protected readonly script = {
    cues: FILM_CUES.shouchi_zyq,
    ready: [after(446 / FPS + 2, goOn)],
  };
}

export class YuRuYiAnim extends StoryFilm {
  /**
   * The first stop of shouchi_yry jumps to frame 61 and the second to 434. The delay covers the
   * 434 - 61 = 373 frames between them, plus two seconds.
   */
  protected readonly script = {
    cues: FILM_CUES.shouchi_yry,
    stops: [[after(373 / FPS + 2, goOn)]],
  };
}

const SHARE_SLOT = 31;
export class AiLinZhiShuLockAnim extends StoryFilm {
  protected readonly script = {
    cues: FILM_CUES.shouchi002,
    ready: [emptyHands, after(335 / FPS + 2, goOn)],
    start: [
      sound('sgxz_3'),
      after(80 / FPS, sound('sgxz_4')),
      after(133 / FPS, sound('sgxz_5')),
      after(6.5, sound('sgxz_1')),
      after(250 / FPS, sound('sgxz_2')),
      after(302 / FPS, sound('sgxz_7')),
    ],
  };

  override load() {
    // This film is not in the table of playStaffFilm, so it starts the recording itself.
    mgrVideoRecorder.startRecordGameVideo();
    // The listener is added before the film loads, so that the offer to share is in place whenever
    // STOPPED comes.
    this.director.once('STOPPED', this, () =>
      mgrAlert.tryOpenShare(
        StoryFilm,
        SHARE_SLOT,
        '霭霖之书被炸碎了，快和小伙伴一起修复霭霖之书吧！',
        '霭霖之书被炸碎了，快去修复霭霖之书吧！',
      ),
    );
    super.load();
  }
}

export class AiLinZhiShuGetAnim extends StoryFilm {
  protected readonly script = {
    cues: FILM_CUES.shouchi002_huoqu,
    ready: [emptyHands],
    start: [sound('sgxz_3'), after(1.7, sound('sgxz_4')), after(104 / FPS, sound('sgxz_5'))],
  };
}

/** Makes the character hold her pose for longer: after each pass of the stop, the film jumps back by three seconds. */
const holdLonger: Deed = (film) => {
  const LATER = 3;
  // The frame, 382, is read from the cues, so the jump here stays in step with the stop.
  const [{ jump }] = FILM_CUES.shouchi005.stops;
  const { director } = film;
  // The listener stays on for every LOOP_START, and each one sets its own timer. The film is
  // passed along as the owner of both the listener and the timer.
  director.on('LOOP_START', film, () => Timer.callLater(LATER, () => director.jumpTo(jump), film));
};
export class StavesYaoGongZhuAnim extends StoryFilm {
  protected readonly script = {
    cues: FILM_CUES.shouchi005,
    ready: [emptyHands, holdLonger],
  };
}

export class StavesRainNightFanAnim extends StoryFilm {
  /**
   * The node given to `appear` is also listed under `nodes` in the cues of this film; keep the two
   * names the same.
   */
  protected readonly script = {
    cues: FILM_CUES.shouchi028,
    ready: [appear('zlv_ip028_shouchi_01')],
    start: [
      after(64 / FPS, voice('jhws_1')),
      after(104 / FPS, voice('jhws_2')),
      after(142 / FPS, voice('jhws_3')),
      after(193 / FPS, voice('jhws_4')),
      after(230 / FPS, voice('jhws_5')),
    ],
  };
}

export class JiangGongZhuFaZhangAnim extends StoryFilm {
  protected readonly script = {
    cues: FILM_CUES.shouchi038,
    ready: [sound('jgz_zy_01'), appear('zlv_ip038_shouchi001')],
  };
}

// The assignment runs when this module loads, so code that takes these films from the registry
// needs the module to have been loaded before.
Object.assign(registry, { ZeYanQuanAnim, YuRuYiAnim, StavesRainNightFanAnim, JiangGongZhuFaZhangAnim });
declare module '../../../core/registry' {
  interface Registry {
    /**
     * The names and types here must match the object assigned above, because the compiler does not
     * compare the two.
     */
    ZeYanQuanAnim: typeof ZeYanQuanAnim;
    YuRuYiAnim: typeof YuRuYiAnim;
    StavesRainNightFanAnim: typeof StavesRainNightFanAnim;
    JiangGongZhuFaZhangAnim: typeof JiangGongZhuFaZhangAnim;
  }
}
