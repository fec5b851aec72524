/** All cards that promote a feature, in the order of their slots. `PANELS` makes a class from each line. */
import type { PanelName } from '../../../contracts/panels';
import type { StatisticsId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { registry } from '../../../core/registry';
import { CANDY_BOX_RETURN } from '../../../data/constants/collectIds';
import { db } from '../../../data/tables/db';
import { jump, mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { JUMP_PANEL } from '../../../tables/codes';
import type { Promotion } from './Promotion';
import { PromotionCard } from './PromotionCard';

/**
 * Gives back a function and opens nothing itself, so building the table below has no effect on the
 * screen. The panel loads when `PromotionCard.go` calls the stored function. As a `const` that
 * runs while `promotions` is being built, it has to stand above the table, and so do the three
 * helpers for counts.
 */
const open = (panel: PanelName) => () => mgrAlert.openPanelLoading(panel);

/** Most cards are counted like this. */
const usual = (event: StatisticsId): Promotion['counts'] => ({ opened: [[event, 0]], left: [[event, 1]] });
/**
 * Counts the opening alone. `left` and `closed` stay undefined, and `count` in `PromotionCard`
 * then falls back to its empty list and sends nothing. With `opening(2513)`, the card sends event
 * 2513 with value 0 when it is built, and nothing when the player follows or closes it.
 */
const opening = (event: StatisticsId): Promotion['counts'] => ({ opened: [[event, 0]] });
/**
 * Counts all three outcomes under one event, but with other values than `usual`: 0 means closed
 * here and opened there, and 1 means opened here and left there. A card that moves from one helper
 * to the other changes the meaning of its numbers. For `eachWay(62000)`, a player who follows the
 * card sends 1 and then 2. The 0 comes only from the close button, because `go` calls `close`
 * directly.
 */
const eachWay = (event: StatisticsId): Promotion['counts'] => ({
  opened: [[event, 1]],
  left: [[event, 2]],
  closed: [[event, 0]],
});

/** Goes to where a quest of the houses continues, or else to the first house. */
function goToHouseQuest() {
  // Read at the tap and not when the table is built, so the card follows the quest that is current
  // at that moment.
  const { curQuestId } = registry.mgrRoleHouseSpecialEvent;
  // The `?? {}` keeps the destructuring from throwing when the lookup finds no row. `jumpId` is
  // then undefined, just as for a row that names no jump, and both cases end at the fixed house
  // below.
  const { jumpId, jumpContext } = db.get_role_house_special_event_db_map()[curQuestId ?? ''] ?? {};
  // The context comes from the same row as the id, so the two always belong together. It goes in
  // as the third argument, with null in the second place, as in the fallback.
  if (jumpId) mgrJumpPanel.jumpTo(jumpId, null, jumpContext);
  else mgrJumpPanel.jumpTo(JUMP_PANEL.ROLE_HOUSE_MAP, null, { houseId: 'House_TGZ' });
}
/** The hub closes when the test is open. */
function goToRoleTest() {
  // The `undefined` fills the second place so that the callback lands in the third. The message is
  // sent from the callback and not right after the call, since the call returns before the panel
  // has loaded. The card itself does not wait for it: its row has `closes`, so `PromotionCard.go`
  // closes it as soon as this function returns.
  mgrAlert.openPanelLoading('PanelRoleTestPreview', undefined, () => _G.sendMsg('ADVERTISING_JUMP_FINISH'));
}
/**
 * A plain `jump('CANDY_BOX')` in the table would not be enough, because this card also has to set
 * a value on `mgrCollect` first.
 */
function goToCandyBox() {
  // Must come before the jump, so that the value is in place for whatever the jump opens. It is
  // shared state that outlasts the card: each tap overwrites what was there, and nothing here
  // resets it afterwards.
  registry.mgrCollect.candyBoxType = CANDY_BOX_RETURN.hub;
  mgrJumpPanel.jumpTo(JUMP_PANEL.CANDY_BOX);
}

// biome-ignore format: one card a line
export const promotions = {
  PanelActiveClass: { counts: opening(2513), go: jump('CLASS_ROOM'), banner: 'raised' },
  PanelActiveTest: {
    counts: { opened: [[2512, 0], [2700, 0]], left: [[2701, 0]] },
    go: goToRoleTest,
    closes: true,
    banner: 'raised',
  },
  PanelActiveDance: { counts: opening(2514), go: jump('DANCE_DRAW'), banner: 'raised' },
  PanelActiveCp: { counts: opening(2515), go: open('PanelCpTestPreview'), closes: true, banner: 'raised' },
  PanelActiveManicureShop: {
    counts: { opened: [[2641, 0]], left: [[2640, 1]] },
    go: jump('MANICURE_SHOP'),
    banner: 'raised',
  },
  PanelActiveRoleHouse: {
    counts: { opened: [[2656, 1]], closed: [[2656, 0]] },
    go: jump('ROLE_HOUSE_MAP'),
    banner: 'raised',
  },
  PanelActiveRoleHouseNew: { counts: usual(2900), go: jump('ROLE_HOUSE_LTW'), banner: 'raised' },
  PanelActiveCpNewYear: { counts: usual(2911), go: open('PanelCpTestPreview'), closes: true, banner: 'raised' },
  PanelActiveClassNew: { counts: usual(2916), go: jump('CLASS_ROOM'), banner: 'raised' },
  PanelActiveDanceNew: { counts: usual(2740), go: jump('DANCE_DRAW'), banner: 'raised' },
  PanelActiveRoleHouseNew1: { counts: usual(20045), go: jump('ROLE_HOUSE_WGL'), banner: 'raised' },
  PanelActiveClassNew4: { counts: usual(20064), go: jump('CLASS_ROOM', { bOpenCourseSelect: true }), banner: 'raised' },
  PanelActiveAnYingDaiRong: { counts: usual(20082), go: jump('DOU_FU_GAME'), banner: 'raised' },
  PanelActiveClassNew5: { counts: usual(20104), go: jump('CLASS_ROOM', { bOpenCourseSelect: true }), banner: 'raised' },
  PanelActiveRoleHouseStageMain: { counts: usual(20113), go: jump('ROLE_HOUSE_STAGE'), closes: true, banner: 'raised' },
  PanelActivelMakingClothes: { counts: usual(20200), go: jump('MAKE_CLOTHES') },
  PanelActiveRoleHouseTTB: { counts: usual(20300), go: jump('ROLE_HOUSE_TTB'), breathes: true },
  PanelActiveRoleHouseSpecialEvent: { counts: usual(20301), go: goToHouseQuest, banner: 'raised' },
  PanelActiveStavesPZ: { counts: usual(20400), go: jump('DOU_FU_GAME_PZ'), banner: 'raised', breathes: true },
  PanelActiveRoleHouseStageMain2: { counts: usual(20500), go: jump('ROLE_HOUSE_STAGE2'), closes: true, banner: 'raised' },
  PanelActiveRescueRole: { counts: usual(20700), go: jump('LAN_JIAO_WEI_CONTRACT'), closes: true, banner: 'raised' },
  PanelActiveRoleTest2: { counts: usual(20800), go: jump('ROLE_TEST_PREVIEW'), closes: true, banner: 'raised' },
  PanelActiveRoleRuanXiao: { counts: usual(20900), go: jump('RUAN_XIAO_CONTRACT'), banner: 'raised' },
  PanelActiveRoleHouseSHC: { counts: usual(21005), go: jump('ROLE_HOUSE_SHC'), banner: 'raised', breathes: true },
  PanelActiveRoleTanZhenZhen: { counts: usual(22001), go: jump('TAN_ZHEN_ZHEN_CONTRACT'), banner: 'raised' },
  PanelActivePetBear: { counts: usual(24000), go: jump('PET_WYMX') },
  PanelActiveAnsweringGame: { counts: usual(25000), go: jump('CLASS_ROOM', { bOpenCourseSelect: true }), closes: true },
  PanelActiveDIYCut: { counts: usual(26000), go: jump('MAKE_CLOTHES') },
  PanelActiveSelectPartGame: { counts: usual(27000), go: jump('ENTRUST', { bOpenTongMou: true }) },
  PanelActiveMakeBaby: { counts: usual(27040), go: jump('MAKE_BABY'), closes: true, banner: 'usual' },
  PanelActiveDressUpRoom: { counts: usual(28000), go: jump('DRESS_UP_ROOM'), closes: true },
  PanelActiveCardFighting: { counts: usual(29000), go: jump('CARD_FIGHTING'), closes: true },
  PanelActiveRoleHouseWHP: { counts: usual(33000), go: jump('ROLE_HOUSE_WHP'), breathes: true },
  PanelActiveFashionShow: { counts: usual(34000), go: jump('FASHION_SHOW'), closes: true, banner: 'usual' },
  PanelActiveCardFighting2: { counts: usual(35000), go: jump('CARD_FIGHTING'), closes: true },
  PanelActivePetDNDH: { counts: usual(36000), go: jump('PET_DNDH'), closes: true },
  PanelActiveRoleHouseStageClass: { counts: usual(38000), go: jump('ROLE_HOUSE_STAGE3'), closes: true },
  PanelActiveCardDeal: { counts: usual(39000), go: jump('CARD_FIGHTING'), closes: true },
  PanelActiveStavesYGZ: { counts: usual(40000), go: jump('ENTRUST'), closes: true },
  PanelActiveAnniversar: { counts: usual(42000), go: open('PanelAnniversarReview'), closes: true },
  PanelActiveFashionSkating: { counts: usual(42016), go: jump('FASHION_SKATING'), closes: true, banner: 'usual' },
  PanelActiveRoleHouseStageSpecial: { counts: usual(42015), go: jump('ROLE_HOUSE_MAP'), closes: true },
  PanelActiveCardFighting3: { counts: usual(43000), go: jump('CARD_FIGHTING'), closes: true },
  PanelActivePetPYQ: { counts: usual(44000), go: jump('PET_PYQ', { bJump: true }), closes: true },
  PanelActiveHouseAdventure: { counts: usual(46000), go: jump('ROLE_HOUSE_MAP'), closes: true },
  PanelActiveFashionSkating2ndPhase: { counts: usual(47000), go: jump('FASHION_SKATING_2ND_PHASE'), closes: true },
  PanelActiveClassNew6: { counts: { opened: [[48000, 0]], left: [[48001, 1]] }, go: jump('CLASS_ROOM') },
  PanelActiveDanceWithMe: { counts: usual(49000), go: jump('DANCE_WITH_ME') },
  PanelActiveCardFighting4: { counts: usual(50000), go: jump('CARD_FIGHTING', { bSeal: true }), closes: true },
  PanelActiveShaoNvQiongQu: { counts: usual(60000), go: jump('SHOE', { bShaoNvQiongQu: true }), closes: true },
  PanelActiveDreamTest: { counts: usual(70000), go: jump('ROLE_TEST_PREVIEW', { bDream: true }), closes: true },
  PanelActiveFashionSkating3rdPhase: { counts: usual(51000), go: jump('FASHION_SKATING_2ND_PHASE'), closes: true },
  PanelActiveCardFighting5: { counts: usual(52000), go: jump('CARD_FIGHTING', { bWinter: true }), closes: true },
  PanelActiveRoleHouseMJKC: { counts: usual(53000), go: jump('ROLE_HOUSE_MAP'), closes: true },
  PanelActiveRoleTest3: { counts: usual(54000), go: jump('ROLE_TEST_PREVIEW_FATE') },
  PanelActiveRoleHouseMJKCSpecial: { counts: usual(55000), go: jump('ROLE_HOUSE_MAP'), closes: true },
  PanelActiveDanceWithMe2: { counts: usual(56000), go: jump('DANCE_WITH_ME') },
  PanelActivePetTWD: { counts: usual(57000), go: jump('ENTRUST') },
  PanelActiveFashionShow2: { counts: usual(58000), go: jump('FASHION_SHOW') },
  PanelActiveCardFighting6: { counts: usual(59000), go: jump('CARD_FIGHTING', { bNewYear: true }) },
  PanelActiveBeautifulRabbit: { counts: usual(61000), go: jump('ROLE_TEST_PREVIEW'), closes: true },
  PanelActiveJgz: { counts: eachWay(62000), go: jump('ENTRUST'), closes: true },
  PanelActiveCardFighting7: { counts: eachWay(63000), go: jump('CARD_FIGHTING', { bNewYear: true }), isPlain: true },
  PanelActiveCandyBox: { counts: usual(67000), go: goToCandyBox, closes: true, isPlain: true },
  PanelActiveLtWj: { counts: usual(80000), go: jump('FASHION_SHOW') },
  PanelActiveXiaRiJiangGongZhu: { counts: usual(61001), go: open('PanelRoleTest'), closes: true },
  PanelActiveShengShaoGongZhu: { counts: usual(62001), go: jump('ROLE_TEST_PREVIEW_FATE') },
  PanelActiveKuangYi: { counts: usual(64001), go: jump('ROLE_TEST_PREVIEW_FATE') },
  PanelActiveXinZhuoYun: { counts: usual(65001), go: jump('DOLL_CLOTHES_CHOOSE') },
  PanelActivePuWanJunSuBai: { counts: usual(68000), go: jump('SUMMER_PARKOUR') },
  PanelActiveMuXianZi: { counts: usual(69000), go: jump('FASHION_SHOW4') },

  // These three never open by themselves.
  PanelActiveClassNew2: { counts: usual(20001), go: jump('CLASS_ROOM'), banner: 'raised' },
  PanelActiveClassNew3: { counts: usual(20030), go: jump('CLASS_QUEEN'), banner: 'raised' },
  PanelActivePet: { counts: usual(2919), go: jump('PET'), banner: 'raised' },
} as const satisfies { readonly [Name in PanelName]?: Promotion };

/**
 * Makes a new class for each call, which holds its promotion through the closure. Two cards
 * therefore never share a class, even when their rows look alike, and what all cards have in
 * common stays in `PromotionCard`.
 */
const panelOf = (promotion: Promotion) =>
  class extends PromotionCard {
    /**
     * Takes no arguments, although `PromotionCard` demands a promotion. Code that knows a card
     * only by its name in `PANELS` can create it without knowing about the table.
     */
    constructor() {
      // The row has to be handed over here, as the parent's constructor already reads `isPlain`
      // from it to choose the panel style and to switch off the animation. Two rows set it,
      // `PanelActiveCardFighting7` and `PanelActiveCandyBox`; the others stay overlays.
      super(promotion);
    }
  };

/**
 * Runs once, when the module loads, so `promotions` and `panelOf` must be defined above it. Each
 * key of the table becomes the name of a class, including the last three rows, and a new row needs
 * no further code here. `satisfies` checks the names in the table against `PanelName`, but the
 * type of this result has plain string keys, so the compiler does not notice a misspelled name in
 * a lookup.
 */
export const PANELS = Object.fromEntries(
  Object.entries(promotions).map(([name, promotion]) => [name, panelOf(promotion)]),
);
