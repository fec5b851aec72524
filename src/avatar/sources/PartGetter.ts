import type { ContractIdx, DropId, ItemId, PartId, SuitId } from '../../contracts/rows';
import { POWER, type Power } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { CHARACTERS } from '../../data/constants/CHARACTERS';
import { ROLEIDX_NAME_MAP, STAFFID_NAME_MAP, SUITID_NAME_MAP } from '../../data/constants/collectIds';
import { roleTestRewardParts, SHARE_AWARD_SUIT_ID } from '../../data/constants/features';
import { GARMENT_DROPS } from '../../data/constants/garmentDrops';
import { defaultPartsOf } from '../../data/tables/characters';
import { db } from '../../data/tables/db';
import { lotteryPartsOf, partsOfPower, partsOfSuit } from '../parts/outfits';
import { DEFAULT_PART_SOURCES, SUMMER_JIANG, THUNDER_WAN_JUN } from './contractSources';
import { PART_SOURCE } from './PART_SOURCE';
import { type SourceContext, wayTo } from './sourceWays';

const itemsOfDrop = (dropId: DropId) => db.get_drop_db_map()[dropId]?.items.map(({ id }) => id) ?? [];

/** Some tables hold ids as numbers. */
const holds = (ids: readonly (ItemId | number)[], partId: PartId) => ids.some((id) => `${id}` === partId);

/** Finds out where a part is obtained, and leads the player there. Sources are the codes of `PART_SOURCE`. */
export class PartGetter {
  /**
   * The sources of all items that scans have found in this run. A later scan overwrites an earlier one, so the result
   * for a part with two sources depends on what was looked up before.
   */
  static readonly cacheData = new Map<ItemId, number>();

  static getPartJumpType(partId: PartId): number {
    return PartGetter.cacheData.get(partId) ?? SEARCH.find(([, gives]) => gives(partId))?.[0] ?? PART_SOURCE.none;
  }
  /**
   * The text of the button that leads to the source. If that needs an ad point, each call draws again by its chance.
   */
  static getPartJumpDesc(source: number): string {
    return wayTo(source).label();
  }
  /** Leads the player to the source. The phone, the lottery and the free ad need to know the part. */
  static onClickJump(source: number, context: SourceContext = {}) {
    wayTo(source).go(context);
  }

  // These checks go through long lists, and remember what they find on the way.

  private static scan(partId: PartId, source: number, ids: readonly (ItemId | number | undefined)[]) {
    for (const id of ids) {
      if (!id) continue;
      PartGetter.cacheData.set(`${id}`, source);
      if (`${id}` === partId) return true;
    }
    return false;
  }
  static checkBox(partId: PartId) {
    return PartGetter.scan(partId, PART_SOURCE.blindBox, db.game_cnf.mang_he_show_suits.flatMap(lotteryPartsOf));
  }
  static checkSzz(partId: PartId) {
    return PartGetter.scan(partId, PART_SOURCE.weeklyShow, itemsOfDrop(db.game_cnf.szz_lottery_drop_id));
  }
  static checkPvp(partId: PartId) {
    return PartGetter.scan(partId, PART_SOURCE.duel, registry.mgrPvp.allPvpPartAward);
  }
  static checkSign(partId: PartId) {
    const gifts = db.get_sign_db_arr().flatMap(({ items }) => items.map(([itemId]) => itemId));
    return PartGetter.scan(partId, PART_SOURCE.signIn, gifts);
  }
  static checkLvup(partId: PartId) {
    const gifts = Object.values(db.get_role_up_db_map()).flatMap((levels) => levels.map(({ itemId }) => itemId));
    return PartGetter.scan(partId, PART_SOURCE.playerLevel, gifts);
  }
  static checkLevel(partId: PartId) {
    const gifts = db.get_level_db_arr().map(({ itemId }) => itemId);
    return PartGetter.scan(partId, PART_SOURCE.commission, gifts);
  }
  static checkShop(partId: PartId) {
    const goods = Object.values(db.get_pay_db_map()).map(({ getItemId }) => getItemId);
    return PartGetter.scan(partId, PART_SOURCE.catShop, goods);
  }

