import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import { isBodyLoaded } from '../../../../avatar/parts/partFiles';
import type { HubHandover } from '../../../../contracts/panels';
import { ResLoader } from '../../../../core/load/ResLoader';
import { tween } from '../../../../core/motion/tween';
import { mgrPanel } from '../../../../core/panel/mgrPanel';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import { Sprite3D } from '../../../../platform';
import { GModel } from '../../../../render/models/GModel';
import { becomeSpark, comeFromSpark } from '../../../../ui/effects/motions3d';
import { addFiles } from '../../contracts/ceremony/files';
import { GPet } from '../GPet';
import { DeerScene, RIG } from './DeerScene';

const WAND = MODEL_DB_ID.zhaohuanzuoqi;
const TIP = 'zhaohuanzuoqi_guadian';
const DEER = MODEL_DB_ID.bxcl;
const SKY = '234';
const WAND_GLOW = '232';
const CIRCLE = '233';
const SHE_VANISHES = '236';
const DEER_COMES = '238';

/** Seconds since the start: the doll becomes light, the deer appears, the hub opens. */
const MARK = { vanishes: 4.8, comes: 5.167, ends: 10.867 };
const VANISHING = 0.35;
const APPEARING = 0.5;
/** The place of the light. */
const LIGHT = { x: 0, y: 0.9, z: 0 };

/** The doll raises her wand and turns into light, and the deer steps out of it. Both then go to the hub. */
export class PetCallAnim extends DeerScene {
  private avatar: RoleAvatar | null = null;
  private readonly wand = new GModel(WAND);
  private deer: GPet | null = null;

  protected getResLoader() {
    const loader = new ResLoader('PetCallAnim');
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    addFiles(loader, {
      models: [RIG, WAND, DEER],
      clips: [
        MODEL_ANIM.FACE_ZHAO_HUAN,
        MODEL_ANIM.SHENTI_ZHAO_HUAN,
        MODEL_ANIM.SHEXIANGJI_ZHAO_HUAN1,
        MODEL_ANIM.SHEXIANGJI_ZHAO_HUAN2,
        MODEL_ANIM.SHEXIANGJI_ZHAO_HUAN3,
        MODEL_ANIM.BXCL_ZHAO_HUAN,
        MODEL_ANIM.SHEXIANGJI_BXCL_ZHAO_HUAN1,
        MODEL_ANIM.SHEXIANGJI_BXCL_ZHAO_HUAN2,
        MODEL_ANIM.SHEXIANGJI_BXCL_ZHAO_IDLE,
      ],
      effects: [WAND_GLOW, CIRCLE, SKY, SHE_VANISHES, DEER_COMES],
    });
    return loader;
  }

  protected build() {
    // If the doll's body is not loaded, she would never appear. The hub then makes its own doll.
    if (!isBodyLoaded()) return this.goToHub();
    this.film(MODEL_ANIM.SHEXIANGJI_ZHAO_HUAN1, MODEL_ANIM.SHEXIANGJI_ZHAO_HUAN2, MODEL_ANIM.SHEXIANGJI_ZHAO_HUAN3);
    this.addEffect(SKY);
    this.addEffect(CIRCLE);
    const avatar = new RoleAvatar(null, (doll) => {
      doll.playBodyAnim(MODEL_ANIM.SHENTI_ZHAO_HUAN, 0, false);
      doll.playFaceAnim(MODEL_ANIM.FACE_ZHAO_HUAN, 0, false);
      this.giveWand(doll);
    });
    this.avatar = this.root.addChild(avatar);
    this.later(MARK.vanishes, () => {
      this.addEffect(SHE_VANISHES);
      const vanish = () => {
        avatar.active = false;
      };
      tween(avatar)
        .then(becomeSpark(avatar, VANISHING, LIGHT))
        .call(vanish)
        .start();
    });
    this.later(MARK.comes, () => this.bringDeer());
    this.later(MARK.ends, () => this.goToHub());
  }
  private giveWand(doll: RoleAvatar) {
    const { wand } = this;
    wand.create();
    wand.initPart();
    doll.baseBody.addToChild('Guadian_shouchi', wand);
    wand.callIfLoaded(() => {
      const tip = wand.findChild(TIP);
      if (tip) this.addEffect(WAND_GLOW, tip);
    });
  }
  private bringDeer() {
    this.wand.dispose();
    const place = this.root.addChild(new Sprite3D());
    tween(place)
      .then(comeFromSpark(place, APPEARING, LIGHT))
      .start();
    const deer = new GPet();
    this.deer = deer;
    deer.setParent(place);
    deer.playAnim(MODEL_ANIM.BXCL_ZHAO_HUAN, 0, false);
    this.addEffect(DEER_COMES);
    const idle = MODEL_ANIM.SHEXIANGJI_BXCL_ZHAO_IDLE;
    this.film(MODEL_ANIM.SHEXIANGJI_BXCL_ZHAO_HUAN1, MODEL_ANIM.SHEXIANGJI_BXCL_ZHAO_HUAN2, idle, idle);
  }

  /** Hands the deer, the doll and the camera's view over to the hub. */
  private goToHub() {
    const { avatar, camera } = this;
    const deer = this.deer ?? new GPet();
    this.avatar = this.deer = null;
    if (avatar) {
      avatar.active = true;
      avatar.playAnimation(MODEL_ANIM.MAIN_IDLE, false, null, 0);
      avatar.removeSelf();
    }
    deer.removeFromParent();
    const data: HubHandover = {
      petModel: deer,
      avatar,
      cameraPos: camera?.transform.position.clone() ?? null,
      cameraRot: camera?.transform.rotationEuler.clone() ?? null,
      cameraFov: camera?.fieldOfView ?? null,
    };
    mgrPanel.openPanel('PanelMain', { data, bZhaoHuan: true }, false, () => {
      this.destroy();
      this.context.finishCallback?.();
    });
  }

  override destroy() {
    if (this.destroyed) return;
    this.avatar?.destroy();
    if (!this.wand.isDisposed) this.wand.dispose();
    this.deer?.dispose();
    super.destroy();
  }
}
