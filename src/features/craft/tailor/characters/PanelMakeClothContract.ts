/*
 * Offers a list of characters and sends the parts of the chosen one out as a SET_PARTS message.
 * Each tap goes through choose, which stores the index, sets the ad flag and refreshes the items.
 * The button then reads that flag: it either plays the ad or dresses the character at once. A
 * character who was seen through an ad is noted in mgrMakeClothMain, so isForAd no longer asks for
 * one.
 */
import type { ContractIdx } from '../../../../contracts/rows';
import { _G } from '../../../../core/_G';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { listedCharacters } from '../../../../data/tables/characters';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { mgrMakeClothMain } from '../mgrMakeClothMain';
import { makeCllothContractIem } from './makeCllothContractIem';

const TRY_AD = 'diy_wardrobe_try';

const NODES = {
  cc_scrollView: listOf<makeCllothContractIem>(),
  cc_buttonSur: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
} as const;

/** Chooses who tries on the garments of the handmade wardrobe. A locked character does so for an ad. */
export class PanelMakeClothContract extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /**
   * Without a character under contract the choice starts at index 0. That is a valid index, so
   * test for null here and not for a falsy value.
   */
  private clickIndex: ContractIdx = mgrGame.contractIndex ?? 0;
  private isAdActive = false;
  private readonly ad = this.own(
    new AskedAd(TRY_AD, (idx) => {
      // If the player has left meanwhile, the character is available the next time.
      mgrMakeClothMain.pushAdvSus(idx);
      if (!this.isClosing) this.dressAs(idx);
    }),
  );

  override buildUi() {
    this.spriteAdFlag.visible = false;
    this.isAdActive = mgrAdv.checkActive(TRY_AD);
    const normalContractIndexs = listedCharacters();
    const isSomebodyLocked = normalContractIndexs.some((idx) => !mgrGame.isContractUnlock(idx));
    // The offer only counts as shown if at least one listed character is still locked.
    if (this.isAdActive && isSomebodyLocked) mgrAdv.statisVideoShow(TRY_AD);
    this.scrollView.onItemCreate = () => fadeInEntry(new makeCllothContractIem((idx) => this.choose(idx)));
    this.scrollView.onItemChange = (item, index) => {
      const idx = normalContractIndexs[index]!;
      // A row holds four items, so indexes 0, 4 and 8 each begin one.
      item.refreshItem(idx, {
        isFirstOfRow: index % 4 === 0,
        isChosen: idx === this.clickIndex,
        isForAd: this.isForAd(idx),
      });
    };
    this.scrollView.updateList(normalContractIndexs.length);
    // Choosing the same character again works out the ad flag and the marks of the items anew.
    this.registerMsg({ ADV_SHOW_SUC: () => this.choose(this.clickIndex) });
  }
  private isForAd(idx: ContractIdx) {
    // One of three reasons is enough to need no ad: she is under contract, she is unlocked, or an
    // ad was already watched for her. While the ad is inactive, nobody is marked.
    const isKnown = idx === mgrGame.contractIndex || mgrGame.isContractUnlock(idx) || mgrMakeClothMain.bAdvSusEnd(idx);
    return this.isAdActive && !isKnown;
  }
  private choose(idx: ContractIdx) {
    this.clickIndex = idx;
    // The visibility of this flag is also the state that the button reads, so it has to change
    // together with clickIndex.
    this.spriteAdFlag.visible = this.isForAd(idx);
    this.scrollView.updateItems();
  }

  on_click_buttonSur() {
    if (this.spriteAdFlag.visible) this.ad.play(this.clickIndex);
    else this.dressAs(this.clickIndex);
  }
  /**
   * The character stands in the wardrobe in her own clothes. The player's doll stays at home, and keeps her clothes.
   */
  private dressAs(idx: ContractIdx) {
    _G.sendMsg('SET_PARTS', idx === mgrGame.contractIndex ? {} : { parts: mgrGame.getContractPart(idx) });
    this.close();
  }
}
