/**
 * Whatever the online parameters switch on, buttons stay apart and on the screen. Each panel opens with its sample,
 * once for each parameter that it reads and that is off by default, and for each combination.
 * `PANELS=PanelOver,PanelPhone npx vitest run test/playthrough/parameters` tests these.
 */
import { expect, test } from 'vitest';
import type { AnyPanel } from '../../src/start/Sample';
import { SCREENS } from '../../tools/shot/screen';
import { LUCK, seededRandom } from '../seededRandom';
import { hasTurn } from '../today';
import { Game } from './Game';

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

/** What channels switch on together. */
const COMBINATIONS: readonly (readonly string[])[] = [
  ['b_headline_strict_ad', 'b_show_adv_cost'],
  ['b_adv_reward_confirm', 'b_confirm_model_show'],
  ['b_headline_strict_ad', 'b_adv_reward_confirm'],
  ['b_headline_strict_ad', BANNER_BUTTON],
  ['b_adv_reward_confirm', BANNER_BUTTON],
  ['share_mode', 'isItemGetShareFirst'],
  [BANNER_BUTTON, 'more_game_banner_switch', 'some_function'],
];

/** Opens panels in one game, as long as each of them leaves it on the hub. */
class Looker {
  private game!: Game;
  private home: readonly AnyPanel[] = [];
  /** The online parameters that the game has read. */
  private readonly reads = new Set<string>();

  private constructor(private readonly screen: readonly [number, number]) {}
  static async start(screen: readonly [number, number]) {
    const looker = new Looker(screen);
    await looker.goHome();
    return looker;
  }
  private async goHome() {
    if (this.home.length > 0 && this.game.playtest.openPanels.join() === this.home.join()) return;
    this.game = await Game.newPlayer({ screen: this.screen });
    this.game.enterHub();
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
  private isOff(name: string): boolean {
    const { cop } = this.game.registry.db;
    const value: unknown = cop[name as keyof typeof cop];
    if (Array.isArray(value)) return value.length > 0 && value.every((slot) => slot === 0);
    return value === 0 || value === false;
  }

  /** Opens a panel with these parameters switched on. Returns what overlaps there, and which parameters were read. */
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
      game.run(6);
      const clashes = playtest.clashesOn(panel).filter((clash) => clash !== COMMENTS);
      const reads = [...this.reads];
      playtest.closeAllBut(...this.home);
      game.run(0.5);
      return { clashes, reads };
    } catch (error) {
      this.home = [];
      return { clashes: [`${error}`], reads: [] };
    } finally {
      Math.random = random;
      playtest.setParameters(before);
    }
  }
  /** Returns what is wrong with a panel only while some parameters are on. */
  async faultsOf(panel: AnyPanel): Promise<string[]> {
    const first = await this.look(panel, []);
    const usual = new Set(first.clashes);
    const known = new Set(first.reads);
    const faults: string[] = [];
    const tryWith = async (names: readonly string[]) => {
      const { clashes, reads } = await this.look(panel, names);
      for (const name of reads) known.add(name);
      const isNew = (clash: string) => !usual.has(clash);
      if (!clashes.some(isNew)) return;
      // Things that move may have overlapped by chance.
      for (const clash of (await this.look(panel, [])).clashes) usual.add(clash);
      const again = (await this.look(panel, names)).clashes;
      const sure = clashes.filter((clash) => isNew(clash) && again.includes(clash));
      faults.push(...new Set(sure.map((clash) => `${panel} with ${names.join(' and ')}: ${clash}`)));
    };
    // A parameter that is on may make the panel read others.
    for (const name of known) {
      if ((this.isOff(name) && !UNSEEN.includes(name)) || name === BANNER_BUTTON) await tryWith([name]);
    }
    for (const names of COMBINATIONS) if (names.every((name) => known.has(name))) await tryWith(names);
    return faults;
  }
}

const wanted = process.env.PANELS?.split(',');

test.each(SCREENS)('on a screen of %i x %i nothing overlaps', async (...screen) => {
  const looker = await Looker.start(screen);
  const isWanted = (panel: AnyPanel, index: number) => wanted?.includes(panel) ?? hasTurn(index, DAYS);
  const faults: string[] = [];
  for (const panel of looker.panels.filter(isWanted)) faults.push(...(await looker.faultsOf(panel)));
  expect(faults).toEqual([]);
});
