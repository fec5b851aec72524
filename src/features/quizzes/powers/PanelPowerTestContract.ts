/*
 * Lets the player pick a character, obtain a power for her and watch her appear. The selection
 * decides which of three buttons is visible: start the ceremony, upgrade by one ad, or collect
 * welfare ads. All three ways lead to `playContractAnim`, which grants the power before it calls
 * the character. Powers are saved by `mgrPowerTest` and welfare ads are counted by `mgrWelfare`,
 * so the panel itself holds only the selection and whether a ceremony has begun. Closing it
 * settles welfare ads that are fully collected but not yet used.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { ContractIdx } from '../../../contracts/rows';
import { POWER, type Power } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { randomOne } from '../../../core/tools/picks';
import { FIRE_CONTRACT_ADV_COUNT } from '../../../data/constants/features';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { listedCharacters } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { callCharacter } from '../../../hub/game/callCharacter';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { placeRefusal } from '../../../services/ads/placeRefusal';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry, playUiBackOutFrom } from '../../../ui/effects/entrances';
import { playBreathe } from '../../../ui/effects/loops';
import { mgrPowerTest } from '../mgrPowerTest';
import { mgrRoleTest } from '../mgrRoleTest';
import { EndlessEffects } from './EndlessEffects';
import { PowetTestContractItem } from './PowetTestContractItem';

const CONTRACT_AD = 'up_contract';
/** Four of these ads give the power of fire. `mgrWelfare` counts them. */
const WELFARE_AD = 'welfare_fire_contract';

/** How the screens for fire and water differ. `event` counts the ceremonies; its value is the character. */
const FORMS = {
  [POWER.fire]: {
    place: 'res/ui/bg/trial_fire_bg.jpg',
    tips: '选择赋予火魔法的角色',
    button: '缔结火契约',
    contract: '火契约',
    event: 2716,
  },
  [POWER.water]: {
    place: 'res/ui/bg/trial_water_bg.jpg',
    tips: '选择赋予水魔法的角色',
    button: '缔结水契约',
    contract: '水契约',
    event: 2717,
  },
} as const satisfies Record<Power, object>;

/** Statistics event: the player is asked about a character. The value is her answer. */
const ASKED = 2638;
const ANSWER = { other: 0, upgrade: 1 };

const WATER_LIGHT = '231';
/** Where the parts of the screen slide in from, and when. */
const ENTRY = { delay: 0.6, corner: -200, board: -1000, messenger: 650 };
const BREATH = { large: 1.1, small: 0.95, seconds: 1.2 };
/** How far the ad button moves to make room for the cancel button. */
const BESIDE_CANCEL = 110;

const NODES = {
  cc_bg: 'Sprite',
  cc_nodeEffect1: 'Sprite',
  cc_nodeAll: 'Sprite',
  cc_nodeNpcFire: 'Sprite',
  cc_nodeNpcWater: 'Sprite',
  cc_labelTips: 'Label',
  cc_scrollView: listOf<PowetTestContractItem>(),
  cc_spriteButtons: 'Sprite',
  cc_buttonPowerContract: 'UIButton',
  cc_labelPowerContract: 'Label',
  cc_buttonUpContract: 'UIButton',
  cc_spriteFireFlag: 'Sprite',
  cc_spriteWaterFlag: 'Sprite',
  cc_buttonAdvUpContract: 'UIButton',
  cc_labelAdProgress: 'Label',
  cc_buttonCancel: 'UIButton',
  cc_spriteTopLeft: 'Sprite',
} as const;

