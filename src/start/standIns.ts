/** Stand in for classes that nobody has written yet, and answer "none". The real ones take their places when they load. */

import { mgrPart } from '../avatar/parts/mgrPart';
import type { PartId } from '../contracts/rows';
import { partly } from '../core/partly';
import { registry } from '../core/registry';
import { randomOne } from '../core/tools/picks';
import { db } from '../data/tables/db';
import { Button, TextInput } from '../platform';

registry.KeyboardDebugTool = { remove() {} };

const manager = { onload() {}, start() {}, registerMsg() {}, startProcMsg() {}, stopProcMsg() {} };

// Collecting, ranks, tests, events.
registry.mgrDressUpRoom = partly({ ...manager, trialedRoleIdxes: [] });
registry.mgrWelfare = partly({ ...manager, getFireAdvCount: () => 0, resetFireAdvCount() {} });
registry.mgrCompensate = { ...manager, isAllUnclockId: () => true, unLockPartner() {} };
registry.mgrAnniversary = { ...manager, anniversaryEnd: true, receiveRewards: () => false };
registry.mgrTwoAnniversary = { ...manager, tryEndQuest: () => false };
registry.mgrSign = { ...manager, isTodayFinish: true, canGetAward: () => false };
registry.mgrDailyQuest = {
  ...manager,
  hasCommitQuest: () => false,
  getCompleteCount: () => 0,
  isDailyAward: false,
  setDailyAwarded() {},
  checkQuestCanBeFinish: () => true,
};
registry.mgrShareReward = { ...manager, isAllRewardReceived: () => true };

const LEAGUES = 5;
/** The suits from the plainest to the richest. */
function suitsByStars() {
  const starsOf = (parts: readonly PartId[]) => parts.reduce((sum, id) => sum + (db.get_item_db(id)?.quality ?? 0), 0);
  return Object.values(db.get_suit_db_map()).sort((one, other) => starsOf(one.parts) - starsOf(other.parts));
}
/** Until there are duels, invented players wear whole suits: the higher their league, the richer. */
registry.mgrPvp = partly({
  ...manager,
  isJoin: false,
  allPvpPartAward: [],
  randomParts(league: number) {
    const suits = suitsByStars();
    const start = Math.floor((league * suits.length) / LEAGUES);
    const suit = randomOne(suits.slice(start, start + Math.floor(suits.length / LEAGUES)));
    return mgrPart.checkDefaultParts(suit?.parts ?? []) as PartId[];
  },
  get rankParts() {
    return [...(suitsByStars().at(-1)?.parts ?? [])];
  },
});

// The developers' tools are missing in the shipped page, so there these stay.
registry.debug_ui = {
  create_input: (text, x, y, width = 80) =>
    Object.assign(new TextInput(), { text, x, y, width, height: 50, fontSize: 30, color: '#ffffff' }),
  create_btn: (label, owner, click) => {
    const button = Object.assign(new Button(), { label, width: 100, height: 50 });
    button.on('click', owner, click);
    return button;
  },
};
registry.DebugList = partly({ openList() {} });
registry.DebugKeyDown = { onKeyDown() {}, debugGameInfo() {} };
registry.GameRemoteRouter = partly({ create() {}, instance: null });
