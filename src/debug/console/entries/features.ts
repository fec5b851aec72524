/*
 * Builds the table of buttons that open or trigger single features. Each row pairs a caption with
 * a function; rows that just open a panel get that function from a helper such as loading, curtain
 * or jump, while others call a manager directly or borrow a function from the neighbouring entry
 * files. Rows with choose lead to a further list, which is handed over as a function, so the stage
 * tables are read when that function is called and not while this table is built. A stage with id
 * 3 becomes a button 第3关 that passes stageId 3 to its panel.
 */
import { POWER } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { db } from '../../../data/tables/db';
import { mgrCard } from '../../../features/card/mgrCard';
import { mgrRoleHouseStage } from '../../../features/rolehouse/stages/mgrRoleHouseStage';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrSdk } from '../../../services/channel/mgrSdk';
import { JUMP_PANEL } from '../../../tables/codes';
import { type ConsoleEntry, choose, curtain, direct, jump, loading } from '../ConsoleEntry';
import { cardEntries, showEntries } from './cards';
import { callCharacter, letDance, unlockCharacters, unlockPets } from './characters';
import { checkBabyNames, checkSummerParts, drawBaby } from './content';
import { films } from './films';
import { addFigure, forgetViews, preloadFigure, showSpineCache } from './memory';
import { oldFeatures } from './oldFeatures';

/**
 * Marks the first four rows, which open lists, and the check of the summer parts that follows
 * them. The lists for cards and shows further down do not carry this colour, so it is no sure sign
 * of a list.
 */
const LISTS = '#ff00ff';
/**
 * Used for the check of baby names, which runs through all combinations in one go and holds up the
 * page meanwhile. The work grows with the square of the characters: 2 families and 3 characters
 * give 2 * 3 * (3 + 1) = 24 names, because the second character may also be absent.
 */
const RED = '#ff0000';
/**
 * The caption of the entry that runs addCards names both a card and the number 40. This id, the
 * bound of the loop and that caption therefore have to change together.
 */
const GIVEN_CARD = 57;

/** Lists the stages of a running game. */
const chooseStage = (
  panel: 'PanelFashionSkating3rdPhase' | 'PanelSummerParkour',
  stages: () => Readonly<Record<string, { readonly id: number }>>,
) =>
  choose(
    () => Object.values(stages()).map(({ id }) => ({ caption: `第${id}关`, run: curtain(panel, { stageId: id }) })),
    3,
  );

/**
 * The call takes just the id of the card and no amount, so the amount comes from repeating it:
 * copy runs from 0 to 39, which makes 40 calls for one press.
 */
function addCards() {
  for (let copy = 0; copy < 40; copy++) mgrCard.addCardNum(GIVEN_CARD);
}

