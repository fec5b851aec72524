/*
 * Draws one student according to the state that mgrClassRoom reports, and offers the action that
 * fits: unlock a locked one, comfort one in the corridor, or bring an idle one to class.
 * refreshItem() stores the row and must come before any tap, since the button handlers read it.
 * Unlocking leads either to the quest named in the row or to an ad. The handlers ask for the state
 * again instead of relying on what was last drawn.
 */
import type { ClassRoleId } from '../../../contracts/rows';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { jumpOfQuest } from '../../../hub/quests/jumpOfQuest';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import type { ClassRoomRoleRow } from '../../../tables/classroom';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { INK } from '../../../ui/widgets/inks';
import { CLASS_ROLE_STATE } from '../constants';
import { mgrClassRoom } from '../mgrClassRoom';

/** Statistics events: the player wants these students. */
const WANTED: Readonly<Record<number, number>> = { 1: 2531, 3: 2532, 4: 2533 };

const { LOCKED, FREE, WAIT, STUDY, STAND } = CLASS_ROLE_STATE;
/**
 * FREE and WAIT read the same to the player. They differ in when the study button shows and in
 * which ad it plays.
 */
const STATES = {
  [LOCKED]: ['未解锁', INK.soft],
  [FREE]: ['闲逛中……', INK.bright],
  [WAIT]: ['闲逛中……', INK.bright],
  [STUDY]: ['正在上课', INK.bright],
  [STAND]: ['在走廊', INK.soft],
} as const;

const NODES = {
  cc_buttonIcon: 'UIButton',
  cc_imageIcon: 'Sprite',
  cc_imageLevel: 'Sprite',
  cc_spriteNotUnlock: 'Sprite',
  cc_labelStudentName: 'Label',
  cc_labelState: 'Label',
  cc_buttonUnlock: 'UIButton',
  cc_buttonAdvFinishStand: 'UIButton',
  cc_buttonAdvStudy: 'UIButton',
  cc_buttonDetail: 'UIButton',
} as const;

/** A student in the yearbook: where she is now, and how to bring her to class. */
export class schoolYearbookItem extends withNodes(ViewBase<void>, NODES) {
  private row!: Readonly<ClassRoomRoleRow>;

  refreshItem(row: Readonly<ClassRoomRoleRow>) {
    this.row = row;
    // The row is stored at once but drawn only when the nodes are loaded, so a later call before
    // loading simply replaces the row.
    this.callIfLoaded(() => this.refreshUi());
  }
  private refreshUi() {
    const { row } = this;
    const state = mgrClassRoom.getRoleState(row.id);
    const [text, color] = STATES[state];
    this.labelStudentName.text = row.name;
    Object.assign(this.labelState, { text, color });
    this.imageIcon.loadImage(row.iconUrl);
    this.imageIcon.gray = state === LOCKED;
    this.spriteNotUnlock.visible = state === LOCKED;
    const badge = db.get_class_room_level_db_map()[mgrClassRoom.getRoleLevel(row.id)]?.icon;
    // Without a badge for the level the image is hidden, so that the badge of a student shown
    // earlier in this entry does not remain.
    this.imageLevel.visible = !!badge;
    if (badge) this.imageLevel.loadImage(badge);
    this.buttonUnlock.node.visible = state === LOCKED;
    this.buttonAdvFinishStand.node.visible = state === STAND;
    // A waiting student can be brought in regardless of the summon ad, while a free one needs it
    // to be active.
    this.buttonAdvStudy.node.visible = state === WAIT || (state === FREE && mgrAdv.checkActive('class_role_summon'));
  }

  on_click_buttonIcon() {
    this.on_click_buttonDetail();
  }
  on_click_buttonDetail() {
    mgrAlert.openPanelLoading('PanelClassRoleDetail', { roleId: this.row.id });
  }
  on_click_buttonUnlock() {
    const { row } = this;
    // Students without an entry give undefined, and no event is sent for them. Student 3 sends
    // 2532 with 0 on the tap and 2532 with 1 once the quest dialog is confirmed.
    const event = WANTED[row.id];
    if (event) GameStatistics.statisCommonEvent(event, 0);
    // The student may have been unlocked since the entry was last drawn. Her details open then,
    // instead of another offer.
    if (!mgrClassRoom.isLocked(row.id)) return this.on_click_buttonDetail();
    if (row.unlockQuestId) this.offerQuest(row.unlockQuestId, row.name, event);
    else this.offerAd(row.id, row.name);
  }
  private offerQuest(questId: string, name: string, event: number | undefined) {
    const quest = db.get_quest_db(questId);
    const jump = quest && jumpOfQuest(quest);
    // An unknown quest, or one that leads nowhere, opens no dialog.
    if (!jump) return;
    const go = () => {
      if (event) GameStatistics.statisCommonEvent(event, 1);
      mgrJumpPanel.jumpTo(jump);
    };
    mgrAlert.alertDialog({ desc: `解锁${name}，需要${quest.name}`, confirm: go, cancel: () => {} });
  }
  private offerAd(roleId: ClassRoleId, name: string) {
    if (!mgrAdv.offer('class_role_unlock')) return mgrAlert.alertDialog(`${name}还不能解锁哦，敬请期待吧~`);
    const { unlock } = mgrClassRoom.ads;
    const play = () => unlock.play({ roleId });
    mgrAlert.alertAdvDialog(unlock.with({ roleId }), `是否看广告解锁${name}？`, '提示', play, '立即解锁');
  }
  on_click_buttonAdvFinishStand() {
    mgrClassRoom.ads.comfort.play({ roleId: this.row.id });
  }
  on_click_buttonAdvStudy() {
    const state = mgrClassRoom.getRoleState(this.row.id);
    // The enter ad is played without a student, while the summon ad names the one in this entry.
    if (state === WAIT) mgrClassRoom.ads.enter.play({});
    else if (state === FREE) mgrClassRoom.ads.summon.play({ roleId: this.row.id });
  }
}
