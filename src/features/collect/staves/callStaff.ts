/** How the character under contract gets a staff. */
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { ItemId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { ResLoader } from '../../../core/load/ResLoader';
import { registry } from '../../../core/registry';
import { Timer } from '../../../core/Timer';
import { STAFFID_NAME_MAP as STAFF } from '../../../data/constants/collectIds';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { StoryFilm } from '../../../scripts/timeline/StoryFilm';
import { mgrBannerInt } from '../../../services/ads/mgrBannerInt';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import type { PanelBase } from '../../../ui/base/PanelBase';
import {
  AiLinZhiShuGetAnim,
  JiangGongZhuFaZhangAnim,
  StavesKeCenAnim,
  StavesPeiZhengAnim,
  StavesRainNightFanAnim,
  StavesYaoGongZhuAnim,
  YuRuYiAnim,
  ZeYanQuanAnim,
} from './staffFilms';

interface Call {
  readonly film: new () => StoryFilm;
  readonly name: string;
  readonly shareIdx: number;
  /** Set if the film needs much memory: the doll's clothes are loaded first, and the banner of the screen is paused. */
  readonly isHeavy?: true;
}
const CALLS: Readonly<Record<ItemId, Call>> = {
  [STAFF.KCFZ]: { film: StavesKeCenAnim, name: '柯岑法杖', shareIdx: 19 },
  [STAFF.PZFZ]: { film: StavesPeiZhengAnim, name: '裴筝法杖', shareIdx: 24 },
  [STAFF.ZYQ]: { film: ZeYanQuanAnim, name: '泽衍权', shareIdx: 30 },
  [STAFF.YRY]: { film: YuRuYiAnim, name: '玉如意', shareIdx: 30 },
  [STAFF.ALZS]: { film: AiLinZhiShuGetAnim, name: '霭霖之书', shareIdx: 32 },
  [STAFF.YGZFZ]: { film: StavesYaoGongZhuAnim, name: '瑶公主法杖', shareIdx: 44 },
  [STAFF.JHWS]: { film: StavesRainNightFanAnim, name: '霁晖纨扇', shareIdx: 52, isHeavy: true },
  [STAFF.TGH]: { film: JiangGongZhuFaZhangAnim, name: '糖果盒', shareIdx: 55, isHeavy: true },
};

/** Plays the film in which the staff arrives. `ended` also runs if the film fails to load. */
export function playStaffFilm(staffId: ItemId, ended: Done) {
  const call = CALLS[staffId];
  if (!call) return;
  mgrVideoRecorder.startRecordGameVideo();
  const play = () => {
    const film = new call.film();
    film.director.once('STOPPED', film, ended);
    film.load();
  };
  if (!call.isHeavy) return play();
  const loader = new ResLoader('playStaffFilm');
  mgrPart.addPartResList(mgrPart.partsWear, loader, true);
  mgrAlert.openWait(loader, play);
}

const praise = (name: string) => `好漂亮的${name}，快让大家都来看看吧！`;

/** Offers to share the film. Without `descWithoutShare`, players who cannot share read the same text. */
export function shareStaff(staffId: ItemId, descWithoutShare?: string) {
  const call = CALLS[staffId];
  if (!call) return;
  mgrAlert.tryOpenShare(CALLS, call.shareIdx, praise(call.name), descWithoutShare ?? praise(call.name));
}

/** Puts the staff into the doll's hand, and goes to the hub with it. */
export function takeStaffHome(staffId: ItemId, caller: PanelBase, descWithoutShare?: string) {
  mgrPart.setWearPart(staffId);
  caller.close();
  const name = CALLS[staffId]?.name;
  mgrGame.tryEnterMain(() => shareStaff(staffId, descWithoutShare ?? `好漂亮的${name}，请继续体验它带来的乐趣吧！`));
}

/** Calls a staff that the player owns. The caller's screen stays below the film. */
export function callStaff(staffId: ItemId, caller: PanelBase) {
  _G.sendMsg('START_STAFF_CALL');
  const call = CALLS[staffId];
  if (!call) {
    // The staff of the part lottery has no film.
    mgrPart.setWearPart(staffId);
    Timer.callLaterFrame(1, () => mgrGame.tryEnterMain());
    return;
  }
  if (call.isHeavy) mgrBannerInt.pauseBanner(caller.panelName);
  playStaffFilm(staffId, () => takeStaffHome(staffId, caller));
}

registry.callStaff = callStaff;
declare module '../../../core/registry' {
  interface Registry {
    callStaff: typeof callStaff;
  }
}
