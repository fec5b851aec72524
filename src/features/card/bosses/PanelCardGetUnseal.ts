import type { ResLoader } from '../../../core/load/ResLoader';
import { PROP, tween } from '../../../core/motion/tween';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Sprite, Vector3 } from '../../../platform';
import { distanceFor } from '../../../render/camera/distanceFor';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { markResultSeen } from '../fight/endFight';
import { buyCard } from '../fight/results/buyCard';
import { mgrCard } from '../mgrCard';
import { showCard } from '../showCard';

/** Statistics event with what happened to the seal. */
const EVENT = 50005;
const SEAL = { opened: 0, bought: 1, byAd: 2, left: 3 };
/** Statistics event: a card is free. */
const FREED = 50008;

const KEY_AD = 'unseal_card_free';
const KEY = 'card_seal_key';

/** The camera of the light behind the card. */
const CAMERA = { fieldOfView: 25, y: -1, z: 34 };
const LIGHT = '83_ui_loop_cgzfy_fz';
const BURST = { chain: '83_ui_loop_cgzfy_ks01', card: '83_ui_loop_cgzfy_ks02' };
/** Seconds that the card shakes before the chain fades. */
const SHAKEN = 1;

const NODES = {
  cc_mask: 'Sprite',
  cc_bg: 'Sprite',
  cc_buttonGetCard: 'UIButton',
  cc_boxCard: 'Box',
  cc_layoutUnlock: 'UIHVLayout',
  cc_buttonBuyUnlock: 'UIButton',
  cc_buttonAdvUnlock: 'UIButton',
  cc_buttonOk: 'UIButton',
  cc_buttonClose: 'UIButton',
  cc_boxLock: 'Box',
  cc_spriteChain1: 'Sprite',
  cc_spriteChain2: 'Sprite',
  cc_spriteLock: 'Sprite',
} as const;

/** Shakes the card when a chain breaks. */
function shake() {
  const swing = (seconds: number, rotation: number) => tween<Sprite>().to(seconds, { rotation });
  return tween<Sprite>()
    .sequence(swing(0.05, 3), swing(0.1, -3), swing(0.1, 3), swing(0.1, -3), swing(0.05, 0))
    .delay(0.1);
}

/** A sealed card in its chains. Each won fight lets the player break one chain; the last one frees the card. */
export class PanelCardGetUnseal extends withNodes(PanelBase3D<{ sealStageId: number }>, NODES) {
  private readonly stage = db.get_card_stage_seal_db(this.context.sealStageId)!;
  private readonly keyAd = this.own(new AskedAd(KEY_AD, () => this.useKey()));

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(LIGHT, BURST.chain, BURST.card);
  }
  override buildUi() {
    GameStatistics.statisCommonEvent(EVENT, SEAL.opened);
    this.init3D();
    showCard(this.boxCard, this.stage.rewardCardId);
    showUpTo(this.chains, this.chainsLeft());
    this.buttonBuyUnlock.node.visible = !mgrCard.isFullyEvolved(this.stage.rewardCardId);
    this.buttonAdvUnlock.node.visible = mgrAdv.offer(KEY_AD);
  }
  private init3D() {
    for (const node of [this.mask, this.bg]) node.zOrder = -1;
    this.createScene3DBack(1, CAMERA.fieldOfView, new Vector3(0, CAMERA.y, distanceFor(CAMERA.z)));
    this.playEffectIn(LIGHT, this.scene3DBack.root);
    this.createScene3DEffect();
    this.scene3DEffect.zOrder = 1;
    this.boxLock.zOrder = 1;
  }

  private get chains(): readonly Sprite[] {
    return [this.spriteChain1, this.spriteChain2];
  }
  private chainsLeft() {
    const { rewardCardId, unsealNeedCount } = this.stage;
    return Math.max(0, unsealNeedCount - mgrCard.getCardUnsealCount(rewardCardId));
  }

  on_click_buttonBuyUnlock() {
    buyCard(() => {
      GameStatistics.statisCommonEvent(EVENT, SEAL.bought);
      this.showUnlocked(this.unlockOnce());
    });
  }
  on_click_buttonAdvUnlock() {
    GameStatistics.statisCommonEvent(EVENT, SEAL.byAd);
    this.keyAd.play();
  }
  /** The ad has given a key. The chain breaks at once, so that a player who leaves early loses nothing. */
  private useKey() {
    const left = this.unlockOnce();
    mgrAlert.alertSingleItem({ itemId: KEY, count: 1 }, false, () => this.showUnlocked(left));
  }

  /** Breaks one chain, and returns how many are left. With the last one, the player gets the card. */
  private unlockOnce(): number {
    const { rewardCardId, type } = this.stage;
    mgrCard.addCardUnsealCount(rewardCardId);
    const left = this.chainsLeft();
    if (left === 0) {
      mgrCard.getCardUnseal(rewardCardId);
      GameStatistics.statisCommonEvent(FREED, type);
    }
    if (this.isDisposed) return left;
    markResultSeen();
    this.layoutUnlock.node.visible = false;
    return left;
  }
  private showUnlocked(left: number) {
    if (this.isClosing) return;
    // A player who closes the screen too early would miss her card.
    this.buttonClose.node.visible = false;
    const cardIds = [this.stage.rewardCardId];
    const burst = this.addEffect(left === 0 ? BURST.card : BURST.chain);
    burst.align(this.spriteLock, this.cameraEffect);
    burst.play();
    tween<Sprite>(this.boxCard).repeat(2, shake()).start();
    tween(this.chains[left])
      .delay(SHAKEN)
      .to(1, PROP.ALPHA0)
      .call(() => {
        if (left > 0) this.buttonOk.node.visible = true;
        else whenInFront(this, () => mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds }, () => this.leave()));
      })
      .start();
  }

  private leave() {
    if (this.isClosing) return;
    GameStatistics.statisCommonEvent(EVENT, SEAL.left);
    this.close();
  }
  override on_click_buttonClose() {
    this.leave();
  }
  on_click_buttonOk() {
    this.close();
  }
  on_click_buttonGetCard() {
    this.close();
  }
}
