import type { PanelContexts } from '../../../contracts/panels';
import type { EffectId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PROP, tween } from '../../../core/motion/tween';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { placeRefusal } from '../../../services/ads/placeRefusal';
import type { ClassRoomLevelRow } from '../../../tables/classroom';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { growIn, playLanding } from '../../../ui/effects/entrances';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { SpineNode } from '../../../ui/spine/SpineNode';
import { MAX_LEVEL } from '../constants';
import { mgrClassRoom } from '../mgrClassRoom';

const AD = 'class_appraise';
/** Statistics event: level 0 is offered. The numbers of the other levels follow. */
const OFFERED = 2568;

const FLOWER_LIGHT: EffectId = '185';
const AWARD_LIGHT: EffectId = '117';
/** Seconds until the award appears after a new flower, and until the buttons do. */
const AWARD_AFTER = 0.5;
const BUTTONS_AFTER = 0.8;
const POP = 0.3;
/** Half the distance between the button that refuses and the one that plays the ad. */
const BUTTON_X = 100;

const FLOWERS = [1, 2, 3, 4, 5] as const;
const NODES = {
  cc_labelTitle: 'Label',
  ...numbered('cc_spriteFlower', FLOWERS, 'Sprite'),
  cc_imageReward: 'Sprite',
  cc_labelDesc: 'Label',
  cc_nodeBtns: 'Sprite',
  cc_buttonStart: 'UIButton',
  cc_buttonCancel: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_buttonSure: 'UIButton',
  cc_nodeSpine: 'Sprite',
} as const;

/**
 * What a student has earned. Very good homework has brought her one more flower. With more flowers than ranks she may
 * rise: for free the first time, later for an ad.
 */
export class PanelClassReward extends withNodes(PanelBase3D<PanelContexts['PanelClassReward']>, NODES) {
  private readonly ad = this.own(new AskedAd(AD, () => this.rise()));

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(FLOWER_LIGHT, AWARD_LIGHT);
  }

  private get flowers() {
    return FLOWERS.map((flower) => this[`spriteFlower${flower}`]);
  }
  private get level() {
    return mgrClassRoom.getRoleLevel(this.context.roleId);
  }

  override buildUi() {
    const { roleId, bFromBook } = this.context;
    const student = db.get_class_room_role_db_map()[roleId];
    for (const { node } of [this.buttonStart, this.buttonCancel, this.buttonAdv]) node.visible = false;
    for (const flower of this.flowers) flower.visible = false;
    this.labelDesc.visible = false;
    if (!student) return;

    const figure = this.nodeSpine.addChild(new SpineNode(student.spineId));
    figure.scaleX = -1;
    figure.play('idle');
    this.labelTitle.text = `${student.name}的获奖记录`;

    const count = mgrClassRoom.getRoleFlowerCount(roleId);
    const isNew = !bFromBook;
    showUpTo(this.flowers, count);
    if (isNew) {
      const flower = this.flowers[count - 1]!;
      playLanding(flower, 4, () => this.playEffectOn(FLOWER_LIGHT, flower));
    }

    const { level } = this;
    const mayRise = count > level;
    const shown = db.get_class_room_level_db_map()[mayRise ? Math.min(MAX_LEVEL, level + 1) : level];
    this.showAward(shown, isNew, () => figure.play('happy'));
    this.labelDesc.visible = mayRise && level < MAX_LEVEL;
    if (this.labelDesc.visible && shown) {
      GameStatistics.statisCommonEvent(OFFERED + shown.id, roleId);
      this.labelDesc.text = `可以评选${shown.name}了！`;
    }
    this.showButtons(mayRise, level);
    this.bringIn(isNew ? BUTTONS_AFTER : 0);
  }

  private showAward(shown: ClassRoomLevelRow | undefined, isNew: boolean, cheer: Done) {
    const award = this.imageReward;
    if (shown?.texture) award.loadImage(shown.texture);
    const celebrate = () => {
      cheer();
      if (shown?.texture) this.playEffectOn(AWARD_LIGHT, award);
    };
    if (!isNew) return celebrate();
    growIn(award, { delay: AWARD_AFTER, grown: celebrate });
  }

  private showButtons(mayRise: boolean, level: number) {
    const isForAd = mayRise && level > 0 && level < MAX_LEVEL && mgrAdv.offer(AD);
    const isFree = mayRise && level === 0;
    this.buttonStart.node.visible = isFree;
    this.buttonAdv.node.visible = isForAd;
    placeRefusal(this.buttonCancel, this.buttonAdv, { isOffered: isForAd, aside: BUTTON_X });
    this.buttonSure.node.visible = !isFree && !isForAd;
  }
  private bringIn(delay: number) {
    this.labelDesc.alpha = 0;
    tween(this.labelDesc).delay(delay).to(POP, PROP.ALPHA1).start();
    growIn(this.nodeBtns, { delay });
  }

  /** All ways out of the panel lead here. */
  private leave() {
    this.closeWith(this.context.fOnRewardEnd);
  }
  /** Whether the student can rise at all. At the highest rank the player is told so, and the panel closes. */
  private canRise() {
    if (this.level < MAX_LEVEL) return true;
    mgrAlert.alertText('已经是大队长了哦');
    this.leave();
    return false;
  }
  /** Returns false at the highest rank: another ad may have brought the student there meanwhile. */
  private rise(): boolean {
    if (!this.canRise()) return false;
    mgrClassRoom.upgradeLevel(this.context.roleId);
    this.leave();
    return true;
  }
  on_click_buttonStart() {
    this.rise();
  }
  on_click_buttonAdv() {
    if (this.canRise()) this.ad.play({ roleId: this.context.roleId });
  }
  on_click_buttonSure() {
    this.leave();
  }
  on_click_buttonCancel() {
    this.leave();
  }
  override on_click_buttonClose() {
    this.leave();
  }
}
