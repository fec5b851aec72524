import { guarded } from '../core/guarded';
import { MsgHandler } from '../core/MsgHandler';
import { mgrPanel } from '../core/panel/mgrPanel';
import { type Registry, registry } from '../core/registry';
import { Timer } from '../core/Timer';
import { BaseFacade } from '../data/models/BaseFacade';
import { DailyCount } from '../data/models/DailyCount';
import { models } from '../data/models/models';
import { beginDayAtHome } from '../hub/game/afterGame';
import { PanelMain } from '../hub/main/PanelMain';
import { initGuideScript } from '../scripts/guide/initGuideScript';
import { mgrGuide } from '../scripts/guide/mgrGuide';

type Names = readonly (keyof Registry)[];

/** These managers need no data models and start before them. */
const FIRST = [
  'mgrPanel',
  'mgrWordFilter',
  'mgrAdv',
  'mgrAlert',
  'mgrSound',
  'mgrDebug',
  'mgrVideoRecorder',
  'mgrLaunchReward',
  'mgrShareReward',
] as const satisfies Names;

const SECOND = [
  'mgrRank',
  'mgrGuide',
  'mgrMaterial',
  'mgrLevel',
  'mgrSign',
  'mgrDailyQuest',
  'mgrGame',
  'mgrSkincare',
  'mgrInside',
  'mgrOutside',
  'mgrPart',
  'mgrRankHuDong',
  'mgrEgg',
  'mgrSzz',
  'mgrMangHe',
  'mgrSuit',
  'mgrPvp',
  'mgrDream',
  'mgrCat',
  'mgrOffline',
  'mgrRoleTest',
  'mgrClassRoom',
  'mgrColorEggs',
  'mgrManicure',
  'mgrCp',
  'mgrShoe',
  'mgrPowerTest',
  'mgrRoleHouse',
  'mgrPet',
  'mgrCompensate',
  'mgrInnerCdk',
  'mgrPartLottery',
  'mgrBannerInt',
  'mgrWelfare',
  'mgrLuckDraw',
  'mgrCanteen',
  'mgrCourseMusic',
  'mgrRoleHouseStage',
  'mgrLotteryTitle',
  'mgrDIY',
  'mgrMakeClothMain',
  'mgrCinema',
  'mgrRoleHouseSpecialEvent',
  'mgrConstellationTest',
  'mgrAccompany',
  'mgrAnsweringGame',
  'mgrSelectPartGame',
  'mgrMakeBaby',
  'mgrDressUpRoom',
  'mgrCard',
  'mgrFashionShow',
  'mgrCollect',
  'mgrSpecialLevel',
  'mgrAnniversary',
  'mgrSkating',
  'mgrDanceWithMe',
  'mgrGreetingCard',
  'mgrTwoAnniversary',
  'mgrSummerParkour',
  'mgrFashionShow3',
] as const satisfies Names;
export type StartedManager = (typeof FIRST | typeof SECOND)[number];

/** Seconds between two checks for a new day. */
const LOOK_PAUSE = 60;

/**
 * Starts the managers and the data models once, in this order, and tells them when a new day starts. If one fails, the
 * error is reported and the others continue.
 */
export class mgrLoader {
  private static state: 'new' | 'loading' | 'complete' = 'new';

  /** @public For code that may run before the managers are there. */
  static get isLoading() {
    return this.state === 'loading';
  }
  static get isComplete() {
    return this.state === 'complete';
  }

  static onload(loaded: (success: boolean) => void) {
    if (this.state !== 'new') return;
    this.state = 'loading';
    this.loadMgrs(FIRST);
    guarded('mgrLoader BaseFacade', () => BaseFacade.onLoad());
    this.loadMgrs(SECOND);
    guarded('mgrLoader mgrGuide', () => mgrGuide.setGuideScripts(initGuideScript()));
    if (models.mSwitch.dailyActive) this.beginDay();
    this.watchForNewDay();
    this.state = 'complete';
    loaded(true);
  }

  private static beginDay() {
    DailyCount.beginDay();
    for (const name of [...FIRST, ...SECOND]) guarded(`mgrLoader ${name}.beginDay`, () => registry[name].beginDay());
  }
  /**
   * A page can stay open for days. A player who plays past midnight stays in the old day until the hub is back in
   * front.
   */
  private static watchForNewDay() {
    const begin = () => {
      if (!models.mSwitch.beginDay()) return;
      this.beginDay();
      mgrPanel.findPanel(PanelMain)?.beginDay();
    };
    const look = () => {
      if (models.mSwitch.isNewDay) beginDayAtHome(begin);
    };
    Timer.callLoop(LOOK_PAUSE, look);
    new MsgHandler().registerMsg({ SYS_SHOW: look });
  }

  /** All managers of a group are loaded before the first of them starts. */
  private static loadMgrs(names: readonly StartedManager[]) {
    for (const name of names) guarded(`mgrLoader ${name}.onload`, () => registry[name].onload());
    for (const name of names) guarded(`mgrLoader ${name}.start`, () => registry[name].start());
  }
}
