/**
 * The films of two characters whose seals are broken by five keys, one after the other. They play inside the
 * characters' panels.
 */
import type { SoundId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Timer } from '../../../core/Timer';
import type { Sprite } from '../../../platform';
import { after, FPS, goOn, sound } from '../../../scripts/timeline/deeds';
import { type FilmScript, StoryFilm } from '../../../scripts/timeline/StoryFilm';
import { FILM_CUES } from './filmCues';

const KEYS = 5;
/** Seconds from the attack of a key until the player may go on. */
const ATTACK = 2.5;

/**
 * A character behind her seal. The film waits at the stop for the current number of keys, and each attack leads to the
 * next stop.
 */
abstract class FiveKeyFilm extends StoryFilm {
  private hasStarted = false;
  /** An attack that was requested before the character was dressed. */
  private firstAttack: { readonly count: number; readonly done: Done } | null = null;

  constructor(
    protected chipCount: number,
    parentNode?: Sprite,
  ) {
    super(parentNode);
  }

  /** Waits at the stop for the keys without a new one. */
  protected showSegment() {
    this.hasStarted = true;
    const { stops } = this.script.cues;
    const { window } = stops[this.chipCount] ?? stops[KEYS]!;
    if (window[0] > 0) this.director.jumpTo(window[0], false);
    this.director.setLoopFrame(...window);
    if (this.firstAttack) this.playAttackAnim(this.firstAttack.count, this.firstAttack.done);
  }

  /** The newest key breaks its part of the seal. `done` runs when the player has seen that. */
  playAttackAnim(count: number, done: Done) {
    if (this.director.destroyed) return;
    if (!this.hasStarted) {
      this.firstAttack = { count, done };
      return;
    }
    this.chipCount = count;
    const { stops } = this.script.cues;
    const before = stops[count - 1];
    const next = stops[count];
    if (before && next) {
      this.director.jumpTo(before.jump);
      this.director.setLoopFrame(...next.window);
    }
    this.onAttack(count);
    Timer.callLater(
      ATTACK,
      () => {
        this.onAttackEnd();
        done();
      },
      this,
    );
  }
  protected onAttack(_count: number) {}
  protected onAttackEnd() {}

  /** The film fails, so whoever waits for an attack goes on without it. */
  override giveUp() {
    super.giveUp();
    this.firstAttack?.done();
  }
}

/** Two girls measure their magic, until one of them falls asleep. */
export class TanZhenZhenLockAnim extends StoryFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.zhandou,
    ready: [after(13, goOn)],
    start: [sound('tzz_1'), after(2, sound('tzz_2')), after(260 / FPS, sound('tzz_3'))],
  };
}

type Score = readonly (readonly [seconds: number, sound: SoundId])[];

const SLEEPS: Score = [
  [0, 'tzz2_1'],
  [25 / FPS, 'tzz2_2'],
  [70 / FPS, 'tzz2_3'],
  [4, 'tzz2_4'],
];
const STIRS: Score = [...SLEEPS.slice(0, 3), [4, 'tzz2_5'], [140 / FPS, 'tzz2_6']];
/** The sounds while the film waits, by the number of keys. Once the girl is awake there are none. */
const WAITING: readonly Score[] = [SLEEPS, SLEEPS, STIRS, STIRS, STIRS];
const BREAKS: Score = [
  [0, 'tzz2_7'],
  [1, 'tzz2_8'],
];
const WAKES: Score = [
  [0, 'tzz2_7'],
  [1, 'tzz2_9'],
];

/** The girl sleeps in a mirror, behind five false memories. */
export class TanZhenZhenUnlockAnim extends FiveKeyFilm {
  /** If the girl was already awake when the panel opened, she makes no sound. */
  private readonly isSilent = this.chipCount >= KEYS;
  /** Whether this pass is silent. The girl is only heard in every second one. */
  private isPassSilent = false;
  private timers: Timer[] = [];

  protected readonly script: FilmScript = {
    cues: FILM_CUES.dapojingzi,
    start: [
      () => {
        this.showSegment();
        this.director.on('LOOP_START', this, this.onPass);
        this.playWaiting();
      },
    ],
  };

  private onPass() {
    if (this.isPassSilent) this.isPassSilent = false;
    else this.playWaiting();
  }
  private playWaiting() {
    this.isPassSilent = true;
    this.playScore(WAITING[this.chipCount] ?? []);
  }
  private playScore(score: Score) {
    for (const each of this.timers) each.stop();
    if (this.isSilent) return;
    this.timers = score.map(([seconds, id]) => Timer.callLater(seconds, () => mgrSound.playSound(id), this));
  }

  protected override onAttack(count: number) {
    this.isPassSilent = true;
    this.playScore(count === KEYS ? WAKES : BREAKS);
  }
  protected override onAttackEnd() {
    this.playWaiting();
  }
}

/** The fortune teller dreams among five cards. */
export class ZhuoYunUnlockAnim extends FiveKeyFilm {
  protected readonly script: FilmScript = {
    cues: FILM_CUES.taluopai,
    start: [() => this.showSegment()],
  };

  protected override onAttack() {
    mgrSound.playSound('zy_01');
  }
}
