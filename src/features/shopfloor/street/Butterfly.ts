import { dissolveOut } from '../../../avatar/doll/props/dissolve';
import { _G } from '../../../core/_G';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { type Camera, type Sprite3D, stage, timer } from '../../../platform';
import { GModel } from '../../../render/models/GModel';
import type { Curve } from '../../../render/tools/Curve';
import { CurveFlight } from '../../../render/tools/CurveFlight';
import { worldToScreen } from '../../../ui/helper/places';
import { mgrOutside } from '../mgrOutside';

/** A tap this many pixels away catches the butterfly. */
const REACH = 60;
/** How many seconds a butterfly takes to disappear, when its time is over and when it was caught. */
const LEAVES = 0.5;
const CAUGHT = { seconds: 0.5, delay: 0.75 };

/** A butterfly of the game. It flies along its path and away, unless the player catches it with a tap. */
export class Butterfly {
  private state: 'flying' | 'leaving' | 'caught' | 'dead' = 'flying';
  private readonly view = _G.poolManager.get(GModel, MODEL_DB_ID.hudie);
  private readonly flight: CurveFlight;
  private leftTime: number;

  /** The last butterfly of a game waits in the middle of its path until it is caught. */
  constructor(
    curve: Curve,
    private readonly lifeTime: number,
    readonly bLingGan: boolean,
  ) {
    this.leftTime = lifeTime;
    this.flight = new CurveFlight(this.view, curve);
    this.view.initPaint();
    this.view.playAnim(MODEL_ANIM.HUDIE_IDLE, 0, true);
  }
  setParent(parent: Sprite3D) {
    this.view.setParent(parent);
  }

  /** The butterfly's position in the world. */
  get position() {
    return this.view.transform.position;
  }

  update(seconds: number) {
    if (this.state === 'dead' || this.leftTime <= 0 || !this.view.callable) return;
    const share = 1 - this.leftTime / this.lifeTime;
    this.flight.moveTo(share);
    if (this.bLingGan && share > 0.5) return;
    this.leftTime -= seconds;
    if (this.leftTime > 0 || this.state === 'caught') return;
    this.state = 'leaving';
    dissolveOut(this.view, LEAVES);
    timer.once(LEAVES * 1000, this, this.die);
  }

  /** Whether the finger catches the butterfly now. */
  tryCol(camera: Camera): boolean {
    if (this.state !== 'flying' || !this.view.callable) return false;
    const place = worldToScreen(camera, this.position);
    if (Mathf.distance(place, stage.mouse) >= REACH) return false;
    this.kill();
    return true;
  }
  /** Catches the butterfly, which flies on while it dissolves. */
  private kill() {
    this.state = 'caught';
    dissolveOut(this.view, CAUGHT.seconds, CAUGHT.delay);
    timer.once(CAUGHT.delay * 1000, this, () => mgrSound.playTalk('zlvsd_12'));
    timer.once((CAUGHT.delay + CAUGHT.seconds) * 1000, this, this.die);
    mgrOutside.addButterflyScore();
    _G.sendMsg('CLICK_BUTTERFLY', this);
  }
  private die() {
    this.state = 'dead';
    this.view.removeFromParent();
  }

  dispose() {
    timer.clearAll(this);
    _G.poolManager.put(this.view);
  }
}
