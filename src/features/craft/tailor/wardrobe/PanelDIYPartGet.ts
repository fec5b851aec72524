/*
 * Stages the thanks of a customer: she performs an unlocking gesture with effects, then a present
 * opens beside her and a garment comes out. Control passes from the FashionShow callback to
 * perform, and from the end of the gesture to openPresent, which also brings in the button that
 * closes the panel. A separate timer, started with the UI, shows that button even if the chain
 * stops on the way.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { EffectId } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { ANIMATION_DB_ID } from '../../../../data/constants/resourceIds';
import { db } from '../../../../data/tables/db';
import { iconOf } from '../../../../data/tables/items';
import { Vector3 } from '../../../../platform';
import { ParticleNode } from '../../../../render/models/ParticleNode';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { FashionShow, type ShowAct } from '../result/FashionShow';
import { GarmentBox } from './GarmentBox';

const UNLOCKS: ShowAct = { body: ANIMATION_DB_ID.jiesuo_jiesuo, face: ANIMATION_DB_ID.face_jiesuo_face_jiesuo };
const ON_HANDS: readonly (readonly [bone: string, effect: EffectId])[] = [
  ['Bip001 L Hand', 'e_jiesuo_hand_l'],
  ['Bip001 R Hand', 'e_jiesuo_hand_r'],
];
const ON_STAGE: readonly EffectId[] = ['e_jiesuo', 'e_jiesuo_xiaosan'];
/** The character moves aside, because the present needs the other half of the screen. */
const BESIDE_PRESENT = new Vector3(-0.28, 0, -0.3);

/** Seconds: for how long effects play, until the button appears, and until it appears in any case. */
const TIME = { effects: 5, wait: 2, patience: 10 };

const NODES = {
  cc_spriteIcon: 'Sprite',
  cc_nodeSpine: 'Sprite',
  cc_buttonReceive: 'UIButton',
} as const;

/** A customer thanks the player for many designs: a present contains a garment that she can paint from now on. */
export class PanelDIYPartGet extends withNodes(PanelBase3D<PanelContexts['PanelDIYPartGet']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;
  override canStandTwice = true;

  private stage!: FashionShow;
  private present!: GarmentBox;

  /** The garment that is shown for this customer. */
  private get shownPart() {
    // The customer's own table row decides first, and the part from the context is used only if
    // she has no row or no garment in it. Preloading and building both read this getter, so the
    // model that is loaded is the one that is created.
    const { roleId, partId } = this.context;
    return db.get_make_clothes_customer_db_map()[roleId]?.clothesId ?? partId;
  }

  override addPreloadRes(loader: ResLoader) {
    FashionShow.addPreloadRes(loader, this.context.roleId, [UNLOCKS]);
    GarmentBox.addPreloadRes(loader, this.shownPart);
    for (const [, effect] of ON_HANDS) loader.addParticleId(effect);
    loader.addParticleId(...ON_STAGE);
  }

  override buildUi() {
    const { roleId, partId } = this.context;
    // The icon only marks the place of the garment.
    this.spriteIcon.visible = false;
    this.spriteIcon.loadImage(iconOf(partId));
    this.buttonReceive.node.visible = false;
    this.stage = this.own(new FashionShow(this, roleId, null, () => this.perform()));
    this.present = this.own(new GarmentBox(this, { box: this.nodeSpine, garment: this.spriteIcon }, this.shownPart));
    // The patience runs from the building of the UI, not from the gesture. If the show never calls
    // back or has no avatar, the player can still leave after 10 seconds.
    this.scheduleOnce(TIME.patience, () => {
      this.buttonReceive.node.visible = true;
    });
  }
  private perform() {
    const { avatar } = this.stage;
    if (!avatar) return;
    avatar.transform.localPosition = BESIDE_PRESENT;
    mgrSound.playTalk('diy__10');
    for (const [bone, effect] of ON_HANDS) {
      // A skeleton without this bone just goes without the effect on that hand.
      avatar.baseBody.findChild(bone)?.addChild(new ParticleNode(effect)).playAndAutoDestroy(TIME.effects);
    }
    for (const effect of ON_STAGE) {
      this.scene3DBack.root.addChild(new ParticleNode(effect)).playAndAutoDestroy(TIME.effects);
    }
    // The present waits for the end of the gesture, and the character goes back to idling first so
    // that she doesn't stay in her last pose.
    this.stage.play([UNLOCKS], () => {
      avatar.playIdle();
      this.openPresent();
    });
  }
  private openPresent() {
    this.present.open();
    const { node } = this.buttonReceive;
    this.scheduleOnce(TIME.wait, () => {
      // After a slow start the patience timer may already have shown the button, and growing in
      // again would make it jump. Normally the garment is out at 1.3 seconds and the button
      // follows at 2.
      if (!node.visible) growIn(node);
    });
  }

  on_click_buttonReceive() {
    this.close();
  }
}
