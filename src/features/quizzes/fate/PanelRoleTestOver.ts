/*
 * Shows a finished fate test in stages: the character and the fitting button first, the
 * description after a second, and then the gift with the ways on. If there is a gift, the last
 * stage waits three seconds and until the screen is in front; without one it comes at once. A suit
 * fragment can lead on to the dressing show, which ends in the main screen. Closing leads back to
 * whatever the player was collecting, or else to a new test.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { ContractIdx, RoleContractRow } from '../../../contracts/rows';
import { type Done, POWER, type Power } from '../../../contracts/shared';
import { ResLoader } from '../../../core/load/ResLoader';
import { PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { PET_STATE, PETID_NAME_MAP, ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { isCharacter } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { callCharacter } from '../../../hub/game/callCharacter';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import { Vector3 } from '../../../platform';
import { CONTRACT_TYPE } from '../../../tables/roles';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { loadFitted } from '../../../ui/helper/loadFitted';
import { mgrRoleTest } from '../mgrRoleTest';
import { SAVED } from '../saved';
import { DressingShow } from './DressingShow';
import { placeOf } from './figurePlaces';
import { FRAGMENT } from './gift';
import { closeWithHall, isHallOpen } from './hall';

/** Statistics: this stage lasts from the first question until the result closes. */
export const STAGE = 36021;
/** Statistics events. */
const SHOWN = [9303, 20812];
/** How many seconds the player has to read the result before the gift covers it. */
const READS = 3;

const RISING = EFFECT_DB_ID['83_ui_loop_upparticle_01'];
const APPEARS = EFFECT_DB_ID['83_ui_once_upparticle_01'];

const CAMERA = { fieldOfView: 25, place: new Vector3(0, 0.7, 7) };

