import type { AdOfQuestion } from '../../../contracts/panels';
import type { Done } from '../../../contracts/shared';
import { MsgHandler } from '../../../core/MsgHandler';
import { mgrSound } from '../../../core/sound/mgrSound';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { type HouseOffer, isClosed, type MapHouse, type UnlockAd } from './houses';

type Question = Parameters<AdOfQuestion['closeWhenPaid']>[0];

const count = (event: HouseOffer['shown']) => {
  if (event) GameStatistics.statisCommonEvent(...event);
};

/** Asks a player who came straight into a closed house to watch the ad that opens it. */
export class UnlockOffer implements AdOfQuestion {
  private readonly ad: AskedAd<UnlockAd>;
  private question: Question | null = null;
  private hasEntered = false;
  private readonly messages = new MsgHandler();

  /** `opened` runs when the house is open, `refused` when the player prefers to leave. */
  constructor(
    private readonly house: MapHouse,
    private readonly offer: HouseOffer,
    private readonly opened: Done,
    private readonly refused: Done,
  ) {
    const askAgain = () => {
      if (!this.ad.isOver) this.tryShowAdvUnlock();
    };
    this.ad = new AskedAd(offer.ad, () => mgrRoleHouse.addRoleHouseAdvCount(house.houseId), askAgain);
    // The player may have asked for the ad on an earlier visit.
    this.messages.registerMsg({ ADV_SHOW_SUC: ({ advName }) => advName === offer.ad && this.enter() });
  }

  get isThere() {
    return this.ad.isThere;
  }
  closeWhenPaid(question: Question) {
    // The ad may have paid while the question was loading.
    if (this.hasEntered) question.close(true);
    else this.question = question;
  }

  tryShowAdvUnlock() {
    const { house, refused } = this;
    const { ad, title, iconUrl, spineId, sound, shown, accepted, refused: refusedEvent } = this.offer;
    if (!isClosed(house)) return this.enter();
    mgrAdv.statisVideoShow(ad);
    count(shown);
    const playAd = () => {
      count(accepted);
      this.ad.play({ houseId: house.houseId });
    };
    if (!spineId) {
      const watched = mgrRoleHouse.getRoleHouseAdvCount(house.houseId);
      const text = `需要观看1次视频解锁${house.name}，已观看次数：${watched}/1`;
      return mgrAlert.alertAdvDialog(this, text, title, playAd, '立即观看', refused);
    }
    if (sound) mgrSound.playSound(sound);
    const fOnCancel = () => {
      count(refusedEvent);
      refused();
    };
    const context = { ad: this, title, iconUrl, spineId, fOnYes: playAd, fOnCancel };
    mgrAlert.openPanelLoading('PanelRoleHouseUnlockTTB', context);
  }

  /** Without ads every house is open. It stays open afterwards, because the player may have left things in it. */
  private enter() {
    const { houseId } = this.house;
    if (this.hasEntered) return;
    this.hasEntered = true;
    this.messages.stopProcMsg();
    this.question?.close(true);
    if (mgrRoleHouse.getRoleHouseAdvCount(houseId) < 1) mgrRoleHouse.addRoleHouseAdvCount(houseId);
    this.opened();
  }

  dispose() {
    this.messages.stopProcMsg();
    this.ad.dispose();
  }
}
