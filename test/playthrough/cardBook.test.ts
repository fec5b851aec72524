/** The card book: the cards by rarity, the pictures that gain colour and pay, and the guardians of cards. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import type { Label } from '../../src/platform';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { entriesOf } from './onScreen';
import { press } from './presses';
import { enterHub, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const BOOK = 'PanelCardBook';
const GUARDIAN = 'PanelCardStrengthen';

/** The cards of the picture "烟雨江南", which pays 60 diamonds. */
const RAIN = { group: 2, cards: [12, 42, 30, 10], diamonds: 60 };

/** From the hub through the hub of the card game, where the magic book opens. */
function openBook(game: Game) {
  if (!game.panels.includes('PanelCardMain')) game.tap('PanelMain/cc_buttonCardFighting');
  press(game, 'PanelCardMain/cc_buttonCardBook');
  const findBook = () => game.registry.mgrPanel.findViewByName(BOOK);
  game.until(() => findBook() !== null, 20);
  // The magic book has just opened, so its pages are there at once.
  expect(findBook()!.bg!.alpha).toBe(1);
  game.waitFor(BOOK);
  game.run(1);
}
function give(game: Game, cards: readonly number[]) {
  for (const card of cards) game.registry.mgrCard.addCardNum(card);
}
const entries = (game: Game, list: string) => entriesOf(game, `${BOOK}/${list}`);
const namesOf = (game: Game) =>
  entries(game, 'cc_scrollView').map((entry) => {
    const card = entry.getChildByName('cc_boxCard')!;
    return card.visible ? (card.getChildByName('face')!.getChildByName('labelRoleName') as Label).text : '';
  });

test('an empty book leads to packs; each rarity shows its cards, the strongest first', async () => {
  const game = await enterHub();
  openBook(game);
  expect(game.find(`${BOOK}/cc_spriteNoCard`)).not.toBeNull();
  game.tap(`${BOOK}/cc_buttonClose`);
  game.run(1);

  give(game, [7, 8, 1, 3, 3]);
  openBook(game);
  expect(game.find(`${BOOK}/cc_spriteNoCard`)).toBeNull();
  expect(namesOf(game)).toEqual(['雏菊荇蔻', '花仙棠棠', '桃枝蓁蓁', '薄荷芮荞']);
  game.tap(`${BOOK}/cc_buttonTypeN`);
  game.run(1);
  // The first entry leads to the missing cards.
  expect(namesOf(game)).toEqual(['', '桃枝蓁蓁', '薄荷芮荞']);
});

test('a card that is bought on the way from the book is in the book', async () => {
  const game = await enterHub();
  give(game, [7]);
  openBook(game);
  game.tap(`${BOOK}/cc_buttonTypeN`);
  game.run(1);
  press(game, `${BOOK}/cc_spriteBtnGetMore`);
  game.waitFor('PanelCardDraw');
  game.run(1);
  game.registry.mgrCard.addCardNum(8);
  game.tap('PanelCardDraw/cc_buttonClose');
  game.run(1);
  expect(namesOf(game)).toEqual(['', '桃枝蓁蓁', '薄荷芮荞']);
});

test('the red dots lead to a complete picture whose reward is waiting, wherever it is', async () => {
  const game = await enterHub();
  const groups = Object.values(game.registry.db.get_card_group_db_map());
  const last = groups.reduce((one, other) => (other.order > one.order ? other : one));
  give(
    game,
    Object.values(last.cardGroupContent).map(({ cardId }) => cardId),
  );
  openBook(game);
  game.tap(`${BOOK}/cc_buttonTypeCardGroup`);
  game.run(1);
  game.tap(entries(game, 'cc_scrollViewCardGroup').at(-1)!.getChildByName('cc_buttonCollectionReward')!);
  game.run(2);
  expect(game.registry.mgrCard.isCardGroupRewardGot(last.id)).toBe(true);
});

