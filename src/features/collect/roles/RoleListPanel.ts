import type { PanelContexts } from '../../../contracts/panels';
import type { ContractIdx } from '../../../contracts/rows';
import { POWER, type Power } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { mgrRes } from '../../../core/load/mgrRes';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import type { ROLE_SYSTEM_TYPE } from '../../../data/constants/collectIds';
import { MUSIC } from '../../../data/constants/MUSIC';
import { isHuman } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { CURRENCY } from '../../../tables/items';
import type { ValueOf } from '../../../tables/types';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { fadeIn } from '../../../ui/effects/entrances';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { shownChipsOfRole } from '../chips';
import { ContractAnim } from '../contracts/ContractAnim';
import { mgrCollect } from '../mgrCollect';
import { showChipCount, wordsOfEntry } from '../showChipCount';
import { ContractItem } from './ContractItem';
import { listedRoles } from './listedRoles';

const WELCOME = 'zlv_33';
const SPARKLES = '141';

/** For some characters, one ad gives the whole chip. */
const CHIP_AD = 'unlock_role_which_one_time';
/** What a chip costs in diamonds. */
const PRICE = 150;

/** The row of characters: where the first one stands, the distance from one to the next, the height and the scale. */
const LINE = { x: 49.725, y: 92.625, step: 109.45, height: 185.25, scale: 0.65 };

/** What the player is asked before she calls a doll or a human character. */
const WORDS = {
  doll: { one: '仙子', change: '你已经和其他仙子缔结了契约，要换仙子吗？' },
  human: { one: '角色', change: '你已经召唤了其他角色，要换角色吗？' },
} as const;
const AGAIN = {
  [POWER.fire]: '要为其升级火契约吗？',
  [POWER.water]: '要为其升级水契约吗？',
  none: '要再召唤一次吗？',
} as const;

