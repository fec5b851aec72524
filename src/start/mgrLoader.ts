import type { Faces } from '../contracts/faces';
import type { Done } from '../contracts/shared';
import { Logger } from '../core/Logger';
import { registry } from '../core/registry';
import { BaseFacade } from '../data/models/BaseFacade';

type Names = readonly (keyof Faces)[];

/** These need no data models. */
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

/** One that fails is reported; the others go on. */
function guarded(name: string, call: Done) {
  try {
    call();
  } catch (error) {
    Logger.catchError(`mgrLoader ${name}`, error);
  }
}

/** Brings up the managers and the data models, in this order, once. Managers that nobody has written are left out. */
export class mgrLoader {
  private static state: 'new' | 'loading' | 'complete' = 'new';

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
    guarded('BaseFacade', () => BaseFacade.onLoad());
    this.loadMgrs(SECOND);
    guarded('mgrGuide', () => registry.mgrGuide.setGuideScripts(registry.initGuideScript()));
    this.state = 'complete';
    loaded(true);
  }

  /** All of a group have loaded before the first of them starts. */
  private static loadMgrs(group: readonly (typeof FIRST | typeof SECOND)[number][]) {
    const names = group.filter((name) => name in registry);
    for (const name of names) guarded(`${name}.onload`, () => registry[name].onload());
    for (const name of names) guarded(`${name}.start`, () => registry[name].start());
  }
}