test('a complete picture pays once, however fast the player taps, and stays paid', async () => {
  const game = await enterHub();
  give(game, RAIN.cards.slice(1));
  openBook(game);
  game.tap(`${BOOK}/cc_buttonTypeCardGroup`);
  game.run(1);
  const reward = () =>
    entries(game, 'cc_scrollViewCardGroup')[RAIN.group - 1]!.getChildByName('cc_buttonCollectionReward')!;
  const gained = watchPurse(game);
  game.tap(reward());
  press(game, 'PanelDialog/cc_buttonYes');
  game.run(1);
  expect(gained().diamonds).toBe(0);

  give(game, RAIN.cards.slice(0, 1));
  game.run(1);
  expect(game.find(`${BOOK}/cc_buttonTypeCardGroup/tip`)).not.toBeNull();
  tapTwice(game, reward());
  game.run(2);
  expect(gained().diamonds).toBe(RAIN.diamonds);

  const nextDay = await enterHub(game, DAY);
  expect(nextDay.registry.mgrCard.isCardGroupRewardGot(RAIN.group)).toBe(true);
  expect(nextDay.registry.mgrCard.hasCardGroupRewardCanGet()).toBe(false);
  expect(nextDay.count(CURRENCY.diamond)).toBe(game.count(CURRENCY.diamond));
});

test('a card gets its favourite guardian, and is stronger from then on', async () => {
  const game = await enterHub();
  const { mgrCard, mgrGame } = game.registry;
  const CARD = 1;
  give(game, [CARD]);
  const favourite = mgrCard.getHighestCardRoleIdBuyCardId(CARD)!;
  mgrGame.contractUnlock(favourite);
  const power = mgrCard.calcCardPower(CARD);
  openBook(game);
  game.tap(entries(game, 'cc_scrollView')[0]!.getChildByName('cc_boxCard')!.getChildByName('cc_spriteBtnFairy')!);
  // The shape of the missing guardian is part of the button.
  press(game, `${GUARDIAN}/cc_spriteMaskBg`);
  game.run(1);
  game.tap(`${GUARDIAN}/cc_buttonSure`);
  press(game, 'PanelDialog/cc_buttonYes');
  game.run(1);

  const liked = entriesOf(game, `${GUARDIAN}/cc_scrollView`).find(
    (head) => head.getChildByName('cc_spriteRecommend')?.visible,
  )!;
  game.tap(liked.getChildByName('cc_spriteIcon')!);
  tapTwice(game, `${GUARDIAN}/cc_buttonSure`);
  game.run(2);
  const stronger = mgrCard.calcCardPower(CARD);
  expect(stronger).toBeGreaterThan(power);
  expect(game.textOf(`${GUARDIAN}/cc_boxCard/labelPower`)).toBe(`xlm${stronger}`);

  game.tap(`${GUARDIAN}/cc_buttonOk`);
  game.run(1);
  expect(game.panels.at(-1)).toBe(BOOK);
  expect(game.textOf(`${BOOK}/cc_boxCard/face/labelPower`)).toBe(`xlm${stronger}`);

  const later = await enterHub(game, 60);
  expect(later.registry.mgrCard.getCardFairy(CARD)).toBe(favourite);
});

test('developers can drag the figures of a picture', async () => {
  const game = await enterHub();
  Object.assign(game.registry.mgrCard, { bCardDev: true });
  openBook(game);
  game.tap(`${BOOK}/cc_buttonTypeCardGroup`);
  game.tap(`${BOOK}/cc_buttonDebug`);
  game.run(1);
  const [group] = entries(game, 'cc_scrollViewCardGroup');
  const figure = group!.getChildByName('cc_spriteCardGroupBg')!.getChildByName('cc_spriteCardDrawing5')!;
  const { x, y } = game.placeOf(figure)!;
  const before = figure.x;
  game.drag([
    { x, y },
    { x: x + 20, y },
    { x: x + 40, y },
  ]);
  expect(figure.x - before).toBeCloseTo(40, 0);
  game.tap(group!.getChildByName('cc_boxDebug')!.getChildByName('cc_buttonDebugConsole')!);
  game.tap(`${BOOK}/cc_buttonClose`);
});

wildTaps(BOOK);
wildTaps(GUARDIAN);
