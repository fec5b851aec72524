import type { SuitId } from '../../contracts/rows';
import type { ResLoader } from '../../core/load/ResLoader';
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { placeRefusal } from '../../services/ads/placeRefusal';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { mgrSuit } from './mgrSuit';

/** The ad point that triples the reward. */
const TRIPLE = 'suit_award_db';

const NODES = {
  cc_suitImage: 'Image',
  cc_descLabel: 'Label',
  cc_awardCount: 'Label',
  cc_buttonGet: 'UIButton',
  cc_buttonAdvGet: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/** Celebrates a complete suit, and gives its diamonds. An ad triples them. */
export class PanelSuitAward extends withNodes(PanelBase<SuitId>, NODES) {
  private readonly ad = this.own(
    new AskedAd(TRIPLE, () => {
      this.close();
      return !!this.pay(true);
    }),
  );

  private get suit() {
    return db.get_suit_db(this.context);
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addImage(this.suit?.image);
  }

  override buildUi() {
    const { name = '', diamondCount = 0, image = '' } = this.suit ?? {};
    this.suitImage.skin = image;
    this.descLabel.text = `恭喜你集齐了套装${name}，获得以下奖励！`;
    this.awardCount.text = `${diamondCount}`;
    if (mgrAdv.getActive(TRIPLE)) this.offerTriple();
    else this.buttonAdvGet.node.visible = this.buttonClose.node.visible = false;
    registry.mgrAlert.celebrate();
  }
  private offerTriple() {
    mgrAdv.statisVideoShow(TRIPLE);
    placeRefusal(this.buttonGet, this.buttonAdvGet);
  }
  /**
   * While an ad is playing, the diamonds wait for it, even if the player leaves. If the ad fails, they can still be
   * taken.
   */
  private take() {
    this.closeWith(() => this.ad.isPlaying || this.pay());
  }
  private pay(isTripled = false) {
    return mgrSuit.getSuitAward(this.context, isTripled);
  }

  on_click_buttonGet() {
    this.take();
  }
  override on_click_buttonClose() {
    this.take();
  }
  on_click_buttonAdvGet() {
    this.ad.play(undefined, false);
  }
}
