import type { ContextOf } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Sprite, timer } from '../../../platform';
import { moveNodeToNodeByKeepPos } from '../../../ui/helper/places';
import { runChain } from '../events/verbs';
import { offerAnyStage, revealSpecialParts } from '../house/offers';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { HouseLogicNode } from '../scene/HouseLogicNode';
import { HousePartBase } from '../scene/HousePartBase';

const SHARE = {
  slot: 15,
  text: '恭喜你解开了仙子小屋的新楼层，快把这个好消息告诉朋友们吧！',
  textWithoutVideo: '恭喜你解开了仙子小屋的新楼层！',
} as const;
/** The places for the lucky cat. */
const CAT = { keyFound: 17, floorOpened: 7 };
/** The place in `b_show_advget_dialog_ratio` with the chance that a friend is offered. */
const FRIEND_OFFER = 2;

/** Statistics events: a floor was opened. */
const OPENED: Readonly<Record<string, Readonly<Record<string, number>>>> = {
  House_SHC: { '2mask': 21017, '3mask': 21018 },
  House_WHP: { '2mask': 33017, '3mask': 33018 },
};
/** The machine that merges materials is behind this curtain. */
const MERGING = { houseId: 'House_WHP', name: '3mask' } as const;

/** The halves of the curtain move apart in `drawing` seconds, and its rods fade shortly before the end. */
const TIMES = { drawing: 1.8, rodsWait: 1.3, rodsFade: 0.3, scrolling: 3 };
const WAY = 500;
const HALVES = { view_l: -WAY, view_r: WAY } as const;
const RODS = ['view_gan_l', 'view_gan_r'] as const;
/** How far the house scrolls to show the new floor, from 0 at the top to 1. */
const FLOOR_PLACES: Readonly<Record<string, number>> = { '2chuanlian': 0.5, '2mask': 0.5, '3chuanlian': 0, '3mask': 0 };

/** The curtain or mask in front of a closed floor. It opens when its last lock is gone. */
export class HousePartChuangLian extends HousePartBase {
  private isOpening = false;

  override get isTouchEnable() {
    return true;
  }

  protected override triggerContainerChangeEvent(container: HouseLogicNode) {
    if (!this.isStart || this.isOpening) return;
    super.triggerContainerChangeEvent(container);
    const left = this.containerList.filter(({ children }) => children.length > 0).length;
    if (left === 0) return this.openFloor();
    const text = `太棒了，你找到了通往下一层的钥匙！还有${left}把即可解开下一层。`;
    mgrAlert.alertDialog(text);
    PanelDialogCat.tryOpenPanel(CAT.keyFound);
  }

  private openFloor() {
    this.isOpening = true;
    const { house, name } = this;
    const { houseId } = house;

    const event = OPENED[houseId]?.[name];
    if (event) GameStatistics.statisCommonEvent(event);
    if (houseId === MERGING.houseId && name === MERGING.name) {
      const fOnSure = () => {
        if (!house.destroyed) house.scrollToPercent(1, TIMES.scrolling);
      };
      mgrAlert.openPanelLoading('PanelRoleHouseMergeOpenTip', { fOnSure });
    }
    mgrRoleHouse.isShowSpeciaTip(houseId, 2);
    if (mgrRoleHouse.isFloorUnlock(houseId, 2)) revealSpecialParts(house);
    PanelDialogCat.tryOpenPanel(CAT.floorOpened);
    if (Mathf.randomEnable(db.cop.b_show_advget_dialog_ratio[FRIEND_OFFER])) offerFriend();
    mgrAlert.tryOpenShare(house.root, SHARE.slot, SHARE.text, SHARE.textWithoutVideo);
    this.drawApart();
  }

  private drawApart() {
    for (const [view, way] of Object.entries(HALVES)) {
      const half = this.getChildByName(view);
      if (half) {
        tween<Sprite>(half)
          .to(TIMES.drawing, { x: half.x + way }, OPTION.SINE_IN_OUT)
          .start();
      }
    }
    for (const view of RODS) {
      const rod = this.getChildByName(view);
      if (rod) tween<Sprite>(rod).delay(TIMES.rodsWait).to(TIMES.rodsFade, PROP.ALPHA0, OPTION.SINE_IN_OUT).start();
    }
    // Nodes above the house are not saved with it, so the floor stays open from now on.
    moveNodeToNodeByKeepPos(this, this.house.houseTopNode);
    const place = FLOOR_PLACES[this.name];
    if (place !== undefined) this.house.scrollWhenFree(place, TIMES.scrolling);
    timer.once(TIMES.drawing * 1000, this, () => {
      runChain(this, ['destroy']);
      // Not earlier, because it would hide the floor that opens.
      const { screen, houseId } = this.house;
      if (screen) offerAnyStage(screen, houseId, () => _G.sendMsg('CLOSE_ROLE_HOUSE'));
    });
  }
}

/** Offers the first friend who can come for an ad. */
function offerFriend() {
  const [roleIds, houseId] = mgrRoleHouse.getroleList();
  const roleId = roleIds.find(
    (id) => mgrRoleHouse.isVideoUnlock(id, houseId) && !mgrRoleHouse.isRoleUnlock(id, houseId),
  );
  if (!roleId) return;
  const offer: ContextOf<'PanelSuitDialog'> = {
    roleId,
    desc: '恭喜你解开了仙子小屋的新楼层，发现小伙伴，是否立即召唤？',
    icon: db.get_house_role_db(roleId)?.iconUrl,
    advId: 'house_role_unlock',
    fOnWatched: () => {
      mgrRoleHouse.letIn(roleId);
      mgrAlert.alertText('小伙伴来了，快邀请她进屋吧！');
    },
    btnText: '免费召唤',
  };
  mgrAlert.openPanelLoading('PanelSuitDialog', offer);
}
