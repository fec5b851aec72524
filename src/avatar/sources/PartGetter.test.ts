/*
 * Small tables, in which most parts are named after their source, are loaded before each test, and
 * the managers that a tap would reach are replaced by mocks. The first tests go from a part to its
 * source number and label, and the later ones from a number to what a tap sets off. Finds are
 * cached between questions, so the order in which parts are asked about matters, and the cache has
 * to be emptied wherever a test wants an independent answer.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { PanelContexts } from '../../contracts/panels';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { replaceMembers } from '../../core/testing';
import { db } from '../../data/tables/db';
import { listen } from '../../data/testing';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { JUMP_PANEL } from '../../tables/codes';
import { CURRENCY } from '../../tables/items';
import type { Configuration } from '../../tables/registry';
import { mgrPartLottery } from '../lottery/mgrPartLottery';
import { freePartAd } from '../parts/partAds';
import { parts, suits } from '../testing';
import { PartGetter } from './PartGetter';

/** Each drop gives a part named after it. Some also give parts of other sources. */
const DROP_IDS = '20 22 23 24 31 33 34 36 50 52 53 54 55 56 59 62 64'.split(' ');
/**
 * These parts have two sources and so fix which one wins: `pricedFree` must count as free (61) and
 * not as sold (46), while `pricedDrawn` must count as sold and not as part of drop 50 (47). `hers`
 * stays with the contract of role 0 (10).
 */
const SHARED: Readonly<Record<string, string[]>> = { 34: ['pricedFree'], 50: ['hers', 'pricedDrawn'] };
/**
 * For example, drop 34 holds `drop34` and `pricedFree`, and drop 20 holds only `drop20`.
 */
const drop = (id: string) => ({ items: [`drop${id}`, ...(SHARED[id] ?? [])].map((item) => ({ id: item })) });
const priced = { costItem: CURRENCY.coin };

/** The rows hold only the columns that matter for sources. */
const tables = {
  item_db: parts({ priced, pricedFree: priced, pricedDrawn: priced }),
  suit_db: suits({
    55: { parts: ['jiang', 'jiangAndBox', 'priced'] },
    20: { lotteryParts: ['jiangAndBox', 'box', 'boxAndShop'] },
    33: { parts: ['video'] },
    44: { parts: ['notDrawn'], lotteryParts: ['detective'] },
    49: { parts: ['skates', 'ofRole22'] },
    50: { parts: ['dance', 'ofRole23'] },
  }),
  drop_db: Object.fromEntries(DROP_IDS.map((id) => [id, drop(id)])),
  sign_db: [{ items: [['sign', 1]] }],
  sub_cop: { b_record_video: { copKey: 'some_function', idx: 0 } },
  role_up_db: { 1: [{}, { itemId: 'levelUp' }] },
  level_db: [{}, { itemId: 'client' }, { itemId: 777 }],
  pay_db: { 1: {}, 2: { getItemId: 'cat' }, 3: { getItemId: 'boxAndShop' } },
  role_contract_db: Object.fromEntries(
    [0, 17, 18, 19, 22, 23, 26, 27, 29, 31, 37].map((index) => [
      index,
      { defaultParts: [`ofRole${index}`, 'hers', ...(index === 27 ? ['jiang', 'jiangAndBox'] : [])], collectType: 3 },
    ]),
  ),
  make_cloth_drop_items_db: { sewn: {} },
  make_clothes_model_db: { 3: { itemId: 'ownDress' } },
  paint_hangings_db: { 6001: { itemId: 'ownBow' } },
  power_test_db: { 1: { parts: ['flame'] }, 2: { parts: ['wave'] } },
  dream_printing_db: { 1: { rewardPartIds: ['balloon'] } },
  collect_staff_db: { fan: {} },
  skating_stage_db: { 1: { partIds: ['rink', 888] } },
  accompany_config_db: { 1: { rewardDropIds: ['59'] } },
  dance_with_me_reward_db: { 1: {}, 2: { HJTGZpartIds: ['danceReward'] } },
} as unknown as Configuration;

/**
 * The dialog after a tap on a closed source. The label of such a source is a shorter text.
 */
const NOT_OPEN = '活动暂未开放哦，敬请期待吧！';
const PART = { partId: 'gown' };

const jumpTo = vi.fn();
const openPanelLoading = vi.fn();
const alertDialog = vi.fn();
const playAd = vi.fn();
const openLottery = vi.fn();
const checkActive = vi.fn();

