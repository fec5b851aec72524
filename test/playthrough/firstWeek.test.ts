/** A child's first week: she begins with nothing, plays a little every day, watches no ad, and nobody gives her anything. */
import { expect, test } from 'vitest';
import { CURRENCY } from '../../src/tables/items';
import { QUEST_TYPE } from '../../src/tables/progress';
import { comeHome } from './atHome';
import { followSigns } from './followSigns';
import { Game } from './Game';
import { finishClient } from './helpClient';
import { Ledger } from './Ledger';
import { Room } from './Room';
import {
  butterflies,
  catShop,
  client,
  type Deed,
  dailyQuests,
  duel,
  mainQuests,
  mirror,
  shopping,
  skating,
  skincare,
  tailor,
  waste,
} from './weekDeeds';

const DAY = 24 * 3600;
/** Each day has something that she has not done before. */
const WEEK: readonly (readonly Deed[])[] = [
  [tutorial, client, shopping],
  [client, waste, client, mirror, shopping],
  [client, skincare, client, catShop, shopping],
  [client, butterflies, client, duel, shopping],
  [client, waste, client, mirror, shopping],
  [client, tailor, client, shopping],
  [client, skating, client, duel, mirror, shopping],
];
/** Of all dolls, this one has the least to please the first clients with. */
const DOLL = 4;
const PETAL = `PanelContractInit/cc_buttonRole${DOLL}`;
/** The last main quests: a box that opens for an ad, and a level that takes some luck with the daily quests. */
const MAY_BE_LEFT = ['1807', '1809'];

/** Her first minutes, as fingers show her: a contract, a skincare, and the first client. */
function tutorial(game: Game) {
  // The petal has grown, and none is chosen yet.
  game.until(() => game.find(PETAL)?.scaleY === 1, 60);
  game.tap(PETAL);
  followSigns(game, () => game.registry.mgrGuide.isGuided('ENTER_ROOM', 0));
  expect(game.registry.mgrGame.contractIndex).toBe(DOLL);
  finishClient(game, new Room(game));
  game.playtest.skipTutorial();
}

/** What she has not bought of all that the shops sell for coins. */
function stillToBuy(game: Game, isOwned = (id: string) => game.count(id) > 0) {
  const goods = Object.values(game.registry.db.get_item_db_map()).filter(({ costItem }) => costItem === CURRENCY.coin);
  return goods.reduce((sum, { id, costCount = 0 }) => sum + (isOwned(id) ? 0 : costCount), 0);
}

test('every day she can buy something, but never all that she would like', { timeout: 900_000 }, async () => {
  const ledger = new Ledger();
  let game: Game | undefined;
  for (const [index, deeds] of WEEK.entries()) {
    const isFirst = index === 0;
    const today = await Game.startToTitle(game, DAY, { withGuides: isFirst, withGreetings: true });
    game = today;
    ledger.watch(today);
    const note = async (name: string, deed: Deed) => {
      ledger.begin(index + 1, name);
      await deed(today);
      comeHome(today);
    };
    today.tap('PanelSplash/cc_bg');
    if (!isFirst) await note('greetings', () => today.waitFor('PanelMain', 20));
    for (const deed of deeds) {
      await note(deed.name, deed);
      await note('main quests', mainQuests);
    }
    await note('daily quests', dailyQuests);
    // Her progress is written within a second.
    today.run(2);
  }
  process.stdout.write(`${ledger}\n`);

  const { registry, inside } = game!;
  const clients = WEEK.flat().filter((deed) => deed === client || deed === tutorial);
  expect(registry.mgrLevel.getLastLevel(), 'clients whom she has pleased').toBe(clients.length);
  for (let day = 1; day <= WEEK.length; day += 1) {
    expect(ledger.bought(day), `parts that she could buy on day ${day}`).not.toEqual([]);
  }
  expect(stillToBuy(game!), 'she has bought most of the shop').toBeGreaterThan(stillToBuy(game!, () => false) / 2);
  const quests = inside.BaseFacade.mQuest.getQuestByType(QUEST_TYPE.main);
  const left = quests.filter((id) => !inside.BaseFacade.mQuest.isFinish(id));
  expect(MAY_BE_LEFT, 'main quests that are left').toEqual(expect.arrayContaining(left));
});
