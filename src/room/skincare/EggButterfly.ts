/*
 * Moves a butterfly model along a curve, pass after pass, and dissolves it amid sparkles once
 * caught. A frame loop, started when the model has loaded, turns the remaining time into a place
 * on the curve. Being caught does not stop that loop; only disposal does.
 */
import type { EffectId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Timer } from '../../core/Timer';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../data/constants/resourceIds';
import { timer } from '../../platform';
import { GModel } from '../../render/models/GModel';
import { Particle } from '../../render/models/Particle';
import type { Curve } from '../../render/tools/Curve';
import { CurveFlight } from '../../render/tools/CurveFlight';
import { paintMaterialOf } from './effects/faceModels';

const SCALE = 0.5;
const SPARKLES: EffectId = '109';
const DISSOLVE = { seconds: 0.5, delay: 0.75 };

/** A butterfly that repeats its flight along a curve until it is caught. */
export class EggButterfly extends GModel {
  isDead = false;
  /**
   * Seconds left of the current pass, counting down from `lifeTime`.
   */
  private leftTime: number;
  private readonly flight: CurveFlight;

  /** One pass takes `lifeTime` seconds. */
  constructor(
    curve: Curve,
    private readonly lifeTime = 15,
  ) {
    super(MODEL_DB_ID.hudie2);
    this.flight = new CurveFlight(this, curve);
    this.leftTime = lifeTime;
    this.create();
    this.initPaint();
    this.playAnim(MODEL_ANIM.HUDIE_IDLE, 0, true);
    this.setScale(SCALE);
    this.callIfLoaded(() => timer.frameLoop(1, this, this.fly));
  }

  private fly() {
    // With 15 seconds a pass and 12 left, this is 1 - 12 / 15 = 0.2 of the curve.
    this.flight.moveTo(1 - this.leftTime / this.lifeTime);
    this.leftTime -= Timer.deltaTime;
    // Adding keeps the overshoot: -0.02 becomes 14.98, where a reset to 15 would lose it.
    if (this.leftTime < 0) this.leftTime += this.lifeTime;
  }

  /** Lets the butterfly sparkle and dissolve, once. `gone` runs when nothing is left of it. */
  kill(gone: Done) {
    if (this.isDead) return;
    this.isDead = true;
    paintMaterialOf(this)?.playDissolveOut(DISSOLVE.seconds, DISSOLVE.delay, () => {
      // The room may close during the dissolve; `gone` is then dropped.
      if (this.isDisposed) return;
      this.hide();
      gone();
    });
    const sparkles = _G.poolManager.get(Particle, SPARKLES);
    // A sibling, not a child, so hiding the butterfly leaves the sparkles alone.
    sparkles.setParent(this.getParent());
    sparkles.setWorldPosition(this.transform.position);
    sparkles.setScale(SCALE);
    sparkles.play(null, 1, 1);
  }

  override dispose() {
    timer.clearAll(this);
    super.dispose();
  }
}