const NODES = {
  cc_nodeAll: 'Sprite',
  cc_spriteRole: 'Sprite',
  cc_labelName: 'Label',
  cc_labelDesc: 'Label',
  cc_nodeParticle: 'Sprite',
  cc_nodeEffect: 'Sprite',
  cc_pointEffectBg: 'Sprite',
  cc_layout: 'UIHVLayout',
  cc_buttonOk: 'UIButton',
  cc_buttonContract: 'UIButton',
  cc_labelContract: 'Label',
  cc_buttonUpFire: 'UIButton',
  cc_buttonUpWater: 'UIButton',
  cc_buttonPetCall: 'UIButton',
  cc_buttonCollectOk: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/**
 * The result of the fate test: who suits the player best, what she has won, and the next step towards that character.
 */
export class PanelRoleTestOver extends withNodes(PanelBase3D<PanelContexts['PanelRoleTestOver']>, NODES) {
  /** Opens the screen behind the curtain. `covered` runs when the curtain is closed. */
  static openPanel(covered: Done, context: PanelContexts['PanelRoleTestOver']) {
    // `openGameLoading` receives the panel class itself, and the caller uses `covered` to clear
    // away what lies behind the curtain.
    mgrAlert.openGameLoading(PanelRoleTestOver, context, covered);
  }
  /** Lists everything that the screen can show. @public Without a loader: for code that loads it in advance. */
  static getResLoader(loader = new ResLoader('PanelRoleTestOver')) {
    // The screen's own preload passes its loader in here, so loading in advance and loading on
    // opening cover the same list. The dressing show is included although only some gifts lead to
    // it.
    loader.addPrefab2D('res/ui/PanelRoleTestOver.json');
    loader.addParticleId(RISING, APPEARS);
    DressingShow.addPreloadRes(loader);
    return loader;
  }

  override panelStyle = PANEL_STYLE.fullScreen;

  /** The contract index of the result. */
  private selectIndex: ContractIdx = -1;
  /**
   * Null until the dressing show starts. Afterwards it keeps a second show from starting and the
   * delayed effect from appearing.
   */
  private dressing: DressingShow | null = null;

  override addPreloadRes(loader: ResLoader) {
    PanelRoleTestOver.getResLoader(loader);
  }
  override buildUi() {
    this.createScene3DBack(1, CAMERA.fieldOfView, CAMERA.place);
    const result = this.context.roleTestData;
    // Without a result nothing below is set up: no timer starts, no event is sent, and
    // `selectIndex` stays -1.
    if (!result) return;
    // After three seconds the result counts as seen and its saved entry is cleared. Leaving
    // earlier clears it too, through `dispose`.
    this.scheduleOnce(READS, markSeen);
    this.selectIndex = result.contractIdx;
    const role = db.get_role_contract_db(this.selectIndex);
    // The description and the gift do not depend on the contract row, so they are still shown when
    // the row is missing.
    if (role) {
      this.showRole(role);
      this.offerNextStep(role);
    }
    this.labelDesc.text = result.desc;
    this.appear();
    for (const event of SHOWN) GameStatistics.statisCommonEvent(event);
    // Both are hidden first and come back only in `showWaysOn`, so the player cannot close the
    // screen before her gift is shown.
    this.layout.node.visible = this.buttonClose.node.visible = false;
    if (this.context.gift) this.scheduleOnce(READS, () => whenInFront(this, () => this.showWaysOn()));
    else this.showWaysOn();
  }
  private showRole({ roleId }: Readonly<RoleContractRow>) {
    const row = db.get_role_db(roleId);
    if (!row) return;
    this.labelName.text = row.name;
    loadFitted(this.spriteRole, row.image);
    const { x, y } = placeOf(roleId);
    this.spriteRole.pos(x, y);
  }
  /**
   * Picks the buttons by the contract type, and all of them need the character to be unlocked. A
   * character who is already the current one gets no contract button, and a deer that is already
   * shown gets no call button.
   */
  private offerNextStep(row: Readonly<RoleContractRow>) {
    const { type, contractIdx } = row;
    const isUnlocked = mgrRoleTest.checkRoleTestUnlocked(contractIdx);
    const { contractIndex } = mgrGame;
    // With no current character the pet's state is not asked for, and the deer counts as not here.
    const isDeerHere = contractIndex !== null && registry.mgrPet.getPetState(contractIndex) === PET_STATE.SHOW;
    this.buttonContract.node.visible = isUnlocked && isCharacter(row) && contractIdx !== contractIndex;
    this.labelContract.text = type === CONTRACT_TYPE.human ? '召唤角色' : '缔结契约';
    this.buttonUpFire.node.visible = isUnlocked && type === CONTRACT_TYPE.firePower;
    this.buttonUpWater.node.visible = isUnlocked && type === CONTRACT_TYPE.waterPower;
    this.buttonPetCall.node.visible = isUnlocked && type === CONTRACT_TYPE.deer && !isDeerHere;
  }
  private appear() {
    this.playEffectOn(RISING, this.nodeParticle);
    this.labelDesc.alpha = 0;
    this.scheduleOnce(1, () => {
      // The dressing show removes both effects, so a late start must not bring one back.
      if (this.dressing) return;
      this.playEffectOn(APPEARS, this.nodeParticle);
      tween(this.labelDesc).to(0.5, PROP.ALPHA1).start();
    });
  }

  /** The buttons appear together with the gift, so that the gift neither interrupts the player nor is missed. */
  private showWaysOn() {
    this.buttonClose.node.visible = true;
    // While this character is being collected, a single button that leads back replaces the row
    // with the next steps.
    const isCollecting = registry.mgrCollect.getCollectRoleIdx() === ROLEIDX_NAME_MAP.DQQ;
    this.buttonCollectOk.node.visible = isCollecting;
    this.layout.node.visible = !isCollecting;
    this.showGift();
  }

  // The reward.

  /** Shows what the test gives besides its result. */
  private showGift() {
    const gift = this.context.gift;
    // A fragment opens the panel of the suit, whose button starts the dressing show. Any other
    // gift is shown as a single item, and without a gift nothing opens.
    if (gift?.itemId === FRAGMENT) {
      mgrAlert.openPanelLoading('PanelRoleTestSuitReward', { fOnclick: () => this.dressSuitReward() });
    } else if (gift) mgrAlert.alertSingleItem(gift);
  }
  /** The character puts on the suit that four fragments have given. */
  private dressSuitReward() {
    // The call comes from another panel, so it can arrive twice or after this screen is gone.
    if (this.dressing || this.isDisposed) return;
    // The close button goes away for the length of the show, because the show itself leads to the
    // main screen at its end, after 5.6 seconds.
    this.buttonClose.node.visible = false;
    this.nodeAll.visible = false;
    // The effects are removed by id in addition to hiding `nodeAll`, which clears the view for the
    // doll and the petals.
    for (const id of [RISING, APPEARS]) this.removeEffect(id);
    this.dressing = new DressingShow(this, { petals: this.pointEffectBg, flash: this.nodeEffect }, () =>
      mgrGame.tryEnterMain(),
    );
  }

  // The next step.

  on_click_buttonOk() {
    this.playAgain();
  }
  private playAgain() {
    // `bFromPre` tells the new test that the hall is still open, so that closing the test simply
    // closes it instead of entering the main screen.
    mgrAlert.openInstead(this, 'PanelRoleTest', isHallOpen() ? { bFromPre: true } : undefined);
  }
  on_click_buttonContract() {
    mgrAlert.alertDialog({
      desc: '你已经和其他角色缔结了契约，要换角色吗？',
      // The character changes only after the player confirms. `selectIndex` is the contract index
      // of this result.
      confirm: () => callCharacter(this, this.selectIndex),
      cancel: () => {},
    });
  }
  on_click_buttonUpFire() {
    this.upgrade(POWER.fire);
  }
  on_click_buttonUpWater() {
    this.upgrade(POWER.water);
  }
  /**
   * Fire and water open the same panel and differ only in the power passed along.
   */
  private upgrade(powerId: Power) {
    mgrAlert.openPanelLoading('PanelPowerTestContract', { powerId, contractIdx: this.selectIndex });
  }
  on_click_buttonPetCall() {
    // Hidden before the call, so a second tap cannot call the pet again.
    this.buttonPetCall.node.visible = false;
    registry.mgrCollect.callPet(PETID_NAME_MAP.BWCL, () => this.hide());
  }

  // Going back.

  override on_click_buttonClose() {
    this.backToCollectFunc();
  }
  on_click_buttonCollectOk() {
    this.backToCollectFunc();
  }
  /**
   * Shared by the close button and the collect button. A suit being collected goes first, then the
   * character, and with neither the player lands in a new test, not in the main screen.
   */
  private backToCollectFunc() {
    const { mgrCollect } = registry;
    const suit = mgrCollect.getCollectSuitId();
    if (suit === SUITID_NAME_MAP.DQQ || suit === SUITID_NAME_MAP.SNQQ) {
      mgrAlert.openInstead(this, 'PanelSuitDetail', { suitIds: [suit] });
    } else if (mgrCollect.getCollectRoleIdx() === ROLEIDX_NAME_MAP.DQQ) {
      // This screen is closed, along with the hall, only when the curtain covers it.
      backToCollection(ROLEIDX_NAME_MAP.DQQ, () => closeWithHall(this));
    } else this.playAgain();
  }

  override dispose() {
    // Covers a player who leaves within the first three seconds. The stage that ends here was
    // started by `PanelRoleTest`.
    markSeen();
    super.dispose();
    GameStatistics.statisOnStageEnd(STAGE);
  }
}

/**
 * Can run twice for one result, by the timer and by `dispose`; the second run writes the same
 * null.
 */
const markSeen = () => FileRecord.setData(SAVED.fate_result_due, null);