/** The player chooses who gets the power of fire or water, and the character appears in a ceremony. */
export class PanelPowerTestContract extends withNodes(PanelBase<PanelContexts['PanelPowerTestContract']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /**
   * Field initializers run right after the base constructor, so `context` has to be set there
   * already.
   */
  private readonly form = FORMS[this.context.powerId];
  private readonly contractArr: readonly ContractIdx[] = listedCharacters();
  /**
   * Without a current character this is -1, and `indexOf` then gives the list -1 as its position
   * as well.
   */
  private selectedContractIdx: ContractIdx = mgrGame.contractIndex ?? -1;
  private readonly effects = this.own(new EndlessEffects());
  /**
   * Goes to true once and is not set back, so one panel plays at most one ceremony.
   */
  private isCalling = false;

  private readonly contractAd = this.own(
    new AskedAd(CONTRACT_AD, ({ contractIdx }) => {
      // False means that the ad had nothing to give, because she has received the power in the
      // meantime.
      if (mgrPowerTest.hasRolePower(contractIdx, this.context.powerId)) return false;
      // The power is paid for, so the character gets it even if somebody else's ceremony has begun meanwhile.
      this.grantPower(contractIdx);
      // Returns at once if a ceremony is running, which is why the grant above can't be left to
      // it.
      this.playContractAnim(contractIdx);
      return true;
    }),
  );
  /**
   * This ad only raises the count. The buttons follow through `WELFARE_ADV_COUNT_CHANGE`.
   */
  private readonly welfareAd = this.own(new AskedAd(WELFARE_AD, () => registry.mgrWelfare.countAd('fire')));

  override addPreloadRes(loader: ResLoader) {
    loader.addImage(this.form.place);
  }

  override buildUi() {
    const { form, scrollView } = this;
    const { powerId } = this.context;
    this.bg.loadImage(form.place);
    this.refreshBtns();
    // Both callbacks are set before the first `updateList`, which needs them to create and fill
    // the items.
    scrollView.onItemCreate = () =>
      fadeInEntry(
        new PowetTestContractItem({ fOnClickItem: (idx) => this.onClickItem(idx), bBanAd: true }),
        ENTRY.delay,
      );
    scrollView.onItemChange = (item, index) => {
      const idx = this.contractArr[index]!;
      item.refreshItem(idx, index, idx === this.selectedContractIdx);
    };
    scrollView.updateList(this.contractArr.length, this.contractArr.indexOf(this.selectedContractIdx));
    this.fadeIn();

    this.labelTips.text = form.tips;
    this.labelPowerContract.text = form.button;
    for (const node of [this.nodeNpcFire, this.spriteFireFlag]) node.visible = powerId === POWER.fire;
    for (const node of [this.nodeNpcWater, this.spriteWaterFlag]) node.visible = powerId === POWER.water;
    if (powerId === POWER.water) this.effects.add(WATER_LIGHT, this.nodeEffect1);
    this.registerMsg({
      JUMP_PANEL: () => this.close(),
      // An ad in the list of characters has unlocked a doll.
      CONTRACT_UNLOCK: () => this.scrollView.updateList(),
      WELFARE_ADV_COUNT_CHANGE: (gift) => {
        if (gift === 'fire') this.refreshBtns();
      },
    });
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    // Stops the water light while another panel is on top and plays it again afterwards.
    this.effects.onFocus(isFocused);
  }
  private fadeIn() {
    playUiBackOutFrom(this.spriteTopLeft, ENTRY.corner, 0, ENTRY.delay, 0.5);
    // The place from the layout is the target of the tween, so it has to be read before the node
    // is moved away.
    const { y } = this.nodeAll;
    this.nodeAll.y = ENTRY.board;
    tween(this.nodeAll).to(0.6, { y }, OPTION.BACK_OUT).start();
    for (const node of [this.nodeNpcFire, this.nodeNpcWater]) {
      const place = node.y;
      // Hidden until the delay is over, or the messenger would be seen waiting at the starting
      // place.
      Object.assign(node, { y: ENTRY.messenger, alpha: 0 });
      tween(node).delay(ENTRY.delay).set(PROP.ALPHA1).to(0.3, { y: place }, OPTION.BACK_OUT).start();
    }
    playBreathe(this.spriteButtons, BREATH.small, BREATH.large, BREATH.seconds);
  }

  // The choice.

  private onClickItem(idx: ContractIdx) {
    if (idx === this.selectedContractIdx) return;
    this.selectedContractIdx = idx;
    // The number of items stays the same. The call only runs `onItemChange` again, which moves the
    // highlight.
    this.scrollView.updateList();
    this.refreshBtns();
  }
  /**
   * Exactly one of the three main buttons is visible. `ads` is null if she has the power, is
   * locked, or the panel was opened without `bWelfare`. If `FIRE_CONTRACT_ADV_COUNT` is 4, a count
   * of 2 shows the ad button with "2/4", and a count of 4 shows the ceremony button. With null,
   * the ceremony button appears if she has the power, otherwise the upgrade button.
   */
  private refreshBtns() {
    const { selectedContractIdx: idx } = this;
    const { powerId, bWelfare } = this.context;
    const hasPower = mgrPowerTest.hasRolePower(idx, powerId);
    const ads = !hasPower && bWelfare && mgrGame.isContractUnlock(idx) ? registry.mgrWelfare.getFireAdvCount() : null;
    const isPaid = ads !== null && ads >= FIRE_CONTRACT_ADV_COUNT;
    const isAdOffered = ads !== null && !isPaid;
    this.buttonPowerContract.node.visible = hasPower || isPaid;
    this.buttonUpContract.node.visible = !hasPower && ads === null;
    this.buttonAdvUpContract.node.visible = isAdOffered;
    placeRefusal(this.buttonCancel, this.buttonAdvUpContract, { isOffered: isAdOffered, aside: BESIDE_CANCEL });
    if (!isAdOffered) return;
    this.labelAdProgress.text = `${ads}/${FIRE_CONTRACT_ADV_COUNT}`;
    mgrAdv.statisVideoShowOnce(this, WELFARE_AD);
  }

  // The upgrade.

  on_click_buttonUpContract() {
    this.checkContract();
  }
  /**
   * The checks go from no valid choice, through a power that she already has, to the question
   * itself. The current character needs no unlock check, and the text for another one adds that
   * she will appear.
   */
  private checkContract() {
    const { selectedContractIdx: idx } = this;
    const { contract } = this.form;
    const name = db.get_role_contract_db_map()[idx]?.name;
    if (!name || this.isCalling) return;
    if (mgrPowerTest.hasRolePower(idx, this.context.powerId)) {
      const text = `当前选中的角色【${name}】已经拥有${contract}，请给其他角色升级契约吧。`;
      return mgrAlert.alertDialog({ desc: text, confirm: () => GameStatistics.statisCommonEvent(ASKED, ANSWER.other) });
    }
    if (idx === mgrGame.contractIndex) this.offerAd(`当前选中的角色是【${name}】，确定要给她升级${contract}吗？`);
    else if (mgrGame.isContractUnlock(idx)) this.offerAd(`确定让【${name}】登场，并升级${contract}吗？`);
    else mgrAlert.alertText('该角色尚未解锁');
  }
  private offerAd(desc: string) {
    if (!mgrAdv.offer(CONTRACT_AD)) return mgrAlert.alertDialog('暂不可升级契约哦~');
    // Keeps the character whom the question names, so the reward doesn't depend on a later
    // selection.
    const contractIdx = this.selectedContractIdx;
    mgrAlert.openPanelLoading('PanelAdvAndOtherDialog', {
      ad: this.contractAd.with({ contractIdx }),
      desc,
      otherText: '重新选择',
      fOnClickOther: () => GameStatistics.statisCommonEvent(ASKED, ANSWER.other),
      advText: '契约升级',
      fOnClickAdv: () => {
        GameStatistics.statisCommonEvent(ASKED, ANSWER.upgrade);
        this.contractAd.play({ contractIdx });
      },
    });
  }
  on_click_buttonAdvUpContract() {
    this.welfareAd.play();
  }
  on_click_buttonPowerContract() {
    // Serves two cases: she already has the power and just appears again, or the welfare ads are
    // complete and `tryRandomUnlock` gives it to her first.
    this.playContractAnim(this.selectedContractIdx);
  }

  // The ceremony.

  private playContractAnim(nextContract: ContractIdx) {
    if (this.isCalling) return;
    // Has to come before `grantPower`. In the other order the chosen character would already have
    // fire here, and the collected ads would go to a random other one.
    this.tryRandomUnlock();
    this.grantPower(nextContract);
    // A player who has left meanwhile keeps what the ad has paid for.
    if (this.isClosing) return;
    GameStatistics.statisCommonEvent(this.form.event, nextContract);
    // Set before the call, so that a second click or a late ad can't start another ceremony.
    this.isCalling = true;
    callCharacter(this, nextContract, { powerId: this.context.powerId });
  }
  private grantPower(idx: ContractIdx) {
    const { powerId, contractIdx: tested } = this.context;
    // Makes a repeated grant harmless: the chips are reset only when a power is really new.
    if (mgrPowerTest.hasRolePower(idx, powerId)) return;
    mgrPowerTest.setRolePower(idx, powerId);
    // The chips belong to the contract that was tested, not to the character who receives the
    // power. The comparison with undefined lets index 0 through.
    if (tested !== undefined) mgrRoleTest.resetRoleTestedCount(tested);
  }
  /** After four ads, gives the power of fire to the chosen character, or else to any who can have it. */
  private tryRandomUnlock() {
    const { mgrWelfare } = registry;
    if (!this.context.bWelfare || mgrWelfare.getFireAdvCount() < FIRE_CONTRACT_ADV_COUNT) return;
    const lacksFire = (idx: ContractIdx) =>
      mgrGame.isContractUnlock(idx) && !mgrPowerTest.hasRolePower(idx, POWER.fire);
    const { selectedContractIdx } = this;
    // A chosen character who is locked or already has fire is passed over, and the draw is among
    // the listed ones who qualify. If there are none, the result is null and nobody gets the
    // power.
    const chosen = lacksFire(selectedContractIdx) ? selectedContractIdx : randomOne(this.contractArr.filter(lacksFire));
    if (chosen !== null) mgrPowerTest.setRolePower(chosen, POWER.fire);
    // Uses up the ads even if nobody could take the power. It also keeps the second call, from
    // `dispose`, from giving another power for the same ads.
    mgrWelfare.resetFireAdvCount();
  }

  on_click_buttonCancel() {
    this.close();
  }

  override dispose() {
    // Comes first so that a change of the ad count during the next step no longer reaches
    // `refreshBtns` on a closing panel.
    this.stopProcMsg();
    // A player who leaves without the ceremony still gets the power for a complete set of ads. An
    // incomplete count is left as it is.
    this.tryRandomUnlock();
    super.dispose();
  }
}
