/*
 * Runs the board of one character, from the opening count to the call that ends it. Building the
 * dialog refreshes the view, which lights the pieces and decides between an ad, a free chip and
 * the button of a full board. Diamonds, an ad, a free chip and skating wins all end in
 * `unlockOnce`; once the player has seen the chip, it is counted, the board is drawn again and
 * `afterChip` chooses to stay, leave or offer the call. Per-character exceptions come from
 * `ruleOf`.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { CHARACTERS } from '../../../data/constants/CHARACTERS';
import { ROLEIDX_NAME_MAP as ROLE } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { ShownChipOffer } from '../../../hub/chips/dueOffers';
import { callCharacter } from '../../../hub/game/callCharacter';
import { mgrBannerInt } from '../../../services/ads/mgrBannerInt';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { playBreathe } from '../../../ui/effects/loops';
import { CAN_BE_CALLED, roleInChips, shownChipsOfRole } from '../chips';
import { mgrCollect } from '../mgrCollect';
import { ChipBoardPanel, PAID, type Paid } from './ChipBoardPanel';
import { hasOwnScreen, roleOfEdition, ruleOf } from './roleBoards';

/** Statistics event of this dialog, with a value for what happens. */
const DIALOG = 80008;
const HAPPENS = { opens: 0, closes: 1, buys: 2, asksForAd: 3 };
/** Statistics event: the character of an edition is called here. */
const CALLS_PRINCESS = 58007;

/** How many wins give a chip in the skating game. */
const WINS = 4;
/** Where the buttons stand, and where they stand below the bar of the skating game. */
const BUTTONS_Y = 300;
const BUTTONS_BELOW_Y = 334;

/**
 * A row's `showFragmentNum` picks one of these boards by name, so it must be 4, 6 or 9, or zero
 * for none.
 */
const NODES = {
  cc_labelRoleName: 'Label',
  ...numbered('cc_imageChip', [4, 6, 9], 'Sprite'),
  cc_buttonOk: 'UIButton',
  cc_spriteExtra: 'Sprite',
  cc_barMask: 'UIBarMask',
  cc_buttonExtra: 'UIButton',
  cc_labelSkatingCount: 'Label',
} as const;