const NODES = {
  cc_bg: 'Sprite',
  cc_anchorCenter: 'Sprite',
  cc_labelRoleName: 'Label',
  cc_imageRole: 'Sprite',
  cc_contractNode: 'ScrollView',
  cc_scrollContent: 'Sprite',
  cc_boxButtons: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_buttonPowerWaterContract: 'UIButton',
  cc_buttonPowerFireContract: 'UIButton',
  cc_buttonEntry: 'UIButton',
  cc_labelEntry: 'Label',
  cc_imageEntryIcon: 'Sprite',
  cc_spriteProgress: 'Sprite',
  cc_barMask: 'UIBarMask',
  cc_labelProgress: 'Label',
  cc_layoutButtonOneAd: 'UIHVLayout',
  cc_buttonBuyUnlock: 'UIButton',
  cc_buttonAdvUnlock: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

type Context = PanelContexts['PanelContract'] & PanelContexts['PanelCollectRoleDetail'];

/**
 * The list of all characters. Unlocked ones can be called here, also with a power; the others show how they are won.
 */
export abstract class RoleListPanel extends withNodes(PanelBase3D<Context | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** Where a game leads back to if it was opened from here. */
  protected abstract readonly systemType: ValueOf<typeof ROLE_SYSTEM_TYPE>;
  /** Whether a tap on a locked doll plays the ad that gives her. */
  protected readonly offersDolls: boolean = false;
  protected contractItems: ContractItem[] = [];
  private selectItem: ContractItem | null = null;
  /** The power whose button was pressed last. */
  private powerType: Power | null = null;
  protected contractAnim: ContractAnim | null = null;
  private readonly chipAd = this.own(new AskedAd(CHIP_AD, ({ contractIdx }) => this.addChip(contractIdx)));

  /** The character who is selected. */
  protected get selectIndex(): ContractIdx {
    return this.selectItem?.contractIndex ?? 0;
  }
  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D(ContractItem.RESOURCE);
    loader.addParticleId(SPARKLES);
  }
  protected override get canStand() {
    return mgrRes.tryLoadRes(ContractItem.RESOURCE) !== null;
  }

  override buildUi() {
    this.barMask.progress = 0;
    this.createItems();
    fadeIn(this.buttonOk.node, 0.2);
    mgrSound.playTalk(WELCOME);
    this.registerMsg({ CONTRACT_UNLOCK: () => this.refresh(), ITEM_CHANGE: () => this.refresh() });
    const first = this.firstIndex();
    const item = this.contractItems.findLast(({ contractIndex }) => contractIndex === first) ?? this.contractItems[0];
    if (item) {
      this.select(item);
      this.contractNode.centerOn(item);
    }
    if (this.context?.doJump) this.askAgain();
    mgrSound.playMusic(MUSIC.contract);
    this.addEffect(SPARKLES, _G.center).play();
    if (!mgrVideoRecorder.isRecording()) mgrVideoRecorder.startRecordGameVideo();
  }
  /** The character who is selected when the screen opens. */
  protected firstIndex(): ContractIdx | null {
    return mgrCollect.getCollectRoleIdx() ?? mgrGame.contractIndex;
  }

  // The list.

  private createItems() {
    const { dolls, others } = listedRoles();
    const rows = db.cop.b_role_list_ad_up === 1 ? [...dolls, ...others] : [...others, ...dolls];
    this.contractItems = rows.map(({ contractIdx }) => this.own(new ContractItem(contractIdx)));
    for (const [place, item] of this.contractItems.entries()) {
      item.setParent(this.scrollContent);
      item.setPosition(LINE.x + LINE.step * place, LINE.y);
      item.setScale(LINE.scale);
      if (this.offersDolls) item.checkAdvFlag();
      item.checkPowerFlag(POWER.water);
      addScrollViewClick(item.node, () => this.onClickContract(item));
    }
    this.scrollContent.width = LINE.step * rows.length;
    this.scrollContent.height = LINE.height;
  }

  protected onClickContract(item: ContractItem) {
    if (!this.contractAnim) this.select(item);
  }
  protected select(item: ContractItem) {
    if (this.selectItem) this.selectItem.isFocus = false;
    item.isFocus = true;
    this.selectItem = item;
    this.refreshButton();
  }

  // What the selected character offers.

  private refresh() {
    // The ceremony unlocks the character while the buttons are fading.
    if (!this.contractAnim) this.refreshButton();
  }
  private refreshButton() {
    const index = this.selectIndex;
    const row = db.get_role_contract_db(index);
    if (!row) return;
    const isUnlocked = mgrGame.isContractUnlock(index);
    this.labelRoleName.text = row.name;
    this.imageRole.loadImage(db.get_role_db(row.roleId)?.image ?? '');
    for (const button of [this.buttonOk, this.buttonPowerWaterContract, this.buttonPowerFireContract]) {
      button.node.visible = isUnlocked;
    }
    this.buttonEntry.node.visible = !isUnlocked;
    this.spriteProgress.visible = !isUnlocked;
    this.imageEntryIcon.loadImage(row.roleChangeEntryIcon);
    this.refreshChipOffer(!isUnlocked && registry.mgrRoleTest.oneAdRoleIdxes.includes(index));

    const chips = shownChipsOfRole(index);
    this.labelEntry.text = wordsOfEntry(chips);
    showChipCount(this.barMask, this.labelProgress, chips);
  }
  /** A character who needs only one chip can be unlocked here at once. */
  private refreshChipOffer(isOffered: boolean) {
    this.boxButtons.visible = !isOffered;
    this.layoutButtonOneAd.node.visible = isOffered;
    if (isOffered) this.buttonAdvUnlock.node.visible = mgrAdv.offer(CHIP_AD);
  }

  /** After a game, shows again where the missing chips are won. */
  private askAgain() {
    const { selectIndex } = this;
    if (!mgrGame.isContractUnlock(selectIndex) && mgrJumpPanel.hasChipPage(selectIndex)) this.on_click_buttonEntry();
  }
  on_click_buttonEntry() {
    mgrCollect.setRoleSystemType(this.systemType);
    mgrJumpPanel.tryAlertJumpToUnlockRole(this.selectIndex);
  }
  on_click_buttonBuyUnlock() {
    if (mgrCollect.lacksChipsOfRole(this.selectIndex) && mgrAlert.pay(CURRENCY.diamond, PRICE)) this.addChip();
  }
  on_click_buttonAdvUnlock() {
    this.chipAd.play({ contractIdx: this.selectIndex });
  }
  private addChip(contractIdx = this.selectIndex) {
    const isGiven = mgrCollect.giveChipOfRole(contractIdx) !== null;
    if (!this.isDisposed) this.refresh();
    return isGiven;
  }

  // The contract.

  on_click_buttonOk() {
    this.confirmContract();
  }
  on_click_buttonPowerWaterContract() {
    this.choosePower(POWER.water);
  }
  on_click_buttonPowerFireContract() {
    this.choosePower(POWER.fire);
  }
  private choosePower(powerType: Power) {
    const call = () => {
      this.powerType = powerType;
      this.on_click_buttonOk();
    };
    if (registry.mgrPowerTest.hasRolePower(this.selectIndex, powerType)) return call();
    const context = { powerType, roleIdx: this.selectIndex, fUnlockSuc: call };
    mgrAlert.openPanelLoading('PanelCollectUnlockPower', context);
  }
  /** The chosen power stays chosen, but is only used for a character who has it. */
  protected get heldPower(): Power | null {
    const { powerType, selectIndex } = this;
    return powerType && registry.mgrPowerTest.hasRolePower(selectIndex, powerType) ? powerType : null;
  }

  protected confirmContract() {
    const { selectIndex } = this;
    if (this.contractAnim) return;
    if (!mgrGame.isContractUnlock(selectIndex)) return mgrAlert.alertText('该角色尚未解锁');
    const { one, change } = isHuman(db.get_role_contract_db(selectIndex)) ? WORDS.human : WORDS.doll;
    const isCurrent = selectIndex === mgrGame.contractIndex;
    const question = isCurrent ? `你的契约${one}就是当前的${one}，${AGAIN[this.heldPower ?? 'none']}` : change;
    mgrAlert.alertDialog({ desc: question, confirm: () => this.startContract(), cancel: () => {} });
  }
  /** Calls the character: the list around her disappears, and the ceremony starts. */
  protected startContract() {
    const { selectItem } = this;
    if (this.contractAnim || this.isDisposed || !selectItem) return;
    const ceremony = new ContractAnim({
      nextContract: this.selectIndex,
      bSwitch: this.context?.bSwitch,
      powerId: this.heldPower,
      finishCallback: () => mgrPanel.closeLayer(PANEL_LAYER.UI),
    });
    this.contractAnim = this.own(this.resNode.addChild(ceremony));
    for (const node of [this.boxButtons, this.layoutButtonOneAd.node, this.buttonClose.node]) {
      tween(node, true).to(0.2, PROP.ALPHA0).start();
    }
    for (const { node } of this.contractItems) {
      if (node !== selectItem.node) tween(node).to(0.3, PROP.ALPHA0).start();
    }
    tween(selectItem.node)
      .delay(1)
      .to(0.2, PROP.ALPHA0)
      .call(() => this.beginCeremony(ceremony))
      .start();
  }
  /** Starts the ceremony, and fades the screen out for it. */
  protected abstract beginCeremony(ceremony: ContractAnim): void;
  protected fadeOut() {
    for (const node of [this.bg, this.anchorCenter]) tween(node, true).to(0.3, PROP.ALPHA0, OPTION.SINE_OUT).start();
    // The ceremony needs the memory that their pictures take.
    this.scheduleOnce(0.3, () => {
      for (const item of this.contractItems) item.dispose();
    });
  }
}
