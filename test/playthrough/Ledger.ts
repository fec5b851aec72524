/** What a player does, gains and spends, day by day. */
import { ITEM_REASON } from '../../src/contracts/ITEM_REASON';
import { MINUTE } from '../../src/core/tools/seconds';
import { CURRENCY, ITEM_TYPE } from '../../src/tables/items';
import { EMBEDDED } from './channel';
import type { Child } from './children';
import { pageOf } from './dayPage';
import { type Evening, lookBack } from './evening';
import type { Game } from './Game';
import { lacksOf } from './lacks';

/** An item that the player gets or gives away. */
export interface Entry {
  readonly source: string;
  readonly itemId: string;
  readonly name: string;
  readonly change: number;
  /** The first garment of its kind that the player has ever had. */
  readonly isNew: boolean;
}
export interface Day {
  readonly number: number;
  readonly entries: Entry[];
  /** The ads that she has watched. */
  readonly ads: string[];
  readonly deeds: string[];
  /** What she has done for the first time. */
  readonly firsts: string[];
  /** Where she has turned back, because the game wanted an ad or diamonds. */
  readonly refused: string[];
  /** The evening before; missing on the first day. */
  readonly before: Evening | undefined;
}
export interface WholeDay extends Day {
  readonly minutes: number;
  readonly evening: Evening;
  /** For how many days the main quest has got no further. */
  readonly idleDays: number;
}

/** An ad takes half a minute. */
const AD = 30;

export class Ledger {
  /** Whatever the days lacked, and whatever went wrong. */
  readonly complaints: string[] = [];
  /** Set by `beginDay`. */
  private day!: Day;
  /** When the day began, in seconds. */
  private morning = 0;
  private evening: Evening | undefined;
  private idleDays = 0;
  private readonly known = new Set<string>();
  /** How often she has done what. */
  private readonly times = new Map<string, number>();

  constructor(private readonly child: Child) {}

  /** Call it after the first start of the game on each day. */
  beginDay(game: Game) {
    const number = (this.day?.number ?? 0) + 1;
    this.day = { number, entries: [], ads: [], deeds: [], firsts: [], refused: [], before: this.evening };
    this.morning = game.inside.Timer.time;
    if (number === 1) this.noteStart(game);
  }
  private noteStart({ inside }: Game) {
    const { mItem } = inside.models;
    for (const id of Object.keys(mItem.getAllItemInBag())) this.known.add(id);
    for (const itemId of [CURRENCY.coin, CURRENCY.diamond]) {
      const change = mItem.getItemCount(itemId);
      this.day.entries.push({ source: 'at the start', itemId, name: itemId, change, isNew: false });
    }
  }
  /** Records what happens from now on. Call it after each start of the game. */
  watch(game: Game) {
    const listener = new game.inside.MsgHandler();
    listener.registerMsg({
      ITEM_CHANGE: ({ itemId, changeCount: change, reason, itemDb: { name, type } }) => {
        const cause = Object.entries(ITEM_REASON).find(([, code]) => code && code === reason)?.[0];
        const isNew = change > 0 && type === ITEM_TYPE.wear && !this.known.has(itemId);
        if (isNew) this.known.add(itemId);
        // What has no reason of its own comes from what she is doing.
        this.day.entries.push({ source: cause ?? this.day.deeds.at(-1) ?? '', itemId, name, change, isNew });
      },
      ADV_SHOW_SUC: ({ advName: point }) => {
        if (!EMBEDDED.test(point)) this.day.ads.push(point);
      },
    });
  }

  /** Notes what the player is about to do, and returns how often she has done it before. */
  begin(deed: string): number {
    const times = this.timesOf(deed);
    if (times === 0) this.day.firsts.push(deed);
    this.times.set(deed, times + 1);
    this.day.deeds.push(deed);
    return times;
  }
  timesOf(deed: string): number {
    return this.times.get(deed) ?? 0;
  }
  /** She has turned back, because the game wanted an ad or diamonds. */
  noteRefusal(deed: string) {
    this.day.refused.push(deed);
  }
  noteFaults(deed: string, faults: readonly string[]) {
    this.complaints.push(...faults.map((fault) => `day ${this.day.number}, ${deed}: ${fault}`));
  }
  get adsToday(): number {
    return this.day.ads.length;
  }
  minutesToday({ inside }: Game): number {
    return (inside.Timer.time - this.morning + this.adsToday * AD) / MINUTE;
  }

  /** Notes what the player has in the evening, and returns the page of this day. */
  endDay(game: Game): string {
    const evening = lookBack(game, this.child);
    const isIdle = evening.quest === this.evening?.quest && evening.questCount === this.evening.questCount;
    this.idleDays = isIdle ? this.idleDays + 1 : 0;
    this.evening = evening;
    const day = { ...this.day, minutes: this.minutesToday(game), evening, idleDays: this.idleDays };
    const lacks = lacksOf(day, this.child);
    this.noteFaults('in the evening', lacks);
    return pageOf(day, lacks);
  }
}
