/**
 * Whatever the online parameters switch on, buttons stay apart and on the screen, each of them does something, and the
 * player can leave. Each panel opens with its sample, once for each parameter that it reads and that is off by default,
 * and for each combination. `PANELS=PanelOver,PanelPhone npx vitest run test/playthrough/parameters` tests these.
 */
import { expect, test } from 'vitest';
import { RECORD_STATUS } from '../../src/services/channel/codes';
import type { AnyPanel } from '../../src/start/Sample';
import { SCREENS } from '../../tools/shot/screen';
import { LUCK, seededRandom } from '../seededRandom';
import { hasTurn } from '../today';
import { closeVideos } from './channel';
import { startWithEverything } from './everything';
import type { Game } from './Game';
import { shownBelow } from './onScreen';
import { enterHub } from './services';

/** After this many days every panel has been tested. */
const DAYS = 12;

/** The developers' tools, and a curtain that opens only once. */
const LEFT_OUT = /^(Debug|Editor|PanelGameLoading)/;

/** These have no visible effect, or put a button over everything on purpose. */
const UNSEEN = [
  'b_adv_full_ui',
  'b_open_next_panel_close_inster',
  'b_open_statics_item',
  'banner_reuse_time',
  'isSupportUserCloudStorage',
];
/** On the stage of the ranking's champion, comments fly over each other. */
const COMMENTS = 'cc_topNode lies over cc_topNode';
/** Dialogs have another button while the banner of a native ad is there. */
const BANNER_BUTTON = 'b_show_adv_btn_to_banner';

/** How often a player presses something to leave a panel. */
const MOST_TAPS = 24;
const STATISTICS = /megadata/i;

/** What channels switch on together. */
const COMBINATIONS: readonly (readonly string[])[] = [
  ['b_headline_strict_ad', 'b_show_adv_cost'],
  ['b_adv_reward_confirm', 'b_confirm_model_show'],
  ['b_headline_strict_ad', 'b_adv_reward_confirm'],
  ['b_headline_strict_ad', BANNER_BUTTON],
  ['b_adv_reward_confirm', BANNER_BUTTON],
  ['share_mode', 'isItemGetShareFirst'],
  ['share_mode=2'],
  ['share_mode=2', 'b_video_share_full_screen'],
  [BANNER_BUTTON, 'more_game_banner_switch', 'some_function'],
  ['more_game_banner_switch', 'some_function'],
  ['b_adv_reward_confirm', 'more_game_banner_switch', 'some_function'],
];

/** Tells what is wrong with an open panel while parameters with these names are on. */
type Search = (game: Game, panel: AnyPanel, names: readonly string[]) => readonly string[];

/** Opens panels in one game, as long as each of them leaves it on the hub, and searches there. */
class Looker {
  private game!: Game;
  private home: readonly AnyPanel[] = [];
  /** The online parameters that the game has read. */
  private readonly reads = new Set<string>();

  private constructor(
    private readonly start: () => Promise<Game>,
    private readonly search: Search,
  ) {}
  /** `start` starts a game that is on the hub. */
  static async create(start: () => Promise<Game>, search: Search) {
    const looker = new Looker(start, search);
    await looker.goHome();
    return looker;
  }
  private async goHome() {
    if (this.home.length > 0 && this.game.playtest.openPanels.join() === this.home.join()) return;
    this.game = await this.start();
    this.game.frameMs = 100;
    this.home = this.game.playtest.openPanels;
    const { reads } = this;
    const { db } = this.game.registry;
    const cop = new Proxy(db.cop, {
      get(parameters, name) {
        reads.add(name as string);
        return Reflect.get(parameters, name);
      },
    });
    Object.assign(db, { cop });
  }

  get panels() {
    return this.game.playtest.allPanels.filter((panel) => !LEFT_OUT.test(panel));
  }
  /** Opens a panel with these parameters switched on. Returns what is wrong there, and which parameters were read. */
  private async look(panel: AnyPanel, names: readonly string[]) {
    await this.goHome();
    const { game } = this;
    const { playtest } = game;
    // The checkbox that asks whether to play an ad appears only sometimes.
    playtest.setParameters({ confirm_time_cds: 0 });
    const before = playtest.switchOn(...names);
    this.reads.clear();
    // With other random numbers, a panel might look different without any parameter.
    const { random } = Math;
    Math.random = seededRandom(LUCK);
    try {
      playtest.close(panel);
      game.openSample(panel);
      if (names.includes(BANNER_BUTTON)) playtest.open('PanelNativeBanner');
      // Something that the parameters open over the panel may keep it from finishing.
      for (let half = 0; half < 20 && !playtest.isComplete(panel); half++) game.run(0.5);
      playtest.uncover(panel);
      game.run(6);
      const reads = [...this.reads];
      const faults = this.search(game, panel, names);
      playtest.closeAllBut(...this.home);
      game.run(0.5);
      return { faults, reads };
    } catch (error) {
      this.home = [];
      // Some panels open only while they have something to show. Others may not fail without any parameter.
      if (names.length === 0 && playtest.isOpen(panel)) throw error;
      return { faults: [`${error}`], reads: [] };
    } finally {
      Math.random = random;
      playtest.setParameters(before);
    }
  }
  /** Returns what is wrong with a panel only while some parameters are on. */
  async faultsOf(panel: AnyPanel): Promise<string[]> {
    const first = await this.look(panel, []);
    const usual = new Set(first.faults);
    const known = new Set(first.reads);
    const found: string[] = [];
    const tryWith = async (names: readonly string[]) => {
      const { faults, reads } = await this.look(panel, names);
      for (const name of reads) known.add(name);
      const isNew = (fault: string) => !usual.has(fault);
      if (!faults.some(isNew)) return;
      // Things that move may have overlapped by chance.
      for (const fault of (await this.look(panel, [])).faults) usual.add(fault);
      const again = (await this.look(panel, names)).faults;
      const sure = faults.filter((fault) => isNew(fault) && again.includes(fault));
      found.push(...new Set(sure.map((fault) => `${panel} with ${names.join(' and ')}: ${fault}`)));
    };
    const off = this.game.playtest.offParameters;
    // A parameter that is on may make the panel read others.
    for (const name of known) {
      if ((off.includes(name) && !UNSEEN.includes(name)) || name === BANNER_BUTTON) await tryWith([name]);
    }
    for (const names of COMBINATIONS) {
      if (names.every((name) => known.has(name.replace(/=.*/, '')))) await tryWith(names);
    }
    return found;
  }
}

