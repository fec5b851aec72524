import { db } from '../../../data/tables/db';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { placeRefusal } from '../../../services/ads/placeRefusal';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { playBreathe } from '../../../ui/effects/loops';
import { mgrDailyQuest } from './mgrDailyQuest';

const AD = 'quest_db';

const NODES = {
  cc_awardCount: 'Label',
  cc_buttonGet: 'UIButton',
  cc_buttonAdvGet: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/**
 * Diamonds for all quests of the day, for a player who has every garment of the draw. Closing the panel also takes
 * them.
 */
export class PanelQuestGift extends withNodes(PanelBase<void>, NODES) {
  override openAndCloseAnimEnabled = false;
  private readonly ad = this.own(
    new AskedAd(AD, () => {
      this.close();
      return mgrDailyQuest.getDailyAward(true);
    }),
  );

  override buildUi() {
    this.awardCount.text = `${db.game_cnf.daily_quest_dianmond_count}钻石`;
    const { buttonGet, buttonAdvGet, buttonClose } = this;
    if (mgrAdv.getActive(AD)) {
      mgrAdv.statisVideoShow(AD);
      placeRefusal(buttonGet, buttonAdvGet);
      playBreathe(buttonAdvGet.node);
    } else {
      buttonClose.node.visible = buttonAdvGet.node.visible = false;
      buttonGet.node.visible = true;
      playBreathe(buttonGet.node);
    }
  }

  on_click_buttonGet() {
    // If an ad is playing, it will give more. If it fails, the gift is still there.
    this.closeWith(() => this.ad.isPlaying || mgrDailyQuest.getDailyAward(false));
  }
  override on_click_buttonClose() {
    this.on_click_buttonGet();
  }
  on_click_buttonAdvGet() {
    this.ad.play();
  }
}
