/** What a player does, gains and spends, with a page for each day. */
import { ITEM_REASON } from '../../src/contracts/ITEM_REASON';
import { MINUTE } from '../../src/core/tools/seconds';
import { CURRENCY, ITEM_TYPE } from '../../src/tables/items';
import { EMBEDDED } from './channel';
import type { Child } from './children';
import { type Evening, lookBack } from './evening';
import type { Game } from './Game';
import { lacksOf, newWishes } from './lacks';

interface Entry {
  readonly source: string;
  readonly itemId: string;
  readonly name: string;
  readonly change: number;
  /** The first garment of its kind that the player has ever had. */
  readonly isNew: boolean;
}
interface Page {
  /** When she started the game, in seconds. */
  morning: number;
  readonly entries: Entry[];
  readonly ads: string[];
  /** What she has played for the first time. */
  readonly firsts: string[];
  /** Where she turned back, because the game wanted an ad or diamonds. */
  readonly refused: string[];
}

/** An ad takes half a minute. */
const AD = 30;

export class Ledger {
  /** Whatever a day lacked, and whatever went wrong. */
  readonly complaints: string[] = [];
  private readonly pages: Page[] = [];
  private readonly evenings: Evening[] = [];
  private readonly known = new Set<string>();
  /** How often she has done what. */
  private readonly times = new Map<string, number>();
  private deed = '';

  beginDay() {
    this.pages.push({ morning: 0, entries: [], ads: [], firsts: [], refused: [] });
  }
  private get page(): Page {
    return this.pages.at(-1)!;
  }
  /** Starts recording. Call it after each start of the game. */
  watch(game: Game) {
    if (this.known.size === 0) this.noteStart(game);
    this.page.morning ||= game.inside.Timer.time;
    const listener = new game.inside.MsgHandler();
    listener.registerMsg({
      ITEM_CHANGE: ({ itemId, changeCount: change, reason, itemDb: { name, type } }) => {
        const cause = Object.entries(ITEM_REASON).find(([, code]) => code && code === reason)?.[0];
        const isNew = change > 0 && type === ITEM_TYPE.wear && !this.known.has(itemId);
        if (isNew) this.known.add(itemId);
        this.page.entries.push({ source: cause ?? this.deed, itemId, name, change, isNew });
      },
      ADV_SHOW_SUC: ({ advName: point }) => {
        if (!EMBEDDED.test(point)) this.page.ads.push(point);
      },
    });
  }
  private noteStart({ inside }: Game) {
    const { mItem } = inside.models;
    for (const id of Object.keys(mItem.getAllItemInBag())) this.known.add(id);
    for (const itemId of [CURRENCY.coin, CURRENCY.diamond]) {
      const change = mItem.getItemCount(itemId);
      this.page.entries.push({ source: 'at the start', itemId, name: itemId, change, isNew: false });
    }
  }

  /**
   * Notes what the player is about to do, and returns how often she has done it before. Changes without a reason of
   * their own are recorded under this name.
   */
  begin(deed: string): number {
    const times = this.timesOf(deed);
    if (times === 0) this.page.firsts.push(deed);
    this.times.set(deed, times + 1);
    this.deed = deed;
    return times;
  }
  timesOf(deed: string): number {
    return this.times.get(deed) ?? 0;
  }
  /** She has not finished this, because it would have cost an ad or diamonds. */
  noteRefusal(deed: string) {
    this.page.refused.push(deed);
  }
  noteFaults(deed: string, faults: readonly string[]) {
    this.complaints.push(...faults.map((fault) => `day ${this.pages.length}, ${deed}: ${fault}`));
  }
  get adsToday(): readonly string[] {
    return this.page.ads;
  }
  minutesToday({ inside }: Game): number {
    return (inside.Timer.time - this.page.morning + this.page.ads.length * AD) / MINUTE;
  }

  /** Notes what the player has in the evening, and returns the page of this day. */
  endDay(game: Game, child: Child): string {
    const number = this.pages.length;
    const before = this.evenings.at(-1);
    const evening = lookBack(game, child);
    const today = { number, before, evening, bought: this.newGarments('partBought') };
    this.evenings.push(evening);
    const lacks = lacksOf(today, child);
    this.complaints.push(...lacks);

    const { coins, diamonds, clientTickets, owns, quest, savesFor, coinPrices, diamondPrices } = evening;
    const { ads, firsts, refused } = this.page;
    const flows = (sign: 1 | -1) => [
      this.flow('coins', CURRENCY.coin, sign),
      this.flow('diamonds', CURRENCY.diamond, sign),
    ];
    const owned = Object.entries(owns).map(([name, [have, all]]) => `${name} ${have}/${all}`);
    const minutes = Math.round(this.minutesToday(game));
    return [
      `DAY ${number}, after ${minutes} minutes: ${coins} coins, ${diamonds} diamonds, ${clientTickets} client tickets`,
      ...line('plays', firsts),
      ...line('refuses', refused),
      ...line('clients', [`${evening.wishes.length}, ${newWishes(today).length} of them new today`]),
      ...line('gains', flows(1), '; '),
      ...line('spends', flows(-1), '; '),
      ...line('ads', ads),
      ...line('new', this.newGarments(), ' '),
      ...line('owns', owned),
      ...line('shop', [`${coinPrices.length} garments for coins, ${diamondPrices.length} for diamonds`]),
      ...line('wants', [savesFor]),
      ...line('quest', [quest]),
      ...line('LACKS', lacks),
      '',
    ].join('\n');
  }
  private newGarments(source?: string): string[] {
    return this.page.entries.flatMap((entry) =>
      entry.isNew && (!source || entry.source === source) ? entry.name : [],
    );
  }
  /** The sources of a kind of money, or what it was spent on, the largest first: "1675 coins (quest 1575, tutorial 100)". */
  private flow(money: string, itemId: string, sign: 1 | -1): string {
    const sums = new Map<string, number>();
    for (const { source, change } of this.page.entries.filter((entry) => entry.itemId === itemId)) {
      if (change * sign > 0) sums.set(source, (sums.get(source) ?? 0) + change * sign);
    }
    const total = [...sums.values()].reduce((sum, count) => sum + count, 0);
    const largest = [...sums].sort(([, one], [, other]) => other - one);
    return total ? `${total} ${money} (${largest.map(([source, count]) => `${source} ${count}`).join(', ')})` : '';
  }
}

/** A line of the page, unless there is nothing to say. */
const line = (title: string, parts: readonly string[], separator = ', ') =>
  parts.some(Boolean) ? [`  ${title.padEnd(8)}${parts.filter(Boolean).join(separator)}`] : [];
