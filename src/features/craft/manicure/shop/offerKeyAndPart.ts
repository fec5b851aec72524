import { PART_SOURCE } from '../../../../avatar/sources/PART_SOURCE';
import { mgrSuit } from '../../../../avatar/suits/mgrSuit';
import { registry } from '../../../../core/registry';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { offerInTurn } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrAdv } from '../../../../services/ads/mgrAdv';

const PART_AD = 'get_lanjiaowei_part';

const roleIdx = ROLEIDX_NAME_MAP.LJW;

/**
 * After the payment, offers a key for the girl in the mirror, if the player needs one, and then a part of her suit for
 * an ad.
 */
export function offerKeyAndPart() {
  offerInTurn(offerPart);
  if (registry.mgrCollect.lacksChipsOfRole(roleIdx)) {
    mgrAlert.openPanelLoading('PanelCollectOverRole', {
      roleIdx,
      fOnClick2: () => mgrAlert.openPanelLoading('PanelUnlockJiaoWei', { bAddKey: true }),
    });
  }
}
/** Draws a part of her suit that the player does not have. */
export const drawHerPart = () => mgrSuit.getOnePartBySuitId(SUITID_NAME_MAP.DNW, PART_SOURCE.manicureShop);
function offerPart() {
  const itemId = drawHerPart();
  if (!itemId || !mgrAdv.checkActive(PART_AD)) return;
  mgrAlert.openUnasked('PanelAccompanyPartAdv', {
    itemInfo: { itemId, count: 1 },
    roleIdx,
    advName: PART_AD,
    desc: '辛苦啦，快来\n领取属于你的\n套装吧！',
  });
}
