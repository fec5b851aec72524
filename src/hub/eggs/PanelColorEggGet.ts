import type { QuestId } from '../../contracts/rows';
import { tween } from '../../core/motion/tween';
import { formatSimpleTime } from '../../core/tools/dates';
import { COLOR_EGGS_QUEST } from '../../data/constants/features';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { playBreathe } from '../../ui/effects/loops';
import { mgrColorEggs } from './mgrColorEggs';

const AD_POINT = 'get_shoe_color_egg';
/** Statistics event of the first egg of the glass slipper; the others follow it. Its values tell how an egg was got. */
const EVENT = 2606;
const GOT = { byAd: 1, free: 2 } as const;
/** Half the distance between the button that refuses and the one that plays the ad. */
const BUTTON_X = 110;
const RAYS_TURN = 6;

const NODES = {
  cc_mask: 'Sprite',
  cc_bg: 'Sprite',
  cc_buttonClose: 'UIButton',
  cc_spriteLight: 'Sprite',
  cc_labelTime: 'Label',
  cc_buttonCancel: 'UIButton',
  cc_buttonAdvGet: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
  cc_buttonGet: 'UIButton',
} as const;

/** A colour egg that can be collected, at once or with an ad while it ripens. */
export class PanelColorEggGet extends withNodes(PanelBase<QuestId>, NODES) {
  override resourceName = 'res/ui/PanelColorEggGet.json';
  override openAndCloseAnimEnabled = true;

  private readonly ad = new AskedAd(AD_POINT, () => this.collect(GOT.byAd));

  override buildUi() {
    mgrAdv.setAdFlag(this.spriteAdFlag);
    if (!mgrAdv.checkActive(AD_POINT)) {
      this.close(true);
      return;
    }
    mgrAdv.statisVideoShow(AD_POINT);
    tween(this.spriteLight).by(RAYS_TURN, { rotation: 360 }).repeatForever().start();
    playBreathe(this.buttonAdvGet.node);
    this.schedule(1, this.updateTime);
    this.updateTime();
  }
  private updateTime() {
    const seconds = mgrColorEggs.getLeftTime(this.context);
    const isRipe = seconds <= 0;
    const isStrict = db.cop.b_headline_strict_ad === 1 && !isRipe;
    this.labelTime.visible = this.buttonAdvGet.node.visible = !isRipe;
    this.buttonGet.node.visible = isRipe;
    this.buttonCancel.node.visible = isStrict;
    this.buttonClose.node.visible = !isStrict;
    this.labelTime.text = `${formatSimpleTime(seconds)}后领取`;
    this.buttonCancel.node.x = -BUTTON_X;
    this.buttonAdvGet.node.x = isStrict ? BUTTON_X : 0;
    if (!isRipe) return;
    playBreathe(this.buttonGet.node);
    this.unschedule(this.updateTime);
  }

  private collect(how: (typeof GOT)[keyof typeof GOT]) {
    this.close();
    GameStatistics.statisCommonEvent(EVENT + Number(this.context) - Number(COLOR_EGGS_QUEST.HUAI_BIAO), how);
    mgrColorEggs.commit(this.context, how === GOT.byAd);
  }
  on_click_buttonGet() {
    if (!this.isClosing) this.collect(GOT.free);
  }
  on_click_buttonAdvGet() {
    if (!this.isClosing) this.ad.play();
  }
  on_click_buttonClose() {
    this.close();
  }
  on_click_buttonCancel() {
    this.close();
  }

  override dispose() {
    this.ad.dispose();
    super.dispose();
  }
}