const wanted = process.env.PANELS?.split(',');

/** Returns what is wrong with today's panels. */
async function searchAll(start: () => Promise<Game>, search: Search, days = DAYS): Promise<string[]> {
  const looker = await Looker.create(start, search);
  const isWanted = (panel: AnyPanel, index: number) => wanted?.includes(panel) ?? hasTurn(index, days);
  const faults: string[] = [];
  for (const panel of looker.panels.filter(isWanted)) faults.push(...(await looker.faultsOf(panel)));
  return faults;
}

test.each(SCREENS)('on a screen of %i x %i nothing overlaps', async (...screen) => {
  const clashes = await searchAll(
    () => enterHub(undefined, 0, { screen }),
    (game, panel) => game.playtest.clashesOn(panel).filter((clash) => clash !== COMMENTS),
  );
  expect(clashes).toEqual([]);
});

/** The button for a gift code does nothing while its field is empty. */
const BUTTON = /button(?!Cdkey)|btn/i;
const buttonsOn = (game: Game, panel: AnyPanel) =>
  game.targets.filter(({ path, node }) => path.startsWith(`${panel}/`) && BUTTON.test(node.name));

/** What the player sees, without movements. */
const lookOf = (game: Game) =>
  JSON.stringify(shownBelow(game.stage).map((node) => [node.name, Reflect.get(node, 'text'), node.texture?.url]));

/** Presses what looks like a way out, each in turn, until the panel has closed. Returns what is wrong if it stays. */
function leave(game: Game, panel: AnyPanel): string[] {
  const { playtest } = game;
  const taps = new Map<string, number>();
  const tapsOn = (way: string) => taps.get(way) ?? 0;
  for (let tap = 0; tap < MOST_TAPS && playtest.isOpen(panel); tap++) {
    const [way] = playtest.waysOut.sort((one, other) => tapsOn(one) - tapsOn(other));
    const { targets } = game;
    const place = way ? game.lookAt(way) : targets[tap % targets.length]?.place;
    if (way) taps.set(way, tapsOn(way) + 1);
    if (place) game.tapAt(place.x, place.y);
    game.run(2);
  }
  return playtest.isOpen(panel) ? ['there is no way out'] : [];
}

test.each([
  ['a new player', enterHub],
  ['a player who has everything', startWithEverything],
])('%s can press all new buttons, and leave without ads and shares', async (_, begin) => {
  /** The buttons that are there without any parameter. */
  const usual = new Set<string>();
  let requests = 0;
  const start = async () => {
    const game = await begin();
    game.playtest.setParameters({ ad_video_cds: 0 });
    closeVideos(game);
    const { mgrVideoRecorder, SDKBridge } = game.registry;
    Object.assign(mgrVideoRecorder, { status: RECORD_STATUS.RECORD_FINISH, lastRecordVideoTime: 30 });
    const send = SDKBridge.sendToSdk.bind(SDKBridge);
    SDKBridge.sendToSdk = (command, ...data) => {
      if (!STATISTICS.test(command)) requests += 1;
      if (!/share/i.test(command)) send(command, ...data);
    };
    return game;
  };
  const press: Search = (game, panel, names) => {
    const faults: string[] = [];
    for (const path of new Set(buttonsOn(game, panel).map((button) => button.path))) {
      if (names.length === 0) usual.add(path);
      const button = !usual.has(path) && buttonsOn(game, panel).find((each) => each.path === path);
      if (!button) continue;
      const before = lookOf(game) + requests;
      game.tapAt(button.place.x, button.place.y);
      game.run(1);
      if (lookOf(game) + requests === before) faults.push(`${path} does nothing`);
      faults.push(...leave(game, panel));
      game.playtest.closeAllBut('PanelMain');
      game.playtest.close(panel);
      game.openSample(panel);
      game.run(3);
    }
    return [...faults, ...leave(game, panel)];
  };
  expect(await searchAll(start, press, 2 * DAYS)).toEqual([]);
});
