/*
 * Puts the player's state in place for the role house's merge, title and event panels, and gives
 * the other gift panels plain contexts. The special event samples build on each other: beginErrand
 * triggers a quest, and finishErrand runs it first and then finishes that quest.
 */
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { mgrRoleHouse } from '../../features/rolehouse/mgrRoleHouse';
import { mgrRoleHouseSpecialEvent } from '../../features/rolehouse/specialEvents/mgrRoleHouseSpecialEvent';
import { nothing, type Samples } from '../Sample';

function findMaterials() {
  for (const id of ['1', '2', '3', '4', '5']) mgrRoleHouse.unlockMergeMaterial(id);
}

function winTitles() {
  for (const id of ['title_name_3', 'title_name_5', 'title_name_12']) models.mItem.addItem(id, 1);
}

/** Opens the special events, which are off by default, and lets the first quest come. */
function beginErrand() {
  db.cop.b_open_role_house_special_event = 1;
  const { needTime } = mgrRoleHouseSpecialEvent;
  // Online time is added step by step until it reaches needTime, so that the quest is tried only
  // after the wait is over. If the time is already reached, the loop adds nothing.
  while (mgrRoleHouseSpecialEvent.onlineTime < needTime) mgrRoleHouseSpecialEvent.addOnlineTime();
  mgrRoleHouseSpecialEvent.tryTriggerQuest();
}
function finishErrand() {
  beginErrand();
  // This has to follow beginErrand, because curQuestId can be empty as long as no quest has been
  // triggered.
  models.mQuest.finishQuest(mgrRoleHouseSpecialEvent.curQuestId ?? '');
}

export default {
  PanelRoleHouseMerge: { prepare: findMaterials },
  PanelRoleHouseMergeMaterialGet: { prepare: findMaterials, context: { materialId: '3' } },
  PanelRoleHouseMergeOpenTip: { context: { fOnSure: nothing } },
  PanelRoleHousePartGet: { context: { itemId: 'spgSpe3', eventId: '203', fOnClose: nothing } },
  PanelRoleHousePartUpgrade: { context: { eventId: '201', fOnClose: nothing } },
  PanelRoleHouseItemGet: { context: { itemId: 'spgSpe6', fOnSuccess: nothing } },
  PanelLotteryTitle: {
    isComplete: (playtest) => playtest.find('PanelLotteryTitle/nodeGou') !== null,
  },
  PanelRoleHouseStageTitle: { prepare: winTitles },
  PanelRoleHouseStageTitleGet: { context: { itemId: 'title_name_3' } },
  PanelRoleHouseSpecialEvent: { prepare: beginErrand, context: { houseId: 'House_TGZ' } },
  PanelRoleHouseSpecialEventPreview2: {
    prepare: finishErrand,
    // The result panel is awaited here only to be closed again by uncover, which leaves the
    // preview in view.
    isComplete: (playtest) => playtest.isOpen('PanelRoleHouseSpecialEventResult'),
    uncover: (playtest) => playtest.close('PanelRoleHouseSpecialEventResult'),
  },
  PanelRoleHouseSpecialEventResult: {
    prepare: () => {
      beginErrand();
      // Here the quest is left unfinished, unlike in finishErrand; the player just gets one
      // progress item on top of it.
      models.mItem.addItem('role_house_event_progress', 1);
    },
  },
} satisfies Samples;
