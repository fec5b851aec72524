import { mgrPartLottery } from '../avatar/lottery/mgrPartLottery';

/** Gives the player both suits of the part lottery, which would otherwise open over the panel by itself. */
export function takeLotterySuits() {
  for (const suitKey of [0, 1] as const) {
    while (mgrPartLottery.isOpen(suitKey)) mgrPartLottery.addSuitAdProgress(suitKey);
  }
}
