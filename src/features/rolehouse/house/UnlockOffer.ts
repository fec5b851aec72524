import type { Done } from '../../../contracts/shared';
import { mgrSound } from '../../../core/sound/mgrSound';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { type HouseOffer, isClosed, type MapHouse, type UnlockAd } from './houses';

const count = (event: HouseOffer['shown']) => {
  if (event) GameStatistics.statisCommonEvent(...event);
};

/** Asks a player who came straight into a closed house to watch the ad that opens it. */
export class UnlockOffer {
  private readonly ad: AskedAd<UnlockAd>;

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
    const watched = () => {
      mgrRoleHouse.addRoleHouseAdvCount(house.houseId);
      askAgain();
    };
    this.ad = new AskedAd(offer.ad, watched, askAgain);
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
      return mgrAlert.alertAdvDialog(this.ad, text, title, playAd, '立即观看', refused);
    }
    if (sound) mgrSound.playSound(sound);
    const fOnCancel = () => {
      count(refusedEvent);
      refused();
    };
    const context = { title, iconUrl, spineId, fOnYes: playAd, fOnCancel };
    mgrAlert.openPanelLoading('PanelRoleHouseUnlockTTB', context);
  }

  /** Without ads every house is open. It stays open afterwards, because the player may have left things in it. */
  private enter() {
    const { houseId } = this.house;
    if (mgrRoleHouse.getRoleHouseAdvCount(houseId) < 1) mgrRoleHouse.addRoleHouseAdvCount(houseId);
    this.opened();
  }

  dispose() {
    this.ad.dispose();
  }
}
