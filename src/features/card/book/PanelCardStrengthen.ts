/*
 * Lets the player pick a guardian for one card from a sheet that slides up, and stages the gain in
 * power. A tap in the list only marks a candidate; confirming stores her in `mgrCard`, and the
 * portrait and the card are then drawn again from there. The card first shows its former power,
 * and the new one is counted up when the sheet has had time to leave. Both ways out run the
 * opener's refresh callback.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { ContractIdx, EffectId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { OPTION, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { charactersInTableOrder, roleOf } from '../../../data/tables/characters';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { JUMP_PANEL } from '../../../tables/codes';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeIn, fadeInEntry, playLanding } from '../../../ui/effects/entrances';
import { middleOf } from '../../../ui/helper/places';
import { mgrCard } from '../mgrCard';
import { showOwnCard, writePower } from '../showCard';
import { CardFairyListItem } from './CardFairyListItem';

/** Statistics events: the list of guardians opens; it closes, with or without a choice. */
const EVENT = { opensList: 29013, closesList: 29014 };
const CLOSED_BY = { cancel: 0, choice: 1 };

const HIT = EFFECT_DB_ID['117_ui_once_hit_01'];
const FLASH = EFFECT_DB_ID['117_ui_once_flash_01'];
const CARD_FLASH = EFFECT_DB_ID['83_ui_once_cardflash_01'];
const EFFECT_SECONDS = 2;

/** How far the list is moved down while it is closed. */
const SHEET_WAY = 1024;
const SHEET_SECONDS = 0.3;
const COUNT_SECONDS = 0.3;
const FADE_SECONDS = 0.3;

const NODES = {
  cc_spriteMaskBg: 'Sprite',
  cc_buttonAddFairy: 'UIButton',
  cc_imageFairy: 'Sprite',
  cc_boxCard: 'Sprite',
  cc_labelFairyPromotionRate: 'Label',
  cc_buttonChangeFairy: 'UIButton',
  cc_buttonOk: 'UIButton',
  cc_spriteFairyListBg: 'Sprite',
  cc_scrollView: listOf<CardFairyListItem>(),
  cc_boxSureButtons: 'Sprite',
  cc_buttonCancel: 'UIButton',
  cc_buttonSure: 'UIButton',
} as const;

