/** The ways to play in the makeup room: which level starts, what happens to a finished look, and where Back leads. */
import { mgrPart } from '../avatar/parts/mgrPart';
import { PART_SOURCE } from '../avatar/sources/PART_SOURCE';
import type { ContextOf, PanelName } from '../contracts/panels';
import type { Scored } from '../contracts/rows';
import { type Done, type PartMap, ROOM_TYPE, type RoomType } from '../contracts/shared';
import { _G } from '../core/_G';
import { registry } from '../core/registry';
import { mgrSound } from '../core/sound/mgrSound';
import { PETID_NAME_MAP, ROLEIDX_NAME_MAP, STAFFID_NAME_MAP } from '../data/constants/collectIds';
import { ANNIVERSARY_QUEST } from '../data/constants/features';
import { models } from '../data/models/models';
import { GameStatistics } from '../data/statistics/GameStatistics';
import { LEVEL_STAGE } from '../data/statistics/levels';
import { db } from '../data/tables/db';
import { mgrGame } from '../hub/game/mgrGame';
import { mgrJumpPanel } from '../hub/game/mgrJumpPanel';
import { mgrLevel } from '../hub/game/mgrLevel';
import { mgrAlert } from '../hub/mgrAlert';
import { backToSuitFrom } from '../hub/wayBack/backToSuit';
import { leaveButterfly, leaveCandyBox } from '../hub/wayBack/fromFestivals';
import { mgrVideoRecorder } from '../services/share/mgrVideoRecorder';
import { JUMP_PANEL } from '../tables/codes';
import { CURRENCY } from '../tables/items';
import { forgetLook } from './keepLook';
import { mgrSpecialLevel } from './mgrSpecialLevel';
import { noteCollected } from './result/collectedNext';
import { oweReward } from './result/owedReward';

interface RoomMode {
  /** Starts the level. Returns its row, which tells what the client wants. */
  start?(): Scored | undefined;
  /** Takes the finished look. `close` closes the room. */
  commit(look: PartMap, close: Done): void;
  back(close: Done): void;
  /** Runs when the room closes, whatever comes next. */
  end?(): void;
}

const DUEL_MUSIC = 'bj_002';
const WELCOME = 'zlv_12';
/** The points that an ad adds. If more are missing, it adds those. */
const BONUS = 10;

/** Statistics: the stage of free dressing, and the events of the modes. */
const FREE_STAGE = 7502;
const EVENT = { opensFree: 7011, commitsFree: 7012, duel: 6005, show: 7022, candyBox: 67002 };

const toHub = (close: Done) => mgrGame.tryEnterMain(close);
/** Opens a panel that replaces the room. The room stays until the panel has loaded. */
function replaceBy<Name extends PanelName>(panel: Name, context: ContextOf<Name>, close: Done, end?: Done) {
  mgrAlert.openPanelLoading(panel, context, () => {
    end?.();
    close();
  });
}

/** Scores the look for a level, and keeps it for the result. Returns whether the level is passed. */
export function settle(look: PartMap, level: Scored, hasBonus: boolean): boolean {
  mgrPart.calcLevelScore(look, level);
  mgrPart.partsLevel = look;
  if (hasBonus) addBonus(level);
  registry.mgrTwoAnniversary.tryEndQuest(...ANNIVERSARY_QUEST.client);
  return mgrPart.partScoreResult.suc;
}
/** Adds the ad's points to the last score. That always passes the level. */
export function addBonus(level: Scored) {
  const result = mgrPart.partScoreResult;
  result.totalScore = Math.max(result.totalScore + BONUS, level.score);
  result.suc = true;
}
/** Ends the client's level, and takes its ticket. */
export function endClientLevel(isPassed: boolean, hasBonus = false) {
  if (isPassed) oweReward(mgrLevel.curLevelDb, hasBonus);
  mgrLevel.endLevel(isPassed);
  models.mItem.subItem(CURRENCY.clientTicket, 1);
  noteCollected();
}
export const firstResult = () => (db.cop.b_over_hight_score ? 'PanelHighScoreArtifact' : 'PanelOver');

/** Free dressing: the doll wears the finished look afterwards. */
const free: RoomMode = {
  start() {
    mgrSound.playTalk(WELCOME);
    GameStatistics.statisCommonEventOnce(EVENT.opensFree);
    GameStatistics.statisOnStageStart(FREE_STAGE);
    return undefined;
  },
  commit(look, close) {
    mgrPart.setWearPart(look);
    GameStatistics.statisCommonEventOnce(EVENT.commitsFree);
    mgrVideoRecorder.stopRecordGameVideo();
    mgrAlert.openGameLoading('PanelRoomResult', undefined, () => {
      forgetLook();
      close();
    });
  },
  back: toHub,
  end: () => GameStatistics.statisOnStageEnd(FREE_STAGE),
};