  // These checks remember nothing. A missing row gives no part.

  /** Two parts of her suit are not hers: they are sold, or come with another character. */
  static checkJgzSuit(partId: PartId) {
    return holds(partsOfSuit(SUITID_NAME_MAP.JGZ), partId) && PartGetter.checkRoleLink(partId, ROLEIDX_NAME_MAP.JGZ);
  }
  static checkVideoShare(partId: PartId) {
    return holds(partsOfSuit(SHARE_AWARD_SUIT_ID), partId);
  }
  static checkByDropIds(partId: PartId, dropIds: readonly DropId[]) {
    return holds(dropIds.flatMap(itemsOfDrop), partId);
  }
  /** Whether the lottery of one of the suits offers the part. */
  static checkBySuitIds(partId: PartId, suitIds: readonly SuitId[]) {
    return holds(suitIds.flatMap(lotteryPartsOf), partId);
  }
  /** Whether the part is in the suit but does not come with the character. */
  static checkBySuitIdExceptDefault(partId: PartId, roleIdx: ContractIdx, suitId: SuitId) {
    return holds(partsOfSuit(suitId), partId) && !PartGetter.checkRoleLink(partId, roleIdx);
  }
  static checkRoleLink(partId: PartId, roleIdx: ContractIdx) {
    return holds(defaultPartsOf(roleIdx), partId);
  }
  static checkIfDanceWithMe(partId: PartId) {
    const rewards = Object.values(db.get_dance_with_me_reward_db_map());
    return rewards.some(({ HJTGZpartIds = [] }) => holds(HJTGZpartIds, partId));
  }
  static checkIsFashionSkating(partId: PartId) {
    return Object.values(db.get_skating_stage_db_map()).some(({ partIds }) => holds(partIds, partId));
  }
  static checkPartBuy(partId: PartId) {
    return !!db.get_item_db_map()[partId]?.costItem;
  }
  static checkMakeClothes(partId: PartId) {
    return Object.hasOwn(db.get_make_cloth_drop_items_db_map(), partId);
  }
  /** Whether it is one of her own garments, or an ornament for them. */
  static checkOwnGarment(partId: PartId) {
    const rows = [
      ...Object.values(db.get_make_clothes_model_db_map()),
      ...Object.values(db.get_paint_hangings_db_map()),
    ];
    return rows.some(({ itemId }) => itemId === partId);
  }
  /** Whether a power dresses the doll in the part. */
  static checkPower(partId: PartId, power: Power) {
    return holds(partsOfPower(power), partId);
  }
  static checkDream(partId: PartId) {
    return Object.values(db.get_dream_printing_db_map()).some(({ rewardPartIds }) => holds(rewardPartIds, partId));
  }
  static checkStaff(partId: PartId) {
    return Object.hasOwn(db.get_collect_staff_db_map(), partId);
  }
  static checkCanNotGet(partId: PartId) {
    return holds(db.game_cnf.can_not_get_parts, partId);
  }
}

/** Whether a source gives the part. */
type Gives = (partId: PartId) => boolean;
type Step = readonly [source: number, gives: Gives];

function inDrops(...dropIds: DropId[]): Gives {
  return (partId) => PartGetter.checkByDropIds(partId, dropIds);
}
function among(...partIds: PartId[]): Gives {
  return (partId) => partIds.includes(partId);
}
function inSuitBeside(roleIdx: ContractIdx, suitId: SuitId): Gives {
  return (partId) => PartGetter.checkBySuitIdExceptDefault(partId, roleIdx, suitId);
}

