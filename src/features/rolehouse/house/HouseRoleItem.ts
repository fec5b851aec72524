import type { QuestRow } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { jumpTo, tween } from '../../../core/motion/tween';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { jumpOfQuest } from '../../../hub/quests/jumpOfQuest';
import { stage, timer } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { freePlace } from '../scene/freePlace';
import { HouseCenter } from '../scene/HouseCenter';
import type { HousePartBase } from '../scene/HousePartBase';

/** Statistics events when a friend comes into the house. The value is the role's number. */
const INVITED: Readonly<Record<string, number>> = {
  House_TGZ: 2668,
  House_LTW: 20041,
  House_WGL: 20048,
  House_SHC: 21019,
};
/** How far above the bottom edge of the screen a friend lands when she jumps in. */
const LANDING = 300;
const HIGHER_LANDING: Readonly<Record<string, number>> = { House_WGL: 512 };
const JUMP = { seconds: 0.5, height: 100 };
/** This many ms after her jump, it is known on which floor she lands. */
const FALL_STARTS = 200;
const SCROLL_SECONDS = 1;
/** The tutorial points at this friend. */
const FIRST_GUEST = '5';

const NODES = {
  cc_nodeHead: 'Sprite',
  cc_spriteHead: 'Sprite',
  cc_spriteAdv: 'Sprite',
  cc_nodeQuest: 'Sprite',
  cc_labelQuestName: 'Label',
  cc_buttonBack: 'UIButton',
} as const;

/** A friend in the list of those who can be invited. */
export class HouseRoleItem extends withNodes(ViewBase<void>, NODES) {
  private roleId = '';
  private houseId = '';
  private isUnlocked = false;
  private bOnMap = false;
  private unlockQuest: Readonly<QuestRow> | undefined;

  /** `playAd` plays the ad for a friend. */
  constructor(private readonly playAd: (roleId: string) => void) {
    super();
  }
  override onCreateComplete() {
    addScrollViewClick(this.nodeHead, () => this.onClick(), undefined, true);
    // The guide taps the whole entry.
    this.node.on('uibutton_click', this, () => this.onClick());
  }

  setData(roleId: string, houseId: string) {
    this.roleId = roleId;
    this.houseId = houseId;
    this.callIfLoaded(() => this.refresh());
  }
  private refresh() {
    const { roleId, houseId } = this;
    const { spriteAdv, nodeQuest, buttonBack } = this;
    this.spriteHead.loadImage(db.get_house_role_db(roleId)?.iconUrl);
    this.isUnlocked = mgrRoleHouse.isRoleUnlock(roleId, houseId);
    this.bOnMap = this.isUnlocked && !!HouseCenter.instance?.findRole(roleId);
    const quest = this.isUnlocked ? undefined : mgrRoleHouse.getUnlockQuestId(roleId, houseId);
    this.unlockQuest = db.get_quest_db(quest);

    const isVideo = !this.isUnlocked && mgrRoleHouse.isVideoUnlock(roleId, houseId);
    if (isVideo) mgrAdv.statisVideoShow('house_role_unlock');
    spriteAdv.visible = isVideo;
    nodeQuest.visible = !isVideo && !!this.unlockQuest;
    this.labelQuestName.text = this.unlockQuest?.name ?? '';
    buttonBack.node.visible = this.bOnMap;
    if (roleId === FIRST_GUEST) mgrGuide.registerGuideNode('PanelRoleHouse.RoleItem_4', this.node);
  }

  onClick() {
    if (this.spriteAdv.visible) {
      this.playAd(this.roleId);
    } else if (this.isUnlocked) {
      if (!this.bOnMap) this.invite();
    } else if (this.unlockQuest) {
      const { desc = '' } = this.unlockQuest;
      const jump = jumpOfQuest(this.unlockQuest);
      const go = () => {
        if (jump) mgrJumpPanel.jumpTo(jump);
      };
      mgrAlert.alertDialog({ desc, confirm: go, confirmText: '立即前往', cancelText: '我知道了' });
    }
  }

  private invite() {
    const { roleId, houseId } = this;
    const house = HouseCenter.instance;
    const partId = db.get_house_db(houseId)?.rolePartId;
    const spineId = db.get_house_role_db(roleId)?.spineId;
    const friend = house && partId && spineId ? house.createRole(partId, spineId) : null;
    if (!house || !friend) return;
    const event = INVITED[houseId];
    if (event) GameStatistics.statisCommonEvent(event, Number.parseInt(roleId, 10));

    const above = HIGHER_LANDING[houseId] ?? LANDING;
    const start = friend.parent!.globalToLocal(stage.mouse);
    const x = _G.centerX + freePlace(friend);
    const end = house.houseTopNode.globalToLocal({ x, y: _G.canvasHeight - above });
    friend.pos(start.x, start.y);
    tween(friend)
      .then(jumpTo(JUMP.seconds, end.x, end.y, JUMP.height))
      // The friend must be dropped into the house: only there can she eat, and is she saved.
      .call(() => {
        friend.drop();
        timer.once(FALL_STARTS, friend, () => this.bringIntoView(friend));
      })
      .start();
    this.refresh();
  }
  /** If she lands on a floor that the list of friends hides, the house scrolls down to it. */
  private bringIntoView(friend: HousePartBase) {
    const foot = friend.parent!.localToGlobal(friend.restingPlace).y;
    if (foot > this.node.localToGlobal({ x: 0, y: 0 }).y) friend.house.scrollWhenFree(1, SCROLL_SECONDS);
  }

  on_click_buttonBack() {
    HouseCenter.instance?.removeRole(this.roleId);
    this.refresh();
  }
}
