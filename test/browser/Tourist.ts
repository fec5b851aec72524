import type { GameBrowser, GamePage } from '../../tools/GameBrowser';
import { HURRY } from '../../tools/shot/hurry';
import { Onlooker } from './Onlooker';
import type { Stop } from './tour';

const WAIT = { timeout: 60_000, polling: 20 };
const HOME = 'PanelMain/cc_buttonEntrust';
/** Who has not found home after so many taps is in a dead end. */
const TAPS_TO_HOME = 25;

/** Nodes are named with their panel. */
const isNode = (place: string) => place.includes('/');

/** A player who enters a feature by its door, does the first thing there, and goes home, with eyes open. */
export class Tourist {
  readonly onlooker: Onlooker;

  private constructor(private readonly game: GamePage) {
    this.onlooker = new Onlooker(game);
  }

  /** Opens the game in a small window: a browser without a graphics card pays for every pixel. */
  static async start(browser: GameBrowser): Promise<Tourist> {
    const tourist = new Tourist(await browser.visit(216, 384, HURRY));
    await tourist.game.enterHub();
    return tourist;
  }
  /** Begins again in the hub, whatever has gone wrong. */
  async startAnew(): Promise<void> {
    this.onlooker.takeFaults();
    this.game.errors.take();
    await this.game.page.reload();
    await this.game.enterHub();
  }

  async visit({ feature, door, way }: Stop): Promise<void> {
    await this.enter(door);
    for (const places of way) {
      const place = await this.waitForOneOf([places].flat());
      const isTap = isNode(place);
      if (!isTap) await this.game.pass(0.5);
      await this.onlooker.look(`${feature}, ${place}`);
      if (isTap) await this.game.tap(place);
    }
    await this.goHome();
  }

  private async enter(door: Stop['door']) {
    const { game } = this;
    if (typeof door === 'string') return game.tap(`PanelMain/cc_${door}`);
    if ('jump' in door) return game.page.evaluate(`playtest.jumpTo('${door.jump}')`);
    if ('wish' in door) {
      await game.page.evaluate(`playtest.wish('${door.wish}')`);
      return game.tap('PanelMain/cc_buttonPlay');
    }
    await game.page.evaluate(`playtest.setParameters({ hot_activity_list_v2: '${door.activity}' })`);
    await game.tap('PanelMain/cc_buttonHotActivity');
    // Some activities open for an ad.
    return game.tap(await this.waitForOneOf(['PanelHotActivity/cc_buttonGo', 'PanelHotActivity/cc_buttonGoAd']));
  }

  /** Takes the ways out that she has tried least, until nothing but the hub is left. */
  private async goHome() {
    const tries: Record<string, number> = {};
    const next = `playtest.canTap('${HOME}') ? ['${HOME}'] : ((ways) => ways.length > 0 && ways)(playtest.waysOut)`;
    for (let taps = 0; taps < TAPS_TO_HOME; taps += 1) {
      await this.game.pass(0.5);
      const ways = await this.waitFor<string[]>(next);
      if (ways[0] === HOME) return;
      const way = ways.reduce((best, each) => ((tries[each] ?? 0) < (tries[best] ?? 0) ? each : best));
      tries[way] = (tries[way] ?? 0) + 1;
      await this.game.tap(way);
    }
    throw new Error(`There is no way home; open are ${(await this.game.state()).panels}`);
  }

  /** Waits for a node that can be tapped, or for a panel that is there with all its files. */
  private waitForOneOf(places: readonly string[]): Promise<string> {
    const conditions = places.map((place) => {
      const isThere = isNode(place) ? `canTap('${place}')` : `isOpen('${place}') && playtest.isQuiet()`;
      return `playtest.${isThere} && '${place}'`;
    });
    return this.waitFor(conditions.join(' || '));
  }

  private async waitFor<Value>(expression: string): Promise<Value> {
    const { page, errors } = this.game;
    const found = await page.waitForFunction<Value>(expression, null, WAIT).catch(async () => {
      errors.check();
      throw new Error(`${expression} was in vain; open are ${(await this.game.state()).panels}`);
    });
    return found.jsonValue();
  }
}
