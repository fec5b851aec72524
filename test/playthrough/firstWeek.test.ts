/**
 * A child's first week: the player starts with nothing, plays a little every day, and gets nothing for free. The player
 * watches an ad only if there is no other way to open a game.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { CURRENCY } from '../../src/tables/items';
import { QUEST_TYPE } from '../../src/tables/progress';
import { comeHome } from './atHome';
import { followSigns } from './followSigns';
import { Game } from './Game';
import { finishClient } from './helpClient';
import { Ledger } from './Ledger';
import { missing, type Numbers, savedNumbers } from './nights';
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
  nextWish,
  shopping,
  skating,
  skincare,
  tailor,
  waste,
} from './weekDeeds';
import * as visits from './weekVisits';

/** A week is long, so its frames are long too. */
const FRAME = 50;
/** Each day has something new. */
const WEEK: readonly (readonly Deed[])[] = [
  [tutorial, client, shopping, visits.house, visits.characters],
  [client, waste, client, mirror, shopping, visits.lesson, visits.danceOfTwo, visits.boxes, visits.dream],
  [client, skincare, client, catShop, shopping, visits.cards, visits.singing, visits.partners, visits.greetingCard],
  [client, butterflies, client, duel, shopping, visits.canteen, visits.nails, visits.puzzle, visits.pictureQuiz],
  [client, client, mirror, shopping, visits.fate, visits.dolls, visits.runway, visits.dollsRoom, visits.cakes],
  [
    client,
    tailor,
    client,
    shopping,
    visits.slippers,
    visits.quiz,
    visits.guessing,
    visits.toyTheatre,
    visits.staves,
    visits.dumplings,
  ],
  [
    client,
    skating,
    client,
    duel,
    shopping,
    visits.stars,
    visits.ball,
    visits.summer,
    visits.lifeStory,
    visits.magicBall,
    visits.pets,
  ],
];

/** Of all dolls, this one has the fewest things that the first clients like. */
const DOLL = 4;
const PETAL = `PanelContractInit/cc_buttonRole${DOLL}`;

/** The first minutes, as the fingers show them: a contract, a skincare, and the first client. */
function tutorial(game: Game) {
  // The fairy speaks first, and then lets the player choose.
  followSigns(game, () => game.playtest.canTap(PETAL));
  game.tap(PETAL);
  followSigns(game, () => game.registry.mgrGuide.isGuided('ENTER_ROOM'));
  expect(game.registry.mgrGame.contractIndex).toBe(DOLL);
  finishClient(game, new Room(game));
  game.playtest.skipTutorial();
  comeHome(game);
  // The hub must be open to say thank you for the tutorial, with the first present of the sign-in.
  game.playtest.skipTutorial();
}

/** The price of everything that the shops sell for coins and the player has not bought yet. */
function stillToBuy(game: Game, isOwned = (id: string) => game.count(id) > 0) {
  const goods = Object.values(game.registry.db.get_item_db_map()).filter(({ costItem }) => costItem === CURRENCY.coin);
  return goods.reduce((sum, { id, costCount = 0 }) => sum + (isOwned(id) ? 0 : costCount), 0);
}

test('every day the player can buy something, but never everything', async () => {
  const ledger = new Ledger();
  let game: Game | undefined;
  let evening: Numbers | undefined;
  for (const [index, deeds] of WEEK.entries()) {
    const isFirst = index === 0;
    const today = await Game.startToTitle(game, DAY, { withGuides: isFirst, withGreetings: true });
    if (evening) expect(missing(evening, savedNumbers(today)), `what the player needs on day ${index + 1}`).toEqual([]);
    game = today;
    today.frameMs = FRAME;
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
    const wish = nextWish(today);
    expect(wish, 'what the player is saving for').not.toBe('');
    ledger.endDay(today, wish);
    // The progress is saved within a second.
    today.run(2);
    evening = savedNumbers(today);
  }
  process.stdout.write(`${ledger}\n`);

  const { registry, inside } = game!;
  const clients = WEEK.flat().filter((deed) => deed === client || deed === tutorial);
  expect(registry.mgrLevel.getLastLevel(), 'clients who were pleased').toBe(clients.length);
  for (const [index, games] of WEEK.entries()) {
    const day = index + 1;
    expect(ledger.bought(day), `parts that the player could buy on day ${day}`).not.toEqual([]);
    expect(ledger.firsts(day), `what is new on day ${day}`).not.toEqual([]);
    expect(ledger.adsOf(day).length, `ads that the player must watch on day ${day}`).toBeLessThan(games.length / 2);
  }
  const left = stillToBuy(game!) / stillToBuy(game!, () => false);
  expect(left, 'share of the shops that is left for the next weeks').toBeGreaterThan(0.4);
  const quests = inside.models.mQuest.getQuestByType(QUEST_TYPE.main);
  expect(
    quests.filter((id) => !inside.models.mQuest.isFinish(id)),
    'main quests that are left',
  ).toEqual([]);
});
