import type { Stop } from './tour';

const HOME = 'PanelMain/cc_buttonEntrust';
/** A player who has not found the way home after this many taps is in a dead end. */
const TAPS_TO_HOME = 25;

/** The names of nodes contain their panel. */
const isNode = (place: string) => place.includes('/');

/** A player who enters a feature by its door, does the first thing there, and goes home: in a browser or in Node. */
export abstract class Visitor {
  /** Runs a script in the game's page, where `playtest` exists. */
  protected abstract run(script: string): Promise<unknown>;
  /** Waits until an expression in the page is true, and returns its value. */
  protected abstract waitFor<Value>(expression: string): Promise<Value>;
  /** Taps a node as soon as a finger can reach it. */
  protected abstract tap(path: string): Promise<void>;
  /** Taps a node if a finger can reach it now. */
  protected abstract tryTap(path: string): Promise<unknown>;
  /** Lets the game run for this many seconds of its own clock. */
  protected abstract pass(seconds: number): Promise<void>;
  protected abstract look(step: string): Promise<void>;
  protected abstract openPanels(): Promise<readonly string[]>;

  async visit({ feature, door, way }: Stop): Promise<void> {
    await this.enter(door);
    let last = '';
    for (const places of way) {
      const place = await this.waitForOneOf([places].flat());
      // A step that was skipped by chance ends in the same place as the next one.
      if (place === last) continue;
      last = place;
      const isTap = isNode(place);
      if (!isTap) await this.pass(0.5);
      await this.look(`${feature}, ${place}`);
      if (isTap) await this.tap(place);
    }
    await this.goHome();
  }

  /** Only looks whether the door leads to the feature. */
  async find({ door, way }: Stop): Promise<void> {
    await this.enter(door);
    await this.waitForOneOf([way[0]!].flat().map((place) => place.split('/')[0]!));
  }

  private async enter(door: Stop['door']) {
    if (typeof door === 'string') return this.tap(`PanelMain/cc_${door}`);
    if ('promotion' in door) return this.run(`playtest.promote(${door.promotion})`);
    if ('button' in door) {
      await this.run(`playtest.setParameters(${JSON.stringify(door.parameters)})`);
      return this.tap(`PanelMain/cc_${door.button}`);
    }
    if ('wish' in door) {
      await this.run(`playtest.wish('${door.wish}')`);
      return this.tap('PanelMain/cc_buttonPlay');
    }
    await this.run(`playtest.setParameters({ hot_activity_list_v2: '${door.activity}' })`);
    await this.tap('PanelMain/cc_buttonHotActivity');
    // Some activities open for an ad.
    return this.tap(await this.waitForOneOf(['PanelHotActivity/cc_buttonGo', 'PanelHotActivity/cc_buttonGoAd']));
  }

  /** Takes the ways out that were tried least, until only the hub is left. */
  private async goHome() {
    const tries: Record<string, number> = {};
    const next = `playtest.canTap('${HOME}') ? ['${HOME}'] : ((ways) => ways.length > 0 && ways)(playtest.waysOut)`;
    for (let taps = 0; taps < TAPS_TO_HOME; taps++) {
      await this.pass(0.5);
      const ways = await this.waitFor<string[]>(next);
      if (ways[0] === HOME) return;
      const way = ways.reduce((best, each) => ((tries[each] ?? 0) < (tries[best] ?? 0) ? each : best));
      tries[way] = (tries[way] ?? 0) + 1;
      // A dialog may have just covered it; then that dialog is next.
      await this.tryTap(way);
    }
    throw new Error(`There is no way home; these are open: ${await this.openPanels()}`);
  }

  /** Waits for a node that can be tapped, or for a panel that is open with all its files. */
  private waitForOneOf(places: readonly string[]): Promise<string> {
    const conditions = places.map((place) => {
      const isThere = isNode(place) ? `canTap('${place}')` : `isOpen('${place}') && playtest.isQuiet()`;
      return `playtest.${isThere} && '${place}'`;
    });
    return this.waitFor(conditions.join(' || '));
  }
}
