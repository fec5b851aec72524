/**
 * Everything goes wrong at once. The record contains values that no build has written, the channel fails, the clock
 * jumps, and a small child presses everything. One game goes through half of all panels, on the next day through the
 * others, and never breaks.
 */
import { expect, test } from 'vitest';
import { _G } from '../../src/core/_G';
import { STORAGE_KEY } from '../../src/core/save/FileRecord';
import { seededRandom } from '../seededRandom';
import { todaysShare } from '../today';
import { Game } from './Game';
import { Mishaps } from './Mishaps';
import { panelsOverHub } from './onHub';
import { wakeDoll } from './services';
import { strangeRecord } from './strangeRecord';
import { Child, SEEDS } from './wildTaps';

const CURTAIN = /^Panel\w*Loading\d?$/;
/** There may be several rewards, questions and shades of ads at once, but only one of each other panel. */
const MAY_PILE_UP = ['PanelItemGet', 'PanelDialog', 'PanelMask'];
/** What the game logs about an id or a state that its tables do not have. */
const STRANGERS = [
  /can't find data in \w+_db/,
  /icon_head\/\w*\.png failed to load/,
  /自动升级是一定会成功的/,
  /彩蛋任务怎么可能失败/,
];
const MOVES = 2;
/** The fraction of panels in which something happens to the phone. */
const MISHAPS = 0.15;

function findTwins({ registry }: Game) {
  const open = registry.mgrPanel.getDialogViewStack().filter(({ isClosing }) => !isClosing);
  const names = open.map(({ panelName }) => panelName).filter((name) => !MAY_PILE_UP.includes(name));
  return names.filter((name, place) => names.indexOf(name) !== place);
}

/** Closes what is open over the hub. From other screens the child finds the way home. */
function bringHome(game: Game, child: Child) {
  const { playtest } = game;
  const open = playtest.openPanels;
  if (open.includes('PanelMain') && !open.some((panel) => CURTAIN.test(panel))) {
    playtest.closeAllBut('PanelMain', 'PanelTip');
    game.run(0.3);
  }
  // After a long absence the doll sleeps, and hides the buttons of the hub.
  if (game.find('PanelMain/cc_nodeSleep')) wakeDoll(game);
  if (!child.hasSettledAtHome()) child.goHome();
}

/** One of these parameters hides nearly everything, and with the other a cat comes after each reward, for hours. */
const LEFT_OFF = ['b_show_make_up_only', 'cat_ratios'];

/** Goes through today's panels, each of which has its turn once in this many days. */
async function playEverywhere(seed: number, days: number, prepare = (_game: Game) => {}) {
  const random = seededRandom(seed);
  Math.random = random;
  const record = { ...strangeRecord(random), __version__: _G.RECORD_VERSION };
  const changeStorage = (items: Record<string, string>) => {
    items[STORAGE_KEY] = JSON.stringify(record);
  };
  const game = await Game.start(undefined, 0, { changeStorage });
  game.errors.allow(...STRANGERS);
  game.frameMs = 50;
  game.waitFor('PanelSplash', 60);
  game.playtest.skipTutorial();
  game.playtest.skipGreetings();
  game.enterHub();
  prepare(game);

  const mishaps = new Mishaps(game, random);
  mishaps.troubleChannel();
  const child = new Child(game, random);
  bringHome(game, child);
  for (const panel of todaysShare(panelsOverHub(game), days)) {
    try {
      game.openSample(panel);
      for (let move = 0; move < MOVES; move++) child.playWildly();
      if (random() < MISHAPS) mishaps.befall();
      expect(findTwins(game)).toEqual([]);
      bringHome(game, child);
    } catch (error) {
      console.error(`In ${panel}. The last moves were:\n${child.moves.slice(-12).join('\n')}`);
      throw error;
    }
  }
}

test.each(SEEDS)('in a bad world the player can play everywhere, seed %i', (seed) => playEverywhere(seed, 2));
test.each(SEEDS)('also while a publisher has switched everything on, seed %i', (seed) =>
  playEverywhere(seed, 4, ({ playtest }) => {
    playtest.switchOn(...playtest.offParameters.filter((name) => !LEFT_OFF.includes(name)));
  }),
);
