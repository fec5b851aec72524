import type { AdPoint } from '../../../contracts/ads';
import { Timer } from '../../../core/Timer';
import { callCharacter } from '../../../hub/game/callCharacter';
import type { Sprite } from '../../../platform';
import { withNodes } from '../../../ui/base/withNodes';
import { fadeIn } from '../../../ui/effects/entrances';
import { ContractOffer } from '../contracts/ContractOffer';
import type { TanZhenZhenUnlockAnim, ZhuoYunUnlockAnim } from './fiveKeyFilms';
import { KeySealPanel } from './KeySealPanel';

const CONTRACT_PRICE = 150;
/** How many frames the page waits before a key breaks its lock. */
const SETTLING = 2;

const NODES = {
  cc_nodeCenter: 'Box',
  cc_nodeCondition: 'Box',
  cc_nodeInfo: 'Box',
  cc_nodeContract: 'Box',
  cc_spriteTitleUnlock: 'Sprite',
  cc_spriteTitleContract: 'Sprite',
  cc_buttonBuyContract: 'UIButton',
  cc_buttonAdvContract: 'UIButton',
} as const;

/** The page of a character who sleeps until five keys have woken her up. Then the page offers her contract. */
export abstract class SleeperPanel extends withNodes(KeySealPanel, NODES) {
  protected abstract readonly contractAd: AdPoint;
  /** What else is visible while she sleeps, besides the condition. */
  protected abstract readonly hints: readonly Sprite[];
  private picture: TanZhenZhenUnlockAnim | ZhuoYunUnlockAnim | null = null;
  private offer: ContractOffer | null = null;

  protected showPicture(picture: TanZhenZhenUnlockAnim | ZhuoYunUnlockAnim) {
    this.picture = picture;
    picture.load();
  }

  /** Shows where keys are won, or the contract once she is awake. */
  refreshUi() {
    for (const node of [this.nodeCondition, this.spriteTitleUnlock, ...this.hints]) {
      if (this.isOpen) node.visible = false;
      else fadeIn(node);
    }
    this.nodeInfo.visible = this.spriteTitleContract.visible = false;
    if (!this.isOpen) return;
    fadeIn(this.nodeInfo);
    fadeIn(this.spriteTitleContract);
    this.offer ??= this.own(
      new ContractOffer({
        page: this,
        role: this.seal.role,
        adPoint: this.contractAd,
        diamonds: CONTRACT_PRICE,
        node: this.nodeContract,
        buyButton: this.buttonBuyContract,
        adButton: this.buttonAdvContract,
        begin: () => this.playContract(),
      }),
    );
    this.offer.refresh();
  }
  playContract() {
    callCharacter(this, this.seal.role, { skipRelease: true });
  }

  protected breakLock(number: number) {
    this.hideHints();
    const end = () => {
      if (!this.isDisposed) this.onLockBroken(number);
    };
    const attack = () => {
      // If the film is missing, the page at least says what the key has done.
      if (!this.picture || this.picture.destroyed) end();
      else this.picture.playAttackAnim(number, end);
    };
    Timer.callLaterFrame(SETTLING, attack, this);
  }
  /** Hides everything that would cover the magic. */
  protected hideHints() {
    for (const node of [this.nodeCondition, this.nodeInfo, ...this.hints]) node.visible = false;
  }
  protected abstract onLockBroken(number: number): void;

  protected countPaid(_way: 'bought' | 'watched') {}
  on_click_buttonBuyContract() {
    this.countPaid('bought');
    this.offer?.buy();
  }
  on_click_buttonAdvContract() {
    this.countPaid('watched');
    this.offer?.watch();
  }
}
