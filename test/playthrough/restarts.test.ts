/**
 * The page may close at any moment: during an ad, a payment, a film or a reward. The player keeps everything, and the
 * next start leads home.
 */
import { expect, test } from 'vitest';
import { ROOM_TYPE } from '../../src/contracts/shared';
import { STORAGE_KEY } from '../../src/core/save/FileRecord';
import { ROLEIDX_NAME_MAP, STAFFID_NAME_MAP } from '../../src/data/constants/collectIds';
import { ROLE_TEST_SUIT_ID } from '../../src/data/constants/features';
import { CARD_ITEM } from '../../src/features/card/constants';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { pick, seededRandom } from '../seededRandom';
import { SKINCARE_STEPS } from '../skincareStrokes';
import { enterBoxes, startBox } from './boxPlay';
import { fight, giveCards, openPreview, STRONG } from './cardPlay';
import { fillBall } from './fateBall';
import { Game } from './Game';
import { enterRoom, signUp } from './ladderPlay';
import { Mishaps } from './Mishaps';
import { panelsOverHub } from './onHub';
import { press } from './presses';
import { handIn, Room } from './Room';
import { doSums, HOMEWORK } from './school';
import { enterHub, MONEY } from './services';
import { chooseTool, enterBath, playSteps } from './skincarePlay';
import { startGame, streetOf, WASTE } from './streetPlayer';
import { BENCH, RAINBOW } from './tailorPlay';
import { Child, SEEDS, WAY_OUT } from './wildTaps';

/** Each seed plays in this many panels. */
const PANELS = 15;
const MOST_MOVES = 8;
const PAUSES = [0, 0.1, 0.5, 2];
/** After this many seconds of film nothing more can be given. */
const FILM = 15;
/**
 * These take the price and give the goods at the end of a film, both at the same time, or remember the debt across a
 * restart. At the lucky cat nothing is won until the countdown ends, and a summer run that has started is won or lost
 * meanwhile.
 */
const GIVE_LATER = ['PanelPvpOver', 'PanelOverNormal', 'PanelFriends', 'PanelCat', 'PanelSummerParkour'];

type Counts = Readonly<Record<string, number>>;
/** The items of which there are more in the second count. */
const grown = (before: Counts, after: Counts) =>
  Object.keys(after).filter((id) => (after[id] ?? 0) > (before[id] ?? 0));
const bagOf = (game: Game): Counts => ({ ...game.playtest.state().items });

/** The player is rich, all guides are done, and the channel is unreliable. */
function enter(game: Game, random: () => number) {
  game.enterHub();
  game.frameMs = 50;
  game.playtest.setParameters({ isPayEnabled: 'true' });
  const mishaps = new Mishaps(game, random);
  mishaps.troubleChannel();
  return { mishaps, child: new Child(game, random) };
}

/** Presses anything on the front screen, but rarely its way out. Returns what was pressed last. */
function playOn(game: Game, random: () => number): string {
  const top = `${game.panels.at(-1)}/`;
  const inFront = game.targets.filter(({ path, node }) => path.startsWith(top) && !WAY_OUT.test(node.name));
  const target = pick(inFront, random) ?? pick(game.targets, random);
  if (target) game.tapAt(target.place.x, target.place.y);
  game.run(pick(PAUSES, random)!);
  return target?.path ?? '';
}

test.each(SEEDS)('wherever the page closes, nothing is lost, seed %i', async (seed) => {
  const random = seededRandom(seed);
  Math.random = random;
  let game = await Game.startToTitle();
  let { mishaps, child } = enter(game, random);
  for (const id of MONEY) game.give(id, 10_000);
  const panels = panelsOverHub(game);
  for (let count = 0; count < PANELS; count++) {
    const panel = pick(panels, random)!;
    const pressed: string[] = [];
    try {
      game.openSample(panel);
      for (let move = Math.floor(random() * MOST_MOVES); move >= 0; move--) pressed.push(playOn(game, random));

      // Now the page closes. Some phones let the game save first.
      mishaps.hangUp();
      if (random() < 0.5) game.inside.FileRecord.flush();
      const stored = { ...game.saved };
      const held: Counts = JSON.parse(stored[STORAGE_KEY]!).items_data;
      const open = game.panels;

      // Whatever a film would still have given is lost.
      const before = bagOf(game);
      game.run(FILM);
      const given = grown(before, bagOf(game));
      const mayGiveLater = [...open, ...game.panels].some((name) => GIVE_LATER.includes(name));
      if (!mayGiveLater) expect(given, 'is only given after a film').toEqual([]);

      game = await Game.startToTitle(game, 60, { stored });
      expect(grown(bagOf(game), held), 'is lost').toEqual([]);
      ({ mishaps, child } = enter(game, random));
      child.goHome();
    } catch (error) {
      console.error(
        `In ${panel} the player had pressed:\n${pressed.join('\n')}\nThen:\n${child.moves.slice(-8).join('\n')}`,
      );
      throw error;
    }
  }
});

