/*
 * Lists the visible chapters of the detectives' cases in one scrolling panel, opens a case that is
 * tapped, and picks the way back on closing. buildUi draws the chapters first; a solved case or a
 * successful ad runs showChapters again, which adds what has become visible and refreshes the
 * rest. The chapters map ties these passes together, as a chapter missing from it counts as new.
 * The first pass must come before the scrolling, because it sets both the height of the content
 * and nextY.
 */
import type { HouseStageId, ItemId, SuitId } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { registry } from '../../../../core/registry';
import { STAFFID_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToSuit } from '../../../../hub/wayBack/backToSuit';
import { closeOrGoHome } from '../../../../hub/wayBack/closeOrGoHome';
import { addCinema, playCinema } from '../../../../scripts/cinema/playCinema';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { type RoleHouseChapterRow, STAGE_GROUP } from '../../../../tables/role-house';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { FadingEntries } from './FadingEntries';
import { RoleHouseSpecialStageItem } from './RoleHouseSpecialStageItem';
import { RoleHouseStageChapterItem } from './RoleHouseStageChapterItem';
import { chaptersOf, StageSelect } from './StageSelect';

const EVENTS = { opened: 20501, storyEnded: 20502, specialCase: 20535 };
const STORY = 'zt2_31';
const FIRST_CASE = '31';
/**
 * The heading comes on top of these body heights: a usual chapter takes 50 + 470 = 520, a special
 * one 50 + 320 = 370.
 */
const HEIGHT = { head: 50, chapter: 470, special: 320 };
const SCROLL_SECONDS = 0.5;

const { ZYQ, YRY } = STAFFID_NAME_MAP;
const { YGZ, PWRN, YKF } = SUITID_NAME_MAP;
/** A player who is collecting one of these needs a chapter further down. The list scrolls to it, by this share. */
const PLACES: Readonly<Record<ItemId | SuitId, number>> = { [ZYQ]: 0.6, [YGZ]: 0.6, [PWRN]: 1 };

type Body = RoleHouseStageChapterItem | RoleHouseSpecialStageItem;

/** The cases of the detectives, chapter by chapter. */
export class PanelRoleHouseStageSelect2 extends StageSelect {
  protected readonly level = 20545;
  protected readonly iconSlot = 8;

  private readonly chapters = new Map<string, Body>();
  private entries!: FadingEntries;
  /** The middle of the chapter with the next case in the list. */
  private nextY: number | null = null;

  override addPreloadRes(loader: ResLoader) {
    super.addPreloadRes(loader);
    addCinema(loader, STORY);
  }
  override buildUi() {
    this.tellStory();
    // The base class sets bAdv here, which countOffer and each new chapter read, so it has to run
    // before them.
    super.buildUi();
    this.countOffer();
    this.entries = new FadingEntries(this, this.nodeContent);
    this.registerMsg({ ROLE_HOUSE_STAGE_FINISHED: () => this.showChapters(true) });
    this.initEnergy();
    this.showChapters(false);
    if (this.laterPlace) this.scrollView.scrollToPercentVertical(this.laterPlace);
    else this.scrollView.centerOn({ x: 0, y: this.nextY ?? 0 });
    GameStatistics.statisCommonEvent(EVENTS.opened);
  }

  /** At the first visit the detectives introduce themselves. */
  private tellStory() {
    if (mgrRoleHouseStage.isCinemaFinished()) return this.startGuide();
    // The flag is saved only here, so a story that never gets to this callback is played again the
    // next time the panel opens.
    const endStory = () => {
      this.startGuide();
      GameStatistics.statisCommonEvent(EVENTS.storyEnded);
      mgrRoleHouseStage.setCinemaFinished();
    };
    whenInFront(this, () => playCinema(STORY, endStory));
  }
  private startGuide() {
    if (this.isClosing || mgrRoleHouseStage.isStageFinished(FIRST_CASE) || this.laterPlace) return;
    mgrGuide.dispatchGuide('ENTER_ROLE_HOUSE_2');
  }
  /** Where the chapter of the staff or suit is that the player is collecting, if it is further down. */
  private get laterPlace() {
    const { mgrCollect } = registry;
    // The staff goes first. One without a place, such as YRY, leaves the choice to the suit; with
    // neither, the result is undefined and buildUi centres on nextY.
    return PLACES[mgrCollect.getCollectStaffId() ?? ''] ?? PLACES[mgrCollect.getCollectSuitId() ?? ''];
  }

  /**
   * Adds the chapters that have become visible, and refreshes the others. `isAfterStage` means that the player has just
   * solved a case.
   */
  private showChapters(isAfterStage: boolean) {
    let y = 0;
    for (const chapter of chaptersOf(STAGE_GROUP.role)) {
      if (!isVisible(chapter)) continue;
      const height = chapter.checkFunc ? HEIGHT.special : HEIGHT.chapter;
      const isNew = !this.chapters.has(chapter.id);
      // Known chapters keep their old position, so a chapter that appears later must come after
      // them in the order of chaptersOf.
      if (isNew) this.addChapter(chapter, y);
      this.chapters.get(chapter.id)!.setData(chapter);
      // Only the first unsolved chapter sets this, and later passes leave it alone. If a first
      // chapter of 520 is solved, the second one gives 520 + 235 = 755.
      if (!mgrRoleHouseStage.isAllStageFinished([chapter.id])) this.nextY ??= y + height / 2;
      y += HEIGHT.head + height;
      this.nodeContent.height = y;
      // Opening the panel and unlocking by ad also pass here, but with isAfterStage false, so
      // neither announces the special case.
      if (isNew && isAfterStage && chapter.checkFunc) whenInFront(this, () => this.announceSpecial());
    }
  }
  private addChapter(chapter: Readonly<RoleHouseChapterRow>, y: number) {
    const cells = { bAdv: this.bAdv, fOnClickItem: (stageId: HouseStageId) => this.onStageTap(stageId) };
    this.entries.addHead(chapter.name, y);
    const body = chapter.checkFunc ? new RoleHouseSpecialStageItem(cells) : new RoleHouseStageChapterItem(cells);
    this.chapters.set(chapter.id, this.entries.add<Body>(body, 0, y + HEIGHT.head));
  }
  private announceSpecial() {
    GameStatistics.statisCommonEvent(EVENTS.specialCase);
    mgrAlert.alertDialog('特殊关卡出现啦~');
    this.scrollView.scrollToBottom(SCROLL_SECONDS);
  }

  protected openStage(stageId: HouseStageId) {
    mgrAlert.openPanelLoading('PanelRoleHouseStagePreviewWithRole', { stageId });
  }
  protected onUnlocked() {
    this.showChapters(false);
  }

  on_click_btnClose() {
    const staff = registry.mgrCollect.getCollectStaffId();
    const close = () => this.close();
    if (staff === ZYQ || staff === YRY) mgrAlert.openGameLoading('PanelCollectStaffDetail', { doJump: true }, close);
    else if (!backToSuit([YKF, YGZ, PWRN], close)) closeOrGoHome(this);
  }
}

/** A chapter can wait until others are solved. This is the only known check. */
function isVisible({ checkFunc, args }: Readonly<RoleHouseChapterRow>) {
  // Without this check a chapter shows at once. With it, args names the chapters to solve first:
  // missing args keep it hidden, while an empty list shows it.
  return checkFunc !== 'isAllStageFinished' || mgrRoleHouseStage.isAllStageFinished(args);
}
