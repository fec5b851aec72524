/** What a player gains and spends, by day and by what has brought it. */
import { ITEM_REASON } from '../../src/contracts/ITEM_REASON';
import { CURRENCY, ITEM_TYPE } from '../../src/tables/items';
import type { Game } from './Game';

const MONEY = { coins: CURRENCY.coin, diamonds: CURRENCY.diamond, tickets: CURRENCY.clientTicket } as const;
type Money = keyof typeof MONEY;
const NAMES = Object.keys(MONEY) as Money[];

interface Entry {
  readonly day: number;
  readonly source: string;
  readonly itemId: string;
  readonly name: string;
  readonly change: number;
  /** How many she has then. */
  readonly count: number;
  /** The first of its kind that she has ever had. */
  readonly isNew: boolean;
}

const COLUMN = 9;

export class Ledger {
  readonly entries: Entry[] = [];
  private readonly known = new Set<string>();
  private day = 1;
  private deed = '';

  /** What she is about to do. Changes without a reason of their own are written down under it. */
  begin(day: number, deed: string) {
    this.day = day;
    this.deed = deed;
  }
  /** Begins to write, for each start of the game anew. */
  watch(game: Game) {
    if (this.entries.length === 0) this.noteStart(game);
    const listener = new game.inside.MsgHandler();
    listener.registerListeners({
      ITEM_CHANGE: ({ itemId, count, changeCount, reason, itemDb }) => {
        const cause = Object.entries(ITEM_REASON).find(([, code]) => code && code === reason)?.[0];
        const isNew = changeCount > 0 && itemDb.type === ITEM_TYPE.wear && !this.known.has(itemId);
        if (isNew) this.known.add(itemId);
        const { day, deed } = this;
        const source = cause ?? deed;
        this.entries.push({ day, source, itemId, name: itemDb.name ?? itemId, change: changeCount, count, isNew });
      },
    });
    listener.startProcMsg();
  }

  private noteStart({ inside }: Game) {
    for (const id of Object.keys(inside.BaseFacade.mItem.getAllItemInBag())) this.known.add(id);
    for (const itemId of Object.values(MONEY)) {
      const change = inside.BaseFacade.mItem.getItemCount(itemId);
      this.entries.push({ day: 1, source: 'at the start', itemId, name: itemId, change, count: change, isNew: false });
    }
  }

  private sum(money: Money, isWanted: (entry: Entry) => boolean): number {
    const entries = this.entries.filter((entry) => entry.itemId === MONEY[money] && isWanted(entry));
    return entries.reduce((sum, { change }) => sum + change, 0);
  }
  /** What she has left in the evening. */
  private left(money: Money, day: number): number {
    return this.entries.findLast((entry) => entry.itemId === MONEY[money] && entry.day <= day)?.count ?? 0;
  }
  bought(day: number): string[] {
    return this.entries
      .filter((entry) => entry.isNew && entry.day === day && entry.source === 'partBought')
      .map(({ name }) => name);
  }
  newParts(day: number): string[] {
    return this.entries.filter((entry) => entry.isNew && entry.day === day).map(({ name }) => name);
  }

  /** A table with a line for each source, below one for each day. */
  toString(): string {
    const line = (name: string, isWanted: (entry: Entry) => boolean, rest = '') => {
      const sums = NAMES.map((money) => `${this.sum(money, isWanted) || '·'}`.padStart(COLUMN));
      return `${name.padEnd(22)}${sums.join('')}  ${rest}`;
    };
    const days = [...new Set(this.entries.map(({ day }) => day))];
    return days
      .flatMap((day) => {
        const ofDay = this.entries.filter((entry) => entry.day === day);
        const sources = [...new Set(ofDay.map(({ source }) => source))];
        return [
          `${`DAY ${day}`.padEnd(22) + NAMES.map((money) => `${this.left(money, day)}`.padStart(COLUMN)).join('')}  ${this.newParts(day).join(' ')}`,
          line('  gains', (entry) => entry.day === day && entry.change > 0),
          line('  spends', (entry) => entry.day === day && entry.change < 0),
          ...sources.map((source) => line(`    ${source}`, (entry) => entry.day === day && entry.source === source)),
        ];
      })
      .join('\n');
  }
}
