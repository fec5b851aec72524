import { mgrPart } from '../../../avatar/parts/mgrPart';
import { PART_SOURCE } from '../../../avatar/sources/PART_SOURCE';
import type { StatisticsId } from '../../../contracts/rows';
import { mgrRes } from '../../../core/load/mgrRes';
import { RES_TYPE } from '../../../core/load/RES_TYPE';
import type { ResLoader } from '../../../core/load/ResLoader';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { COLOR_EGGS_QUEST, ColorEggTargetId, EGGS_STEP } from '../../../data/constants/features';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrColorEggs } from '../../../hub/eggs/mgrColorEggs';
import { goToNewDay } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToSuitFrom } from '../../../hub/wayBack/backToSuit';
import { type Camera, Scene3D, stage, type XY } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { worldToScreen } from '../../../ui/helper/places';
import { addClickEvent } from '../../../ui/helper/taps';
import { ALL_WON, BOX_COUNT, mgrMangHe } from './mgrMangHe';

const SCENE = 'res/_unity/Conventional/manghe.ls';
/** The field of view on the smallest screen. The shelf has the same size on all screens. */
const FIELD_OF_VIEW = 30;
const COLUMNS = 3;
/** The height of the top row of boxes, in pixels. */
const ROW_HEIGHT = 240;
/**
 * How many pixels the count is below the mark in the scene, and how many the button for the odds is above the count.
 */
const COUNT_Y = 5;
const ODDS_UP = 45;

const RANK_TIPS_SLOT = 1;
const VISIT: StatisticsId = 7501;
/** Statistics events: the boxes were opened without the tutorial; the suit on the left or right was opened. */
const EVENTS = { entered: 3080, left: 3076, right: 3077 };

const NODES = {
  cc_boxesNode: 'Sprite',
  cc_leftSprite: 'Sprite',
  cc_leftSuitName: 'Label',
  cc_buttonLeftSee: 'UIButton',
  cc_rightSprite: 'Sprite',
  cc_rightSuitName: 'Label',
  cc_buttonRightSee: 'UIButton',
  cc_labelReward: 'Sprite',
  cc_labelRewardCount: 'Label',
  cc_labelRewardMax: 'Label',
  cc_buttonRatioTips: 'UIButton',
  cc_buttonColorEggClock: 'UIButton',
} as const;

