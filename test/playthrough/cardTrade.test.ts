/**
 * Trading cards: the first trade with its guide, an offer that grows until the trader is satisfied, and a trader who
 * leaves.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { SCREENS } from '../../tools/shot/screen';
import { holdAds, offerVideos } from './channel';
import { Game } from './Game';
import { HOLE, tapSign } from './guideSigns';
import { entriesOf } from './onScreen';
import { press } from './presses';
import { enterHub, offerAds, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const ENTRY = 'PanelCardDealPreview';
const CHOICE = 'PanelCardDealSelect';
const TABLE = 'PanelCardDealOperation';
const RESULT = 'PanelCardDealResult';
/** The tabs of the player's cards. Only the first and the last one show the card that the guide asks for. */
const TABS = ['All', 'SGR', 'TR', 'UR', 'SSR', 'SR', 'N', 'R'];
/** An R, and an SR that costs two of them. */
const GIVEN = 11;
const WANTED = 20;

function own(game: Game, copies: Readonly<Record<number, number>>) {
  const { mgrCard } = game.registry;
  for (const [cardId, count] of Object.entries(copies)) {
    for (let copy = 0; copy < count; copy++) mgrCard.addCardNum(Number(cardId));
  }
}
const owned = (game: Game, ...cardIds: number[]) => cardIds.map((cardId) => game.registry.mgrCard.getCardNum(cardId));

function openTable(game: Game, targetCardId = WANTED) {
  if (!game.registry.mgrCard.getCardDealEnemyData()) game.registry.mgrCard.randomDealEnemyData();
  game.openPanel(TABLE, { targetCardId });
  waitForTurn(game);
}
/** The trader has answered, and her hand is on a button. */
function waitForTurn(game: Game) {
  game.run(4);
  game.waitToTap(`${TABLE}/cc_buttonMySure`);
}
const itemsOf = (game: Game, list: 'listCard' | 'listDealCard') => entriesOf(game, `${TABLE}/cc_${list}`);
const patience = (game: Game) => game.textOf(`${TABLE}/cc_labelPatience`);
/** Puts the first of the player's cards on the table. */
const offerCard = (game: Game) => game.tap(itemsOf(game, 'listCard')[0]!.getChildByName('cc_boxMyCard1')!);

/** A player who has fought before, and still gets guides, goes to her first trade. */
async function enterFirstTrade(copies: Readonly<Record<number, number>>, screen?: readonly [number, number]) {
  const game = await Game.newPlayer({ withGuides: true, screen });
  for (const event of ['ENTER_ROOM', 'ENTER_CARD_FIGHTING'] as const) game.registry.mgrGuide.saveGuideStep(event, 0);
  own(game, copies);
  game.openPanel('PanelCardMain');
  game.run(2);
  game.tap('PanelCardMain/cc_buttonCardDeal');
  game.waitFor(ENTRY);
  return game;
}

test('a player who has no use for the card of the guided trade chooses another one at once', async () => {
  const game = await enterFirstTrade({ [WANTED]: 20, [GIVEN]: 3 });
  game.run(1);
  game.tap(`${ENTRY}/cc_buttonStart`);
  press(game, `${CHOICE}/cc_buttonSure`);
  game.waitFor(TABLE, 5);
});

test.each(TABS.map((tab, index) => ({ tab, screen: SCREENS[index % SCREENS.length]! })))(
  'the first trade is guided to its end for a player who looks at the tab $tab, on a screen of $screen',
  async ({ tab, screen }) => {
    const game = await enterFirstTrade({ 1: 1, 2: 2, 3: 2, 4: 2, 5: 2, 6: 2 }, screen);
    const { mgrGuide } = game.registry;
    expect(mgrGuide.getCurGuideId()).toBe('CARD_DEAL');
    const otherCards = `${TABLE}/cc_buttonType${tab}`;
    let looksDuringFlight = 0;
    for (let seconds = 0; mgrGuide.isGuiding; seconds += 0.5) {
      if (seconds > 90) throw new Error(`The guide waits; these are open: ${game.panels}`);
      game.run(0.5);
      // She looks there whenever the guide allows it, and first while the wanted card still flies to its place.
      if (game.playtest.canTap(otherCards)) {
        if (!game.find(`${TABLE}/cc_myBtns`)) looksDuringFlight += 1;
        game.tap(otherCards);
      } else if (mgrGuide.isGuiding) tapSign(game);
    }
    expect(looksDuringFlight).toBeGreaterThan(0);
    game.waitFor(RESULT);
    expect(owned(game, GIVEN, WANTED)).toEqual([1, 1]);
    game.tap(`${RESULT}/cc_buttonSure`);
    game.waitFor(ENTRY);
    expect(game.panels).not.toContain(TABLE);
    expect(game.textOf(`${ENTRY}/cc_labelRemainCount`)).toBe('今日换卡次数：2');
    expect(mgrGuide.isGuided('CARD_DEAL')).toBe(true);
  },
);

