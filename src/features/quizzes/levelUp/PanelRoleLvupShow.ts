import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../contracts/panels';
import type { EffectId } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Image, Label, type Sprite, Vector3 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';

const BACKGROUND = 'res/ui/bg/dream_bg2.jpg';
const HEART = 'res/ui/pnl_main/lv_bg.png';
const HEART_LIGHT = 'res/ui/pnl_main/lv_bar.png';
/** The petals that rain down around the doll, and the light in her hand. */
const PETALS: EffectId = '143';
const HAND_LIGHT: EffectId = '136';

/** The scale of the heart with the new level. */
const GROWN = 1.6;
/** How many seconds the show lasts at most. If the clip is missing, the dance has no end. */
const LONGEST = 6;

/** The player has reached a new level: the doll dances, a heart shows the new number, and the reward follows. */
export class PanelRoleLvupShow extends PanelBase3D<PanelContexts['PanelRoleLvupShow']> {
  /** `level` is passed in because the player may already have reached the next one when this is shown. */
  static openPanel(reward: ItemInfo, level = mgrGame.getRoleLevel()) {
    const loader = new ResLoader('PanelRoleLvupShow');
    loader.addImage(BACKGROUND, HEART, HEART_LIGHT);
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    loader.addAnimationId(MODEL_ANIM.SHENGJI, MODEL_ANIM.FACE_SHENGJI);
    loader.addParticleId(PETALS, HAND_LIGHT);
    mgrAlert.openWait(loader, () => mgrPanel.openPanel(PanelRoleLvupShow, { level, reward }));
  }

  override resourceName = 'PanelRoleLvupShow';
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly heart = Object.assign(new Image(), { skin: HEART });
  private readonly level = new Label();
  private isOver = false;

  protected override makeNodes() {
    const root = this.makeRoot();
    root.addChild(Object.assign(new Image(), { skin: BACKGROUND, centerX: 0, centerY: 0 }));
    root.addChild(this.makeHeart());
    return root;
  }
  private makeHeart(): Sprite {
    const { heart, level } = this;
    Object.assign(heart, { pivotX: 53, pivotY: 55, x: _G.canvasFitWidth / 2, y: 100 });
    heart.addChild(Object.assign(new Image(), { skin: HEART_LIGHT, x: 6, y: 28 }));
    Object.assign(level, { anchorX: 0.5, anchorY: 0.5, x: 55, y: 53, fontSize: 24, color: '#ffffff' });
    Object.assign(level, { stroke: 2, strokeColor: '#ff1cc2', text: `${this.context.level - 1}级` });
    heart.addChild(level);
    return heart;
  }

  override buildUi() {
    this.createScene3DBack(1, fieldOfViewFor(30), new Vector3(0, 1.29, 4.12), new Vector3(-4, 0, 0));
    this.playEffectIn(PETALS, this.camera);
    this.scene3DBack.root.addChild(new RoleAvatar(null, (avatar) => this.dance(avatar)));
    this.scheduleOnce(LONGEST, () => this.onAnimFinish());
  }
  private dance(avatar: RoleAvatar) {
    const hand = avatar.baseBody.findChild('Guadian_handr');
    if (hand) this.playEffectIn(HAND_LIGHT, hand);
    avatar.once('Exit', this, this.onAnimFinish);
    avatar.playAnimation(MODEL_ANIM.SHENGJI, false);
  }

  /** The heart shrinks, and comes back with the new level. */
  private onAnimFinish() {
    if (this.isOver || this.isDisposed) return;
    this.isOver = true;
    tween(this.heart)
      .to(0.2, PROP.SCALE0)
      .call(() => {
        this.level.text = `${this.context.level}级`;
        mgrAlert.celebrate();
      })
      .to(0.3, scaleTo(GROWN), OPTION.BACK_OUT)
      .delay(1)
      .call(() => mgrAlert.openPanelLoading('PanelRoleLvup', this.context.reward, () => this.close()))
      .start();
  }
}

registry.PanelRoleLvupShow = PanelRoleLvupShow;
declare module '../../../core/registry' {
  interface Registry {
    PanelRoleLvupShow: typeof PanelRoleLvupShow;
  }
}
