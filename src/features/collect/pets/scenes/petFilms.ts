/** The films in which pets arrive, leave and wake up. */
import { mgrSound } from '../../../../core/sound/mgrSound';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { after, type Deed, dissolve, FPS, goOn, sound, wearOnly } from '../../../../scripts/timeline/deeds';
import { StoryFilm } from '../../../../scripts/timeline/StoryFilm';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { FILM_CUES } from './filmCues';

// Arrivals.

export class PetBearCallAnim extends StoryFilm {
  protected readonly script = {
    cues: FILM_CUES.zhwymx,
    start: [
      sound('mianxiong2_1'),
      after(1.8, sound('mianxiong2_2')),
      after(98 / FPS, sound('mianxiong2_3')),
      after(8, sound('kt_bx')),
    ],
  };
}
export class PetDNDHCallAnim extends StoryFilm {
  protected readonly script = {
    cues: FILM_CUES.huli,
    ready: [after(17, goOn)],
    start: [sound('dh01'), after(2.4, sound('dh02'))],
  };
}
export class PetPYQCallAnim extends StoryFilm {
  protected readonly script = {
    cues: FILM_CUES.zhpyq,
    start: [sound('bc_01'), after(6, sound('bc_02'))],
  };
}
export class PetTWDCallAnim extends StoryFilm {
  protected readonly script = {
    cues: FILM_CUES.tiaowendieqy,
    ready: [wearOnly(0, 2, '26006')],
    start: [after(1.5, sound('twd01'))],
  };
}
export class PetYouMianTu extends StoryFilm {
  protected readonly script = { cues: FILM_CUES.youmiantudengchang };
}

// Farewells.

export class PetDNDHBackAnim extends StoryFilm {
  protected readonly script = {
    cues: FILM_CUES.huli_lichang,
    start: [after(5, dissolve('hl'))],
  };
}
export class PetPYQBackAnim extends StoryFilm {
  protected readonly script = {
    cues: FILM_CUES.poyuque_jcqy,
    start: [after(5, dissolve('poyuque', 'kaiping'))],
  };
}
export class PetTWDBackAnim extends StoryFilm {
  protected readonly script = {
    cues: FILM_CUES.tiaowendiejcqy,
    start: [after(100 / FPS, dissolve('twd'))],
  };
}
export class YouMianTuAnim extends StoryFilm {
  protected readonly script = { cues: FILM_CUES.youmiantujcqy };
}

const { jqdh } = FILM_CUES;
/** From this frame on, the film in which the bear is woken shows how it leaves. */
const beginFarewell: Deed = (film) => {
  const { director } = film;
  director.jumpTo(430, false);
  director.setLoopFrame(...jqdh.stops[0].window);
  director.once('LOOP_START', film, () => film.perform([dissolve('wymx'), after(3, goOn)]));
};
export class PetBearBackAnim extends StoryFilm {
  protected readonly script = {
    cues: { ...jqdh, figures: jqdh.figures.filter((figure) => 'animal' in figure) },
    start: [beginFarewell, sound('mianxiong1_8')],
  };
}

const BEAR_SHARE = 28;
/** The bear is found in the ice, and woken. */
export class PetBearLockAnim extends StoryFilm {
  protected readonly script = {
    cues: { ...jqdh, stops: [] },
    start: [
      sound('mianxiong1_1'),
      after(110 / FPS, sound('mianxiong1_2')),
      after(149 / FPS, sound('mianxiong1_3')),
      after(7.4, sound('mianxiong1_4')),
      after(290 / FPS, sound('mianxiong1_6')),
      after(11.5, sound('mianxiong1_7')),
      after(446 / FPS, sound('kt_bx')),
      after(515 / FPS, sound('mianxiong1_8')),
    ],
  };

  override load() {
    const before = mgrSound.getPlayingMusicSoundId();
    mgrVideoRecorder.startRecordGameVideo();
    this.director.once('LOADED', this, () => mgrSound.playMusic('bj_ymx'));
    this.director.once('STOPPED', this, () => {
      if (before) mgrSound.playMusic(before);
      mgrAlert.tryOpenShare(StoryFilm, BEAR_SHARE, '快和小伙伴一起唤醒雾崖绵熊吧！', '快去唤醒雾崖绵熊吧！');
    });
    super.load();
  }
}
