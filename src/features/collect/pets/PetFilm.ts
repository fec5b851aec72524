/*
 * Plays the films in which pets come and leave. A subclass supplies a plan; `load` fetches the
 * film, puts the node in its layer and casts the figures, and `begin` then prepares, darkens the
 * screen and plays. The director's START event sets off the timed sounds and dissolves, and
 * STOPPED destroys the node unless the plan says that it stays. Films that loop over a window and
 * jump out of it do so by overriding `prepare` or `onStart`.
 */
import type { SoundId } from '../../../contracts/rows';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Timer } from '../../../core/Timer';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrMaterial } from '../../../render/materials/mgrMaterial';
import { castFigures } from '../../../scripts/timeline/castFigures';
import type { FilmCues } from '../../../scripts/timeline/cues';
import { filmFile } from '../../../scripts/timeline/TimelineAsset';
import { TimelineNode } from '../../../scripts/timeline/TimelineNode';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { playBlackFlash } from '../../../ui/effects/flashes';
import { FILM_CUES } from './filmCues';

/** Seconds of darkness before a film, and in which a node dissolves. */
const DARK = 0.1;
const DISSOLVES = 1;

/**
 * What tells one film from another. The times count from the START event, and the order within a
 * list does not matter, as each entry has a timer of its own.
 */
interface Plan {
  /**
   * Used twice: as the key of the cues, and by `filmFile` to find the file.
   */
  readonly film: keyof typeof FILM_CUES;
  /** What is heard how many seconds after the beginning. */
  readonly sounds?: readonly (readonly [seconds: number, sound: SoundId])[];
  /** These nodes dissolve so many seconds after the beginning. */
  readonly dissolves?: readonly (readonly [seconds: number, node: string])[];
  /** Its owner destroys it. All others go by themselves. */
  readonly stays?: true;
}

/** A film in which a pet comes or leaves. Nobody taps: it plays from its beginning to its end. */
export abstract class PetFilm extends TimelineNode {
  /**
   * Subclasses set this in a field, which happens after the base constructor has run. Read it, and
   * `cues`, from `load` onwards, not in a constructor.
   */
  protected abstract readonly plan: Plan;

  protected get cues(): FilmCues {
    return FILM_CUES[this.plan.film];
  }

  override load() {
    this.loadWithOverlay(filmFile(this.plan.film), () => {
      mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(this);
      castFigures(this, this.cues.figures, () => this.begin());
    });
  }
  /**
   * The listeners are added before `play`, so that START cannot be missed. `prepare` runs before
   * the darkness, so a timer started there is ahead of those from `onStart`.
   */
  private begin() {
    const { director, plan } = this;
    director.createLight();
    if (!plan.stays) director.on('STOPPED', this, this.destroy);
    director.once('START', this, () => this.onStart());
    this.prepare();
    playBlackFlash(DARK, () => {
      // The node may have been destroyed while the screen was dark.
      if (!this.destroyed) this.play();
    });
  }
  /** Runs when all figures are in their places. */
  protected prepare() {}
  protected onStart() {
    const { sounds = [], dissolves = [] } = this.plan;
    for (const [seconds, sound] of sounds) Timer.callLater(seconds, () => mgrSound.playSound(sound), this);
    for (const [seconds, node] of dissolves) Timer.callLater(seconds, () => this.dissolve(node), this);
  }
  /**
   * Takes `DISSOLVES`, 1 second: a node listed at 5 seconds is gone at about 6.
   */
  protected dissolve(name: string) {
    const node = this.director.findChild(name);
    for (const material of mgrMaterial.setDrawShader(node)) material.playDissolveOut(DISSOLVES);
  }
}

// They come.

export class PetBearCallAnim extends PetFilm {
  protected readonly plan: Plan = {
    film: 'zhwymx',
    sounds: [
      [0, 'mianxiong2_1'],
      [1.8, 'mianxiong2_2'],
      [98 / 30, 'mianxiong2_3'],
      [8, 'kt_bx'],
    ],
  };
}
export class PetDNDHCallAnim extends PetFilm {
  protected readonly plan: Plan = {
    film: 'huli',
    sounds: [
      [0, 'dh01'],
      [2.4, 'dh02'],
    ],
  };
  /** The film holds its picture until this many seconds after its figures have come. */
  protected override prepare() {
    // Counts from `prepare`, so it includes the 0.1 seconds of darkness before the film plays.
    const HOLDS_UNTIL = 17;
    const [{ window, jump }] = FILM_CUES.huli.stops;
    this.director.setLoopFrame(...window);
    Timer.callLater(HOLDS_UNTIL, () => this.director.jumpTo(jump), this);
  }
}
export class PetPYQCallAnim extends PetFilm {
  protected readonly plan: Plan = {
    film: 'zhpyq',
    sounds: [
      [0, 'bc_01'],
      [6, 'bc_02'],
    ],
  };
}
export class PetTWDCallAnim extends PetFilm {
  protected readonly plan: Plan = { film: 'tiaowendieqy', sounds: [[1.5, 'twd01']] };
}
/**
 * It has to outlast STOPPED: `callPet` opens the hub at that moment, and destroys the film once
 * the hub is there.
 */
