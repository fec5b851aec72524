import type { ContractIdx, GarmentId, HangingId, PaintColorId, PaintPrintId } from '../../../../contracts/rows';
import { registry } from '../../../../core/registry';
import { ANNIVERSARY_QUEST } from '../../../../data/constants/features';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrDIY } from '../../garments/mgrDIY';
import { noteExtraReward, type Promised } from '../extraReward';
import { type GarmentReward, judge, payFor, type Settled } from './pay';

/** Statistics event: a design is done. */
const DONE = 20205;

/** What the customer wanted and has promised, and what was used for her dress. */
interface Order extends Promised {
  readonly roleId: ContractIdx;
  readonly styleId: number | undefined;
  readonly rewardsData: GarmentReward | null;
  readonly usedModelId: GarmentId | undefined;
  readonly usedColors: readonly PaintColorId[];
  readonly usedPrints: readonly PaintPrintId[];
  readonly usedHangings: readonly HangingId[];
}

/** Uses up one of today's designs, and counts it towards the garment that this character gives for several of them. */
export function countDesign(role: Order['roleId']) {
  mgrDIY.keepPresentsBack(() => models.mGoal.commit('DIY_CLOTHES', 1, role));
  registry.mgrTwoAnniversary.tryEndQuest(...ANNIVERSARY_QUEST.garment);
  mgrDIY.addDailyCount(-1);
  GameStatistics.statisCommonEvent(DONE);
}

/** A customer gets her dress, and pays at once, because the page may close while she still shows it. */
export function settle(order: Order): Settled {
  const { roleId, styleId, usedModelId, usedColors, usedPrints, usedHangings, rewardsData } = order;
  countDesign(roleId);
  const style = styleId === undefined ? undefined : db.get_make_clothes_style_db(styleId);
  if (!style) return { isRight: false, pay: null };
  const verdict = judge(style, {
    modelId: usedModelId === undefined ? undefined : db.get_make_clothes_model_db(usedModelId)?.modelId,
    colors: usedColors,
    prints: usedPrints,
    hangings: usedHangings,
  });
  const pay = rewardsData ? payFor(rewardsData, verdict) : null;
  if (pay) models.mItem.addItem(pay.itemId, pay.count);
  noteExtraReward(order);
  return { isRight: verdict.met === verdict.wishes, pay };
}
