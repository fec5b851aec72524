import type { PanelContexts } from '../../../../contracts/panels';
import { _G } from '../../../../core/_G';
import { bezierFromTo, numberTo, scaleTo, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { Mathf } from '../../../../core/tools/Mathf';
import { STAFFID_NAME_MAP } from '../../../../data/constants/collectIds';
import { EFFECT_DB_ID } from '../../../../data/constants/resourceIds';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { Sprite } from '../../../../platform';
import { GConfig } from '../../../../sdk/GConfig';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../../tables/items';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrSkating } from '../mgrSkating';

const { JHWS } = STAFFID_NAME_MAP;
const AD_POINT = 'skating_3rd_fan_fan';
const PRICE = 100;
/** Statistics events: what the player does here, with its values, and that she calls the staff. */
const DONE = 51003;
const ACT = { opened: 0, paid: 1, ad: 2, left: 3 };
const CALLED = 51002;
const MOST_SPARKS = 20;
const FLIGHT = 0.8;

const TRAIL = EFFECT_DB_ID['83_ui_loop_trailparticle_07'];
const RING = EFFECT_DB_ID['83_ui_once_ringflash_01'];
const BIG_RING = EFFECT_DB_ID['83_ui_once_ringflash_02'];

const NODES = {
  cc_barMask: 'UIBarMask',
  cc_labelProgress: 'Label',
  cc_nodeTarget: 'Sprite',
  cc_nodeFan: 'Sprite',
  cc_labelFanNum: 'Label',
  cc_buttonInject: 'UIButton',
  cc_buttonInjectAd: 'UIButton',
  cc_buttonSure: 'UIButton',
  cc_buttonCall: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/** The fans from a run turn into energy. When there is enough, the player can call the fan staff. */
export class PanelSkating3rdPhaseReward extends withNodes(
  PanelBase3D<PanelContexts['PanelSkating3rdPhaseReward']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly fanNum = this.context.fanNum ?? 0;
  private readonly needed = mgrSkating.neededEnergy;
  private isInjected = false;
  private isCalled = false;
  private readonly ad = this.own(new AskedAd(AD_POINT, () => !this.isInjected && this.injectEnergy(ACT.ad)));

  override buildUi() {
    this.createScene3DEffect();
    GameStatistics.statisCommonEvent(DONE, ACT.opened);
    Object.assign(this.labelFanNum, { font: GConfig.bmf_over, text: `${this.fanNum}`, ...scaleTo(0.7) });
    const energy = mgrSkating.getFanFanEnergy();
    this.labelProgress.text = `${energy}/${this.needed}`;
    this.barMask.progress = 1 - energy / this.needed;
    const { bFromPreview = false } = this.context;
    const canCall = bFromPreview && models.mItem.isOwned(JHWS);
    this.buttonInject.node.visible = this.nodeFan.visible = !bFromPreview;
    this.buttonInjectAd.node.visible = !bFromPreview && mgrAdv.offer(AD_POINT);
    this.buttonSure.node.visible = bFromPreview;
    this.buttonCall.node.visible = canCall;
    this.buttonClose.node.visible = canCall || !bFromPreview;
  }

  on_click_buttonInject() {
    if (mgrAlert.pay(CURRENCY.diamond, PRICE)) this.injectEnergy(ACT.paid);
  }
  on_click_buttonInjectAd() {
    this.ad.play();
  }
  private injectEnergy(act: number) {
    this.isInjected = true;
    GameStatistics.statisCommonEvent(DONE, act);
    const before = mgrSkating.getFanFanEnergy();
    mgrSkating.addFanFanEnergy(this.fanNum);
    // An ad may end after the player has left. What is due then comes from her next run.
    if (this.isDisposed) return;
    mgrSkating.fansDue = 0;
    this.showInjection(before, mgrSkating.getFanFanEnergy());
  }
  private showInjection(before: number, energy: number) {
    this.buttonInject.node.visible = this.buttonInjectAd.node.visible = false;
    this.barMask.progressTo(1 - energy / this.needed, null, 1);
    const sparks = Math.min(this.needed - before, MOST_SPARKS);
    for (let index = 0; index < sparks; index++) this.scheduleOnce(0.01 * index, () => this.flySpark(index));
    tween(this.labelFanNum)
      .then(numberTo(1, this.fanNum, 0, (value) => `*${Math.floor(value)}`))
      .call(() => {
        this.labelFanNum.text = '0';
        this.nodeFan.visible = false;
        if (energy < this.needed) this.buttonSure.node.visible = true;
        else this.scheduleOnce(0.3, this.offerCall);
      })
      .start();
    tween(this.labelProgress)
      .then(numberTo(1, before, energy, (value) => `${Math.floor(value)}/${this.needed}`))
      .start();
  }
  private offerCall() {
    this.addEffect(BIG_RING).play(this.node2Camera(this.nodeTarget));
    this.buttonCall.node.visible = true;
    this.buttonSure.node.visible = false;
  }
  /** A spark flies to the fan from the left or the right. */
  private flySpark(index: number) {
    const { x, y } = this.nodeTarget;
    const from = { x: x + 300 * Mathf.randomPlusOrMinus(), y: y + Mathf.random(-500, 500) };
    const spark = this.nodeTarget.parent!.addChild(new Sprite());
    Object.assign(spark, from, scaleTo(0.8));
    this.playEffectOn(TRAIL, spark);
    tween(spark)
      .then(bezierFromTo(FLIGHT, from, { x, y }))
      .call(() => {
        // The sparks arrive in the order in which they started.
        this.removeEffect(TRAIL);
        spark.destroy();
        if (index % 3 === 0) this.addEffect(RING).play(this.node2Camera(this.nodeTarget));
      })
      .start();
  }

  on_click_buttonCall() {
    GameStatistics.statisCommonEvent(CALLED);
    this.buttonCall.interactable = false;
    this.isCalled = true;
    registry.callStaff(JHWS, this);
  }
  on_click_buttonSure() {
    this.close();
  }
  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(DONE, ACT.left);
    this.close();
  }
  override dispose() {
    super.dispose();
    if (!this.context.bFromPreview) mgrSkating.fansDue = 0;
    // The other skating screens, which are below this one, also close.
    if (this.isCalled) _G.sendMsg('CALL_JHWS_SUCCESS');
  }
}
