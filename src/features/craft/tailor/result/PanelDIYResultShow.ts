import { mgrPart } from '../../../../avatar/parts/mgrPart';
import { mgrSuit } from '../../../../avatar/suits/mgrSuit';
import type { PanelContexts } from '../../../../contracts/panels';
import type { ContractIdx } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { FileRecord } from '../../../../core/save/FileRecord';
import { randomOne } from '../../../../core/tools/picks';
import { ANIMATION_DB_ID } from '../../../../data/constants/resourceIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { areSame, mgrAdv } from '../../../../services/ads/mgrAdv';
import { vJumpOtherDragLeft } from '../../../../services/otherGames/vJumpOtherDragLeft';
import { JUMP_PANEL } from '../../../../tables/codes';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { playVerdict } from '../../../../ui/effects/verdict';
import { stress } from '../../../../ui/widgets/inks';
import { SimpleRichText } from '../../../../ui/widgets/SimpleRichText';
import { mgrDIY } from '../../garments/mgrDIY';
import { GARMENT_DRAFT } from '../../garments/saved';
import { BALLET_SUIT } from '../extraReward';
import { FashionShow, type ShowAct } from './FashionShow';
import { offerFollowUp } from './followUp';

const SAVE_AD = 'diy_save';
/** Statistics event: the player makes another design. */
const AGAIN = 20219;
const SLOT = { cat: 15, strip: 14, share: 23 };

/**
 * Seconds until the character is ready, until the player has seen her reaction, and until the buttons appear in any
 * case.
 */
const TIME = { ready: 0.8, joy: 2, patience: 12 };

const USUAL_ACTS: readonly ShowAct[] = [
  { body: ANIMATION_DB_ID.jiesuan_phzhanshi01, face: ANIMATION_DB_ID.face_jiesuan_phzhanshi01 },
  { body: ANIMATION_DB_ID.jiesuan_phjiesuan01, face: ANIMATION_DB_ID.face_jiesuan_phjiesuan01 },
];
const PRAISE = ['好喜欢呀', '你真棒，设计得很好呢', '你设计的我都喜欢'] as const;

/** How a character shows her dress, and how she reacts to it. */
function actsOf(role: ContractIdx): readonly ShowAct[] {
  const row = db.get_make_clothes_customer_db_map()[role];
  if (!row) return USUAL_ACTS;
  return [
    { body: row.zsAnimId, face: row.zsFaceAnimId, effect: row.effectId1 },
    { body: row.animId, face: row.faceAnimId, effect: row.effectId2 },
  ];
}

/** The customer jumps for joy, and then waits. */
const HAPPY = [ANIMATION_DB_ID.xz_gaoxin_gaoxin, ANIMATION_DB_ID.guke_gk_idle01];

const NODES = {
  cc_nodeBubble: 'Sprite',
  cc_labelBubble: 'Label',
  cc_nodeSuits: 'Sprite',
  cc_labelSuitWDRQ: 'Sprite',
  cc_layoutButtons: 'UIHVLayout',
  cc_buttonMake: 'UIButton',
  cc_buttonSave: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
  cc_spriteJumpOtherGameDrag: 'Sprite',
} as const;

/**
 * The customer shows her new dress, says how she likes it, and pays. The player's own designs can be kept for an ad, or
 * for nothing when there is none.
 */
