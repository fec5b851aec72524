import type { MessageName } from '../../contracts/messages';
import type { PanelName } from '../../contracts/panels';
import type { CinemaId, QuestId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import type { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { registry } from '../../core/registry';
import { mgrSound } from '../../core/sound/mgrSound';
import { Timer } from '../../core/Timer';
import type { PointerInput } from '../../platform';
import { pointAt } from '../../services/pointAt';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { withNodes } from '../../ui/base/withNodes';
import { CINEMA_STATE, type CinemaContext, CinemaPlayer, type CinemaScreen } from './CinemaPlayer';
import { CinemaStage, isChange } from './CinemaStage';
import { CinemaTalk } from './CinemaTalk';
import type { Clip, ClipData } from './clips';
import { cinemaFile, ORDER_TALK_MENU, ResourceType, SKIP_TYPE_AUTO, SKIP_TYPE_NONE, type SkipType } from './constants';
import { mgrCinema } from './mgrCinema';
import { ResNode } from './ResNode';
import { firstStepOfRun, listSteps } from './steps';
import { vCinemaTalkMenu } from './vCinemaTalkMenu';

const PREFABS = [
  'res/prefab/vCinemaTalkActor.json',
  'res/prefab/vCinemaTalkBox.json',
  'res/prefab/vCinemaTalkMenu.json',
  'res/prefab/vCinemaTalkMenuItem.json',
  'res/prefab/vCinemaTalkDialog.json',
];

/** In this story a finger points at the skip button, until the player has finished the stage that follows. */
const SKIP_LESSON = { cinemaId: 'zt2_01', stageId: '31' };

/** The names of the states in the developers' line. */
const STATE_TEXTS: Readonly<Record<string, string>> = {
  [CINEMA_STATE.ST_LOAD_VIEW]: '加载UI',
  [CINEMA_STATE.ST_LOAD_DATA]: '加载数据',
  [CINEMA_STATE.ST_LOAD_POOL_OBJ]: '缓存资源',
  [CINEMA_STATE.ST_STEP]: '进行中',
  [CINEMA_STATE.ST_WAIT_CLICK]: '等待玩家点击',
  [CINEMA_STATE.ST_FINISH]: '剧情结束',
};
const DEVELOPER_SKIP_PLACE = { x: -100, y: -60 };

const NODES = {
  cc_mask: 'Sprite',
  /** The positions in a script are relative to this layer. */
  cc_nodeTalkRootForScript: 'Sprite',
  cc_nodeTalkRoot: 'Box',
  cc_nodeCache: 'Sprite',
  cc_nodeClickTip: 'Sprite',
  cc_nodeButtonNextHideByMenu: 'Sprite',
  cc_buttonNext: 'UIButton',
  cc_buttonSkip: 'UIButton',
  cc_buttonReload: 'UIButton',
  cc_buttonJump: 'UIButton',
  cc_buttonClose: 'UIButton',
  cc_labelState: 'Label',
} as const;

/** The story screen. It covers whatever is open, shows what `CinemaPlayer` plays, and closes when the story is over. */
export class vCinemaDialog extends withNodes(PanelBase3D<CinemaContext>, NODES) implements CinemaScreen {
  override panelLayer = PANEL_LAYER.TIP;
  override panelStyle = PANEL_STYLE.overlay;
  override btnsClickSound = { buttonNext: '' };

  // These are set once the panel is built.
  private player!: CinemaPlayer;
  private stage!: CinemaStage;
  private talk!: CinemaTalk;
  private menu!: vCinemaTalkMenu;

  constructor(context: CinemaContext) {
    // Skips and replacements change the context, but the opener may reuse its own.
    super({ ...context });
  }

  override addPreloadRes(loader: ResLoader) {
    const { cinemaId, cinemaData } = this.context;
    if (cinemaId && !cinemaData) loader.addJson(cinemaFile(cinemaId));
    loader.add(PREFABS);
  }
  protected override get canStand() {
    const { cinemaId, cinemaData } = this.context;
    return !cinemaId || !!cinemaData || mgrCinema.checkCinemaExists(cinemaId);
  }
  /** The opener continues in `fCloseCallback`, so it must be called even if the view is missing. */
  protected override onResourceLoadedFail() {
    super.onResourceLoadedFail();
    this.close();
  }

  override buildUi() {
    const { bHideMask, bDevtest = false, bIgnoreMenuCondition } = this.context;
    this.mask.visible = !bHideMask;
    for (const button of [this.buttonReload, this.buttonJump, this.buttonClose]) button.node.visible = bDevtest;
    this.labelState.visible = bDevtest;
    if (bDevtest) Object.assign(this.buttonSkip.node, DEVELOPER_SKIP_PLACE);
    this.buttonSkip.node.visible = false;
    this.showClickTip(false);

    this.stage = new CinemaStage(this.nodeTalkRootForScript, this);
    this.talk = this.own(new CinemaTalk(this.nodeTalkRoot, this.nodeTalkRootForScript));
    this.menu = this.own(new vCinemaTalkMenu({ fOnClick: (step) => this.player.choose(step), bIgnoreMenuCondition }));
    this.menu.setParent(this.nodeTalkRoot);
    this.menu.setZorder(ORDER_TALK_MENU);
    this.menu.hide();
    this.player = this.own(new CinemaPlayer(this, this.context));
    // Buttons hide their clicks, but not the lifting of the finger.
    this.on('mouseup', this, this.logPlace);
  }

  override update() {
    // The view is on the stage only once it has been built.
    this.player.update(Timer.deltaTime);
    this.nodeButtonNextHideByMenu.visible = !this.isAsking;
    if (this.context.bDevtest) this.showState();
  }

  /** Plays another story in this screen. @public For a story that continues in another one. */
  overrideCinema(cinemaId: CinemaId, beginStep?: number, questId?: QuestId) {
    Object.assign(this.context, { cinemaId, beginStep, questId, autoSkipToStep: undefined, cinemaData: undefined });
    this.player.restart();
  }

  /** Takes each figure and effect from its pool, and returns it when it has loaded. */
  cacheResources(clips: readonly Clip[]) {
    const kinds = new Map<string, number>();
    for (const { cmd, clipData } of clips) {
      if (cmd === 'loadActor') kinds.set(clipData.spineId, ResourceType.spine);
      if (cmd === 'loadRes') kinds.set(clipData.resId1, clipData.resType);
    }
    for (const [id, kind] of kinds) {
      const node = this.nodeCache.addChild(new ResNode());
      node.setRes(kind, id);
      node.waitResourceLoaded(() => node.destroy());
    }
  }
  get isCaching() {
    return this.nodeCache.children.length > 0;
  }
  get isBusy() {
    return this.stage.isSpinePlaying;
  }
  get isAsking() {
    return this.menu.isOffering;
  }

  onStepBegin(canSkip: boolean) {
    const { cinemaId, bHideSkip, fOnStep } = this.context;
    fOnStep?.(this.player.step);
    const { node } = this.buttonSkip;
    node.visible = canSkip && !bHideSkip;
    if (!node.visible || cinemaId !== SKIP_LESSON.cinemaId) return;
    if (registry.mgrRoleHouseStage.isStageFinished(SKIP_LESSON.stageId)) return;
    pointAt(this, node, node.width / 2 - node.pivotX);
  }

  startClip(clip: Clip, skipType: SkipType): number {
    const { stage } = this;
    if (isChange(clip)) return stage.startChange(clip);
    switch (clip.cmd) {
      case 'talk':
        return this.talk.start(clip.clipData);
      case 'colorRes':
        return stage.has(clip.clipData.nodeId) ? Math.max(0, clip.clipData.duration) : 0;
      case 'endTalk':
        this.talk.hide();
        break;
      case 'menuJump':
        this.showMenu(clip.clipData);
        break;
      case 'sendMsg':
        // A script may send any message, with any data.
        _G.sendMsg(clip.clipData.cmd as MessageName, clip.clipData.cmdData as never);
        break;
      case 'playSound':
        if (skipType !== SKIP_TYPE_AUTO) mgrSound.playSound(clip.clipData.soundId);
        break;
      case 'loadRes':
        stage.load(clip.clipData);
        break;
      case 'unloadRes':
        stage.unload(clip.clipData.nodeId);
        break;
      case 'orderRes':
        stage.setOrder(clip.clipData);
        break;
      case 'playSpineOnce':
      case 'playSpineLoop':
        if (skipType === SKIP_TYPE_NONE) stage.playSpineOnce(clip.clipData);
        break;
      case 'playParticleOnce':
        if (skipType === SKIP_TYPE_NONE) stage.playParticleOnce(clip.clipData);
        break;
      default:
        Logger.warn('vCinemaDialog.startClip startClipHandler not found!', clip.cmd);
    }
    return 0;
  }

  finishClip(clip: Clip) {
    if (isChange(clip)) return this.stage.finishChange(clip);
    switch (clip.cmd) {
      case 'talk':
        return this.talk.finish(clip.clipData);
      case 'playSpineOnce':
        return this.stage.removeSpines();
      case 'playParticleOnce':
        return this.stage.removeParticles();
    }
  }

  private showMenu({ texts, jumpSteps, objectiveLogicExpressionArrays }: ClipData<'menuJump'>) {
    this.menu.show();
    this.menu.fillMenu(texts, jumpSteps, objectiveLogicExpressionArrays);
  }
  hideMenu() {
    this.menu.hide();
  }

  showClickTip(isShown: boolean) {
    this.nodeClickTip.visible = isShown;
    // The typing may be a frame behind the step; on a slow device that is several characters.
    if (isShown) this.talk.finishTyping();
  }
  /** The story is above other panels, so it would cover the view and catch its taps. */
  makeWayFor(viewName: PanelName | null) {
    this.enable = !viewName || !mgrPanel.findViewByName(viewName);
  }
  clearStage() {
    this.stage.unload();
    this.talk.hide();
  }
  finish() {
    if (this.isClosing) return;
    const { cinemaId, questId } = this.context;
    _G.sendMsg('MSG_CINEMA_FINISH', { cinemaId, questId });
    this.close();
  }

  on_click_buttonNext() {
    this.player.tap();
  }
  on_click_buttonSkip() {
    this.player.skip();
  }

  // The rest is for people who write scripts.

  private logPlace({ stageX, stageY }: PointerInput) {
    const { x, y } = this.nodeTalkRootForScript.globalToLocal({ x: stageX, y: stageY });
    Logger.log('坐标:', Math.floor(x), Math.floor(y));
  }
  private showState() {
    const { step, nextStep, state } = this.player;
    this.labelState.text = `${this.context.cinemaId} step[${step}->${nextStep}] ${STATE_TEXTS[state] ?? ''}`;
  }
  /** Reads the script again, and skips to the current step. */
  on_click_buttonReload() {
    const { cinemaId, bIgnoreMenuCondition } = this.context;
    const { cinemaData, step } = this.player;
    const beginStep = firstStepOfRun(cinemaData, step);
    this.close();
    const context = { cinemaId, bReload: true, bDevtest: true, beginStep, autoSkipToStep: step, bIgnoreMenuCondition };
    mgrPanel.openPanel('vCinemaDialog', context, true);
  }
  on_click_buttonJump() {
    const steps = listSteps(this.player.cinemaData);
    registry.DebugList?.openList(steps.map(String), (index) => this.player.choose(steps[index]));
  }

  override dispose() {
    this.context.fCloseCallback?.();
    super.dispose();
  }
}
