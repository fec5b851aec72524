/** The prize of a paid dance. It is offered after the dance, or the next time that the player is on the hub. */
import type { Done } from '../../../../contracts/shared';
import { FileRecord } from '../../../../core/save/FileRecord';
import { whenHome } from '../../../../hub/game/afterGame';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { JUMP_PANEL } from '../../../../tables/codes';
import { DREAMER, isWon, nextPrize } from './prizes';
import { SAVED } from './saved';

const countDue = () => Number(FileRecord.getData(SAVED.dance_with_me_prize_due));
const addDue = (count: number) => FileRecord.setData(SAVED.dance_with_me_prize_due, Math.max(0, countDue() + count));

/** Notes that a dance is paid, so that its prize is offered. */
export function owePrize() {
  addDue(1);
  offerOwedPrizes();
}
/** Offers prizes that the player has not seen yet: she may have left before the end of a dance, or closed the page. */
export function offerOwedPrizes() {
  if (countDue() > 0) whenHome(offerNext);
}
function offerNext() {
  const due = countDue();
  // A prize that could not be shown is not tried again at once.
  if (due > 0) offerPrize(() => countDue() < due && offerOwedPrizes());
}

/**
 * Offers the chip or part that a paid dance still has to give, then goes on. `left` runs if it leads to the page of a
 * character who was won.
 */
export function offerPrize(goOn: Done, left?: Done) {
  let isTaken = false;
  const fOnTaken = () => {
    if (!isTaken) addDue(-1);
    isTaken = true;
  };
  const leave = () => {
    fOnTaken();
    goOn();
  };
  const prize = countDue() > 0 ? nextPrize() : null;
  if (!prize) return leave();
  const { kind, star } = prize;
  if (kind === 'part') {
    const context = { suitIdx: star.suit, fOnTaken, fOnClose: leave };
    return mgrAlert.openPanelLoading('PanelSkatingChallengeRewardNew', context);
  }
  /** The girl of dreams is called on a screen of her own, the princess in the dialog itself. */
  const afterChip = () => {
    if (star === DREAMER && isWon(DREAMER)) mgrJumpPanel.jumpTo(JUMP_PANEL.MENG_JING_KE_CEN_CONTRACT, left);
    else leave();
  };
  const fOnClick1 = (hasChip?: boolean) => (hasChip ? afterChip() : leave());
  const context = { roleIdx: star.role, fOnTaken, fOnClick1, fOnClick2: afterChip };
  mgrAlert.openPanelLoading('PanelCollectOverRole', context);
}