export class PanelDIYResultShow extends withNodes(PanelBase3D<PanelContexts['PanelDIYResultShow']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** The ad for this design may end when another one is on the workbench. */
  private readonly design = mgrDIY.newDesignOf(this.context.partId);
  private stage: FashionShow | null = null;
  private isRewarded = false;
  /** Whether the player has asked to keep her own garment. */
  private isWanted = false;
  /** Runs when the panel with a new garment has closed. */
  private whenBack: Done | null = null;
  private readonly suitProgress = new SimpleRichText('', { strokeColor: '#ffffff', align: 'center' });
  private readonly saveAd: AskedAd<typeof SAVE_AD> = this.own(new AskedAd(SAVE_AD, () => this.keep()));

  /** Whether no customer has paid for the garment. */
  private get isOwnDesign() {
    return !this.context.settled;
  }

  /** The ad for this very garment may have ended after the player had left, while it still hung on the stand. */
  private get isKept() {
    return areSame(mgrDIY.designOf(this.context.partId), this.design);
  }

  override addPreloadRes(loader: ResLoader) {
    FashionShow.addPreloadRes(loader, this.context.roleId, actsOf(this.context.roleId));
    loader.addAnimationId(...HAPPY);
  }

  override buildUi() {
    const { roleId, partId } = this.context;
    for (const node of [this.nodeBubble, this.layoutButtons.node, this.nodeSuits]) node.visible = false;
    this.buttonSave.node.visible = this.isOwnDesign;
    this.spriteAdFlag.visible = this.isOwnDesign && mgrAdv.offer(SAVE_AD);
    this.labelSuitWDRQ.addChild(this.suitProgress);
    vJumpOtherDragLeft.addTo(this, { slot: SLOT.strip });
    const perform = () =>
      this.scheduleOnce(TIME.ready, () => this.stage?.play(actsOf(roleId), () => this.giveVerdict()));
    this.stage = this.own(new FashionShow(this, roleId, partId, perform));
    this.scheduleOnce(TIME.patience, () => this.showButtons());
    this.registerMsg({ ITEM_CHANGE: () => this.refreshSuitProgress() });
  }

  private showButtons() {
    if (!this.layoutButtons.node.visible) growIn(this.layoutButtons.node);
  }

  // The result, sharing, the quest and the reward follow each other.

  private giveVerdict() {
    const { settled } = this.context;
    if (settled) {
      this.labelBubble.text = settled.isRight ? '嗯嗯，十分满意' : '离目标还差一点点，继续加油吧';
      this.refreshSuitProgress();
      this.nodeSuits.visible = true;
    } else this.labelBubble.text = randomOne(PRAISE);
    growIn(this.nodeBubble);
    if (!settled || settled.isRight) {
      mgrAlert.celebrate();
      this.stage?.avatar?.playAnimations(HAPPY, true);
    } else {
      playVerdict(false);
      this.stage?.avatar?.playIdle();
      this.stage?.avatar?.playZaYang();
    }
    this.scheduleOnce(TIME.joy, () => whenInFront(this, () => this.goOn()));
  }
  private goOn() {
    this.showButtons();
    this.offerShare();
  }
  private refreshSuitProgress() {
    const [owned, all] = mgrSuit.getSuitTypeTitle(BALLET_SUIT);
    this.suitProgress.text = stress(26, '', `${owned}`, `/${all}`);
  }

  private offerShare() {
    // However the player leaves the share panel, the story goes on once.
    let isOver = false;
    const goOn = () => {
      if (!isOver) this.tryShowUnlockPart();
      isOver = true;
    };
    const words = { desc: '快让朋友们一起来喷绘吧！', descWithoutShare: '喷绘真有趣！' };
    const context = { shareIdx: SLOT.share, ...words, closeCallback: goOn, shareSucCallback: goOn };
    mgrAlert.offerShare(context, this);
  }
  /** Shows how many designs the customer's garment still needs. With the last one the player gets it. */
  private tryShowUnlockPart() {
    if (this.isDisposed) return;
    const { roleId } = this.context;
    const garment = mgrDIY.garmentToEarn(roleId);
    const closeCallback = () => this.getReward();
    if (garment) {
      const context = { roleId, modelId: garment.id, closeCallback };
      mgrAlert.openPanelLoading('PanelDIYPartUnlockDesc', context);
    } else if (mgrDIY.showPresents()) this.whenBack = closeCallback;
    else this.getReward();
    PanelDialogCat.tryOpenPanel(SLOT.cat);
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    if (!isFocused) return;
    const { whenBack } = this;
    this.whenBack = null;
    whenBack?.();
  }
  private getReward() {
    if (this.isDisposed || this.isRewarded) return;
    this.isRewarded = true;
    const goOn = () => {
      const { promised, fOnClick } = this.context;
      if (this.isDisposed || !promised) return;
      const leave = () => {
        fOnClick();
        this.close();
      };
      // The player could not keep her own design yet, because this offer covers the button.
      offerFollowUp(promised, this.isOwnDesign ? undefined : leave);
    };
    const pay = this.context.settled?.pay;
    if (pay) mgrAlert.alertItems(pay, true, goOn);
    else goOn();
  }

  // Buttons.

  on_click_buttonMake() {
    const makeNext = () => {
      GameStatistics.statisCommonEvent(AGAIN);
      if (!this.isWanted) this.clearStand();
      mgrJumpPanel.jumpTo(JUMP_PANEL.MAKE_CLOTHES, () => this.close(), { bBack: true });
    };
    if (!this.isOwnDesign || this.isWanted || this.isKept) return makeNext();
    mgrAlert.askBeforeLeaving('这件衣服还没放入衣柜，退出就没有啦，是否退出？', makeNext, '确定', '取消');
  }
  on_click_buttonSave() {
    const { partId } = this.context;
    if (!mgrDIY.isDiy(partId)) return this.askToKeep();
    if (this.isKept) return this.keep();
    // The wardrobe holds only one garment of each cut.
    mgrAlert.alertDialog({
      desc: '衣柜里已经有一件同款的衣服啦，要换成这一件吗？',
      confirm: () => this.askToKeep(),
      confirmText: '换成这件',
      cancelText: '不换',
      isLoss: true,
    });
  }
  private askToKeep() {
    this.isWanted = true;
    if (this.spriteAdFlag.visible) this.saveAd.play();
    else this.keep();
  }
  /** The garment is saved, and the doll wears it. If there is no room for it, the next ad is free. */
  private keep() {
    const { partId } = this.context;
    if (!mgrDIY.saveDiy(partId, this.design)) return this.saveAd.makeUp('衣服没能保存');
    mgrPart.setWearPart(partId);
    // After an ad that ended late, another garment may already hang there.
    if (!this.isDisposed) this.clearStand();
    this.buttonSave.node.visible = false;
    const close = () => this.close();
    whenInFront(this, () => mgrAlert.openGameLoading('PanelDIYWardrobe', { bFromResult: true, partId }, close));
  }

  /**
   * The player's own garment hangs on the stand until she has kept it or makes another one. If an offer leads her
   * elsewhere before, or the ad for keeping it fails, she can still keep it on her next visit.
   */
  private clearStand() {
    FileRecord.removeDataFromFile(GARMENT_DRAFT);
  }

  override dispose() {
    // A player who leaves early loses nothing.
    if (this.stage) mgrDIY.showPresents();
    super.dispose();
  }
}
