import { scaleTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { COLOR_EGGS_QUEST, ColorEggTargetId, EGGS_STEP } from '../../../data/constants/features';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrColorEggs } from '../../../hub/eggs/mgrColorEggs';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import { WayOn } from '../../../hub/wayBack/WayOn';
import type { Sprite } from '../../../platform';
import type { Particle } from '../../../render/models/Particle';
import { vGridAdNode } from '../../../services/otherGames/vGridAdNode';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import { pointAt } from '../../../services/pointAt';
import type { ValueOf } from '../../../tables/types';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { addMaskFilter2 } from '../../../ui/helper/pictures';
import { middleOf, placeIn } from '../../../ui/helper/places';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { addClickEvent } from '../../../ui/helper/taps';
import { mgrPowerTest } from '../mgrPowerTest';
import { HEARTS_FOR_NAILS, mgrCp, TEST_MODE } from './mgrCp';

const FAIRY = ROLEIDX_NAME_MAP.PWJ;
/** Statistics events. `nails` is 0 if hearts are missing, and 1 if the player lets herself be led to a test. */
const EVENT = { partner: 2502, pair: 2501, nails: 2580, newYear: 2912 };
const GRID_SLOT = 5;
const OTHER_GAMES = { slot: 17, height: 240 };

/** A new heart comes from the button of its test: it starts this far above it, and beats when it lands. */
const HEART = { rise: 100, seconds: 0.5, large: 0.6, size: 0.5, beat: 0.1, effect: '195' };
const NAILS_PAUSE = 0.5;

type TestMode = ValueOf<typeof TEST_MODE>;

const NODES = {
  cc_buttonRandom: 'UIButton',
  cc_buttonFixed: 'UIButton',
  cc_spriteManicure: 'Sprite',
  ...numbered('cc_imageGrayHeart', [1, 2, 3], 'Sprite'),
  ...numbered('cc_spriteHeart', [1, 2, 3], 'Sprite'),
  cc_buttonColorEggYiKeFu: 'UIButton',
  cc_buttonCpBooks: 'UIButton',
  cc_buttonNewYear: 'UIButton',
  cc_nodeGridAdNode: 'Sprite',
  cc_spriteJumpOtherGameDrag: 'Sprite',
} as const;

/**
 * The screen before the partner test. Each finished test gives a heart, and three hearts open the nails of visitors.
 */
export class PanelCpTestPreview extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** Whether a heart was won that has not been shown yet. */
  private bAddHeart = false;
  /** The test that the player opened last. */
  private lastIndex: TestMode | 0 = 0;
  private finger: Particle | null = null;

  private get hearts() {
    return [this.spriteHeart1, this.spriteHeart2, this.spriteHeart3];
  }

  override buildUi() {
    for (const heart of [this.imageGrayHeart1, this.imageGrayHeart2, this.imageGrayHeart3]) addMaskFilter2(heart);
    vGridAdNode.addTo(this.nodeGridAdNode, GRID_SLOT, this.panelName);
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
    this.buttonColorEggYiKeFu.node.visible = mgrColorEggs.isStepEnable(COLOR_EGGS_QUEST.YI_KE_FU, EGGS_STEP.THIRD);
    addClickEvent(this.spriteManicure, () => this.openManicure(), null, NAILS_PAUSE);
    this.refreshHearts();
    new WayOn(this, () => backToCollection(FAIRY));
    this.registerMsg({
      MANICURE_HEART_CHANGE: (change) => {
        this.bAddHeart = change?.bAdd ?? false;
        // An ad may end after the player has come back here.
        if (this.isFocus) this.refreshHearts();
      },
    });
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    for (const { node } of [this.buttonRandom, this.buttonFixed]) mgrPowerTest.checkIcon(node, 'CP_TEST');
    mgrPowerTest.checkIcon(this.spriteManicure, 'MANICURE');
    if (isFocused) this.refreshHearts();
  }

  private refreshHearts() {
    const count = mgrCp.getTestCount();
    showUpTo(this.hearts, count);
    const last = this.hearts[count - 1];
    if (!this.bAddHeart || !last) return;
    this.bAddHeart = false;
    this.flyIn(last);
  }
  /** The new heart flies from the button of its test to its place. */
  private flyIn(heart: Sprite) {
    const { x, y } = heart;
    const { node } = this.lastIndex === TEST_MODE.partner ? this.buttonRandom : this.buttonFixed;
    const from = placeIn(this.spriteManicure, node);
    heart.pos(from.x, from.y - HEART.rise);
    tween(heart, true)
      .to(HEART.seconds, { x, y })
      .call(() => mgrAlert.playParticleEffect(HEART.effect, middleOf(heart)))
      .to(HEART.beat, scaleTo(HEART.large))
      .to(HEART.beat, scaleTo(HEART.size))
      .start();
  }

  on_click_buttonRandom() {
    GameStatistics.statisCommonEvent(EVENT.partner);
    this.enterTest(TEST_MODE.partner);
  }
  on_click_buttonFixed() {
    GameStatistics.statisCommonEvent(EVENT.pair);
    this.enterTest(TEST_MODE.pair);
  }
  private enterTest(index: TestMode) {
    mgrAlert.openGameLoading('PanelCpTest', { index, fOnClose: () => this.close() });
    this.finger?.hide();
    this.lastIndex = index;
  }

  private openManicure() {
    if (mgrCp.getTestCount() < HEARTS_FOR_NAILS) this.explainHearts();
    else mgrAlert.openPanelLoading('PanelManicurePreview');
  }
  private explainHearts() {
    GameStatistics.statisCommonEvent(EVENT.nails, 0);
    mgrAlert.alertDialog({
      desc: '在【我的拍档】或【认证组合】中召唤出任意组合，都可以积累爱心，消耗3颗爱心就可以进行美甲啦！',
      confirmText: '召唤拍档',
      confirm: () => {
        this.finger = pointAt(this, this.buttonFixed.node);
        GameStatistics.statisCommonEvent(EVENT.nails, 1);
      },
    });
  }

  on_click_buttonCpBooks() {
    mgrAlert.openPanelLoading('PanelCpBooks');
  }
  on_click_buttonNewYear() {
    GameStatistics.statisCommonEvent(EVENT.newYear);
    mgrAlert.openPanelLoading('PanelCpNewYearQuest');
  }
  on_click_buttonColorEggYiKeFu() {
    mgrColorEggs.playAndCommitColorEggStep(this.buttonColorEggYiKeFu.node, ColorEggTargetId.yi_ke_fu);
  }
}