const itemsOf = (itemId: string) => (game: Game) => game.count(itemId);
const chipsOf = (character: number) => (game: Game) => game.registry.mgrRoleTest.getRoleTestedCount(character);

/** Wins the next client over, and goes on to the photos. */
function serveClient(game: Game) {
  game.registry.mgrPart.openPanelRoom(ROOM_TYPE.client);
  game.waitFor('PanelRoom', 20);
  new Room(game);
  press(game, 'PanelRoom/cc_btnOk', 'PanelOver/cc_buttonAdv');
  game.waitFor('PanelPhoto', 20);
}

/**
 * How the player pays for something or wins it, and what there must be more of after the next start. A player who has
 * received nothing yet must not have paid.
 */
const PAID: readonly {
  readonly what: string;
  readonly count: (game: Game) => number;
  readonly more: number;
  readonly play: (game: Game) => void;
}[] = [
  {
    what: 'a card fight that has not started',
    count: itemsOf(CARD_ITEM.ticket),
    more: 0,
    play(game) {
      game.openPanel('PanelCardStage');
      press(game, 'PanelCardStage/cc_buttonChallengeLeft');
      game.waitFor('PanelCardStagePreview', 20);
    },
  },
  {
    what: 'a card fight that is won',
    count: itemsOf(CURRENCY.coin),
    more: 200,
    play(game) {
      giveCards(game, STRONG);
      openPreview(game, { stageId: 1 });
      fight(game);
    },
  },
  {
    what: 'a duel that is not decided',
    count: itemsOf(CURRENCY.duelTicket),
    more: 0,
    play(game) {
      signUp(game);
      enterRoom(game);
      handIn(game);
      game.waitFor('PanelPvpDeclare', 20);
    },
  },
  {
    what: 'the piece of a rabbit from a dream',
    count: itemsOf('beautiful_rabbit_chip'),
    more: 1,
    play(game) {
      game.registry.mgrPanel.openPanel('PanelDreamTestResult', { type: 1, resultArr: [1, 4] });
      press(game, 'PanelDreamTestResult/cc_buttonBuyUnlock');
      game.waitFor('PanelDreamTestResult');
    },
  },
  {
    what: 'the rabbit that the fourth piece completes',
    count: ({ registry }) => Number(registry.mgrPet.isPetAdUnlocked('tuzi')),
    more: 1,
    play(game) {
      game.setCount('beautiful_rabbit_chip', 3);
      game.registry.mgrPanel.openPanel('PanelDreamTestResult', { type: 1, resultArr: [1, 4] });
      press(game, 'PanelDreamTestResult/cc_buttonBuyUnlock');
    },
  },
  {
    what: 'a staff whose film has started with its last chip',
    count: itemsOf(STAFFID_NAME_MAP.KCFZ),
    more: 1,
    play(game) {
      game.playtest.setParameters({ b_show_adv_cost: 1 });
      game.setCount('kecen_staves_chip', 5);
      game.registry.mgrPanel.openPanel('PanelStavesKeCen', { bReward: true });
      press(game, 'PanelStavesKeCen/cc_buttonCost');
    },
  },
  {
    what: 'a piece of the book, while the player is asked to share the nails',
    count: itemsOf('alzs_chip'),
    more: 1,
    play(game) {
      game.registry.mgrAdv.checkActive = () => true;
      game.registry.mgrCollect.setCollectStaffId(STAFFID_NAME_MAP.ALZS);
      game.openSample('PanelManicurePreview');
      game.inside._G.sendMsg('MANICURE_STAGE_FINISH');
      press(game, 'PanelManicurePreview/cc_buttonAd');
    },
  },
  {
    what: 'the balloon of a dream that lights a new print',
    count: (game) => game.registry.db.get_dream_printing_db(1)!.rewardPartIds.filter((id) => game.count(id)).length,
    more: 1,
    play(game) {
      game.registry.mgrPanel.openPanel('PanelDreamTestResult', { resultArr: [1, 1] });
      press(game, 'PanelDreamTestResult/cc_buttonBuyUnlock');
    },
  },
  {
    what: 'the chip from a partner',
    count: chipsOf(ROLEIDX_NAME_MAP.PWJ),
    more: 1,
    play(game) {
      game.playtest.setParameters({ b_show_adv_cost: 1 });
      game.registry.mgrPanel.openPanel('PanelCpTest', { index: 1 });
      press(game, ...[0, 3, 6].map((symbol) => `PanelCpTest/cc_button${symbol}`), 'PanelCpTest/cc_buttonCost');
    },
  },
  {
    what: 'the chip at the end of a star sign',
    count: chipsOf(ROLEIDX_NAME_MAP.PZ),
    more: 1,
    play(game) {
      game.openSample('PanelConstellationTest');
      press(game, 'PanelConstellationTest/cc_buttonStart');
    },
  },
  {
    what: 'what a fate test gives besides its result',
    count: itemsOf('role_test_reward_fragment'),
    more: 1,
    play(game) {
      game.registry.mgrCollect.setCollectSuitId(ROLE_TEST_SUIT_ID);
      game.openPanel('PanelRoleTest');
      game.run(1);
      fillBall(game);
      // Its result takes long to load.
      game.setConnection(() => ({ delay: 30 }));
      game.tap('PanelRoleTest/cc_buttonBuy');
    },
  },
  {
    what: 'the rewards of a game of sorting, while the doll is still celebrating',
    count: itemsOf(CURRENCY.diamond),
    more: 2,
    play(game) {
      const diamonds = game.count(CURRENCY.diamond);
      game.playtest.wish(WASTE);
      game.goTo(JUMP_PANEL.OUTSIDE, 'PanelOutside');
      startGame(game);
      game.until(() => {
        const { held } = streetOf(game).laJiMaker ?? {};
        if (held) game.tap(`PanelOutside/bin${held.row.type}`);
        return game.count(CURRENCY.diamond) > diamonds;
      }, 90);
      expect(game.panels).not.toContain('PanelOverCommon');
    },
  },
  {
    what: 'the part in a blind box that is still opening',
    count: (game) => game.registry.mgrMangHe.prizes.filter((partId) => game.count(partId)).length,
    more: 1,
    play(game) {
      enterBoxes(game);
      startBox(game, 0);
    },
  },
  {
    what: 'a dress that its customer has not shown yet',
    count: itemsOf(CURRENCY.coin),
    more: 120,
    play(game) {
      const rewardsData = { minReward: 120, items: [CURRENCY.coin], amounts: [480] };
      game.playtest.open(BENCH, { roleId: 3, styleId: RAINBOW, rewardsData, bFree: false });
      press(game, `${BENCH}/cc_buttonHard`, `${BENCH}/cc_buttonSummit`);
    },
  },
  {
    what: 'the coins of a skincare tool that is paid for and not used',
    count: itemsOf(CURRENCY.coin),
    more: 50,
    play(game) {
      enterBath(game);
      chooseTool(game, 'diamonds');
    },
  },
  {
    what: 'a finished skincare that has not shown its result',
    // There is one game less for today.
    count: ({ registry }) => -registry.mgrAccompany.getGameCount(),
    more: 1,
    play(game) {
      enterBath(game);
      playSteps(game, SKINCARE_STEPS);
      expect(game.panels).not.toContain('PanelOverCommon');
    },
  },
  {
    what: 'homework that is still being marked',
    // It has used one of today's lessons, and paid.
    count: ({ registry }) => -registry.mgrClassRoom.getDailyCourseCount(),
    more: 1,
    play(game) {
      const coins = game.count(CURRENCY.coin);
      game.registry.mgrPanel.openPanel(HOMEWORK, { seatIdx: 0 });
      doSums(game);
      expect(game.count(CURRENCY.coin)).toBeGreaterThan(coins);
    },
  },
  {
    what: 'the dress of the first client, which brings no coins for a second one',
    count: (game) => game.count('12015') + game.count(CURRENCY.coin),
    more: 1,
    play: serveClient,
  },
  {
    what: 'the reward of a client while the photos are taken',
    count: itemsOf(CURRENCY.coin),
    more: 600,
    play: serveClient,
  },
];

test('what is paid for or won but not shown yet is there at the next start', async () => {
  let game = await enterHub();
  game.give(CURRENCY.diamond, 1000);
  for (const { what, count, more, play } of PAID) {
    const before = count(game);
    play(game);
    // The progress is saved within a second.
    game.run(1);
    game = await enterHub(game, 60);
    expect(count(game) - before, what).toBe(more);
  }
});
