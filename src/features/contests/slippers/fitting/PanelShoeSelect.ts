import { ITEM_REASON } from '../../../../contracts/ITEM_REASON';
import type { PanelContexts } from '../../../../contracts/panels';
import type { Done } from '../../../../contracts/shared';
import { OPTION, scaleTo, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { Mathf } from '../../../../core/tools/Mathf';
import { randomOne } from '../../../../core/tools/picks';
import { ANNIVERSARY_QUEST } from '../../../../data/constants/features';
import { SPINE_DB_ID } from '../../../../data/constants/resourceIds';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { showWaysToPay } from '../../../../services/ads/showWaysToPay';
import { vJumpOtherDragLeft } from '../../../../services/otherGames/vJumpOtherDragLeft';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { CURRENCY } from '../../../../tables/items';
import type { ShoePartId, ShoeSuitId, ShoeSuitRow } from '../../../../tables/shoes';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { fadeIn, fadeOut, growIn } from '../../../../ui/effects/entrances';
import { playImageScaleAndJump } from '../../../../ui/effects/flights';
import { FINGER_EFFECT } from '../../../../ui/effects/GuideFinger';
import { playBreathe, removeBreathe } from '../../../../ui/effects/loops';
import { getSelfGlobalPos } from '../../../../ui/helper/places';
import { stress } from '../../../../ui/widgets/inks';
import { SimpleRichText } from '../../../../ui/widgets/SimpleRichText';
import { mgrShoe } from '../mgrShoe';
import { playFigure } from './playFigure';
import { BARE_FOOT, ShoeAvatar } from './ShoeAvatar';
import { ShoeSuitPartItem } from './ShoeSuitPartItem';
import { STEP, type Step } from './steps';

const TRY_AD = 'try_shoe';
const TIP_AD = 'video_shoe_sur_tip';
const PRICE = 100;
/** Places in the online parameters. */
const SLOT = { dimFlag: 1, strip: 9 };

/** Statistics: what was chosen in a step, or that the player left in it; how a try was paid for, and how it ended. */
const STEP_EVENT: Readonly<Record<Step, number>> = {
  [STEP.princess]: 2612,
  [STEP.sole]: 2609,
  [STEP.vamp]: 2610,
  [STEP.decoration]: 2611,
};
const EVENT = { diamonds: 2613, ad: 2614, tried: 2622 };
const LEFT = 1;

/** The place of the figure: the middle of its shoe is below the middle of the screen. */
const FIGURE = { x: 100, y: -600 };
/** Where a part lands, measured from there. */
const LANDS = { x: -100, y: 650 };
/** The shoe makes room for the princess. */
const WITH_PRINCESS = { ...scaleTo(0.75), y: -400 };
/** The shoe on the card that shows which one was right. */
const HER_SHOE = { ...scaleTo(0.6), x: 230, y: -30 };
/** Sounds: the curtain falls, and a part lands on the shoe. */
const SOUND = { curtain: 'fx_curtain', lands: 'zlvsd_24' } as const;
const LANDING = { effect: '195', seconds: 2, scale: 1.4 } as const;
const FINGER = { scale: 0.72, offset: 20 };

/** What the player is asked in each step. Every second piece is highlighted. */
const WORDS: Readonly<Record<Step, readonly string[]>> = {
  [STEP.princess]: ['你想帮哪位', '公主', '试穿鞋子？'],
  [STEP.sole]: ['选出你心中的', '鞋底'],
  [STEP.vamp]: ['选出你心中的', '鞋面'],
  [STEP.decoration]: ['选出你心中的', '鞋面装饰'],
};

const NODES = {
  cc_anchorCenter: 'Sprite',
  cc_nodeCurtain: 'Sprite',
  cc_nodeVerdict: 'Sprite',
  cc_templetePartItem: 'Sprite',
  cc_nodeSelect: 'Sprite',
  cc_nodeLayout: 'Sprite',
  cc_layoutShoe: 'UIHVLayout',
  cc_nodeInfo: 'Sprite',
  cc_nodeTry: 'Sprite',
  cc_layoutBtns: 'UIHVLayout',
  cc_buttonTry: 'UIButton',
  cc_buttonCancel: 'UIButton',
  cc_buttonAdvTry: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
  cc_nodeFailTip: 'Sprite',
  cc_spriteOkHead: 'Sprite',
  cc_buttonFailConfirm: 'UIButton',
  cc_buttonClose: 'UIButton',
  cc_roleHead: 'Sprite',
  cc_spriteJumpOtherGameDrag: 'Sprite',
  cc_buttonTips: 'UIButton',
} as const;

/**
 * The player makes a shoe for a princess from a sole, a vamp and an ornament. For each she chooses among the favourites
 * of four princesses. Then the princess behind the curtain tries the shoe on. It fits if vamp and ornament are her own
 * favourites.
 */
export class PanelShoeSelect extends withNodes(PanelBase3D<PanelContexts['PanelShoeSelect']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** The princess whose part was chosen in each step. */
  private readonly selectResult: Partial<Record<Step, ShoeSuitId>> = {};
  private datas: Readonly<Record<Step, readonly ShoeSuitId[]>> = { 0: [], 1: [], 2: [], 3: [] };
  private curShoePartType: Step = STEP.princess;
  private shoePartItems: ShoeSuitPartItem[] = [];
  /** True while the chosen part flies, and after the last one. Only one can be chosen in each step. */
  private isPicking = false;

  private readonly avatar = new ShoeAvatar();
  private readonly info = new SimpleRichText('', { strokeColor: '#ffffff', align: 'center' });
  /** The resting places of the choices. */
  private selectY = 0;
  private layoutY = 0;
  /** Set when the try is paid for. `piece` is the piece that it has won, or -1. */
  private outcome: { readonly isSuccess: boolean; readonly piece: number } | null = null;

  /** The princess that `debugNextSuit` has shown last, by her index in the table. */
  private shownByDebug = -1;

  private readonly tryAd = this.own(new AskedAd(TRY_AD, () => !this.outcome && this.beginTry()));
  private readonly tipAd = this.own(new AskedAd(TIP_AD, () => this.actionSureItem()));

  private get princess() {
    return db.get_shoe_suit_db(this.context.selectShoeRoleIdx);
  }

  override buildUi() {
    this.createScene3DEffect();
    this.buttonTips.node.visible = false;
    this.anchorCenter.addChild(this.avatar).pos(FIGURE.x, FIGURE.y);
    this.nodeInfo.addChild(this.info).pos(225, 8);
    this.roleHead.visible = false;
    this.selectY = this.nodeSelect.y;
    this.layoutY = this.nodeLayout.y;
    this.nodeSelect.y += 400;
    for (const node of [this.nodeTry, this.nodeFailTip]) node.visible = false;
    this.enterSelectShoe();
    vJumpOtherDragLeft.addTo(this, { slot: SLOT.strip });
  }

  // The choices.

  private enterSelectShoe() {
    this.datas = mgrShoe.randomShoeSuits(this.context.selectShoeRoleIdx);
    this.shoePartItems = this.datas[STEP.princess].map(() => {
      const item = this.own(new ShoeSuitPartItem(this.templetePartItem, (picked) => this.onClickPartItem(picked)));
      this.layoutShoe.addChild(item.node);
      return item;
    });
    this.goToStep(STEP.princess);
    this.buttonTips.node.visible = db.cop.b_show_shoe_tip_btn !== 0 && mgrAdv.offer(TIP_AD);
    this.welcomePrincess();
  }
  private goToStep(step: Step) {
    this.curShoePartType = step;
    this.isPicking = false;
    for (const [index, item] of this.shoePartItems.entries()) item.setData(step, this.datas[step][index]!);
    this.info.text = stress(24, ...WORDS[step]);
  }

  /** The first step takes no tap, because the player has chosen the princess before she came here. */
  private welcomePrincess() {
    if (!this.princess) return;
    const { head, nailParts, skirtParts } = this.princess;
    this.isPicking = true;
    GameStatistics.statisCommonEvent(STEP_EVENT[STEP.princess]);
    this.roleHead.visible = true;
    this.roleHead.loadImage(head);
    this.loadShoeResAndflyItemTo([BARE_FOOT, ...nailParts, ...skirtParts], () => {
      this.goToStep(STEP.sole);
      tween(this.nodeSelect).delay(0.3).to(0.3, { y: this.selectY }, OPTION.SINE_OUT).start();
      mgrSound.playTalk('shoe_2');
    });
  }
  private onClickPartItem(item: ShoeSuitPartItem) {
    const row = db.get_shoe_suit_db(item.suitId);
    if (this.isPicking || !row) return;
    this.isPicking = true;
    for (const { node } of this.shoePartItems) removeBreathe(node);
    this.removeEffect(FINGER_EFFECT);
    const step = this.curShoePartType;
    this.selectResult[step] = item.suitId;
    GameStatistics.statisCommonEvent(STEP_EVENT[step]);
    this.addToShoe(step, row, item);
  }
  private addToShoe(step: Step, row: Readonly<ShoeSuitRow>, item: ShoeSuitPartItem) {
    const add = (parts: readonly ShoePartId[], icon: string, done: Done) =>
      this.loadShoeResAndflyItemTo(parts, done, item, icon);
    switch (step) {
      case STEP.sole:
        return add(row.soleParts, row.soleIcon, () => {
          this.avatar.setSole(row.soleParts);
          this.goToStep(STEP.vamp);
          this.offerTip();
        });
      case STEP.vamp:
        return add(row.vampParts, row.vampIcon, () => {
          this.avatar.setVamp(row.vampParts);
          this.goToStep(STEP.decoration);
        });
      case STEP.decoration:
        this.buttonTips.node.visible = false;
        return add(row.decorationParts, row.decorationIcon, () => {
          this.nodeLayout.visible = false;
          this.avatar.setDecoration(row.decorationParts);
          this.enterTryShoe();
        });
    }
  }

  /** Hides the list while a part loads and flies to the shoe. */
  private loadShoeResAndflyItemTo(parts: readonly ShoePartId[], done: Done, item?: ShoeSuitPartItem, icon?: string) {
    tween(this.nodeLayout, true)
      .delay(0.1)
      .to(0.3, { y: this.layoutY + 200 }, OPTION.SINE_OUT)
      .start();
    const finish = () => {
      if (this.isDisposed) return;
      done();
      tween(this.nodeLayout, true).delay(0.3).to(0.3, { y: this.layoutY }, OPTION.SINE_OUT).start();
    };
    const from = item && getSelfGlobalPos(item.node);
    const files = mgrShoe.openWaitRes(parts, () => {
      if (this.isDisposed) return;
      if (!from || !icon) return this.scheduleOnce(0.8, finish);
      const to = this.avatar.localToGlobal({ ...LANDS });
      playImageScaleAndJump(icon, from, to, null, () => {
        finish();
        if (this.isDisposed) return;
        mgrAlert.playParticleEffect(LANDING.effect, to, LANDING.seconds, undefined, LANDING.scale);
        mgrSound.playSound(SOUND.lands);
      });
    });
    this.own(files);
  }

  // The tip.

  private offerTip() {
    // The drawn number, from 1 to 100, must be below the ratio: even with a ratio of 100 there is one chance in a
    // hundred that no tip is offered.
    if (Mathf.random(100) >= db.cop.show_shoe_tip_ratio) return;
    mgrAlert.alertAdvDialog(
      this.tipAd,
      '是否获得鞋面提示，找到公主的水晶鞋？',
      '提示',
      () => this.askForTip(),
      '免费获得',
    );
  }
  private askForTip() {
    // While a part flies, the finger would point into a list that is about to change.
    if (!this.isDisposed && !this.isPicking) this.tipAd.play(undefined, false);
  }
  on_click_buttonTips() {
    this.askForTip();
  }
  /** Points a finger at the part that belongs to the princess. */
  private actionSureItem(): boolean {
    if (this.isDisposed || this.isPicking) return false;
    const hers = this.shoePartItems.find(({ suitId }) => suitId === this.context.selectShoeRoleIdx);
    const item = hers ?? randomOne(this.shoePartItems);
    if (!item) return false;
    for (const { node } of this.shoePartItems) removeBreathe(node);
    playBreathe(item.node);
    this.removeEffect(FINGER_EFFECT);
    this.playEffectOn(FINGER_EFFECT, item.node, FINGER.offset).setScale(FINGER.scale);
    return true;
  }

  // The price.

  private enterTryShoe() {
    fadeOut(this.nodeSelect);
    // A player who has won all characters pays nothing, because there is nothing left to win.
    if (mgrShoe.hasCharacter(this.context.type)) return this.beginTry();
    fadeIn(this.nodeTry);
    showWaysToPay(mgrAdv.offer(TRY_AD), {
      ad: this.buttonAdvTry,
      price: this.buttonTry,
      refuse: this.buttonCancel,
      row: this.layoutBtns.node,
      crowded: 0.8,
    });
    playBreathe(this.buttonAdvTry.node);
    if (db.cop.ad_flag_unclear[SLOT.dimFlag]) this.spriteAdFlag.alpha = 0.25;
  }
  on_click_buttonTry() {
    if (this.outcome) return;
    GameStatistics.statisCommonEvent(EVENT.diamonds);
    if (mgrAlert.pay(CURRENCY.diamond, PRICE, ITEM_REASON.shoeTried)) this.beginTry();
  }
  on_click_buttonAdvTry() {
    if (this.outcome) return;
    GameStatistics.statisCommonEvent(EVENT.ad);
    this.tryAd.play();
  }
  /** The try is paid for, so it counts now and its piece is booked: the player may leave before she sees it. */
  private beginTry() {
    mgrShoe.addPlayCount();
    models.mGoal.commit('SHOE');
    registry.mgrTwoAnniversary.tryEndQuest(...ANNIVERSARY_QUEST.slipper);
    const { type, selectShoeRoleIdx } = this.context;
    const isSuccess = [STEP.vamp, STEP.decoration].every((step) => this.selectResult[step] === selectShoeRoleIdx);
    this.outcome = { isSuccess, piece: isSuccess ? mgrShoe.randomAddPiece(type) : -1 };
    if (!this.isDisposed) this.enterTryShoeAnim();
    // The player has left while the ad was loading. She sees the result as soon as she is back.
    else this.openResult();
  }

  // The princess tries the shoe on.

  private enterTryShoeAnim() {
    this.buttonClose.node.visible = false;
    fadeOut(this.nodeTry);
    mgrSound.playSound(SOUND.curtain);
    playFigure(this.nodeCurtain, SPINE_DB_ID.ui_lianzi, 'l1', (curtain) => {
      // The curtain rises while the princess comes in behind it.
      curtain?.play('l2', false);
      this.scheduleOnce(0.3, () => this.comeIn());
    });
  }
  private comeIn() {
    const { avatar, princess, outcome } = this;
    const tryOn = () => {
      if (!princess || !outcome) return;
      avatar.setFoot(princess.nailParts, princess.skirtParts);
      const judge = () => !this.isDisposed && this.enterTryResult(outcome.isSuccess);
      if (outcome.isSuccess) avatar.playTrySucAnim(judge);
      else avatar.playTryFailAnim(judge);
    };
    tween(avatar).to(0.3, WITH_PRINCESS).call(tryOn).start();
  }

  private enterTryResult(isSuccess: boolean) {
    mgrSound.playTalk(isSuccess ? 'shoe_4' : 'shoe_5');
    playFigure(this.nodeVerdict, SPINE_DB_ID.ui_shuijinxie, isSuccess ? 'idle1' : 'idle2', (slipper) =>
      this.scheduleOnce(0.5, () => {
        slipper?.destroy();
        GameStatistics.statisCommonEvent(EVENT.tried, isSuccess ? 0 : 1);
        mgrVideoRecorder.stopRecordGameVideo();
        if (isSuccess) this.scheduleOnce(0.3, () => whenInFront(this, () => this.openResult()));
        else this.showHerShoe();
      }),
    );
  }
  private openResult() {
    if (!this.outcome) return;
    const { isSuccess, piece } = this.outcome;
    const context = { type: this.context.type, bSuccess: isSuccess, piece };
    // If the result fails to load, the player goes back to the hall. The piece is already booked.
    mgrAlert.openPanelLoading('PanelShoeSelectResult', context, () => this.close());
  }
  private showHerShoe() {
    const { princess } = this;
    if (!princess) return;
    const { soleParts, vampParts, decorationParts, head } = princess;
    const files = mgrShoe.openWaitRes([...soleParts, ...vampParts, ...decorationParts], () => {
      if (this.isDisposed) return;
      const shoe = Object.assign(this.nodeFailTip.addChild(new ShoeAvatar()), HER_SHOE);
      shoe.setShoeOf(princess);
      this.spriteOkHead.loadImage(head);
      growIn(this.nodeFailTip, { seconds: 0.4 });
    });
    this.own(files);
  }
  on_click_buttonFailConfirm() {
    this.openResult();
  }

  // Leaving.

  on_click_buttonCancel() {
    this.on_click_buttonClose();
  }
  override on_click_buttonClose() {
    const isChoosing = this.nodeLayout.visible;
    if (isChoosing) GameStatistics.statisCommonEvent(STEP_EVENT[this.curShoePartType], LEFT);
    this.close();
  }

  /** For developers: the figure wears everything that belongs to the next princess. */
  debugNextSuit() {
    const ids = Object.keys(db.get_shoe_suit_db_map());
    this.shownByDebug = (this.shownByDebug + 1) % ids.length;
    const row = db.get_shoe_suit_db(ids[this.shownByDebug]);
    if (!row) return;
    const { soleParts, vampParts, decorationParts, nailParts, skirtParts } = row;
    const parts = [...soleParts, ...vampParts, ...decorationParts, BARE_FOOT, ...nailParts, ...skirtParts];
    const files = mgrShoe.openWaitRes(parts, () => {
      if (this.isDisposed) return;
      this.avatar.setShoeOf(row);
      this.avatar.setFoot(nailParts, skirtParts);
    });
    this.own(files);
  }
}
