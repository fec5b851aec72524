import type { LivingDoll } from '../../../avatar/doll/LivingDoll';
import { dissolveIn } from '../../../avatar/doll/props/dissolve';
import type { Done } from '../../../contracts/shared';
import { clearTween, Ease, tween } from '../../../core/motion/tween';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { Animator, type Camera, type Scene3D } from '../../../platform';
import type { GModel } from '../../../render/models/GModel';
import { dimLightMaps, resetLightMaps, useLightMaps } from '../../../room/scenes/lightMaps';
import { RoomBase } from '../../../room/scenes/RoomBase';
import { becomeSpark, tweenCamera } from '../../../ui/effects/motions3d';
import { NightLights } from './NightLights';

/** Seconds from one view to another. */
const MOVE = 1;
/** How many seconds it takes to get dark, and which share of the light is left at night. */
const DUSK = 0.5;
const NIGHT = 0.2;
/** How many seconds the sky takes to turn once. */
const SKY_TURN = 360;

/** Seconds for the flight around the doll, for the rest after it, and until she has become light. */
const FLIGHT = 2.833;
const REST = 0.8;
const VANISHING = 0.4;
/** The place of this light. */
const HEART = { x: 0, y: 0.9, z: 0 };
/** A clip that has reached its end would count as over, so this is just before it. */
const LAST_MOMENT = 0.99;
const WAND_APPEARS = { seconds: 1 / 3, delay: 0.5 };

/** The street: a square between small shops, with a doll in the middle and butterflies at night. */
export class RoomOutside extends RoomBase {
  override readonly resourceName = 'res/_unity/Conventional/map_02.ls';
  private nightLights!: NightLights;

  get mapNode() {
    return this.child('map_02');
  }
  get mainCamera() {
    return this.child<Camera>('MainCamera');
  }
  get mainNode() {
    return this.child('MainNode');
  }
  get lajiCamera() {
    return this.child<Camera>('LaJiCamera');
  }
  /** The camera that flies around the doll. */
  get lingGanCamera() {
    return this.child<Camera>('LingGanCamera1');
  }
  /** The node with the paths of the butterflies and the place of the wand. */
  get hudieNode() {
    return this.child('HuDieNode');
  }
  private get sky() {
    return this.mapNode.getChildByName('skybox')!;
  }
  private get flight() {
    return this.lingGanCamera.getComponent(Animator)!;
  }

  override onSceneLoaded(scene: Scene3D) {
    this.flight.speed = 0;
    useLightMaps(scene, scene.root, 'map_02_06', true);
    this.nightLights = new NightLights([this.mapNode.getChildByName('lights')!, this.sky.getChildByName('stars')!]);
    const { transform } = this.sky;
    transform.localRotationEulerY = 0;
    tween(transform, true).to(SKY_TURN, { localRotationEulerY: 360 }).start();
  }

  /** Creates the camera and the place for the doll, once. */
  changeToMain() {
    if (this.camera) return;
    this.createCamera(this.mainCamera);
    this.createRoot(this.mainNode);
    for (const node of [this.mainCamera, this.lajiCamera, this.lingGanCamera]) node.active = false;
  }
  moveToLaji() {
    this.moveTo(this.lajiCamera);
  }
  moveToMain() {
    this.moveTo(this.mainCamera);
  }
  private moveTo({ transform, fieldOfView }: Camera) {
    const { localPosition, localRotation } = transform;
    tweenCamera(this.camera, MOVE, localPosition, localRotation, fieldOfView, Ease.sineIn);
  }

  /** The camera flies once around the doll. She turns with it, her wand appears, and she becomes light. */
  mainToLingGan(doll: LivingDoll, wand: GModel, arrived: Done) {
    this.camera.active = false;
    this.lingGanCamera.active = true;
    wand.callIfLoaded(() => dissolveIn(wand, WAND_APPEARS.seconds, WAND_APPEARS.delay));
    doll.stopAnimation();
    doll.baseBody.setSpeed(0);
    const show = (share: number) => {
      this.flight.play(undefined, 0, LAST_MOMENT * share);
      doll.baseBody.simulate(MODEL_ANIM.ZHUAN_SHEN, share);
    };
    show(0);
    tween(this.lingGanCamera, true)
      .during(FLIGHT, show)
      .call(() => doll.baseBody.setSpeed(1))
      .delay(REST)
      .then(becomeSpark(doll, VANISHING, HEART))
      .call(arrived)
      .start();
  }
  lingGanToMain() {
    this.lingGanCamera.active = false;
    this.camera.active = true;
  }

  switchToNight() {
    dimLightMaps(this.scene, NIGHT, DUSK);
    tween(this.nightLights, true).to(DUSK, { light: 1 }).start();
  }
  switchToDay(atOnce = false) {
    const { nightLights } = this;
    if (atOnce) {
      resetLightMaps(this.scene);
      clearTween(nightLights);
      nightLights.light = 0;
    } else {
      dimLightMaps(this.scene, 1, DUSK);
      tween(nightLights, true).to(DUSK, { light: 0 }).start();
    }
  }

  override dispose() {
    if (this.isOwner) {
      clearTween(this.sky.transform);
      clearTween(this.lingGanCamera);
      this.switchToDay(true);
    }
    super.dispose();
  }
}