/** After a game, shows how close the player is to one of the characters. */
export class PanelCollectOverRole extends withNodes(ChipBoardPanel<PanelContexts['PanelCollectOverRole']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /**
   * Read while the fields are initialised, so the context must be there by then.
   */
  protected override readonly offer =
    this.context.bHideGetButton || this.context.fOnTaken ? null : this.own(new ShownChipOffer(this.roleIdx));

  private get roleIdx() {
    return this.context.roleIdx;
  }
  private get row() {
    return db.get_role_contract_db(this.roleIdx);
  }
  protected override get advName() {
    return CHARACTERS[this.roleIdx]?.ad;
  }
  protected override get whole() {
    return roleInChips(this.roleIdx);
  }
  protected override get isTarget() {
    return mgrCollect.getCollectRoleIdx() === this.roleIdx;
  }

  override buildUi() {
    this.count(HAPPENS.opens);
    super.buildUi();
  }
  private count(what: number) {
    GameStatistics.statisCommonEvent(DIALOG, what);
  }

  protected override refreshUi() {
    const { roleIdx, row } = this;
    const { bHideGetButton, desc } = this.context;
    const { place } = ruleOf(roleIdx);
    const { name = '', image = '' } = db.get_role_db(row?.roleId) ?? {};
    if (place) this.imageRole.pos(place.x, place.y);
    this.imageRole.loadImage(image);
    this.labelRoleName.text = roleIdx === ROLE.HJTGZ ? name : `${name}契约`;
    this.labelDesc.text = desc || `集齐${name}碎片，和她缔结契约吧`;
    this.buttonOk.node.visible = false;
    // Emptied before the base refresh, because that reaches `refreshWins`, which fills the bar
    // again.
    this.barMask.progress = 0;
    super.refreshUi();
    if (!this.isOffered && !hasOwnScreen(roleIdx)) this.showFull();
    this.showSkating(roleIdx === ROLE.CGZ && this.isOffered && db.cop.show_over_role_extra_button_switch === 1);
    // Must follow the base refresh, which shows this layout whenever a chip is on offer.
    if (bHideGetButton) this.layoutUnlock.visible = false;
  }
  private showSkating(isShown: boolean) {
    this.spriteExtra.visible = isShown;
    this.layoutUnlock.y = this.buttonToUnlock.node.y = isShown ? BUTTONS_BELOW_Y : BUTTONS_Y;
  }

  protected override refreshChip() {
    const { roleIdx } = this;
    const size = this.row?.showFragmentNum;
    for (const board of [this.imageChip4, this.imageChip6, this.imageChip9]) board.visible = false;
    if (!size) return;
    const { freeBelow = 0 } = ruleOf(roleIdx);
    const [held] = this.chips;
    this.showPieces(this[`imageChip${size}`], `res/icon_role_fragment/${roleIdx}/`, shownChipsOfRole(roleIdx)[0]);
    // Compares the real count, not the shown one, which may include an open lock. With `freeBelow`
    // 3, a player holding 2 gets the next chip free, and one holding 3 does not.
    if (held < freeBelow) this.offerFreeChip();
    if (roleIdx === ROLE.CGZ) this.refreshWins();
  }
  /**
   * Hiding the ad picture also switches the mode: the click handler reads its visibility to choose
   * between the ad and a free chip.
   */
  private offerFreeChip() {
    const button = this.buttonAdvUnlock.node;
    button.visible = true;
    this.spriteAdvUnlock.visible = false;
    this.buttonBuyUnlock.node.visible = false;
    playBreathe(button);
  }
  private refreshWins() {
    const wins = registry.mgrSkating.getPassStage2ndCount();
    // Three wins of four fill the bar to 0.75; more than four still stop at 1.
    this.barMask.progressTo(Math.min(wins / WINS, 1), null, 0.1);
    this.labelSkatingCount.text = `逃离蝉公主次数：${wins}/${WINS}`;
  }

  /**
   * Runs after the chip was added, so a third chip for a base event of 48011 is sent as 48014.
   */
  protected override countChip(paid: Paid) {
    const { event, isWayUnknown } = ruleOf(this.roleIdx);
    if (event) GameStatistics.statisCommonEvent(event + this.chips[0], isWayUnknown ? 0 : paid);
  }
  protected override afterChip(paid: Paid) {
    const { roleIdx, isFull, isTarget } = this;
    if (paid === PAID.byWins && !isFull) return;
    // By now `goOn` points to `fOnClick2` for a target, so leaving a full board takes her to her
    // own page.
    if (!isFull || (isTarget && (hasOwnScreen(roleIdx) || roleIdx === ROLE.LTWJ))) return this.leave();
    if (isTarget || roleIdx === roleOfEdition()) return this.showFull();
    this.labelDesc.text = CAN_BE_CALLED;
    this.spriteExtra.visible = false;
    this.showFull(this.buttonOk.node);
  }

  override on_click_buttonBuyUnlock() {
    // Counts the press, before the base checks the offer and the payment.
    this.count(HAPPENS.buys);
    super.on_click_buttonBuyUnlock();
  }
  override on_click_buttonAdvUnlock() {
    this.count(HAPPENS.asksForAd);
    if (this.spriteAdvUnlock.visible) super.on_click_buttonAdvUnlock();
    else this.unlockOnce(PAID.other);
  }
  override on_click_buttonClose() {
    this.count(HAPPENS.closes);
    super.on_click_buttonClose();
  }
  on_click_buttonOk() {
    this.leave();
  }
  on_click_buttonExtra() {
    // The bar is emptied before the chip is given, and fills again from the current wins once the
    // player has seen it.
    registry.mgrSkating.tryGetRewardByPassStage2ndCount(() => {
      this.barMask.progress = 0;
      this.unlockOnce(PAID.byWins);
    });
  }

  /** Calls the character. The ceremony ends on the hub. */
  on_click_buttonToUnlock() {
    const { roleIdx } = this;
    if (roleIdx === ROLE.GZKC) GameStatistics.statisCommonEvent(CALLS_PRINCESS);
    mgrBannerInt.pauseBanner(this.panelName);
    callCharacter(this, roleIdx);
  }
}