// The reset also removes return values, so `checkActive` has to be told again that everything is
// open. The cache outlives a test and would otherwise answer from earlier questions. The switches
// in `db.cop` are set anew because one test turns `some_function` off.
beforeEach(() => {
  vi.resetAllMocks();
  checkActive.mockReturnValue(true);
  db.setAllDbs(tables);
  Object.assign(db.cop, { isSupportRecordShare: true, some_function: [1] });
  replaceMembers(db.game_cnf, { can_not_get_parts: ['withheld'] });
  replaceMembers(mgrAdv, { checkActive, getActive: checkActive });
  freePartAd.play = playAd;
  PartGetter.cacheData.clear();
  registry.mgrPvp = partly({ allPvpPartAward: ['duel'] });
  registry.mgrJumpPanel = partly({ jumpTo });
  registry.mgrAlert = partly({ openPanelLoading, alertDialog });
  replaceMembers(mgrPartLottery, { openPanelPartLotteryProgress: openLottery });
});

// Each row has parts separated by spaces, their common source and its label. Several parts sit in
// two tables to fix the winner: `priced` also belongs to suit 55 but counts as sold, `jiang` is
// also a default part of role 27 but stays 67, and `ofRole22` is not taken for a part of suit 49.
// `notDrawn` is in suit 44 but not among its lottery parts, so it ends at -1. 777 and 888 are
// numbers in the tables and text here, and must still match.
test.each([
  ['jiang', 67, '绛公主契约'],
  ['box', 1, '魔盒获取'],
  ['drop20', 2, '周赛获取'],
  ['duel', 3, '竞技获取'],
  ['sign', 4, '签到获取'],
  ['levelUp', 5, '升级获取'],
  ['client 777', 6, '委托获取'],
  ['cat', 7, '猫咪店获取'],
  ['video', 8, '分享录屏获取'],
  ['drop31 drop33', 44, '彩蛋墙获取'],
  ['drop34 drop36 pricedFree', 61, '免费获取'],
  ['rink 888', 62, '滑冰获取'],
  ['skates', 63, '滑冰获取'],
  ['dance danceReward', 64, '与我共舞'],
  ['11064 drop23', 65, '缘分祈福'],
  ['drop24', 9, '神秘舞会获取'],
  ['drop22', 66, '星座祈福'],
  ['ofRole0 hers', 10, '蒲婉筠契约'],
  ['ofRole17', 27, '召唤阮绡'],
  ['ofRole19', 28, '召唤卓芸'],
  ['ofRole22', 31, '召唤蝉公主'],
  ['ofRole23', 32, '召唤梦境柯岑'],
  ['ofRole26', 35, '召唤公主柯岑'],
  ['ofRole29', 69, '召唤桐眸柯岑'],
  ['ofRole31', 37, '召唤笙韶公主'],
  ['ofRole37', 43, '召唤妲公主'],
  ['priced pricedDrawn', 46, '购物'],
  ['drop50 drop52', 47, '套装礼包'],
  ['drop53', 48, '每日任务转盘'],
  ['drop54', 49, '女王阴谋'],
  ['26001', 50, '食堂值日'],
  ['drop55', 54, '跳糕糕1期'],
  ['sewn ownDress ownBow', 52, '仙子手工'],
  ['flame', 71, '火契约'],
  ['wave', 72, '水契约'],
  ['balloon', 73, '梦境祈福'],
  ['fan', 74, '收集屋获取'],
  ['26002', 53, '跳糕糕2期'],
  ['26003 26004 detective', 55, '仙子侦探2'],
  ['26005', 60, '互动美甲'],
  ['drop62', 56, '桐眸试炼'],
  ['drop64 21068', 57, '最美女神'],
  ['drop59', 58, '陪伴获取'],
  ['drop56', 59, '美甲小店'],
  ['withheld', 70, '敬请期待'],
  ['12068', 68, '雷霆婉筠契约'],
  ['11067', 36, '缔结契约'],
  ['unknown notDrawn ofRole18 ofRole27', -1, '小游戏获取'],
])('the source of %s is %i', (partIds, source, label) => {
  for (const partId of partIds.split(' ')) {
    // Without this, a scan for one part could decide the answer for the next.
    PartGetter.cacheData.clear();
    expect(PartGetter.getPartJumpType(partId), partId).toBe(source);
  }
  expect(PartGetter.getPartJumpDesc(source)).toBe(label);
});

// `jiangAndBox` is first found through suit 55 (67). The question about `box` then records the
// lottery parts of suit 20, which changes it to 1. Asking for `cat` leaves `boxAndShop` at 1,
// although that stands one row further in `pay_db`. Only `unknown`, which is found nowhere, lets
// the scans reach that row, and the last answer becomes 7.
test('a part with two sources reports the one whose scan found it last', () => {
  const asked = ['jiangAndBox', 'box', 'jiangAndBox', 'boxAndShop', 'cat', 'boxAndShop', 'unknown', 'boxAndShop'];
  // The method is passed without its class, so it must work without `this` and must not mind the
  // index that `map` adds.
  expect(asked.map(PartGetter.getPartJumpType)).toEqual([67, 1, 1, 1, 7, 1, -1, 7]);
});