export class PetYouMianTu extends PetFilm {
  protected readonly plan: Plan = { film: 'youmiantudengchang', stays: true };
}

// They leave.

export class PetDNDHBackAnim extends PetFilm {
  protected readonly plan: Plan = { film: 'huli_lichang', dissolves: [[5, 'hl']] };
}
export class PetPYQBackAnim extends PetFilm {
  protected readonly plan: Plan = {
    film: 'poyuque_jcqy',
    dissolves: [
      [5, 'poyuque'],
      [5, 'kaiping'],
    ],
  };
}
/**
 * 100 / 30 is about 3.33 seconds, so the butterfly is gone at about 4.33.
 */
export class PetTWDBackAnim extends PetFilm {
  protected readonly plan: Plan = { film: 'tiaowendiejcqy', dissolves: [[100 / 30, 'twd']] };
}
/**
 * Nothing here destroys it at STOPPED, so whoever creates it must do that.
 */
export class YouMianTuAnim extends PetFilm {
  protected readonly plan: Plan = { film: 'youmiantujcqy', stays: true };
}
/** The end of the film in which it was woken. */
export class PetBearBackAnim extends PetFilm {
  protected readonly plan: Plan = { film: 'jqdh' };

  /**
   * Casts only the figures that have an `animal`. This builds a new object, because
   * `PetBearLockAnim` plays the same film and needs the full list.
   */
  protected override get cues(): FilmCues {
    return { ...FILM_CUES.jqdh, figures: FILM_CUES.jqdh.figures.filter((figure) => 'animal' in figure) };
  }
  /**
   * Does not call the base method, so `sounds` or `dissolves` added to this plan would have no
   * effect. The bear dissolves when the loop begins, not at a fixed time.
   */
  protected override onStart() {
    const FIRST_FRAME = 430;
    const GONE_AFTER = 3;
    const { director } = this;
    const [{ window, jump }] = FILM_CUES.jqdh.stops;
    director.jumpTo(FIRST_FRAME);
    director.setLoopFrame(...window);
    // With `once`, the dissolve and the jump are set off a single time. The dissolve takes 1
    // second and the jump comes after 3, so the bear is gone before the film moves on.
    director.once('LOOP_START', this, () => {
      this.dissolve('wymx');
      Timer.callLater(GONE_AFTER, () => director.jumpTo(jump), this);
    });
  }
}

/** The bear is found in the ice, and woken. */
export class PetBearLockAnim extends PetFilm {
  /**
   * The divisions give seconds: 110 / 30 is about 3.67, and 515 / 30 about 17.17.
   */
  protected readonly plan: Plan = {
    film: 'jqdh',
    sounds: [
      [0, 'mianxiong1_1'],
      [110 / 30, 'mianxiong1_2'],
      [149 / 30, 'mianxiong1_3'],
      [7.4, 'mianxiong1_4'],
      [290 / 30, 'mianxiong1_6'],
      [11.5, 'mianxiong1_7'],
      [446 / 30, 'kt_bx'],
      [515 / 30, 'mianxiong1_8'],
    ],
  };

  /**
   * Recording begins before loading, so the film is recorded from its first picture.
   */
  override load() {
    mgrVideoRecorder.startRecordGameVideo();
    super.load();
  }
  protected override prepare() {
    const SHARE_SLOT = 28;
    // Must be read before the film's own music starts, or that would be what is brought back at
    // the end.
    const before = mgrSound.getPlayingMusicSoundId();
    mgrSound.playMusic('bj_ymx');
    this.director.once('STOPPED', this, () => {
      if (before) mgrSound.playMusic(before);
      mgrAlert.tryOpenShare(PetFilm, SHARE_SLOT, '快和小伙伴一起唤醒雾崖绵熊吧！', '快去唤醒雾崖绵熊吧！');
    });
  }
}
