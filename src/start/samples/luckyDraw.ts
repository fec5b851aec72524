/*
 * Plays the server's part for the lucky draw panels. The turntable and the probability panel find
 * their answers already stored in mgrLuckDraw, while the exchange panel gets its list by message
 * after it has been asked to open.
 */
import { _G } from '../../core/_G';
import { Timer } from '../../core/Timer';
import { HOUR } from '../../core/tools/seconds';
import { DRAW_STATE, mgrLuckDraw } from '../../features/events/luckyDraw/mgrLuckDraw';
import { PanelTurnTable } from '../../features/events/luckyDraw/PanelTurnTable';
import { spreadPrizes } from '../../features/events/luckyDraw/prizes';
import { OFFERS, PRIZES } from '../../features/events/luckyDraw/testing';
import { mgrAlert } from '../../hub/mgrAlert';
import type { Samples } from '../Sample';

/** The server has just answered. */
function answerAll() {
  mgrLuckDraw.luckDrawData = {
    '/roulettedraw/getaccumulatedata': {
      nextDrawStatus: DRAW_STATE.free,
      totalScore: 0,
      residueCount: 5,
      untreatedAward: [],
    },
    '/roulettedraw/getroulettelist': { rouletteitemList: spreadPrizes(PRIZES) },
  };
  mgrLuckDraw.curDrawState = DRAW_STATE.free;
  // The last request is dated an hour ahead, so the time since then starts at minus one HOUR and
  // stays negative until that hour has passed.
  PanelTurnTable.lastRequestTime = Timer.time + HOUR;
}

function openExchange() {
  const answer = () => {
    // The first offer gets status 2 whatever its own status is; the others keep theirs.
    const exchangeItemList = OFFERS.map((offer, place) => ({ ...offer, status: place === 0 ? 2 : offer.status }));
    _G.sendMsg('MSG_GET_EXCHANGE_LIST', { exchangeItemList });
  };
  // The list is sent 0.1 after this callback runs, not at once.
  mgrAlert.openPanelLoading('PanelPointsExchange', undefined, () => Timer.callLater(0.1, answer));
}

/**
 * The dialog takes the whole object, the address panel only its orderId, so both speak of the same
 * order.
 */
const won = { content: '恭喜你获得【神秘盲盒】！请填写收货地址', orderId: 'order1' };

export default {
  PanelTurnTable: { prepare: answerAll },
  PanelRewardProbability: { prepare: answerAll },
  PanelPointsExchange: { open: openExchange },
  PanelAddressTipDialog: { context: won },
  PanelAddress: { context: { orderId: won.orderId } },
} satisfies Samples;