/** Dressing for a client of the phone. Nothing is spent until the player goes on from the result. */
const client: RoomMode = {
  start() {
    mgrLevel.startLevel(mgrLevel.getLastLevel());
    return mgrLevel.curLevelDb;
  },
  commit(look) {
    const fOnClick = (hasBonus: boolean) => endClientLevel(settle(look, mgrLevel.curLevelDb, hasBonus), hasBonus);
    mgrAlert.openPanelLoading(firstResult(), { fOnClick });
  },
  back(close) {
    GameStatistics.statisOnStageEnd(LEVEL_STAGE.client);
    const level = mgrLevel.getLastLevel();
    if (level > 0) GameStatistics.statisOnStageEnd(LEVEL_STAGE.clientLevel + level, 0, 1);
    if (registry.mgrCollect.getCollectRoleIdx() === ROLEIDX_NAME_MAP.TZZ) {
      mgrAlert.openGameLoading('PanelUnlockTanZhenZhen', {}, close);
    } else if (!backToSuitFrom(PART_SOURCE.commission, close)) toHub(close);
  },
};

const duel: RoomMode = {
  start() {
    registry.mgrPvp.startPvp();
    mgrSound.playMusic(DUEL_MUSIC);
    return registry.mgrPvp.curLevelDb;
  },
  commit(look, close) {
    const { mgrPvp } = registry;
    const level = db.get_pvp_db(mgrPvp.duanwei, mgrPvp.curLevelIdx);
    mgrPvp.myParts = look;
    if (level) mgrPart.calcLevelScore(look, level);
    // The look is kept until the match is decided, for the next one has another theme.
    replaceBy('PanelPvpDeclare', null, close, () => {
      models.mGoal.commit('PVP_FINISH');
      GameStatistics.statisCommonEvent(EVENT.duel);
    });
  },
  back(close) {
    toHub(close);
    _G.sendMsg('CLOSE_PVP');
  },
};

const outfitShow: RoomMode = {
  commit(look, close) {
    registry.mgrSzz.setMyParts(look);
    replaceBy('PanelSzzShow', null, close, () => {
      forgetLook();
      GameStatistics.statisCommonEvent(EVENT.show);
    });
  },
  back: (close) => close(),
};

const special: RoomMode = {
  start() {
    mgrSpecialLevel.startLevel(mgrSpecialLevel.getCurLevel());
    return mgrSpecialLevel.curLevelDb;
  },
  commit(look) {
    const fOnClick = (hasBonus: boolean) => {
      const level = mgrSpecialLevel.curLevelDb;
      if (!level) return;
      const isPassed = settle(look, level, hasBonus);
      if (isPassed) oweReward(null, hasBonus);
      mgrSpecialLevel.endLevel(isPassed);
    };
    mgrAlert.openPanelLoading('PanelOver', { roomType: ROOM_TYPE.special, fOnClick });
  },
  back(close) {
    GameStatistics.statisOnStageEnd(LEVEL_STAGE.client);
    GameStatistics.statisOnStageEnd(LEVEL_STAGE.special);
    if (registry.mgrCollect.getCollectStaffId() === STAFFID_NAME_MAP.YGZFZ) {
      mgrJumpPanel.jumpTo(JUMP_PANEL.UNLOCK_STAVES_YGZ, close);
    } else mgrJumpPanel.jumpTo(JUMP_PANEL.ENTRUST, close);
  },
};

const butterfly: RoomMode = {
  start() {
    mgrSpecialLevel.startPetTwdLevel(mgrSpecialLevel.getCurPetTwdLevel());
    GameStatistics.statisOnStageStart(LEVEL_STAGE.butterfly);
    return mgrSpecialLevel.curPetTwdLevelDb;
  },
  commit(wearParts, close) {
    replaceBy('PanelMakeGreetingCard', { wearParts }, close);
  },
  back(close) {
    if (registry.mgrCollect.getCollectPetId() === PETID_NAME_MAP.TWD) {
      GameStatistics.statisOnStageEnd(LEVEL_STAGE.butterfly);
    }
    leaveButterfly(close);
  },
};

const candyBox: RoomMode = {
  start() {
    mgrSpecialLevel.startCandyBoxLevel(mgrSpecialLevel.getCandyBoxLevel());
    GameStatistics.statisOnStageStart(LEVEL_STAGE.candyBox);
    return mgrSpecialLevel.curCandyBoxLevelDb;
  },
  commit(_, close) {
    replaceBy('PanelMakeZongZi', null, close, () => GameStatistics.statisCommonEvent(EVENT.candyBox));
  },
  back(close) {
    GameStatistics.statisOnStageEnd(LEVEL_STAGE.candyBoxTalk);
    leaveCandyBox(close);
  },
};

export const roomModes: Partial<Readonly<Record<RoomType, RoomMode>>> = {
  [ROOM_TYPE.free]: free,
  [ROOM_TYPE.client]: client,
  [ROOM_TYPE.duel]: duel,
  [ROOM_TYPE.likeContest]: outfitShow,
  [ROOM_TYPE.special]: special,
  [ROOM_TYPE.butterfly]: butterfly,
  [ROOM_TYPE.candyBox]: candyBox,
};
