/*
 * Lets the player choose among five courses and closes itself before the chosen one starts. Puzzle
 * and matching are handed back to the opener through fOnClickCourse, while canteen, singing and
 * babies jump to another panel. Four of the handlers go through begin(), which reports the choice
 * and then checks the daily limit. The hot course button picks one of the same five handlers, so a
 * random choice obeys the same rules as a direct one.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { EffectId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { randomOne } from '../../../core/tools/picks';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { BannerButton } from '../../../services/ads/native/BannerButton';
import { JUMP_PANEL } from '../../../tables/codes';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { addClickEvent } from '../../../ui/helper/taps';
import { CLASS_COURSE } from '../constants';
import { mgrClassRoom } from '../mgrClassRoom';

/** Statistics events. The value of `chosen` is the number of the course. */
const EVENT = { shown: 25001, chosen: 25002, toCanteen: 20066, toSinging: 20105, toBabies: 27041 };
/**
 * The keys are also the names that begin() accepts, so a new course needs an entry here. The
 * numbers only go to statistics.
 */
const COURSE_NUMBER = { puzzle: 1, matching: 2, canteen: 4, singing: 5 };
const BANNER_SLOT = 31;
const STARS: EffectId = '121_ui_loop_star_01';

const NODES = {
  cc_nodeHotCourse: 'Sprite',
  cc_buttonPuzzle: 'UIButton',
  cc_buttonMatching: 'UIButton',
  cc_buttonCanteen: 'UIButton',
  cc_buttonMusic: 'UIButton',
  cc_buttonMakeBaby: 'UIButton',
  cc_bg: 'Box',
} as const;

/** Choosing today's course: homework in class, or one of the other games. */
export class PanelClassRoomCourseSelect extends withNodes(
  PanelBase3D<PanelContexts['PanelClassRoomCourseSelect']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(STARS);
  }
  override buildUi() {
    // These are bare method references that have lost their object, which is why the tap below
    // runs the picked one with call(this).
    const courses = [
      this.on_click_buttonPuzzle,
      this.on_click_buttonMatching,
      this.on_click_buttonCanteen,
      this.on_click_buttonMusic,
      this.on_click_buttonMakeBaby,
    ];
    addClickEvent(this.nodeHotCourse, () => randomOne(courses)?.call(this));
    for (const { node } of [this.buttonCanteen, this.buttonMakeBaby]) {
      this.playEffectOn(STARS, node).setScale(0.5);
    }
    GameStatistics.statisCommonEvent(EVENT.shown);
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
  }

  /** Only a few courses a day are free; the babies cost none. */
  private begin(course: keyof typeof COURSE_NUMBER, start: Done) {
    GameStatistics.statisCommonEvent(EVENT.chosen, COURSE_NUMBER[course]);
    // When the day's courses are used up, the panel stays open and start is dropped, although the
    // choice has already been reported above.
    if (!mgrClassRoom.isUsedUp()) this.closeWith(start);
  }
  on_click_buttonPuzzle() {
    this.begin('puzzle', () => this.context.fOnClickCourse(CLASS_COURSE.PUZZLE));
  }
  on_click_buttonMatching() {
    this.begin('matching', () => this.context.fOnClickCourse(CLASS_COURSE.MATCHING));
  }
  on_click_buttonCanteen() {
    this.begin('canteen', () => {
      GameStatistics.statisCommonEvent(EVENT.toCanteen, 1);
      mgrJumpPanel.jumpTo(JUMP_PANEL.CANTEEN);
    });
  }
  on_click_buttonMusic() {
    this.begin('singing', () => {
      GameStatistics.statisCommonEvent(EVENT.toSinging, 1);
      mgrJumpPanel.jumpTo(JUMP_PANEL.COURSE_MUSIC);
    });
  }
  on_click_buttonMakeBaby() {
    // This bypasses begin(): no course number is reported, and the panel closes even when
    // isUsedUp() would hold the other courses back.
    GameStatistics.statisCommonEvent(EVENT.toBabies);
    this.closeWith(() => mgrJumpPanel.jumpTo(JUMP_PANEL.MAKE_BABY));
  }
}
