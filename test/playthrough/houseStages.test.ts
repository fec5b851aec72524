/** The puzzle stages: normal ones, the cases of the detectives, and those of the class. */
import { expect, test } from 'vitest';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { LOSSES } from '../../tools/ErrorLog';
import { holdAds, offerVideos } from './channel';
import { followSigns } from './followSigns';
import type { Game } from './Game';
import { readSign } from './guideSigns';
import { closePrize, playStage, skipStory, solve } from './houseStagePlay';
import { entriesOf } from './onScreen';
import { press, pressTwice, takeItem, turnBack } from './presses';
import { enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const CHIP = 'pet_bwcl_chip';
const HAND = 'res/ui/pnl_guide/finger.png';

/** Reads what the fairy says about the first stage, and taps on. */
function hearLesson(game: Game) {
  game.until(() => readSign(game.playtest) !== null, 20);
  game.tap('PanelGuide/cc_msgMask');
  game.run(1);
}

test('a finger shows how a stage is solved, and then the player solves it alone', async () => {
  const game = await enterHub();
  game.openSample('PanelRoleHouseStage');
  game.run(1);
  tapTwice(game, 'PanelRoleHouseStage/cc_buttonTips');
  game.waitFor('PanelRoleHouseStageTips', 20);
  let steps = 1;
  for (; !game.find('PanelRoleHouseStageTips/cc_buttonFinish'); steps++) {
    game.waitFor('PanelGuide', 5);
    game.tap('PanelRoleHouseStageTips/cc_buttonNextStep');
    game.run(2);
  }
  tapTwice(game, 'PanelRoleHouseStageTips/cc_buttonFinish');
  game.run(2);
  expect(game.panels).not.toContain('PanelGuide');
  expect(solve(game, '1')).toBe(steps);
  game.until(() => !game.panels.includes('PanelRoleHouseStage'));
  expect(game.registry.mgrRoleHouseStage.isStageFinished('1')).toBe(true);
  expect(game.registry.mgrRoleHouseStage.rewardProgress).toBe(1);
});

test('who comes from a house without a lesson sees a hand that makes the first move, until she makes it', async () => {
  const game = await enterHub();
  game.playtest.allowGuides();
  game.playtest.open('PanelRoleHouseStage', { stageId: '201' });
  game.waitFor('PanelRoleHouseStage');
  const hand = () => game.find('PanelRoleHouseStage')!.children.find(({ texture }) => texture?.url === HAND);
  game.until(() => hand()?.alpha === 1, 5);
  solve(game, '201');
  expect(hand()).toBeUndefined();
});

test.each([
  ['stays', 'cc_buttonNo', 'PanelRoleHouseStageTips', 0],
  ['leaves', 'cc_buttonYes', 'PanelMain', 1],
] as const)(
  'hints that come while the player is asked whether to leave wait; if she %s, none are lost',
  async (_, answer, next, freeHints) => {
    const game = await enterHub();
    game.openSample('PanelRoleHouseStage');
    game.run(1);
    const ads = holdAds(game);
    game.tap('PanelRoleHouseStage/cc_buttonTips');
    game.tap('PanelRoleHouseStage/cc_btnClose');
    game.waitFor('PanelDialog');
    ads.end();
    game.run(2);
    expect(game.panels.at(-1)).toBe('PanelDialog');
    game.tap(`PanelDialog/${answer}`);
    game.run(4);
    const shown = game.panels.findLast((panel) => panel !== 'PanelGuide');
    expect([shown, game.registry.mgrAdv.freeWishes('role_house_stage_tips')]).toEqual([next, freeHints]);
  },
);

/** The stages in which things are counted into something that must then be tapped. */
const COUNTED = [
  ['5', 'bug', 4],
  ['37', 'lanterns', 5],
  ['45', 'worm', 6],
  ['62', 'basket', 3],
  ['101', 'cake', 4],
  ['204', 'whale', 3],
  ['216', 'coral', 4],
] as const;
test('who has put enough into a thing and then waits sees that a tap is missing', async () => {
  const game = await enterHub();
  const { mgrRoleHouseStage } = game.registry;
  for (const [stageId, name, count] of COUNTED) {
    game.openPanel('PanelRoleHouseStage', { stageId });
    game.run(1);
    solve(game, stageId, count);
    game.run(6);
    const thing = game.registry.HouseCenter.instance!.findChildByName(name)!;
    const finger = thing.children.find((node) => node instanceof game.inside.GuideFinger)!;
    const { x, y } = finger.localToGlobal({ x: 0, y: 0 });
    game.tapAt(x, y);
    game.run(1);
    expect([name, mgrRoleHouseStage.isStageFinished(stageId)]).toEqual([name, true]);
    game.until(() => !game.panels.includes('PanelRoleHouseStage'));
  }
});

test('hints that cannot load are free the next time, and the stage goes on', async () => {
  const game = await enterHub();
  game.openSample('PanelRoleHouseStage');
  game.run(1);
  game.errors.allow(...LOSSES);
  game.splitViews();
  game.setConnection(() => ({ failure: 0 }));
  game.tap('PanelRoleHouseStage/cc_buttonTips');
  turnBack(game);
  game.run(1);
  expect(game.registry.mgrAdv.freeWishes('role_house_stage_tips')).toBe(1);
  playStage(game, '1');
  expect(game.registry.mgrRoleHouseStage.isStageFinished('1')).toBe(true);
});

test('from the collection to the stages: three of them win the last chip of the deer', async () => {
  const first = await enterHub();
  first.give(CHIP, 3);
  const goThere = (game: Game) => {
    game.registry.mgrJumpPanel.tryAlertJumpToUnlockPet(1);
    press(game, 'PanelCollectPetGet/cc_buttonGo');
    game.waitFor('PanelRoleHouseStageSelect', 20);
    game.run(4);
  };
  const play = (game: Game, stageId: string) => {
    const CELL_WIDTH = 160;
    const { children } = game.find('PanelRoleHouseStageSelect/cc_nodeContent')!;
    game.tap(children.filter(({ width }) => width === CELL_WIDTH)[Number(stageId) - 1]!);
    pressTwice(game, 'PanelRoleHouseStagePreview/cc_buttonStart');
    playStage(game, stageId);
  };
  goThere(first);
  play(first, '1');
  play(first, '2');
  const game = await enterHub(first, 600);
  expect(game.registry.mgrRoleHouseStage.energyCount).toBe(3);
  goThere(game);
  play(game, '3');
  closePrize(game);
  tapTwice(game, 'PanelRoleHouseStageResult/cc_buttonAdv');
  game.waitFor('PanelItemGet', 20);
  closePrize(game);
  expect(game.count(CHIP)).toBe(4);
  // The way back leads to the page of the deer, which can be called now.
  game.waitFor('PanelCollectPetDetail', 20);
});

test('a player whom the deer has already joined gets diamonds for her stages, and no ads for its chips', async () => {
  const game = await enterHub();
  const { db, mgrPet, mgrRoleHouseStage } = game.registry;
  // The fate test brings it in this way.
  mgrPet.call();
  for (const title of Object.keys(db.get_role_house_stage_title_db_map())) game.give(title, 1);
  while (mgrRoleHouseStage.rewardProgress < 2) mgrRoleHouseStage.addRewardProgress();
  const diamonds = game.count(CURRENCY.diamond);
  game.openSample('PanelRoleHouseStage');
  playStage(game, '1');
  game.waitFor('PanelItemGet');
  expect([game.count(CURRENCY.diamond) - diamonds, mgrRoleHouseStage.rewardProgress]).toEqual([10, 0]);
});

test.each([
  ['after', 'cc_buttonAdv'],
  ['before', 'cc_buttonReceive'],
])(
  'three stages and an ad %s the last one win a chip of the deer, and also the title that their list promises',
  async (when, button) => {
    const game = await enterHub();
    const { mgrRoleHouseStage: stages } = game.registry;
    for (let solved = 0; solved < 2; solved++) stages.addRewardProgress();
    game.playtest.open('PanelRoleHouseStage', { stageId: '1', isAded: when === 'before' });
    playStage(game, '1');
    closePrize(game);
    tapTwice(game, `PanelRoleHouseStageResult/${button}`);
    game.waitFor('PanelItemGet', 20);
    closePrize(game);
    game.waitFor('PanelLotteryTitle', 20);
    game.run(12);
    tapTwice(game, 'PanelLotteryTitle/cc_buttonStart');
    game.waitFor('PanelRoleHouseStageTitleGet', 20);
    expect([game.count(CHIP), stages.calcOwnTitleCount(), stages.rewardProgress]).toEqual([1, 1, 0]);
  },
);

test('a chip of the deer that is offered for an ad can be taken, however seldom the channel allows such offers', async () => {
  const game = await enterHub();
  const { mgrAdv, mgrRoleHouseStage: stages } = game.registry;
  const draws = [true];
  mgrAdv.checkActive = (point) => point === 'get_pet_banwenchenglu_chip' && draws.pop() === true;
  for (let solved = 0; solved < 2; solved++) stages.addRewardProgress();
  game.openSample('PanelRoleHouseStage');
  playStage(game, '1');
  game.waitFor('PanelRoleHouseStageResult');
  press(game, 'PanelRoleHouseStageResult/cc_buttonAdv');
  game.waitFor('PanelItemGet', 20);
  expect(game.count(CHIP)).toBe(1);
});

test('an ad at the title lottery brings titles that were not in its windows, or is not offered', async () => {
  const LOTTERY = 'PanelLotteryTitle';
  const game = await enterHub();
  offerVideos(game);
  const titles = Object.values(game.inside.db.get_lottery_level_map()).flatMap(({ rewards }) => rewards);
  /** When the windows have stopped, one of them is chosen. */
  const drawn = () => {
    game.until(() => game.find(`${LOTTERY}/nodeGou`) !== null);
    return [0, 1, 2].map((slot) => game.registry.mgrLotteryTitle.getRewardsId(slot));
  };
  for (const title of titles.slice(6)) game.give(title, 1);
  game.openPanel(LOTTERY);
  const first = drawn();
  press(game, `${LOTTERY}/cc_buttonStartAd`);
  game.until(() => game.find(`${LOTTERY}/nodeGou`) === null);
  expect([...first, ...drawn()].sort()).toEqual(titles.slice(0, 6).sort());
  press(game, `${LOTTERY}/cc_buttonClose`);
  game.run(1);

  for (const title of titles.slice(3, 6)) game.give(title, 1);
  game.openPanel(LOTTERY);
  expect(game.find(`${LOTTERY}/cc_buttonStartAd`) === null).toBe(true);
});

test('who has found a hidden stage and solves it again gets coins, and not the same title', async () => {
  const game = await enterHub();
  const TITLE = 'title_name_50';
  const RESULT = 'PanelRoleHouseStageResult3';
  const coins = [0, 1].map(() => {
    const before = game.count(CURRENCY.coin);
    game.playtest.open('PanelRoleHouseStage', { stageId: '71' });
    playStage(game, '71');
    game.waitFor(RESULT, 20);
    expect(game.find(`${RESULT}/cc_labelCount`) !== null).toBe(before !== game.count(CURRENCY.coin));
    game.playtest.closeAllBut('PanelMain');
    game.run(1);
    return game.count(CURRENCY.coin) - before;
  });
  expect([coins, game.count(TITLE)]).toEqual([[0, 50], 1]);
});

test('a hand leads to the first stage and to the first case, even without energy', async () => {
  const game = await enterHub();
  const { mgrGuide, mgrRoleHouseStage: stages } = game.registry;
  game.playtest.allowGuides();
  // The hub thanks a player who has finished the first tutorial.
  closePrize(game);
  game.goTo(JUMP_PANEL.ROLE_HOUSE_STAGE_DIRECT, 'PanelRoleHouseStageSelect');
  followSigns(game, () => game.playtest.isOpen('PanelRoleHouseStage'));
  hearLesson(game);
  playStage(game, '999');
  expect([stages.isStageFinished('1'), stages.energyCount, mgrGuide.isGuiding]).toEqual([true, 5, false]);

  stages.tryCostEnergy(5);
  game.goTo(JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT, 'PanelRoleHouseStageSelect2');
  skipStory(game);
  followSigns(game, () => game.playtest.isOpen('PanelRoleHouseStagePreviewWithRole'));
  followSigns(game, () => game.playtest.isOpen('vCinemaDialog'));
  skipStory(game);
  playStage(game, '31');
  expect([stages.isStageFinished('31'), stages.energyCount, mgrGuide.isGuiding]).toEqual([true, 0, false]);
  expect(mgrGuide.isGuided('ENTER_ROLE_HOUSE_2')).toBe(true);
});

test('a hint during the first lesson does not end it: it starts again, and counts once the stage is solved', async () => {
  const game = await enterHub();
  const { mgrGuide } = game.registry;
  game.playtest.allowGuides();
  closePrize(game);
  game.openSample('PanelRoleHouseStage');
  game.run(1);
  hearLesson(game);
  tapTwice(game, 'PanelRoleHouseStage/cc_buttonTips');
  game.waitFor('PanelRoleHouseStageTips', 20);
  while (!game.find('PanelRoleHouseStageTips/cc_buttonFinish')) {
    expect(game.panels.filter((panel) => panel === 'PanelGuide')).toHaveLength(1);
    game.tap('PanelRoleHouseStageTips/cc_buttonNextStep');
    game.run(2);
  }
  game.tap('PanelRoleHouseStageTips/cc_buttonFinish');
  hearLesson(game);
  playStage(game, '999');
  expect([mgrGuide.isGuided('ENTER_ROLE_HOUSE_STAGE'), mgrGuide.isGuiding]).toEqual([true, false]);
});

test.each([
  [35, 'PanelRoleHouseStageSelect'],
  [39, 'PanelRoleHouseStageSelect2'],
] as const)('jump %i leads to a list, and back through the hub of the stages', async (jump, list) => {
  const game = await enterHub();
  game.registry.mgrRoleHouseStage.setCinemaFinished();
  game.goTo(jump, list);
  game.run(2);
  game.tap(`${list}/cc_btnClose`);
  game.run(1);
  expect(game.panels).toEqual(['PanelRoleHouseStageMain']);
  tapTwice(game, 'PanelRoleHouseStageMain/cc_btnClose');
  game.waitFor('PanelMain', 20);
  game.run(3);
  expect(game.panels).toEqual(['PanelMain']);
});

test('the last case of a chapter wins a suit, even if the player leaves at once', async () => {
  const game = await enterHub();
  const { db, mgrRoleHouseStage: stages } = game.registry;
  const parts = db.get_suit_db('44')!.lotteryParts!;
  for (const id of ['51', '52', '53', '54']) stages.finishStage(id);
  game.goTo(JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT, 'PanelRoleHouseStageSelect2');
  skipStory(game);
  game.run(3);
  const [card] = game.find('PanelRoleHouseStageSelect2/cc_nodeContent')!.children.at(-1)!.children;
  game.view<{ scrollView: { scrollToBottom(): void } }>('PanelRoleHouseStageSelect2').scrollView.scrollToBottom();
  game.run(1);
  const cases = card!.getChildByName('cc_scroll')!.children[0]!.children;
  game.tap(cases[4]!);
  pressTwice(game, 'PanelRoleHouseStagePreviewWithRole/cc_buttonStart');
  skipStory(game);
  playStage(game, '55');
  game.waitFor('PanelRoleHouseStageResult2');
  const owned = (now: Game) => parts.filter((id) => now.count(id) === 1).length;
  expect(owned(game)).toBe(parts.length);
  game.run(2);
  expect(owned(await enterHub(game, 60))).toBe(parts.length);
});

test('a detective whose story does not load solves the case without it, for the same energy', async () => {
  const game = await enterHub();
  const { mgrRoleHouseStage: stages } = game.registry;
  stages.setCinemaFinished();
  game.goTo(JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT, 'PanelRoleHouseStageSelect2');
  game.openSample('PanelRoleHouseStagePreviewWithRole');
  game.errors.allow(...LOSSES);
  game.setConnection((url) => (url.includes('/cinema/') ? { failure: 0 } : {}));
  const energy = stages.energyCount;
  game.tap('PanelRoleHouseStagePreviewWithRole/cc_buttonStart');
  turnBack(game);
  game.setConnection(() => ({}));
  game.waitFor('PanelRoleHouseStage', 20);
  game.run(3);
  expect([game.panels.at(-1), stages.energyCount]).toEqual(['PanelRoleHouseStage', energy - 1]);
});

test('a special case is announced on the list, and not over the case that was solved for it', async () => {
  const game = await enterHub();
  const { db, mgrRoleHouseStage: stages } = game.registry;
  const LAST = '55';
  const chapters = db.get_role_house_chapter_db_map();
  const cases = chapters['6']!.args!.flatMap((id) => chapters[id]!.stageIds);
  for (const id of cases) if (id !== LAST) stages.finishStage(id);
  stages.setCinemaFinished();
  game.goTo(JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT, 'PanelRoleHouseStageSelect2');
  game.openPanel('PanelRoleHouseStage', { stageId: LAST, roleId: '1' });
  playStage(game, LAST);
  game.run(1);
  expect(game.panels).not.toContain('PanelDialog');
  closePrize(game);
  game.tap('PanelRoleHouseStageResult2/cc_buttonOk');
  while (!game.panels.includes('PanelDialog')) takeItem(game);
  expect(game.textOf('PanelDialog/cc_descLabel')).toBe('特殊关卡出现啦~');
});

test('a stage that is hidden in a lesson gives a title, which is visible on the hub', async () => {
  const game = await enterHub();
  game.goTo(JUMP_PANEL.ROLE_HOUSE_STAGE3, 'PanelRoleHouseStageSelect3');
  game.run(2);
  game.tap(entriesOf(game, 'PanelRoleHouseStageSelect3/cc_listStage')[0]!);
  press(game, 'PanelRoleHouseStageClassPreview/cc_buttonStart', 'PanelRoleHouseStage/parcel');
  game.run(1);
  // The sign that leads to a puzzle has the name of its thing.
  game.tap('PanelRoleHouseStage/thankYouCard/thankYouCard');
  pressTwice(game, 'PanelRoleHouseStageClassColorEgg/cc_buttonStart');
  pressTwice(game, 'PanelRoleHouseStageClassPreview/cc_buttonStart');
  game.run(4);
  solve(game, '71');
  game.waitFor('PanelRoleHouseStageResult3', 20);
  // The lesson has started again below.
  expect(game.panels).toContain('PanelRoleHouseStage');
  game.tap('PanelRoleHouseStageResult3/cc_buttonOk');
  game.run(1);
  expect(game.count('title_name_50')).toBe(1);

  game.openSample('PanelRoleHouseStageClassTitle');
  game.run(3);
  game.tap('PanelRoleHouseStageClassTitle/cc_buttonWear');
  game.run(1);
  const later = await enterHub(game, 60);
  later.until(() => later.find('PanelMain/cc_imageTitle') !== null, 20);
  expect(later.registry.mgrRoleHouseStage.getWearTitleId()).toBe('title_name_50');
});

test('an ad for one stage that ends in another one pays in energy', async () => {
  const game = await enterHub();
  const ads = holdAds(game);
  const { mgrRoleHouseStage: stages } = game.registry;
  const PREVIEW = 'PanelRoleHouseStagePreview';
  stages.tryCostEnergy(stages.energyCount);
  game.openSample(PREVIEW);
  game.run(1);
  game.tap(`${PREVIEW}/cc_buttonStartAd`);
  game.run(1);
  game.tap(`${PREVIEW}/cc_buttonClose`);
  game.run(1);
  stages.addEnergy(1);
  game.playtest.open(PREVIEW, { stageId: '2' });
  press(game, `${PREVIEW}/cc_buttonStart`);
  game.waitFor('PanelRoleHouseStage', 20);
  ads.end();
  game.run(3);
  expect([game.panels, stages.energyCount]).toEqual([['PanelMain', 'PanelRoleHouseStage'], 1]);
  playStage(game, '2');
  expect(stages.isStageFinished('2')).toBe(true);
});

test.each([
  ['PanelRoleHouseStagePreview', '1'],
  ['PanelRoleHouseStageClassPreview', '71'],
] as const)(
  'energy that an ad brings to %s while the player is asked something opens the stage',
  async (page, stageId) => {
    const game = await enterHub();
    const { mgrAlert, mgrRoleHouseStage: stages } = game.registry;
    offerVideos(game);
    stages.energyCount = stages.classEnergyCount = 0;
    game.playtest.open(page, { stageId });
    const ads = holdAds(game);
    press(game, `${page}/cc_buttonStartAd`);
    mgrAlert.alertDialog('要离开游戏了吗？');
    game.waitFor('PanelDialog');
    ads.end();
    press(game, 'PanelDialog/cc_buttonYes');
    game.waitFor('PanelRoleHouseStage', 20);
  },
);

for (const panel of [
  'PanelRoleHouseStageMain',
  'PanelRoleHouseStageSelect',
  'PanelRoleHouseStageSelect2',
  'PanelRoleHouseStageSelect3',
  'PanelRoleHouseStage',
  'PanelRoleHouseStageTips',
  'PanelRoleHouseStageResult2',
  'PanelRoleHouseStageClassTitle',
] as const) {
  wildTaps(panel);
}