/** Gives a card its guardian. The more the card likes her, the more power she adds. She can be changed at any time. */
export class PanelCardStrengthen extends withNodes(PanelBase3D<PanelContexts['PanelCardStrengthen']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** The guardian who is selected in the list. */
  private selectCardRoleId: ContractIdx | undefined;
  /**
   * The power that the card shows now. It is an object because the tween changes a property in
   * place, and each step is written to the card.
   */
  private readonly lastPower = { value: 0 };
  /**
   * The resting height of the open sheet, from which both ends of its motion are reckoned.
   */
  private sheetY = 0;

  private get cardId() {
    return this.context.cardId;
  }

  override buildUi() {
    const cardRoleIds = charactersInTableOrder();
    this.scrollView.onItemCreate = () =>
      fadeInEntry(new CardFairyListItem({ fOnClickItem: (guardian) => this.onClickItem(guardian) }));
    this.scrollView.onItemChange = (item, index) => {
      const guardian = cardRoleIds[index]!;
      // Nobody is marked at first, not even the present guardian, because the selection starts
      // undefined.
      item.refreshItem(guardian, this.cardId, guardian === this.selectCardRoleId);
    };
    this.scrollView.updateList(cardRoleIds.length);

    // Must be read before the sheet is moved down, otherwise the lowered place would count as the
    // open one.
    this.sheetY = this.spriteFairyListBg.y;
    this.spriteFairyListBg.y += SHEET_WAY;
    this.refreshLeftFairyInfo();
    this.refreshCardInfo();
  }

  /** With `animate`, the guardian's mark lands on the card, and `countPower` shows the power later. */
  private refreshCardInfo(animate = false) {
    const guardian = mgrCard.getCardFairy(this.cardId);
    // A card without a guardian shows +0%. The check is against undefined, so an id of 0 still
    // counts as a guardian.
    const rate = guardian === undefined ? 0 : mgrCard.getPromotionRateByCardRoleIdAndCardId(this.cardId, guardian);
    this.labelFairyPromotionRate.text = `守护仙子 仙力+${rate}%`;
    showOwnCard(this.boxCard, this.cardId);
    if (!animate) {
      // Remembered without counting; this is the value from which the first count starts.
      this.lastPower.value = mgrCard.calcCardPower(this.cardId);
      return;
    }
    // Keeps the former power on the card until `countPower` runs, although the new guardian is
    // already stored.
    writePower(this.boxCard, this.lastPower.value);
    const mark = this.boxCard.getChildByName('spriteInFairy');
    // The sparkle waits for the landing to end, by which time the panel may be closed; `sparkleOn`
    // checks for that.
    if (mark?.visible) playLanding(mark, 2, () => this.sparkleOn(mark, HIT, 2));
  }
  private sparkleOn(node: Sprite, effect: EffectId, scale: number) {
    if (!this.isDisposed) mgrAlert.playParticleEffect(effect, middleOf(node), EFFECT_SECONDS, undefined, scale);
  }

  private refreshLeftFairyInfo() {
    const guardian = roleOf(mgrCard.getCardFairy(this.cardId));
    const hasGuardian = !!guardian;
    // Two states that exclude each other: the mask without a guardian, or the portrait with the
    // buttons to change and to confirm.
    this.spriteMaskBg.visible = !hasGuardian;
    this.imageFairy.visible = hasGuardian;
    this.buttonChangeFairy.node.visible = hasGuardian;
    this.buttonOk.node.visible = hasGuardian;
    if (!guardian) return;
    this.imageFairy.loadImage(guardian.image);
    fadeIn(this.imageFairy, FADE_SECONDS);
    this.sparkleOn(this.imageFairy, FLASH, 2);
  }

  private onClickItem(guardian: ContractIdx) {
    // A locked character never becomes the selection, so the confirm button cannot store her.
    if (!mgrGame.isContractUnlock(guardian)) {
      mgrAlert.alertDialog({
        desc: '该仙子尚未解锁，现在要去解锁吗？',
        confirm: () => mgrJumpPanel.jumpTo(JUMP_PANEL.SWITCH_ROLE),
        confirmText: '去解锁',
        cancelText: '不用了',
      });
      return;
    }
    this.selectCardRoleId = guardian;
    // Draws the visible rows again, so that the mark leaves the former candidate and appears on
    // the new one.
    this.scrollView.updateItems();
  }

  private showFairyList() {
    this.spriteFairyListBg.visible = true;
    this.boxSureButtons.visible = true;
    this.moveSheet(this.sheetY);
  }
  /** Once the list is down, the power of a new guardian is shown. */
  private hideFairyList(applied = false) {
    this.boxSureButtons.visible = false;
    // The sheet stays visible while it moves and is hidden at the end. The buttons go at once, so
    // no second choice can be confirmed meanwhile.
    this.moveSheet(this.sheetY + SHEET_WAY, () => {
      this.spriteFairyListBg.visible = false;
    });
    // Not at the end of the motion, which is cut off if the list is opened again.
    if (applied) this.scheduleOnce(SHEET_SECONDS, () => this.countPower());
  }
  private moveSheet(y: number, done: Done = () => {}) {
    tween(this.spriteFairyListBg, true).to(SHEET_SECONDS, { y }, OPTION.BACK_OUT).call(done).start();
  }
  private countPower() {
    this.sparkleOn(this.boxCard, CARD_FLASH, 0.8);
    const power = mgrCard.calcCardPower(this.cardId);
    // From 500 to 620, for example, the card runs through the values between in 0.3 seconds.
    // `lastPower` ends at 620, ready as the start of the next count.
    tween(this.lastPower, true)
      .to(COUNT_SECONDS, { value: power }, { onUpdate: () => writePower(this.boxCard, this.lastPower.value) })
      .start();
  }

  on_click_buttonAddFairy() {
    GameStatistics.statisCommonEvent(EVENT.opensList);
    this.showFairyList();
  }
  on_click_buttonChangeFairy() {
    this.showFairyList();
  }
  on_click_buttonCancel() {
    GameStatistics.statisCommonEvent(EVENT.closesList, CLOSED_BY.cancel);
    this.hideFairyList();
  }
  on_click_buttonSure() {
    GameStatistics.statisCommonEvent(EVENT.closesList, CLOSED_BY.choice);
    // Without a selection nothing is stored, and the sheet stays open for a choice.
    if (this.selectCardRoleId === undefined) return mgrAlert.alertDialog('还未选择守护仙子哦！');
    // Comes before the refreshes, since both read the guardian back from `mgrCard`.
    mgrCard.setCardFairy(this.cardId, this.selectCardRoleId);
    this.refreshLeftFairyInfo();
    this.refreshCardInfo(true);
    this.hideFairyList(true);
  }
  on_click_buttonOk() {
    this.leave();
  }
  override on_click_buttonClose() {
    this.leave();
  }
  private leave() {
    // Hands over the opener's callback, with which the book redraws its visible cards.
    this.closeWith(this.context.fOnRefreshList);
  }
}
