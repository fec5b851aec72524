import type { EffectId, NpcId } from '../../../../contracts/rows';
import { OPTION, tween } from '../../../../core/motion/tween';
import { randomGotArrayDatas } from '../../../../core/tools/picks';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Label, Sprite } from '../../../../platform';
import { middleOf } from '../../../../ui/helper/places';

const MARKS: EffectId = 'fx_dafen';
const MARKS_PLAY = 2;

/** A judge waits this far below her place. */
const BELOW = 300;
const SLIDE = 0.3;
/** Seconds from one judge to the next. */
const STEP = 0.2;

export interface Judge {
  /** The head, with the mark below it. */
  readonly head: Sprite;
  readonly mark: Label;
}

/** The three judges of a duel. They come in one after the other, and each holds up a score. */
export class JudgeRow {
  private readonly homes: readonly number[];

  constructor(private readonly judges: readonly Judge[]) {
    this.homes = judges.map(({ head }) => head.y);
    for (const { head } of judges) head.y += BELOW;
  }

  comeIn(candidates: readonly NpcId[], marks: readonly number[]) {
    const drawn = randomGotArrayDatas(candidates, this.judges.length);
    for (const [i, { head, mark }] of this.judges.entries()) {
      head.loadImage(db.get_cp_npc(drawn[i])?.headIcon);
      mark.text = `${marks[i] ?? 0}`;
      tween(head, true)
        .delay(i * STEP)
        .to(SLIDE, { y: this.homes[i]! }, OPTION.BACK_OUT)
        .call(() => this.celebrate(head))
        .start();
    }
  }
  private celebrate(head: Sprite) {
    // The player may have left while the judges were coming in.
    if (!head.destroyed) mgrAlert.playParticleEffect(MARKS, middleOf(head), MARKS_PLAY);
  }
  /** The judges leave, the last one first. */
  goOut() {
    const last = this.judges.length - 1;
    for (const [i, { head }] of this.judges.entries()) {
      tween(head, true)
        .delay((last - i) * STEP)
        .to(SLIDE, { y: this.homes[i]! + BELOW }, OPTION.BACK_IN)
        .start();
    }
  }
}
