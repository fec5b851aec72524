import { db } from '../../../data/tables/db';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { playBreathe } from '../../../ui/effects/loops';
import { mgrDailyQuest } from './mgrDailyQuest';

const AD = 'quest_db';
/** Half the distance between the two buttons. */
const BUTTON_X = 105;

const NODES = {
  cc_awardCount: 'Label',
  cc_buttonGet: 'UIButton',
  cc_buttonAdvGet: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
  cc_buttonClose: 'UIButton',
} as const;

/**
 * Diamonds for all quests of the day, for a player who has every garment of the draw. Closing the panel also takes
 * them.
 */
export class PanelQuestGift extends withNodes(PanelBase<void>, NODES) {
  private readonly ad = this.own(
    new AskedAd(AD, () => {
      this.close();
      return mgrDailyQuest.getDailyAward(true);
    }),
  );

  override buildUi() {
    mgrAdv.setAdFlag(this.spriteAdFlag);
    this.awardCount.text = `${db.game_cnf.daily_quest_dianmond_count}钻石`;
    const get = this.buttonGet.node;
    const adGet = this.buttonAdvGet.node;
    if (mgrAdv.getActive(AD)) {
      mgrAdv.statisVideoShow(AD);
      const isStrict = db.cop.b_headline_strict_ad === 1;
      get.visible = isStrict;
      get.x -= isStrict ? BUTTON_X : 0;
      adGet.x += isStrict ? BUTTON_X : 0;
      playBreathe(adGet);
    } else {
      this.buttonClose.node.visible = adGet.visible = false;
      playBreathe(get);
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
    if (!this.isClosing) this.ad.play();
  }
}
