import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { askBeforeContract, callCharacter } from '../../../hub/game/callCharacter';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn } from '../../../ui/effects/entrances';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { chipsOfRole } from '../chips';
import { mgrCollect } from '../mgrCollect';

const ROLE = ROLEIDX_NAME_MAP.JGZ;
const GEM_PRICE = 150;

/** Statistics events: what the player does here, how many gems she has afterwards, and the call. */
const PAGE = 62002;
const PAGE_USE = { closes: 0, opens: 1, buys: 2, watches: 3 };
const HAS_GEMS = 62003;
const CALLS = 62004;
/** The first of the statistics events for choosing a character. The character's number is added. */
const CHOOSES = 9102;

const NODES = {
  cc_spriteHsItems: 'Sprite',
  cc_spriteUnItems: 'Sprite',
  cc_buttonUnlock: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_buttonBuy: 'UIButton',
} as const;

/** Six gems free a princess, and each brings a part of the mirror suit. Each visit gives one. */
export class PanelUnlockJgz extends withNodes(PanelBase, NODES) {
  private readonly ad = this.own(
    new AskedAd('video_unlock_jgz_clip', () => {
      GameStatistics.statisCommonEvent(PAGE, PAGE_USE.watches);
      return this.refreshClipAciton();
    }),
  );
  private hasTaken = false;

  private get gems() {
    return chipsOfRole(ROLE)[0];
  }

  override buildUi() {
    GameStatistics.statisCommonEvent(PAGE, PAGE_USE.opens);
    this.refresh();
  }
  private refresh() {
    const { gems } = this;
    showUpTo(this.spriteUnItems.children, gems);
    for (const [slot, socket] of this.spriteHsItems.children.entries()) socket.visible = gems <= slot;
    const isFull = !mgrCollect.lacksChipsOfRole(ROLE);
    this.buttonUnlock.node.visible = isFull;
    for (const { node } of [this.buttonAdv, this.buttonBuy]) node.visible = !isFull;
  }

  /** Gives one gem with its part. With the last gem, the player gets the princess. */
  private refreshClipAciton() {
    const gem = mgrCollect.giveChipOfRole(ROLE);
    if (!gem) return false;
    this.hasTaken = true;
    const { gems } = this;
    GameStatistics.statisCommonEvent(HAS_GEMS, gems);
    mgrAlert.alertItems(gem);
    if (!this.isClosing) this.showNewGem(gems);
    return true;
  }
  private showNewGem(gems: number) {
    this.refresh();
    const gem = this.spriteUnItems.children[gems - 1];
    if (!gem) return;
    growIn(gem, {
      grown: () => {
        if (mgrCollect.lacksChipsOfRole(ROLE)) this.close();
      },
    });
  }

  on_click_buttonBuy() {
    if (this.hasTaken || !mgrCollect.lacksChipsOfRole(ROLE)) return;
    if (!mgrAlert.pay(CURRENCY.diamond, GEM_PRICE)) return;
    GameStatistics.statisCommonEvent(PAGE, PAGE_USE.buys);
    this.refreshClipAciton();
  }
  on_click_buttonAdv() {
    if (!this.hasTaken) this.ad.play();
  }

  on_click_buttonUnlock() {
    GameStatistics.statisCommonEvent(CALLS);
    askBeforeContract(ROLE, () => {
      GameStatistics.statisCommonEvent(CHOOSES + ROLE);
      callCharacter(this, ROLE);
    });
  }

  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(PAGE, PAGE_USE.closes);
    this.close();
  }
}
