import { isPair, partnerResult, type Result } from '../../../avatar/partners/acts';
import type { PanelContexts } from '../../../contracts/panels';
import type { EffectId, ItemId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import type { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { mgrSound } from '../../../core/sound/mgrSound';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { showWaysToPay } from '../../../services/ads/showWaysToPay';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { CURRENCY } from '../../../tables/items';
import type { CpTestNpcRow, CpTestRow } from '../../../tables/partners';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { fadeOut, playScaleOnce } from '../../../ui/effects/entrances';
import { playRotCycle, playUpDown } from '../../../ui/effects/loops';
import { middleOf } from '../../../ui/helper/places';
import { mgrCp, TEST_MODE } from './mgrCp';
import { PartnerShow } from './PartnerShow';
import { calcNpc, calcNpcFixed, calcResult, calcResultNpc, pairAct, partnerAct } from './results';
import { fillButton, POP, STORED, SymbolPicks } from './SymbolPicks';
import { SAVED } from './saved';

const AD_POINT = 'cp_test_show';
const PRICE = 100;
/** The character whose chips the first three tests give. */
const FAIRY = ROLEIDX_NAME_MAP.PWJ;
const STAGE = 13005;
/**
 * Statistics events. `pairPick` is the number before the picks of a couple test; `bought` and `boughtPair` are 1 if the
 * player had enough diamonds.
 */
const EVENT = { pick: 2302, pairPick: 2542, act: 2303, start: 2304, bought: 2557, boughtPair: 2558 };
const CAT_SLOT = 5;

/** Seconds until the nodes slide in. */
const INTRO_DELAY = 1;

const EFFECT = { appears: '160', barBursts: '172', bar: '173' } satisfies Record<string, EffectId>;
const BAR_EFFECT_Y = 30;
const BAR_X = { away: 450, home: 220 };
const TOP_LEFT_X = -120;
/**
 * How many seconds the scene plays. Until then nobody can leave. The recording ends a little earlier. The light at the
 * start is brightest when the player's character leaves and the two friends come.
 */
const SHOW = { covered: 0.3, seconds: 8, recorded: 6 };

const TEXT = {
  pick: '选择角色相关元素，看看谁是你的最佳拍档！',
  ready: '选好了，这就召唤拍档来互动吧！',
  nobody: '这组图案还没有找到拍档，换一组试试吧！',
};

const NODES = {
  cc_topLeftNode: 'Sprite',
  cc_nodeBar: 'Sprite',
  cc_barMask: 'UIBarMask',
  cc_nodeSelectBox: 'Sprite',
  cc_labelTips: 'Label',
  ...numbered('cc_nodeItem', [0, 1, 2], 'Sprite'),
  cc_nodeAnimations: 'Sprite',
  cc_nodeSelected: 'Sprite',
  cc_nodeBtns: 'Sprite',
  cc_buttonCost: 'UIButton',
  cc_buttonCancel: 'UIButton',
  cc_buttonOk: 'UIButton',
  cc_buttonGuide: 'UIButton',
  cc_labelDebugInputNpcId: 'TextInput',
  cc_labelDebugInputAnimIdx: 'TextInput',
  cc_buttonDebugCp: 'UIButton',
} as const;

/**
 * The partner test: the player picks three symbols, one from each row. Then a partner comes who plays a scene with her
 * character, or a couple who play one together.
 */
export class PanelCpTest extends withNodes(PanelBase3D<PanelContexts['PanelCpTest'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private partnerShow!: PartnerShow;
  private readonly ad = this.own(new AskedAd(AD_POINT, () => !this.isSettled && this.enterResult()));

  private picks!: SymbolPicks;
  private selectedAnimIdx = 0;
  /** The characters who can come for the chosen symbols. */
  private cpTestResult: CpTestRow | undefined;
  private cpTestResultNpc: CpTestNpcRow | undefined;
  /** The character who comes. This is decided when a button is first pressed, even if its ad fails. */
  private result: Result | null = null;

  private isSettled = false;
  /** A chip that the test has given, but the player has not seen. */
  private chip: ItemId | null = null;
  private isLeaving = false;
  /** Whether the screen with the symbols has gone, to make room for the show. */
  private bShowSuc = false;
  /** Lost if the player did not wait for them. They then load again when she next asks for the show. */
  private actFiles: 'loading' | 'ready' | 'lost' = 'loading';
  private bShowed = false;
  /** Whether the show is playing. It stops while the page is hidden, so a timer cannot tell when it ends. */
  private isPlaying = false;

  private get isPartnerMode() {
    return this.context?.index === TEST_MODE.partner;
  }

  override addPreloadRes(loader: ResLoader) {
    PartnerShow.addPreloadRes(loader);
    loader.addParticleId(STORED, ...Object.values(EFFECT));
  }

  override buildUi() {
    this.partnerShow = this.own(new PartnerShow(this));
    this.playEffectOn(EFFECT.bar, this.nodeBar, 0, BAR_EFFECT_Y);
    this.labelTips.text = TEXT.pick;
    this.picks = new SymbolPicks(this, {
      onPick: (id, turn) => this.onPick(id, turn),
      onComplete: (ids) => this.onPicksComplete(ids),
    });
    for (const { id, iconUrl } of Object.values(db.get_cp_animations_map())) {
      fillButton(this.nodeAnimations.getChildByName(`cc_buttonAnim${id}`), iconUrl, () => this.clickAnim(id));
    }
    if (!this.resumeShow()) this.slideIn();
    this.registerMsg({ SYS_KEY_DOWN: (key) => this.partnerShow.onKeyDown(key) });
    mgrVideoRecorder.startRecordGameVideo();
    this.own(GameStatistics.stay(STAGE));
  }
  override regGuide() {
    mgrGuide.registerGuideNode('PanelCpTest.buttonGuide', this.buttonGuide.node);
    if (!this.isSettled && !mgrGuide.dispatchGuide('ENTER_CP_TEST')) mgrSound.playTalk('zlv_92');
  }

  // The symbols.

  private slideIn() {
    const { topLeftNode, nodeBar, nodeSelectBox, labelTips } = this;
    topLeftNode.x = TOP_LEFT_X;
    nodeBar.x = BAR_X.away;
    nodeSelectBox.scaleY = 0;
    labelTips.alpha = 0;
    tween(topLeftNode).delay(INTRO_DELAY).to(0.3, { x: 0 }, OPTION.BACK_OUT).start();
    tween(nodeBar).delay(INTRO_DELAY).to(0.3, { x: BAR_X.home }, OPTION.BACK_OUT).start();
    tween(nodeSelectBox)
      .delay(INTRO_DELAY)
      .to(0.3, { scaleY: 1 }, OPTION.BACK_OUT)
      .call(() => {
        tween(labelTips).to(0.3, PROP.ALPHA1).start();
        this.picks.refresh();
      })
      .start();
  }
  private onPick(id: number, turn: number) {
    if (!this.isPartnerMode && this.context) GameStatistics.statisCommonEvent(EVENT.pairPick + turn);
    GameStatistics.statisCommonEvent(EVENT.pick, id);
    mgrGuide.sendMsgKey('CP_CLICK_ITEM');
    this.partnerShow.enjoyPick();
  }
  private onPicksComplete(ids: readonly number[]) {
    if (this.isPartnerMode) this.cpTestResult = calcNpc(ids);
    else this.cpTestResultNpc = calcNpcFixed(ids);
    this.offerStart();
  }
  private clickAnim(index: number) {
    if (index === this.selectedAnimIdx) return;
    this.selectedAnimIdx = index;
    this.nodeAnimations.getChildByName(`cc_buttonAnim${index}`)?.addChild(this.nodeSelected);
  }

  // Starting the show.

  private offerStart() {
    mgrGuide.sendMsgKey('CP_SHOW_ANIM_BTN');
    const { labelTips, nodeBtns, buttonCost, buttonCancel, buttonOk, nodeBar } = this;
    tween(labelTips)
      .to(0.3, PROP.ALPHA0)
      .call(() => {
        labelTips.text = TEXT.ready;
      })
      .to(0.3, PROP.ALPHA1)
      .start();

    const isCrowded = showWaysToPay(mgrAdv.offer(AD_POINT), {
      ad: buttonOk,
      price: buttonCost,
      refuse: buttonCancel,
      row: nodeBtns,
      crowded: 0.74,
    });
    const shown = [buttonCost, buttonCancel, buttonOk].filter(({ node }) => node.visible);
    for (const [place, { node }] of shown.entries()) {
      node.x = (place - (shown.length - 1) / 2) * (isCrowded ? 220 : 240);
      playScaleOnce(node, 0, POP.seconds);
    }
    if (buttonOk.node.visible) this.wobble(POP.seconds);

    clearTween(nodeBar);
    playUpDown(nodeBar, 5, 5, 0.3);
  }
  private wobble(delay = 0) {
    const { node } = this.buttonOk;
    tween(node)
      .delay(delay)
      .call(() => playRotCycle(node))
      .start();
  }

  on_click_buttonOk() {
    if (this.isSettled || !this.draw()) return;
    this.reportStart();
    clearTween(this.buttonOk.node);
    Object.assign(this.buttonOk.node, PROP.SCALE_ALPHA1, { rotation: 0 });
    this.wobble();
    // If no ad is needed, the button disappears at once.
    this.ad.play();
  }
  on_click_buttonCost() {
    if (this.isSettled) return;
    const event = this.cpTestResult ? EVENT.bought : EVENT.boughtPair;
    if (!models.mItem.enoughItem(CURRENCY.diamond, PRICE)) {
      GameStatistics.statisCommonEvent(event, 0);
      return mgrAlert.alertNotEnough(CURRENCY.diamond);
    }
    // If nobody comes for these symbols, the player does not pay.
    if (!this.draw() || !mgrAlert.pay(CURRENCY.diamond, PRICE)) return;
    this.reportStart();
    GameStatistics.statisCommonEvent(event, 1);
    this.enterResult();
  }
  private reportStart() {
    GameStatistics.statisCommonEvent(EVENT.act, this.selectedAnimIdx);
    GameStatistics.statisCommonEvent(EVENT.start);
    mgrGuide.sendMsgKey('CP_CLICK_ANIM');
  }
  /** Decides who comes, once. Returns false if nobody comes for these symbols. */
  private draw(): boolean {
    this.partnerShow.enjoyDraw();
    if (this.result && this.actFiles === 'lost') this.startLoad(this.result);
    if (this.result) return true;
    const { cpTestResult, cpTestResultNpc } = this;
    let result: Result | null = null;
    if (cpTestResult) result = calcResult(cpTestResult, mgrGame.contractIndex);
    else if (cpTestResultNpc) result = calcResultNpc(cpTestResultNpc);
    if (result) this.startLoad(result);
    else mgrAlert.alertText(TEXT.nobody);
    return result !== null;
  }
  private startLoad(result: Result) {
    Logger.log('partner test', result);
    this.result = result;
    this.actFiles = 'loading';
    const files = this.partnerShow.load(result, (hasWaited) => {
      this.actFiles = hasWaited ? 'ready' : 'lost';
      this.tryShow();
    });
    this.own(files);
  }

  // The show.

  /** The test is paid for. It counts and gives its chip at once, even if the player left before the ad was over. */
  private enterResult() {
    const { result } = this;
    if (this.isSettled || !result) return;
    this.isSettled = true;
    mgrCp.addTestCount();
    models.mGoal.commit('CP_TEST');
    if (isPair(result)) mgrCp.unlockCp(result.npcId);
    else mgrCp.unlockNpc(result.npcId);
    FileRecord.setData(SAVED.cp_show_due, { id: result.npcId, isPair: isPair(result) });
    // The player may not need a chip of the fairy any more.
    this.chip = registry.mgrCollect.giveChipOfRole(FAIRY)?.at(-1)?.itemId ?? null;
    if (this.isDisposed) this.leave();
    else this.moveToShow();
  }
  /**
   * Shows the result of an earlier test that the player paid for but did not see: she may have left too early, or
   * closed the page.
   */
  private resumeShow(): boolean {
    const due = FileRecord.getData(SAVED.cp_show_due);
    const result = due && (due.isPair ? pairAct(due.id) : partnerAct(due.id));
    if (!result) return false;
    this.isSettled = true;
    mgrAlert.alertText('上次召唤的拍档来啦~');
    this.startLoad(result);
    this.moveToShow();
    return true;
  }
  private moveToShow() {
    const { buttonOk, buttonCost, buttonCancel, nodeSelectBox, nodeBar } = this;
    buttonOk.interactable = buttonCost.interactable = false;
    for (const node of [nodeSelectBox, buttonOk.node, buttonCost.node, buttonCancel.node]) fadeOut(node);
    tween(nodeBar, true)
      .to(0.5, { x: 0, y: -50 }, OPTION.SINE_IN_OUT)
      .call(() => mgrAlert.playParticleEffect(EFFECT.barBursts, middleOf(nodeBar)))
      .delay(0.3)
      .call(() => {
        nodeBar.visible = false;
        this.getEffect(EFFECT.bar).hide();
      })
      .delay(0.7)
      .call(() => {
        this.bShowSuc = true;
        this.tryShow();
      })
      .start();
  }
  /** Starts when the screen with the symbols has gone and all files are loaded. */
  private tryShow() {
    if (!this.bShowSuc || this.actFiles === 'loading' || this.bShowed || !this.result) return;
    if (this.isLeaving || this.isDisposed) return;
    if (this.actFiles === 'lost') return this.leave();
    this.bShowed = true;
    this.isPlaying = true;
    mgrAlert.playParticleEffect(EFFECT.appears, _G.center);
    this.scheduleOnce(SHOW.covered, () => this.startShow(this.result!));
  }
  private startShow(result: Result) {
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
    this.partnerShow.hidePicking();
    this.partnerShow.play(result);
    this.scheduleOnce(SHOW.recorded, () => mgrVideoRecorder.stopRecordGameVideo());
    this.scheduleOnce(SHOW.seconds, () => {
      // An ad from an earlier visit may have called somebody else meanwhile.
      if (FileRecord.getData(SAVED.cp_show_due)?.id === this.result?.npcId) FileRecord.setData(SAVED.cp_show_due, null);
      whenInFront(this, () => this.endShow());
    });
  }
  private endShow() {
    this.isPlaying = false;
    const goOn = () => this.scheduleOnce(0.1, () => this.leave());
    mgrAlert.openPanelLoading('PanelCpOver', {
      resultData: this.result!,
      closeCallback: goOn,
      shareSucCallback: goOn,
    });
  }
  /** Closes the panel after the player has seen her chip. */
  private leave() {
    this.isLeaving = true;
    const itemId = this.chip;
    this.chip = null;
    if (!itemId) return this.close();
    mgrAlert.alertSingleItem({ itemId, count: 1 }, false, () => {
      if (!this.isDisposed && registry.mgrCollect.getCollectRoleIdx() === FAIRY) this.context?.fOnClose?.();
      this.close();
    });
  }

  override on_click_buttonClose() {
    if (this.isPlaying) return mgrAlert.alertText('请稍候');
    mgrVideoRecorder.stopRecordGameVideo();
    this.leave();
  }
  on_click_buttonCancel() {
    this.on_click_buttonClose();
  }
  on_click_buttonDebugCp() {
    const row = db.get_cp_npc_map()[Number.parseInt(this.labelDebugInputNpcId.text, 10)];
    if (row) this.playAct(partnerResult(row, Number.parseInt(this.labelDebugInputAnimIdx.text, 10) || 0));
  }
  /** For developers: plays a scene without picking symbols. */
  playAct(result: Result) {
    if (this.isSettled) return;
    this.startLoad(result);
    this.enterResult();
  }
}
