import { _G } from '../../../core/_G';
import { MsgHandler } from '../../../core/MsgHandler';
import { clearTween, Ease, tween } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { type Camera, type Sprite3D, timer, type Vector3 } from '../../../platform';
import type { GModel } from '../../../render/models/GModel';
import { Particle } from '../../../render/models/Particle';
import { Curve } from '../../../render/tools/Curve';
import { mgrOutside } from '../mgrOutside';
import { Butterfly } from './Butterfly';

const PATH = 'curve';
/** The tip of the wand. */
const TIP = 'effect';
const STRIKES = [ANIMATION_DB_ID.mozhang_anim_mz_atk01, ANIMATION_DB_ID.mozhang_anim_mz_atk02] as const;

/**
 * Seconds after a catch: until the spark leaves the wand, until the wand is at rest again, and until the last catch
 * ends the game.
 */
const SPARK_LEAVES = 0.45;
const WAND_RESTS = 1;
const GAME_ENDS = 1.05;
/** How many seconds the spark flies. */
const SPARK_FLIES = 0.3;

/** Statistics event: the player catches the first butterfly of a game. */
const FIRST_CATCH = 3052;

/** Releases the butterflies of a game, and makes the wand strike those that the player taps. */
export class ButterflyMaker extends MsgHandler {
  /** How many butterflies are still to come, and the seconds until the next one. */
  private count: number;
  private leftMakeTime = 0;
  private readonly butterflys: Butterfly[] = [];
  private readonly sparks = new Set<Particle>();
  private readonly curves: readonly Curve[];
  private isStart = false;
  private hasCaught = false;

  /** `butterflyRoot` contains the paths. */
  constructor(
    private readonly butterflyRoot: Sprite3D,
    private readonly camera: Camera,
    private readonly wand: GModel,
  ) {
    super();
    this.count = mgrOutside.curLingGanDb.butterflyCount;
    this.curves = butterflyRoot.children
      .filter(({ name }) => name.includes(PATH))
      .map(({ children }) => new Curve(children.map(({ transform }) => transform)));
    this.registerMsg({ CLICK_BUTTERFLY: (butterfly) => this.strike(butterfly) });
  }

  start() {
    this.isStart = true;
  }
  update(seconds: number) {
    if (!this.isStart) return;
    this.makeButterfly(seconds);
    for (const butterfly of this.butterflys) butterfly.update(seconds);
  }
  private makeButterfly(seconds: number) {
    const { butterflyDeltaTime, butterflyLifeTime } = mgrOutside.curLingGanDb;
    this.leftMakeTime -= seconds;
    if (this.leftMakeTime > 0 || this.count <= 0) return;
    this.leftMakeTime = (butterflyDeltaTime * Mathf.random(8, 12)) / 10;
    this.count -= 1;
    const butterfly = new Butterfly(randomOne(this.curves)!, butterflyLifeTime, this.count === 0);
    butterfly.setParent(this.butterflyRoot);
    this.butterflys.push(butterfly);
  }

  /** One tap can catch several butterflies. */
  onTouchDown() {
    const caught = this.butterflys.filter((butterfly) => butterfly.tryCol(this.camera));
    if (caught.length === 0 || this.hasCaught) return;
    this.hasCaught = true;
    GameStatistics.statisCommonEvent(FIRST_CATCH);
  }

  private strike(butterfly: Butterfly) {
    this.wand.playAnim(randomOne(STRIKES), 0, false);
    timer.once(WAND_RESTS * 1000, this, this.restWand);
    timer.once(SPARK_LEAVES * 1000, this, () => this.sendSpark(butterfly));
    if (butterfly.bLingGan) timer.once(GAME_ENDS * 1000, this, () => _G.sendMsg('ADD_SCORE', { x: 0, y: 0 }));
  }
  private restWand() {
    this.wand.playAnim(MODEL_ANIM.MFB_IDLE, undefined, true);
  }

  private sendSpark(butterfly: Butterfly) {
    const tip = this.wand.findChild(TIP);
    if (!tip) return;
    _G.poolManager.get(Particle, '111').play(null, 1, 1, tip);
    const spark = _G.poolManager.get(Particle, '110');
    if (!spark.callable) return spark.putBack();
    const from = tip.transform.position;
    spark.setParent(this.butterflyRoot);
    spark.setWorldPosition(from);
    spark.resetTrail();
    spark.play();
    this.sparks.add(spark);
    tween(spark)
      .during(SPARK_FLIES, (share) => spark.setWorldPosition(from.lerp(butterfly.position, share)), Ease.sineOut)
      .call(() => this.hit(spark, butterfly.position))
      .start();
  }
  private hit(spark: Particle, place: Vector3) {
    this.sparks.delete(spark);
    spark.stopAndPutback(0.5);
    const sparkles = _G.poolManager.get(Particle, '109');
    sparkles.setParent(this.butterflyRoot);
    sparkles.setWorldPosition(place);
    sparkles.play(null, 1, 1);
  }

  dispose() {
    this.stopProcMsg();
    timer.clearAll(this);
    for (const spark of this.sparks) {
      clearTween(spark);
      spark.putBack();
    }
    for (const butterfly of this.butterflys) butterfly.dispose();
  }
}