// The last column holds the arguments of the one call that is expected. 999 stands for a number
// without a rule of its own and gets the general hint.
test.each([
  [1, jumpTo, [JUMP_PANEL.MANG_HE]],
  [4, openPanelLoading, ['PanelSign']],
  [5, alertDialog, ['升级角色可获得该部件！']],
  [6, jumpTo, [JUMP_PANEL.ENTRUST, null, PART]],
  [8, openPanelLoading, ['PanelVideoRankShare']],
  [46, jumpTo, [JUMP_PANEL.SHOP_PAER]],
  [47, openLottery, ['gown']],
  [49, jumpTo, [JUMP_PANEL.CLASS_QUEEN]],
  [51, jumpTo, [JUMP_PANEL.CLASS_ROOM, null, { bOpenCourseSelect: true }]],
  [56, jumpTo, [JUMP_PANEL.ENTRUST]],
  [61, playAd, [PART]],
  [70, alertDialog, ['该部件暂时无法获取，敬请期待哦！']],
  [999, alertDialog, ['玩互动小游戏，会有意想不到的收获哦！']],
])('a tap on source %i leads on', (source, action, values) => {
  PartGetter.onClickJump(source, PART);
  // Comparing the whole list of calls also fails when the tap acts twice.
  expect(action.mock.calls).toEqual([values]);
});

test.each([
  [9, 'draw_dance'],
  [44, 'open_class_egg'],
  [45, 'get_shoe_color_egg'],
  [61, 'get_suit_part_free'],
])('source %i draws for %s once for its text, and again for the tap', (source, point) => {
  // Closed for the first text, open for the second, closed again for the tap. The label may
  // therefore promise a source that the tap refuses.
  checkActive.mockReturnValueOnce(false).mockReturnValueOnce(true).mockReturnValueOnce(false);
  expect(PartGetter.getPartJumpDesc(source)).toBe('活动暂未开放');
  expect(PartGetter.getPartJumpDesc(source)).toMatch(/获取$/);
  PartGetter.onClickJump(source, PART);
  // Three calls show that no answer is remembered, neither between two texts nor from text to tap.
  expect(checkActive.mock.calls).toEqual([[point], [point], [point]]);
  expect([alertDialog.mock.calls, jumpTo.mock.calls, playAd.mock.calls]).toEqual([[[NOT_OPEN]], [], []]);
});

test('a closed lottery keeps its text, and while nothing can be recorded, nobody is sent to share a recording', () => {
  checkActive.mockReturnValue(false);
  // The row `b_record_video` points to index 0 of this list, so a 0 there closes source 8 even
  // though `isSupportRecordShare` stays true.
  db.cop.some_function = [0];
  expect([47, 8].map(PartGetter.getPartJumpDesc)).toEqual(['套装礼包', '活动暂未开放']);
  for (const source of [47, 8]) PartGetter.onClickJump(source);
  expect(alertDialog.mock.calls).toEqual([[NOT_OPEN], [NOT_OPEN]]);
});

// Source 61 is open here, but the tap names no part that the ad could pay for.
test('no ad is played for nothing', () => {
  PartGetter.onClickJump(61);
  expect(playAd).not.toHaveBeenCalled();
});

test("a character's part asks first, and the suit pages hear when her page has opened", () => {
  const heard = vi.fn();
  const listener = listen({ OPEN_ROLE_DETAIL_FROM_SUITDETAIL: heard });
  // Source 28 belongs to role 19, which is why the page below opens with `roleIdx` 19.
  PartGetter.onClickJump(28);
  const dialog: PanelContexts['PanelDialog'] = alertDialog.mock.lastCall?.[0];
  expect(dialog).toMatchObject({ desc: '召唤伙伴【卓芸】可获得该部件！', confirmText: '立即前往' });
  // Closing the dialog is a refusal, so no page may open. Confirming comes afterwards on the same
  // dialog.
  dialog.close?.();
  expect(openPanelLoading).not.toHaveBeenCalled();

  dialog.confirm?.();
  // The third argument is the callback for when the page has loaded. The mock never runs it, so
  // the test can check that the message is not sent before `loaded` is called.
  const [panel, context, loaded] = openPanelLoading.mock.lastCall ?? [];
  expect([panel, context]).toEqual(['PanelCollectRoleDetail', { roleIdx: 19 }]);
  expect(heard).not.toHaveBeenCalled();
  loaded();
  expect(heard).toHaveBeenCalledOnce();
  // Otherwise the listener would go on hearing messages after this test.
  listener.stopProcMsg();
});
