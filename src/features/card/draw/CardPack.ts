import type { CardId, ModelId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import type { KeptFiles } from '../../../core/load/KeptFiles';
import type { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, Ease, tween } from '../../../core/motion/tween';
import { mgrSound } from '../../../core/sound/mgrSound';
import { ANIMATION_DB_ID } from '../../../data/constants/resourceIds';
import { type Sprite3D, timer, Vector3, type XYZ } from '../../../platform';
import { GModel } from '../../../render/models/GModel';
import { Particle } from '../../../render/models/Particle';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { loadAhead } from './cardFiles';

/** Seconds that a pack takes until its cards have come out. */
const TEARING_TIME = 2.1;
const FLIGHT_TIME = 0.3;

const BURST_EFFECT = '83_ui_loop_opencard_01';
/** The lights when a pack is torn: how long they last, and where they are above the foot of a pack of scale 1. */
const BURST = { seconds: 4, linger: 2, height: 1.5 };
const TEAR_SOUND = 'kp_sikai';

/** A place for a pack's foot, and its scale. */
export interface PackPlace {
  readonly position: XYZ;
  readonly scale: number;
}

/** The clips and the lights of all packs. */
export function addPackFiles(loader: ResLoader) {
  loader.addAnimationId(ANIMATION_DB_ID.kb_idle, ANIMATION_DB_ID.kb_si);
  loader.addParticleId(BURST_EFFECT);
}

/** A 3D card pack. It rests in a scene, flies to a place, and is torn open. */
export class CardPack {
  private readonly model: GModel;
  private place: PackPlace = { position: new Vector3(), scale: 1 };
  private cards: KeptFiles | null = null;
  private isGone = false;

  constructor(
    modelId: ModelId,
    private readonly scene: Sprite3D,
  ) {
    this.model = _G.poolManager.get(GModel, modelId);
    this.model.setParent(scene);
    this.model.setRotation(0, 0, 0);
    this.model.playAnim(ANIMATION_DB_ID.kb_idle, 0, true);
  }

  /** Loads its cards while the player looks at the pack, so that the first one follows the light without a pause. */
  fill(cardIds: readonly CardId[]) {
    this.cards = loadAhead(cardIds);
  }
  set visible(isShown: boolean) {
    this.model.enable = isShown;
  }
  stand({ position, scale }: PackPlace) {
    this.place = { position: new Vector3().set(position), scale };
    this.model.setPosition(position);
    this.model.setScale(scale);
  }
  flyTo(to: PackPlace, done: Done = () => {}, easing = Ease.sineOut) {
    const { scale } = this.place;
    const start = new Vector3().set(this.place.position);
    const move = (share: number) =>
      this.stand({ position: start.lerp(to.position, share), scale: scale + (to.scale - scale) * share });
    tween(this).during(FLIGHT_TIME, move, easing).call(done).start();
  }

  /** Tears the pack open. The pack disappears when its cards are out. */
  tear(done: Done, withSound = true) {
    const { position, scale } = this.place;
    const burst = _G.poolManager.get(Particle, BURST_EFFECT);
    const middle = new Vector3(position.x, position.y + BURST.height * scale, position.z);
    burst.play(middle, BURST.seconds, BURST.linger, this.scene);
    mgrGuide.sendMsgKey('CARD_OPEN_END');
    this.model.playAnim(ANIMATION_DB_ID.kb_si, 0, false);
    if (withSound) mgrSound.playSound(TEAR_SOUND);
    timer.once(TEARING_TIME * 1000, this, () => {
      this.dispose();
      done();
    });
  }

  dispose() {
    if (this.isGone) return;
    this.isGone = true;
    timer.clearAll(this);
    clearTween(this);
    this.cards?.dispose();
    _G.poolManager.put(this.model);
  }
}