/** The entries for single features, in the order of their buttons. */
export const featureEntries: readonly ConsoleEntry[] = [
  { caption: '老系统', color: LISTS, run: choose(() => oldFeatures, 3) },
  { caption: 'Timeline动画', color: LISTS, run: choose(() => films, 3) },
  {
    caption: '滑冰3期关卡',
    color: LISTS,
    run: chooseStage('PanelFashionSkating3rdPhase', () => db.get_skating_stage_3rd_phase_db_map()),
  },
  {
    caption: '夏日跑酷',
    color: LISTS,
    run: chooseStage('PanelSummerParkour', () => db.get_summer_parkour_stage_db_map()),
  },
  { caption: '夏日跑酷部件检查', color: LISTS, run: checkSummerParts },
  { caption: '娃娃屋仙境', run: loading('PanelRoleHouseMap', { debug: true }) },
  { caption: '切换角色界面', run: curtain('PanelContract') },
  { caption: '解锁契约角色', run: unlockCharacters },
  { caption: '解锁宠物', run: unlockPets },
  { caption: '快速缔结契约', run: callCharacter },
  { caption: '缔结水契约', run: loading('PanelPowerTestContract', { powerId: POWER.water }) },
  { caption: '缔结火契约', run: loading('PanelPowerTestContract', { powerId: POWER.fire }) },
  { caption: '仙子侦探探险体力+100', run: () => mgrRoleHouseStage.addEnergy(100) },
  { caption: '剧情脚本', run: loading('DebugCinema') },
  { caption: '角色跳舞', run: letDance },
  { caption: '校验娃娃名字', color: RED, stays: true, run: checkBabyNames },
  { caption: '计算合成的娃娃', stays: true, run: drawBaby },
  { caption: '制作娃娃', run: loading('PanelMakeBabyMain') },
  { caption: '装扮房间', run: loading('PanelDressUpRoomMain') },
  { caption: '装扮房间部件锚点调整', run: direct('DebugSprite') },
  { caption: 'PoolManager', stays: true, run: () => Logger.log(_G.poolManager) },
  { caption: '释放资源', stays: true, run: () => _G.poolManager.autoReleaseRes() },
  { caption: 'Spine缓存', stays: true, run: showSpineCache },
  { caption: '添加spine', stays: true, run: addFigure },
  { caption: '销毁spine', stays: true, run: (console) => console.removeSpines() },
  { caption: '加载Templets', stays: true, run: preloadFigure },
  { caption: '释放prefab', stays: true, run: forgetViews },
  { caption: '卡牌对战', stays: true, run: choose(() => cardEntries, 1, true) },
  { caption: '娃娃屋合成', run: loading('PanelRoleHouseMerge') },
  { caption: '时尚走秀', stays: true, run: choose(() => showEntries, 1, true) },
  { caption: '缘分测试密码', run: loading('PanelRoleTestAnswer') },
  { caption: '靛霓缎狐', run: jump(JUMP_PANEL.PET_DNDH) },
  { caption: '靛霓缎狐碎片获取', run: loading('PanelPetChipGetRewardDNDH') },
  { caption: '校园之谜', run: jump(JUMP_PANEL.ROLE_HOUSE_STAGE3) },
  { caption: '校园之谜彩蛋', run: loading('PanelRoleHouseStageClassColorEgg', { stageId: '71' }) },
  {
    caption: '卡牌交换次数+100',
    stays: true,
    run: () => {
      // Adds to the present count instead of setting it, so presses pile up: a count of 5 is
      // written back as 105, and after the next press as 205. The number in the caption has to
      // match.
      mgrCard.dealCount += 100;
    },
  },
  { caption: '卡牌交换', run: loading('PanelCardDealPreview') },
  { caption: '瑶公主法杖', run: loading('PanelUnlockStaveYGZ', { bAddKey: true }) },
  { caption: '一周年弹窗', run: loading('PanelOneYearAnniversary') },
  { caption: '滑冰关卡', run: jump(JUMP_PANEL.FASHION_SKATING) },
  { caption: '滑冰服装', run: loading('PanelSkatingSuit', { stageId: 1, skatingPhase: 1 }) },
  { caption: '荣誉榜', run: loading('PanelHonorRank', { stageId: 1 }) },
  { caption: '邹凇怡契约', run: loading('PanelConcludeacontract') },
  { caption: '时尚滑冰', run: loading('PanelFashionSkating') },
  { caption: '人气排行', run: loading('PanelAnniversarRank') },
  { caption: '蝉公主碎片', run: loading('PanelSkatingRoleGetCGZ', { bAd: true }) },
  { caption: '碎片收集弹窗', run: loading('PanelCollectOverRole', { roleIdx: 23 }) },
  { caption: '制作贺卡', run: loading('PanelMakeGreetingCard') },
  { caption: '宝情糖', run: loading('PanelUnlockJgz') },
  { caption: '选择关卡', run: loading('PanelTestInput') },
  { caption: '解锁糖果盒', run: loading('PanelZongZiOver', {}) },
  { caption: '增加40张伊珂芙卡', run: addCards },
  { caption: '跳过引导', run: () => mgrSdk.onJumpNewGuide() },
  { caption: '定制娃娃', run: jump(JUMP_PANEL.DOLL_CLOTHES_CHOOSE) },
  {
    caption: '定制娃娃次数增加2次',
    run: () => {
      // Works like the entry for card swaps, with a step of 2 that the caption repeats. Starting
      // from 1, one press writes 3 and a second one writes 5.
      mgrGame.dollClothesChooseCount += 2;
    },
  },
  { caption: '蓁蓁人生', run: jump(JUMP_PANEL.ZHENZHEN_LIFE) },
  { caption: '寻找真爱', run: jump(JUMP_PANEL.FIND_TRUE_LOVE) },
];
