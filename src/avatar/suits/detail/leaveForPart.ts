/** Where the button of a part leads. */
import type { PartId, SuitId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { registry } from '../../../core/registry';
import { SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { PART_SOURCE } from '../../sources/PART_SOURCE';
import { PartGetter } from '../../sources/PartGetter';

/** These suits are won as the character's level rises, which the companion games make happen. */
const LEVEL_SUITS: readonly SuitId[] = [SUITID_NAME_MAP.NRDT, SUITID_NAME_MAP.ZKHD];

/** Notes the suit as the one that the player collects, and leads to the source of its part. `leave` closes the page. */
export function leaveForPart(suitId: SuitId | null, partId: PartId, source: number, leave: Done) {
  const { mgrCollect } = registry;
  // In her first run the fairy has chosen the part, and the way back leads to the hub.
  if (suitId && !_G.isGuiding) mgrCollect.setCollectSuitId(suitId);
  else mgrCollect.resetCurCollectSuitId();

  if (suitId && LEVEL_SUITS.includes(suitId) && source === PART_SOURCE.playerLevel) offerCompanionGame(leave);
  else if (source === PART_SOURCE.pupilsTrial) registry.mgrSelectPartGame.enter(leave);
  else PartGetter.onClickJump(source, { partId });
}

function offerCompanionGame(leave: Done) {
  const { mgrAlert, mgrAccompany } = registry;
  const play = () => mgrAlert.openGameLoading(mgrAccompany.place, undefined, leave);
  const text = '玩陪伴小游戏可以让角色升级哦！';
  mgrAlert.alertDialog({ desc: text, confirm: play, confirmText: '立即前往', cancelText: '取消' });
}