/** The shelf with the blind boxes. A tapped box flies over to `PanelMangHeOpen`. */
export class PanelMangHe extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private scene: Scene3D | null = null;
  private camera!: Camera;
  /** The points between the columns at the bottom of the top row, on the stage. */
  private col1: XY = { x: 0, y: 0 };
  private col2: XY = { x: 0, y: 0 };
  /** The box that is being opened. */
  private curSelectBoxIndex: number | null = null;

  /** Where the tutorial points: at the middle box of the top row. */
  static getBoxPos(): XY {
    return mgrPanel.findPanel(PanelMangHe)?.onScreen('manghe1') ?? { x: 0, y: 0 };
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addModel(SCENE);
    loader.addPrefab2D('res/ui/PanelMangHeOpen.json');
    loader.addModelId(MODEL_DB_ID.manghe);
    loader.addAnimationId(MODEL_ANIM.MH_IDLE1, MODEL_ANIM.MH_IDLE2, MODEL_ANIM.MH_OPEN);
  }
  override buildUi() {
    const isTutorial = mgrMangHe.count === 0 && mgrGuide.dispatchGuide('ENTER_MANGHE');
    if (!isTutorial) GameStatistics.statisCommonEvent(EVENTS.entered);
    mgrGame.tryOpenPanelRankVideoTips(RANK_TIPS_SLOT);
    this.own(GameStatistics.stay(VISIT));
    this.showSuits();
    mgrRes.loadRes(SCENE, RES_TYPE.PREFAB3D, (scene) => {
      if (!this.isDisposed && scene instanceof Scene3D) this.onSceneLoaded(scene);
    });
    this.refreshCount();
    this.buttonColorEggClock.node.visible = mgrColorEggs.isStepEnable(COLOR_EGGS_QUEST.HUAI_BIAO, EGGS_STEP.SECOND);
    this.registerMsg({
      OPEN_MANG_HE_SUC: () => this.onOpened(),
      MANG_HE_RESET: () => this.onGivenUp(),
      OPEN_MANG_HE_FINISH: () => this.refreshCount(),
    });
    mgrSound.playTalk('zlv_06');
  }
  private showSuits() {
    const [left, right] = db.game_cnf.mang_he_show_suits.map((suitId) => db.get_suit_db(suitId));
    this.leftSuitName.text = left?.name ?? '';
    this.leftSprite.loadImage(left?.image);
    this.rightSuitName.text = right?.name ?? '';
    this.rightSprite.loadImage(right?.image);
  }
  private onSceneLoaded(scene: Scene3D) {
    this.scene = scene;
    scene.active = true;
    this.boxesNode.addChild(scene);
    this.camera = this.findNode('MainCamera') as Camera;
    this.camera.fieldOfView = fieldOfViewFor(FIELD_OF_VIEW);
    this.col1 = this.onScreen('col1');
    this.col2 = this.onScreen('col2');
    const { x, y } = this.resNode.globalToLocal(this.onScreen('label'));
    this.labelReward.pos(x, y + COUNT_Y);
    this.buttonRatioTips.node.pos(x, y + COUNT_Y - ODDS_UP);
    for (let index = 0; index < BOX_COUNT; index++) this.boxAt(index).active = mgrMangHe.isOpened(index);
    addClickEvent(this.boxesNode, () => this.onTap(stage.mouse));
  }
  private findNode(name: string) {
    return this.scene?.root.getChildByName(name);
  }
  private boxAt(index: number) {
    return this.findNode(`manghe${index}`)!;
  }
  private onScreen(name: string): XY {
    const node = this.findNode(name);
    return node ? worldToScreen(this.camera, node.transform.position) : { x: 0, y: 0 };
  }

  private refreshCount() {
    const { count, maxCount } = mgrMangHe;
    const most = Math.max(maxCount, count);
    this.labelRewardMax.text = `/${most}次`;
    this.labelRewardCount.text = `${most - count}`;
  }

  // Boxes.

  private onTap({ x, y }: XY) {
    const { col1, col2 } = this;
    if (y <= col1.y - ROW_HEIGHT) return;
    const column = [col1, col2].filter((line) => x >= line.x).length;
    const row = y > col1.y ? 1 : 0;
    if (!mgrMangHe.canGetItem) return mgrAlert.alertDialog(ALL_WON);
    const index = row * COLUMNS + column;
    if (!mgrMangHe.isOpened(index)) return;
    if (mgrMangHe.count >= mgrMangHe.maxCount) {
      if (!goToNewDay()) mgrAlert.alertDialog('今日已领取完，明日再来吧~');
      return;
    }
    this.openBox(index);
  }
  private openBox(index: number) {
    const box = this.boxAt(index);
    const context = {
      from: box.transform.position,
      to: this.findNode('destPos')!.transform.position,
      camera: this.camera,
    };
    this.curSelectBoxIndex = index;
    mgrGuide.sendMsgKey('CLICK_MANG_HE');
    // The box stays on the shelf until the other panel can show it.
    mgrAlert.openPanelLoading('PanelMangHeOpen', context, () => {
      box.active = false;
    });
    mgrVideoRecorder.startRecordGameVideo();
  }
  private onOpened() {
    if (this.curSelectBoxIndex !== null) mgrMangHe.openIndex(this.curSelectBoxIndex);
    this.curSelectBoxIndex = null;
    this.refreshCount();
  }
  private onGivenUp() {
    if (this.curSelectBoxIndex !== null) this.boxAt(this.curSelectBoxIndex).active = true;
    this.refreshCount();
  }

  // Buttons.

  on_click_buttonLeftSee() {
    this.seeSuit(0, EVENTS.left);
  }
  on_click_buttonRightSee() {
    this.seeSuit(1, EVENTS.right);
  }
  private seeSuit(side: 0 | 1, event: StatisticsId) {
    // The page of a suit does not lead back here, so this panel closes.
    mgrPart.openPanelSuitDetal(db.game_cnf.mang_he_show_suits[side]!, () => this.close());
    GameStatistics.statisCommonEvent(event);
  }
  on_click_buttonRatioTips() {
    const { missing } = mgrMangHe;
    const odds = missing.length > 0 ? `获得每件未拥有的套装部件的概率均为1/${missing.length}` : ALL_WON;
    mgrAlert.alertDialog(odds, '概率公示');
  }
  on_click_buttonColorEggClock() {
    mgrColorEggs.playAndCommitColorEggStep(this.buttonColorEggClock.node, ColorEggTargetId.huai_biao);
  }
  override on_click_buttonClose() {
    mgrAlert.askToLeave('boxes', () => this.leave());
  }
  /** Leads back to the page of the suit that the player is collecting, or to the hub. */
  private leave() {
    const close = () => this.close();
    if (!backToSuitFrom(PART_SOURCE.blindBox, close)) mgrGame.tryEnterMain(close);
  }

  /** The scene stays in memory for the next visit, unless memory runs short. */
  private leaveScene() {
    if (!this.scene) return;
    this.scene.removeSelf();
    this.scene.active = false;
  }

  override dispose() {
    mgrGuide.forceClose();
    this.leaveScene();
    mgrVideoRecorder.stopRecordGameVideo();
    super.dispose();
  }
}

registry.PanelMangHe = PanelMangHe;
declare module '../../../core/registry' {
  interface Registry {
    PanelMangHe: typeof PanelMangHe;
  }
}