test('a guided trade that ends with the page is guided again on the same day, with the cards for it', async () => {
  const game = await enterFirstTrade({ 1: 1, 2: 1, 3: 1 });
  press(game, HOLE);
  game.waitFor('PanelCardPvpMatchEnemy');
  const later = await Game.startToTitle(game, 60, { withGuides: true });
  later.openPanel(ENTRY);
  for (let seconds = 0; seconds < 60 && !later.panels.includes(RESULT); seconds += 0.5) {
    later.run(0.5);
    tapSign(later);
  }
  expect(owned(later, GIVEN, WANTED)).toEqual([1, 1]);
});

test('an offer grows until the trader is satisfied, and the cards are exchanged once', async () => {
  const game = await enterHub();
  own(game, { [GIVEN]: 4, 12: 1 });
  openTable(game);
  const { mgrCard } = game.registry;
  const trades = mgrCard.dealCount;
  // The player decides not to leave.
  game.tap(`${TABLE}/cc_buttonClose`);
  press(game, 'PanelDialog/cc_buttonClose');
  game.run(1);
  expect(game.panels.at(-1)).toBe(TABLE);
  expect(itemsOf(game, 'listCard')).toHaveLength(1);
  tapTwice(game, `${TABLE}/cc_buttonTypeR`);
  offerCard(game);
  // The player cannot hurry the trader.
  game.run(0.2);
  game.tap(`${TABLE}/cc_buttonMySure`);
  waitForTurn(game);
  expect([patience(game), game.textOf(`${TABLE}/cc_labelBubble`)]).toEqual(['90%', expect.stringMatching(/加|再/)]);
  expect(itemsOf(game, 'listDealCard')).toHaveLength(1);

  game.tap(`${TABLE}/cc_buttonMySure`);
  waitForTurn(game);
  expect([patience(game), owned(game, GIVEN, WANTED)]).toEqual(['80%', [4, 0]]);
  offerCard(game);
  waitForTurn(game);
  game.tap(itemsOf(game, 'listDealCard')[1]!.getChildByName('cc_nodeDelete')!);
  waitForTurn(game);
  expect(itemsOf(game, 'listDealCard')).toHaveLength(1);
  offerCard(game);
  waitForTurn(game);
  expect(game.textOf(`${TABLE}/cc_labelBubble`)).toBe('和我交换吧！');

  tapTwice(game, `${TABLE}/cc_buttonMySure`);
  game.waitFor(RESULT);
  expect([owned(game, GIVEN, WANTED), trades - mgrCard.dealCount]).toEqual([[2, 1], 1]);
  tapTwice(game, `${RESULT}/cc_buttonSure`);
  game.waitFor(ENTRY);
  game.run(1);
  expect(game.panels).toEqual(['PanelMain', ENTRY]);
  const later = await enterHub(game, 60);
  expect([owned(later, GIVEN, WANTED), later.registry.mgrCard.dealCount]).toEqual([[2, 1], trades - 1]);
  expect((await enterHub(later, DAY)).registry.mgrCard.dealCount).toBe(trades);
});

test('nobody gives a card to get the same one', async () => {
  const game = await enterHub();
  own(game, { [WANTED]: 3 });
  openTable(game);
  expect([itemsOf(game, 'listCard'), game.find(`${TABLE}/cc_nodeNoCard`)]).toEqual([[], expect.anything()]);
});

