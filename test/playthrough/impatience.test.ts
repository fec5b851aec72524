/** Each game is played to its end by impatient fingers. It costs what it costs a patient child, and pays the same. */
import { expect, test } from 'vitest';
import { CURRENCY } from '../../src/tables/items';
import { hasTurn, TODAY } from '../today';
import { comeHome } from './atHome';
import { type Haste, makeImpatient, watchCosts } from './ImpatientFingers';
import { PLAYS, type Play } from './plays';
import { enterHub, isGameOver, watchPurse } from './services';
import { startFromHub, WASTE } from './streetPlayer';
import * as deeds from './weekDeeds';
import * as visits from './weekVisits';
import { Child } from './wildTaps';

/** Each game is tested once in this many days. */
const DAYS = 8;
const GAMES = PLAYS.filter(([name]) => name !== 'signIn');
/** What these pay does not depend on luck. */
const PAYS_ALWAYS: readonly Play[] = [
  deeds.client,
  deeds.skincare,
  deeds.waste,
  deeds.butterflies,
  deeds.duel,
  visits.danceOfTwo,
  visits.cards,
];
/** Luck decides whether a classmate wants help, and which parts the customers order. An ad pays for each. */
const BY_LUCK = ['canteen_help_eat', 'order_try'];

/** Pairs of taps, and drumming. */
const PAUSES = { pairs: [0.1, 0.25, 0.5], drums: [0.1, 0.2, 0.33] };
const DRUMS = 1.6;
const HASTES: readonly Haste[] = [60, 30, 15].flatMap((framesPerSecond) => [
  ...PAUSES.pairs.map((pause) => ({ pause, lasts: pause, framesPerSecond })),
  ...PAUSES.drums.map((pause) => ({ pause, lasts: DRUMS, framesPerSecond })),
]);
/** A day tests each of them once in this many turns. */
const TURNS = 6;
const TWO_FINGERS: Haste = { pause: 0.15, lasts: 0.9, onTwoSpots: true, framesPerSecond: 30 };

/** Begins on the hub of a new player, and writes down what she pays, gains and watches. */
async function begin(haste: Haste | null) {
  const game = await enterHub();
  game.frameMs = 33;
  const gains = watchPurse(game);
  const costs = watchCosts(game);
  if (haste) makeImpatient(game, haste);
  return { game, costs, gains };
}
async function play(deed: Play, haste: Haste | null) {
  const { game, costs, gains } = await begin(haste);
  await deed(game);
  comeHome(game);
  return { costs: costs.filter((cost) => !BY_LUCK.includes(cost)), gains: PAYS_ALWAYS.includes(deed) ? gains() : null };
}

const diamonds = (costs: readonly string[]) => costs.filter((cost) => cost.startsWith(`${CURRENCY.diamond} `));

for (const [index, [name, deed]] of GAMES.entries()) {
  test.runIf(hasTurn(index, DAYS))(`impatient fingers play ${name} to its end`, async () => {
    const patient = await play(deed, null);
    const turn = Math.floor(TODAY / DAYS);
    for (const haste of HASTES.filter((_, place) => hasTurn(place + turn, TURNS))) {
      expect({ haste, ...(await play(deed, haste)) }).toEqual({ haste, ...patient });
    }

    // Two fingers may choose something else than one. But they lead home, and buy no more.
    const { game, costs } = await begin(TWO_FINGERS);
    try {
      await deed(game);
    } catch {
      // She plays something else by now.
    }
    new Child(game, Math.random).goHome();
    expect(diamonds(patient.costs)).toEqual(expect.arrayContaining(diamonds(costs)));
  });
}

/** Seconds in which she is through with all things, whatever she taps. */
const LONGEST_SORTING = 240;
test.each(HASTES.filter(({ lasts }) => lasts === DRUMS))(
  'the waste sorting ends for a player who never stops tapping: $framesPerSecond frames a second, every $pause seconds',
  async ({ pause, framesPerSecond }) => {
    const { game } = await begin(null);
    game.frameMs = 1000 / framesPerSecond;
    startFromHub(game, WASTE);
    game.waitToTap('PanelOutside/bin0');
    const bins = [0, 2].map((bin) => game.lookAt(`PanelOutside/bin${bin}`));
    for (let taps = 0; !isGameOver(game); taps++) {
      expect(taps * pause, 'seconds').toBeLessThan(LONGEST_SORTING);
      // Sometimes she drums on one bin, and sometimes on two.
      const { x, y } = bins[Math.floor(taps / 40) % 2 ? taps % 2 : 0]!;
      game.tapAt(x, y);
      game.run(pause);
      // What belongs where is told after a mistake.
      if (game.playtest.canTap('PanelDialog/cc_buttonYes')) game.tap('PanelDialog/cc_buttonYes');
    }
  },
);