/** The sources in the order in which they are checked. The first that gives a part is its source. */
const SEARCH: readonly Step[] = [
  [PART_SOURCE.princessJiang, PartGetter.checkJgzSuit],
  [PART_SOURCE.blindBox, PartGetter.checkBox],
  [PART_SOURCE.weeklyShow, PartGetter.checkSzz],
  [PART_SOURCE.duel, PartGetter.checkPvp],
  [PART_SOURCE.signIn, PartGetter.checkSign],
  [PART_SOURCE.playerLevel, PartGetter.checkLvup],
  [PART_SOURCE.commission, PartGetter.checkLevel],
  [PART_SOURCE.catShop, PartGetter.checkShop],
  [PART_SOURCE.sharedVideo, PartGetter.checkVideoShare],
  [PART_SOURCE.eggWall, inDrops('31', '32', '33')],
  [PART_SOURCE.freeForAd, inDrops('34', '35', '36')],
  [PART_SOURCE.skating1, PartGetter.checkIsFashionSkating],
  [PART_SOURCE.skating2, inSuitBeside(ROLEIDX_NAME_MAP.CGZ, SUITID_NAME_MAP.CGZ)],
  [PART_SOURCE.danceWithMe, inSuitBeside(ROLEIDX_NAME_MAP.MJKC, SUITID_NAME_MAP.MJKC)],
  [PART_SOURCE.danceWithMe, PartGetter.checkIfDanceWithMe],
  [PART_SOURCE.fateTest, among(...roleTestRewardParts)],
  [PART_SOURCE.secretBall, inDrops(GARMENT_DROPS.ball)],
  [PART_SOURCE.fateTest, inDrops(GARMENT_DROPS.fate)],
  [PART_SOURCE.starTest, inDrops(GARMENT_DROPS.stars)],
  ...DEFAULT_PART_SOURCES.map(({ code, roleIdx }): Step => [code, (id) => PartGetter.checkRoleLink(id, roleIdx)]),
  [PART_SOURCE.partShop, PartGetter.checkPartBuy],
  [PART_SOURCE.suitLottery, (id) => PartGetter.checkByDropIds(id, db.game_cnf.part_lottery_drop_id)],
  [PART_SOURCE.questWheel, (id) => PartGetter.checkByDropIds(id, db.game_cnf.daily_quest_lottery_drop_id)],
  [PART_SOURCE.queensPlot, inDrops(GARMENT_DROPS.queensPlot)],
  [PART_SOURCE.canteen, among(STAFFID_NAME_MAP.KCFZ)],
  [PART_SOURCE.beanCurd1, inDrops(GARMENT_DROPS.cakes)],
  [PART_SOURCE.makingClothes, PartGetter.checkMakeClothes],
  [PART_SOURCE.beanCurd2, among(STAFFID_NAME_MAP.PZFZ)],
  [PART_SOURCE.detective2, among(STAFFID_NAME_MAP.ZYQ, STAFFID_NAME_MAP.YRY)],
  [PART_SOURCE.detective2, (id) => PartGetter.checkBySuitIds(id, [SUITID_NAME_MAP.PWRN])],
  [PART_SOURCE.manicure, among(STAFFID_NAME_MAP.ALZS)],
  [PART_SOURCE.pupilsTrial, inDrops(GARMENT_DROPS.trial)],
  [PART_SOURCE.fashionShow, inDrops(GARMENT_DROPS.runway)],
  [PART_SOURCE.fashionShow, among('18068', '19068', '21068', '22068', '23068', '24068')],
  [PART_SOURCE.company, (id) => PartGetter.checkByDropIds(id, db.get_accompany_config_db(1).rewardDropIds)],
  [PART_SOURCE.manicureShop, inDrops(GARMENT_DROPS.nails)],
  [PART_SOURCE.notYet, PartGetter.checkCanNotGet],
  [THUNDER_WAN_JUN.code, among('12068', '15068', '16068', '20068')],
  [SUMMER_JIANG.code, among('15070', '11067', '12070')],
  [PART_SOURCE.princessJiang, among(...CHARACTERS[ROLEIDX_NAME_MAP.JGZ]!.gifts!)],
  [PART_SOURCE.makingClothes, PartGetter.checkOwnGarment],
  [PART_SOURCE.fireContract, (id) => PartGetter.checkPower(id, POWER.fire)],
  [PART_SOURCE.waterContract, (id) => PartGetter.checkPower(id, POWER.water)],
  [PART_SOURCE.dreamTest, PartGetter.checkDream],
  [PART_SOURCE.staves, PartGetter.checkStaff],
];

registry.PartGetter = PartGetter;
declare module '../../core/registry' {
  interface Registry {
    PartGetter: typeof PartGetter;
  }
}
