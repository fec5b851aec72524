import type { CourseMusicRoleId, EffectId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { PROP } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { withNodes } from '../../../ui/base/withNodes';
import { Classmate } from '../../../ui/spine/Classmate';
import { mgrCourseMusic } from './mgrCourseMusic';

/** An effect for a singer's motion: which one, and how far above her. */
export interface SongEffect {
  readonly id: EffectId;
  readonly rise: number;
}
const SONG: SongEffect = { id: '304', rise: 100 };
const EFFECTS: Readonly<Record<string, SongEffect>> = {
  happy: { id: '295', rise: 0 },
  jiaoxun: { id: '301', rise: 200 },
  sing1: SONG,
  sing2: SONG,
  sing3: SONG,
  sing4: SONG,
};
const LISTENS = ['happy', 'jiaoxun', 'smile'] as const;
const MARVELS = ['chongbai', 'sing5'] as const;
const VARIES = ['sing3', 'sing4'] as const;

const EXIT = 576;
/** Where a classmate sings, relative to each place in the line. */
const SPOTS = [176, 109, -184];

interface SingerContext {
  readonly roleId: CourseMusicRoleId;
  /** The singer's place in the line, 0 to 2. */
  readonly idx: number;
  readonly fOnClickRole?: (roleId: CourseMusicRoleId) => void;
  /** Plays an effect for a singer; null ends it. The lesson does this, because the effects are in its scene. */
  readonly showEffect?: (singer: CourseMusicRoleItem, effect: SongEffect | null) => void;
}

const NODES = { cc_spriteAdFlag: 'Sprite' } as const;

/** A classmate in the singing lesson. */
export class CourseMusicRoleItem extends withNodes(Classmate<SingerContext>, NODES) {
  protected override readonly figureScale = 0.65;
  /** Whether the classmate has sung in this lesson. */
  bFinished = false;
  /** In front, the button shows the singer's price. Her own sign would cover the face of somebody behind her. */
  private isInFront = false;

  getIndex() {
    return this.context.idx;
  }
  get row() {
    return db.get_course_music_role_db_map()[this.context.roleId];
  }

  override onCreateComplete() {
    super.onCreateComplete();
    this.spriteAdFlag.visible = false;
    const side = this.context.idx % 2 === 1 ? 1 : -1;
    this.spriteAdFlag.x = side * Math.abs(this.spriteAdFlag.x);
    if (this.row) this.showFigure(this.row.spineId);
  }
  protected override onTap() {
    this.context.fOnClickRole?.(this.context.roleId);
  }

  isAdRole() {
    return !mgrCourseMusic.isRoleUnlock(this.context.roleId);
  }
  refreshAd() {
    this.callIfLoaded(() => {
      this.spriteAdFlag.visible = this.isAdRole() && !this.isInFront;
    });
  }

  override playAnim(name: string, loop = true, withEffect = true) {
    super.playAnim(name, loop);
    if (withEffect) this.context.showEffect?.(this, EFFECTS[name] ?? null);
  }
  override stopAnimTween() {
    super.stopAnimTween();
    this.context.showEffect?.(this, null);
  }

  private rest() {
    this.setFlip(this.context.idx === 2 ? -1 : 1);
    this.playAnim('idle');
  }
  moveToSeat() {
    this.walkTo({ x: 0 }, {}, () => this.rest());
  }
  moveToOut(done: Done) {
    this.setFlip(1);
    this.walkTo({ x: EXIT }, {}, done);
  }
  moveToUp(done: Done) {
    this.isInFront = true;
    this.refreshAd();
    this.comeForward(SPOTS[this.context.idx] ?? 0, done);
  }
  moveToBack(done: Done) {
    this.setFlip(this.context.idx === 2 ? 1 : -1);
    this.walkTo({ x: 0, y: 0, ...PROP.SCALE1 }, { seconds: 1 }, () => {
      this.isInFront = false;
      this.refreshAd();
      this.rest();
      done();
    });
  }

  /** How the others listen to a normal song. */
  randomListenAnim() {
    this.passTime(3, () => {
      const isListening = this.getCurAnimName() === 'idle' || Mathf.trueOrFalse();
      this.playAnim(isListening ? randomOne(LISTENS) : 'idle');
    });
  }
  /** How the others listen to a great performance. */
  randomUnHappyAnim() {
    this.passTime(3, () => this.playAnim(randomOne(MARVELS)));
  }
  randomSingAnim() {
    this.passTime(5, () => this.playAnim(Mathf.trueOrFalse() ? randomOne(VARIES) : 'sing1'));
  }
  showTalkBubble(text: string) {
    this.say(text);
  }

  override dispose() {
    this.context.showEffect?.(this, null);
    super.dispose();
  }
}
