import { registry } from '../../../../core/registry';
import { ANNIVERSARY_QUEST } from '../../../../data/constants/features';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrDIY } from '../../garments/mgrDIY';
import type { Order } from '../../garments/saved';
import { noteExtraReward } from '../extraReward';
import { judge, payFor, type Settled, type Used } from './pay';

/** Statistics event: a design is done. */
const DONE = 20205;

/** Uses up one of today's designs, and counts it towards the garment that this character gives for several of them. */
export function countDesign(role: Order['roleId']) {
  mgrDIY.keepPresentsBack(() => models.mGoal.commit('DIY_CLOTHES', 1, role));
  registry.mgrTwoAnniversary.tryEndQuest(...ANNIVERSARY_QUEST.garment);
  mgrDIY.addDailyCount(-1);
  GameStatistics.statisCommonEvent(DONE);
}

/** A customer gets her dress, and pays at once, because the page may close while she still shows it. */
export function settle(order: Order, used: Used): Settled {
  countDesign(order.roleId);
  const style = db.get_make_clothes_style_db(order.styleId);
  if (!style) return { isRight: false, pay: null };
  const verdict = judge(style, used);
  const pay = order.rewardsData ? payFor(order.rewardsData, verdict) : null;
  if (pay) models.mItem.give(pay);
  noteExtraReward(order);
  return { isRight: verdict.met === verdict.wishes, pay };
}
