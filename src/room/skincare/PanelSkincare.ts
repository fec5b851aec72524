import type { Messages } from '../../contracts/messages';
import type { EffectId, ItemId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { mgrSound } from '../../core/sound/mgrSound';
import { byOrderIn } from '../../core/tools/lists';
import { mItem } from '../../data/models/mItem';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { DbExt } from '../../data/tables/DbExt';
import { db } from '../../data/tables/db';
import { iconOf } from '../../data/tables/items';
import { showAfterwards, whenInFront } from '../../hub/game/afterGame';
import { mgrGame } from '../../hub/game/mgrGame';
import { mgrAlert } from '../../hub/mgrAlert';
import { leaveToCollected, showKeysOrLeave } from '../../hub/wayBack/fromCompanionGames';
import { type PointerInput, stage, type XY } from '../../platform';
import { fieldOfViewFor } from '../../render/camera/fieldOfViewFor';
import type { OperateBase } from '../../render/paint/OperateBase';
import { mgrVideoRecorder } from '../../services/share/mgrVideoRecorder';
import { ITEM_TYPE, WEAR_KIND } from '../../tables/items';
import { getSelfGlobalPos } from '../../ui/helper/places';
import { isTouched } from '../../ui/helper/taps';
import { RoomBath } from '../scenes/RoomBath';
import { ButterflyEgg } from './ButterflyEgg';
import { mgrSkincare } from './mgrSkincare';
import { SkincareDoll } from './SkincareDoll';
import { SkincareItem } from './SkincareItem';
import { SkincareView, SLIDE } from './SkincareView';
import {
  FULL_PLAY,
  OPT_TYPE,
  type OperationType,
  type OptType,
  PLAY_STAGE,
  STEP_OUTCOME,
  STEPS,
  TUTORIAL_PLAY,
} from './steps';

/** The shower's water, and the sparkles after a step and at the end. */
const EFFECTS: readonly EffectId[] = ['101', '104', '105'];
/**
 * The doll's face fills the width of a phone. Strokes and hints count in pixels, so it has the same size on every
 * screen.
 */
const FIELD_OF_VIEW = 11.5;
const TOOLS_PER_STEP = 3;
/** A touch within this many pixels counts as a touch on the tool. */
const TOOL_REACH = 100;
/** Seconds until a step's hint is announced, and seconds from the last step to the result. */
const HINT_DELAY = 0.05;
const RESULT_DELAY = 2.5;

/** Statistics event: a play has started. */
const PLAY_STARTED = 2206;
const OTHER_GAME_SLOT = 5;
const RANK_TIPS_SLOT = 3;

/** The step that is being played. */
interface Running {
  readonly type: OperationType;
  readonly operation: OperateBase;
  readonly needsTool: boolean;
  toolId: ItemId | null;
}

/** The skincare game: the player takes the doll through a series of steps, each with a tool or with a bare finger. */
export class PanelSkincare extends SkincareView {
  private readonly room = this.own(new RoomBath());
  private doll!: SkincareDoll;
  private phase: 'loading' | 'ready' | 'started' | 'leaving' = 'loading';
  /**
   * Whether the play started under a guide. `_G.isGuiding` cannot tell that later, because every hint is a guide too.
   */
  private isTutorial = false;
  /** The steps that are still to come. */
  private sequence: OptType[] = [];
  private running: Running | null = null;
  /** Whether the current touch started on the tool's holder. */
  private isHolding = false;

  // For guides. They do nothing while no skincare game is open.

  private static get open() {
    return mgrPanel.findPanel(PanelSkincare);
  }
  static get curOptType(): OperationType | undefined {
    return this.open?.running?.type;
  }
  /** The middle of the tool on the stage. */
  static getBrushPos(): XY {
    return getSelfGlobalPos(this.open?.itemIcon.owner);
  }
  /** Blocks everything but the face and the tools. */
  static set lockTouch(isLocked: boolean) {
    const { open } = this;
    if (open) open.lockNode.visible = isLocked;
  }
  /** Blocks taps on the tool buttons. */
  static set lockTouch1(isLocked: boolean) {
    const { open } = this;
    if (open) open.buttonEmpty1.node.visible = isLocked;
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D(SkincareItem.RESOURCE);
    loader.addModel(this.room.resourceName);
    SkincareDoll.addFiles(loader);
    loader.addParticleId(...EFFECTS);
    addPictures(loader, OPT_TYPE.TU_FEI_ZAO);
    addStamps(loader);
  }

  override buildUi() {
    mgrGame.shwoJumpOtherGame(OTHER_GAME_SLOT);
    this.lockNode.visible = registry.mgrGuide.dispatchGuide('ENTER_SKINCARE');
    mgrGame.tryOpenPanelRankVideoTips(RANK_TIPS_SLOT);
    this.buildFrame();
    this.room.load(() => this.onRoomLoaded());
    this.listen();
    this.showOffers();
  }
  override regGuide() {
    const { mgrGuide } = registry;
    mgrGuide.registerGuideNode('PanelSkincare.buttonPlay', this.buttonStartSkincare.node);
    mgrGuide.registerGuideNode('PanelSkincare.brush', this.itemIcon.owner);
    mgrGuide.registerGuideNode('PanelSkincare.buttonClose', this.buttonClose.node);
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    registry.mgrPowerTest.checkIcon(this.buttonStartSkincare.node, 'SKINCARE');
  }

  private listen() {
    this.optItemNode.on('mousedown', this, this.onHolderDown);
    this.resNode.on('mousedown', this, this.onTouchDown);
    // A stroke continues beyond the panel's edge, as the tool's picture does.
    stage.on('mousemove', this, this.onTouchMove);
    stage.on('mouseup', this, this.onTouchUp);
    stage.on('mouseout', this, this.onTouchUp);
    this.registerMsg({
      OPT_FINISH: () => this.onOptFinish(),
      UI_SELECT_OPT_ITEM: (choice) => this.onToolChosen(choice),
      GUIDE_SKIP: () => {
        PanelSkincare.lockTouch = false;
        PanelSkincare.lockTouch1 = false;
      },
    });
  }

  private onRoomLoaded() {
    this.resNode.addChildAt(this.room.scene, 0);
    this.room.changeToSkincare();
    this.room.camera.fieldOfView = fieldOfViewFor(FIELD_OF_VIEW);
    this.doll = this.own(
      new SkincareDoll(this.room, this.itemIcon.owner, () => {
        if (this.phase === 'loading') this.phase = 'ready';
        this.on_click_buttonStartSkincare();
      }),
    );
  }

  // The play.

  on_click_buttonStartSkincare() {
    if (this.phase !== 'ready') return;
    this.phase = 'started';
    mgrSkincare.refreshUseTimesCount();
    if (!_G.isGuiding) GameStatistics.statisCommonEvent(PLAY_STARTED);
    this.switchToSkincare();
    this.scheduleOnce(SLIDE, this.beginSequence);
    mgrSkincare.startSkincare();
  }
  private beginSequence() {
    this.isTutorial = _G.isGuiding;
    this.sequence = [...(this.isTutorial ? TUTORIAL_PLAY : FULL_PLAY)];
    if (!this.isTutorial) this.own(ButterflyEgg.checkColorEggs(this.room, this.resNode));
    this.switchOpt();
    this.slideToolsIn();
  }

  private switchOpt() {
    const type = this.sequence.shift()!;
    this.running = null;
    this.payCoins();
    if (type === OPT_TYPE.SUCCESS) return this.onSkincareOver();

    const operation = this.doll.createOpt(type);
    if (!operation) return;
    const toolIds = toolsOf(type);
    const needsTool = toolIds.length === TOOLS_PER_STEP;
    this.running = { type, operation, needsTool, toolId: null };
    if (needsTool) this.offerTools(type, toolIds);
    else this.offerNoTools();
    if (STEPS[type].isPeeling) this.scheduleOnce(HINT_DELAY, this.announceHint);
    this.loadNextTools();
  }
  /** A bare finger needs so little time that the tools after such a step must load before it. */
  private loadNextTools() {
    const loader = new ResLoader('next tools');
    for (const type of this.sequence.slice(0, 2)) addPictures(loader, type);
    this.own(loader.keepFiles());
    loader.loadAll();
  }
  /** Gives and shows the coins that the last tool has earned. */
  private payCoins() {
    const { curCoinsCount, curCoinsTime } = mgrSkincare;
    if (curCoinsCount <= 0) return;
    mgrSkincare.payCoins();
    mgrSkincare.forgetCoins();
    this.coinsBar.showCoins(curCoinsCount, _G.center, curCoinsTime);
  }

  private onToolChosen({ itemDb, optType, item }: Messages['UI_SELECT_OPT_ITEM']) {
    const { running } = this;
    if (itemDb.id === running?.toolId) return;
    this.withdrawTools();
    if (optType !== running?.type) return;
    running.toolId = itemDb.id;
    const brushId = DbExt.getBrushId(itemDb);
    running.operation.setBrush(brushId);
    const brush = db.get_brush_db(brushId);
    if (brush) this.putOnHolder(brush, item.getIconPos());
    this.countStep(STEP_OUTCOME.toolChosen);
    this.scheduleOnce(HINT_DELAY, this.announceHint);
  }
  private announceHint() {
    if (this.running) registry.mgrGuide.dispatchGuide(STEPS[this.running.type].hint);
  }
  private countStep(outcome: number) {
    if (!this.running || this.isTutorial) return;
    GameStatistics.statisCommonEvent(STEPS[this.running.type].statistics, outcome);
  }

  /**
   * The message comes in the middle of a finger's move. The finger must be lifted before it can work in the next step.
   */
  private onOptFinish() {
    if (!this.running) return;
    mgrSkincare.finishOpt(this.running.toolId);
    this.countStep(STEP_OUTCOME.finished);
    this.itemIcon.cancelDrag();
    this.onTouchUp();
    this.switchOpt();
    registry.mgrGuide.sendMsgKey('OPT_FINISH');
  }

  // Touches.

  private onHolderDown() {
    this.isHolding = true;
    this.landTool();
  }
  private onTouchDown(input: PointerInput) {
    if (!this.running) return;
    const { operation, needsTool, toolId } = this.running;
    const tool = this.itemIcon.owner;
    // The corners of the tool's picture are out of reach, but a guide must hear of every touch on it.
    const isOnTool = needsTool && (this.isHolding || isTouched(tool, TOOL_REACH));
    if (isOnTool && toolId === null) {
      this.itemIcon.cancelDrag();
      // Not a dialog: the last step may have ended under her finger, and she reaches for its tool once more.
      mgrAlert.alertText('请选择一个道具');
      return;
    }
    if (isOnTool) registry.mgrGuide.sendMsgKey('TOUCH_DOWN_BRUSH');
    operation.setHoldState(this.isHolding && toolId !== null);
    operation.refreshBrushOffset(tool);
    operation.touchDown();
    input.stopPropagation();
  }
  private onTouchMove() {
    this.running?.operation.touchMove();
  }
  private onTouchUp() {
    this.isHolding = false;
    this.running?.operation.touchUp();
  }

  // The end.

  private onSkincareOver() {
    registry.mgrGuide.sendMsgKey('OPT_FINISH');
    this.switchToMain();
    mgrSound.playTalk('zlvsd_07');
    mgrSkincare.finishSkincare();
    this.scheduleOnce(RESULT_DELAY, this.showResult);
  }
  private showResult() {
    if (this.phase === 'leaving') return;
    const fOnClose = () => this.onResultClosed();
    const context = { coins: mgrSkincare.getCoinsCount(), isComplete: true, fOnClose };
    const show = () => {
      if (this.phase !== 'leaving') mgrAlert.openPanelLoading('PanelOverCommon', context);
    };
    showAfterwards(() => whenInFront(this, show));
  }
  private onResultClosed() {
    if (this.isDisposed) return;
    // The guide must have ended before the hub announces the next one.
    registry.mgrGuide.sendMsgKey('SKINCARE_OVER');
    const leave = () => this.on_click_buttonClose();
    if (registry.mgrGuide.isTutorialOver) showKeysOrLeave(leave, () => this.close());
    else leave();
  }

  override on_click_buttonClose() {
    if (this.phase === 'leaving') return;
    this.phase = 'leaving';
    const close = () => this.close();
    if (leaveToCollected(close)) return;
    if (this.running) GameStatistics.statisOnStageEnd(PLAY_STAGE);
    this.countStep(STEP_OUTCOME.left);
    mgrGame.tryEnterMain(close);
  }

  override dispose() {
    mgrVideoRecorder.stopRecordGameVideo();
    super.dispose();
    registry.mgrGuide.sendMsgKey('OPT_FINISH');
  }
}

/** The tools of a step, the free one first. */
function toolsOf(type: OptType): ItemId[] {
  return mItem.getAllItem(ITEM_TYPE.wear, WEAR_KIND.skincareTool, type).sort(byOrderIn(db.get_item_db_map()));
}
/** Adds the pictures of a step's tools, so that their buttons do not pop up empty. */
function addPictures(loader: ResLoader, type: OptType) {
  loader.addImage(...toolsOf(type).map(iconOf));
}
/** Adds what the tools leave on the face. Until it has loaded, no sheet can be put on. */
function addStamps(loader: ResLoader) {
  const tools = FULL_PLAY.flatMap(toolsOf).flatMap((toolId) => db.get_item_db(toolId) ?? []);
  loader.addImage(...tools.map((tool) => db.get_brush_db(DbExt.getBrushId(tool))?.resPath));
}