test('a trader who runs out of patience leaves, and comes back for the next trade', async () => {
  const game = await enterHub();
  own(game, { 1: 3 });
  const { mgrCard } = game.registry;
  const trader = mgrCard.randomDealEnemyData();
  const trades = mgrCard.dealCount;
  openTable(game, 48);
  for (let tries = 0; tries < 5; tries++) {
    game.tap(`${TABLE}/cc_buttonMySure`);
    if (tries < 4) waitForTurn(game);
  }
  game.run(1);
  // The trader leaves while the player looks for better cards. The player learns this back at the table.
  game.tap(`${TABLE}/cc_buttonClose`);
  press(game, 'PanelDialog/cc_buttonYes');
  game.waitFor('PanelCardDraw');
  game.run(5);
  expect(game.panels.at(-1)).toBe('PanelCardDraw');
  game.tap('PanelCardDraw/cc_buttonClose');
  game.waitFor(RESULT);
  tapTwice(game, `${RESULT}/cc_buttonClose`);
  game.waitFor(ENTRY);
  game.run(1);
  expect([mgrCard.dealCount, mgrCard.getCardDealEnemyData(), owned(game, 1, 48)]).toEqual([trades, trader, [3, 0]]);
  expect(game.panels.filter((panel) => panel === ENTRY)).toHaveLength(1);
  expect(game.panels).not.toContain(TABLE);
});

test('a player who leaves while the trader thinks gets no answer', async () => {
  const game = await enterHub();
  own(game, { [GIVEN]: 2 });
  openTable(game);
  offerCard(game);
  game.tap(`${TABLE}/cc_buttonMySure`);
  game.run(0.8);
  game.playtest.close(TABLE);
  game.run(4);
  expect(game.panels).toEqual(['PanelMain']);
});

test('a trader is drawn once, changed three times a day, and then for ads', async () => {
  const game = await enterHub();
  const { mgrCard } = game.registry;
  game.openPanel(ENTRY);
  tapTwice(game, `${ENTRY}/cc_buttonStart`);
  game.run(1);
  expect(game.panels.at(-1)).toBe('PanelCardPvpMatchEnemy');
  game.waitFor(CHOICE);
  game.run(1);
  const first = mgrCard.getCardDealEnemyData();
  for (let change = 3; change > 0; change--) {
    expect(game.textOf(`${CHOICE}/cc_labelRemainCount`)).toBe(`今日刷新次数：${change}`);
    game.tap(`${CHOICE}/cc_buttonChange`);
    game.run(5);
  }
  expect(mgrCard.getCardDealEnemyData()).not.toEqual(first);
  const last = mgrCard.getCardDealEnemyData();
  tapTwice(game, `${CHOICE}/cc_buttonChangeAd`);
  game.run(8);
  expect([mgrCard.getCardDealEnemyData() === last, mgrCard.dealChangeEnemyCount]).toEqual([false, 0]);

  game.tap(`${CHOICE}/cc_buttonClose`);
  game.waitFor(ENTRY);
  const kept = mgrCard.getCardDealEnemyData();
  game.tap(`${ENTRY}/cc_buttonClose`);
  game.run(1);
  mgrCard.dealCount = 0;
  game.openPanel(ENTRY);
  tapTwice(game, `${ENTRY}/cc_buttonStartAd`);
  game.waitFor(CHOICE);
  expect([mgrCard.dealCount, mgrCard.getCardDealEnemyData()]).toEqual([1, kept]);
  tapTwice(game, `${CHOICE}/cc_buttonSure`);
  game.waitFor(TABLE);
  game.run(1);
  expect(game.panels).not.toContain(CHOICE);

  mgrCard.dealCount = 0;
  offerAds(game);
  game.openPanel(ENTRY);
  game.tap(`${ENTRY}/cc_buttonStart`);
  game.waitFor('PanelDialog');
  expect(game.textOf('PanelDialog/cc_descLabel')).toBe('今日换卡次数已用完，明天再来吧~');
});

test('a trade that an ad brings while the player is asked something begins afterwards', async () => {
  const game = await enterHub();
  offerVideos(game);
  game.registry.mgrCard.dealCount = 0;
  game.openPanel(ENTRY);
  const ads = holdAds(game);
  press(game, `${ENTRY}/cc_buttonStartAd`);
  game.registry.mgrAlert.alertDialog('要离开游戏了吗？');
  game.waitFor('PanelDialog');
  ads.end();
  press(game, 'PanelDialog/cc_buttonYes');
  game.waitFor(CHOICE);
});

for (const panel of [ENTRY, CHOICE, TABLE, RESULT] as const) wildTaps(panel);
