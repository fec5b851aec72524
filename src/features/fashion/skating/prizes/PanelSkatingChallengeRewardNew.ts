import { PART_SOURCE } from '../../../../avatar/sources/PART_SOURCE';
import { mgrSuit } from '../../../../avatar/suits/mgrSuit';
import type { PanelContexts } from '../../../../contracts/panels';
import type { PartId } from '../../../../contracts/rows';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { randomOne } from '../../../../core/tools/picks';
import { SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../../tables/items';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { mgrSkating } from '../mgrSkating';
import { SkatingChallengePartItem } from './SkatingChallengePartItem';
import { showSuit } from './suitTexts';

const AD_POINT = 'skating_stage_reward';
const PRICE = 150;
/** Statistics events: what the player chooses, with its values, and a part that a dance has given. */
const CHOSEN = 42029;
const CHOICE = { bought: 0, ad: 1, left: 2 };
const DANCE_PART = 49006;
const { CGZ, HJTGZ, MJKC, ZSY } = SUITID_NAME_MAP;
/** The suits of the dances are free. */
const FREE: readonly string[] = [MJKC, HJTGZ];

const NODES = {
  cc_spriteRole: 'Sprite',
  cc_labelName: 'Label',
  cc_labelDesc: 'Label',
  cc_scrollView: listOf<SkatingChallengePartItem>(),
  cc_buttonBuy: 'UIButton',
  cc_buttonGet: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
} as const;

/** Parts of a suit after a won run, for diamonds or an ad. After a dance they are free. */
export class PanelSkatingChallengeRewardNew extends withNodes(
  PanelBase<PanelContexts['PanelSkatingChallengeRewardNew']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly isFree = FREE.includes(this.context.suitIdx);
  private readonly partIds = partsFor(this.context);
  private readonly ad = this.own(new AskedAd(AD_POINT, () => !this.isGiven && this.give()));
  private isGiven = false;

  override buildUi() {
    showSuit(this.context.suitIdx, 'reward', this);
    this.fillList();
    this.spriteAdFlag.visible = !this.isFree;
    this.buttonBuy.node.visible = !this.isFree;
    const hasAd = !this.isFree && mgrAdv.offer(AD_POINT);
    this.buttonGet.node.visible = this.isFree || hasAd;
  }
  private fillList() {
    const { partIds, scrollView } = this;
    scrollView.onItemCreate = () => fadeInEntry(new SkatingChallengePartItem());
    scrollView.onItemChange = (item, index) => item.setData(partIds[index]!);
    const { node, itemWidth } = scrollView;
    const free = node.width - partIds.length * itemWidth;
    if (free > 0) {
      node.x += free / 2;
      node.width -= free;
    }
    scrollView.updateList(partIds.length);
  }

  on_click_buttonGet() {
    if (this.isFree) return this.give();
    GameStatistics.statisCommonEvent(CHOSEN, CHOICE.ad);
    this.ad.play();
  }
  on_click_buttonBuy() {
    GameStatistics.statisCommonEvent(CHOSEN, CHOICE.bought);
    if (!models.mItem.enoughItem(CURRENCY.diamond, PRICE)) mgrAlert.alertText('钻石不足！');
    if (mgrAlert.pay(CURRENCY.diamond, PRICE)) this.give(true);
  }

  /** Gives all parts at once, then shows them one after the other. */
  private give(isBought = false) {
    this.isGiven = true;
    const { fOnClose, fOnTaken, stageId, suitIdx } = this.context;
    fOnTaken?.();
    const items = this.partIds.map((itemId) => models.mItem.give({ itemId, count: 1 }));
    if (suitIdx === MJKC) for (const id of this.partIds) GameStatistics.statisCommonEvent(DANCE_PART, Number(id));
    if (stageId) mgrSkating.setStageRewardDatas(stageId);
    mgrAlert.alertItems(items, isBought, this.isClosing ? undefined : fOnClose);
    this.close();
  }
  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(CHOSEN, CHOICE.left);
    this.closeWith(this.context.fOnClose);
  }
}

function partsFor({ stageId = 1, suitIdx }: PanelContexts['PanelSkatingChallengeRewardNew']): readonly PartId[] {
  if (suitIdx === ZSY) return db.get_skating_stage_db(stageId)?.partIds ?? [];
  if (suitIdx === CGZ) return [mgrSuit.getOnePartBySuitId(CGZ, PART_SOURCE.skating2)].filter((id) => id !== null);
  const lists = Object.values(db.get_dance_with_me_reward_db_map()).map((row) =>
    suitIdx === MJKC ? row.partIds : (row.HJTGZpartIds ?? []),
  );
  return randomOne(lists.filter((parts) => parts.some((id) => !models.mItem.isOwned(id)))) ?? [];
}
