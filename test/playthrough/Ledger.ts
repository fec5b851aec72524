/** What a player gains, spends and can newly do, day by day. */
import { namesOf } from '../../content/pipeline/namesOf';
import { ITEM_REASON } from '../../src/contracts/ITEM_REASON';
import { CURRENCY, ITEM_TYPE } from '../../src/tables/items';
import { EMBEDDED } from './channel';
import type { Game } from './Game';

const MONEY = { coins: CURRENCY.coin, diamonds: CURRENCY.diamond, 'client tickets': CURRENCY.clientTicket } as const;
type Money = keyof typeof MONEY;
const NAMES = namesOf(MONEY);

interface Entry {
  readonly day: number;
  readonly source: string;
  readonly itemId: string;
  readonly name: string;
  readonly change: number;
  /** The first of its kind that the player has ever had. */
  readonly isNew: boolean;
}
/** What the player has in the evening, and would like to have next. */
interface Evening {
  /** How long the player has played. */
  readonly minutes: number;
  readonly purse: Readonly<Record<Money, number>>;
  readonly owns: string;
  readonly wants: string;
}

export class Ledger {
  private readonly entries: Entry[] = [];
  private readonly evenings: Evening[] = [];
  private readonly ads: { readonly day: number; readonly point: string }[] = [];
  /** Each deed with the day when it was first done. */
  private readonly deeds = new Map<string, number>();
  private readonly known = new Set<string>();
  private day = 1;
  private morning = 0;
  private deed = '';

  /** What the player is about to do. Changes without a reason of their own are recorded under this name. */
  begin(day: number, deed: string) {
    this.day = day;
    this.deed = deed;
    if (!this.deeds.has(deed)) this.deeds.set(deed, day);
  }
  /** Starts recording. Call it after each start of the game. */
  watch(game: Game) {
    if (this.entries.length === 0) this.noteStart(game);
    this.morning = game.inside.Timer.time;
    const listener = new game.inside.MsgHandler();
    listener.registerMsg({
      ITEM_CHANGE: ({ itemId, changeCount: change, reason, itemDb }) => {
        const cause = Object.entries(ITEM_REASON).find(([, code]) => code && code === reason)?.[0];
        const isNew = change > 0 && itemDb.type === ITEM_TYPE.wear && !this.known.has(itemId);
        if (isNew) this.known.add(itemId);
        this.entries.push({
          day: this.day,
          source: cause ?? this.deed,
          itemId,
          name: itemDb.name,
          change,
          isNew,
        });
      },
      ADV_SHOW_SUC: ({ advName: point }) => {
        if (!EMBEDDED.test(point)) this.ads.push({ day: this.day, point });
      },
    });
  }
  private noteStart({ inside }: Game) {
    const { mItem } = inside.models;
    for (const id of Object.keys(mItem.getAllItemInBag())) this.known.add(id);
    for (const itemId of Object.values(MONEY)) {
      const change = mItem.getItemCount(itemId);
      this.entries.push({ day: 1, source: 'at the start', itemId, name: itemId, change, isNew: false });
    }
  }

  /** Notes what the player has at the end of the day. */
  endDay(game: Game, wants: string) {
    const { mgrSuit, mgrCollect } = game.registry;
    const suits = mgrSuit.getAllSuits().map((id) => mgrSuit.getSuitTypeTitle(id));
    const garments = [0, 1].map((side) => suits.reduce((sum, counts) => sum + counts[side]!, 0));
    const owns = {
      garments,
      suits: mgrCollect.getSuitCollectProgress(),
      characters: mgrCollect.getRoleCollectProgress(),
      pets: mgrCollect.getPetCollectProgress(),
      staves: mgrCollect.getStaffCollectProgress(),
    };
    this.evenings.push({
      minutes: Math.round((game.inside.Timer.time - this.morning) / 60),
      purse: Object.fromEntries(NAMES.map((name) => [name, game.count(MONEY[name])])) as Evening['purse'],
      owns: Object.entries(owns)
        .map(([name, [have, all]]) => `${name} ${have}/${all}`)
        .join(', '),
      wants,
    });
  }

  /** What the player has done for the first time on this day. */
  firsts(day: number): string[] {
    return [...this.deeds].flatMap(([deed, first]) => (first === day ? deed : []));
  }
  bought(day: number): string[] {
    return this.newGarments(day, ({ source }) => source === 'partBought');
  }
  private newGarments(day: number, isWanted = (_: Entry) => true): string[] {
    return this.entries.filter((entry) => entry.isNew && entry.day === day && isWanted(entry)).map(({ name }) => name);
  }
  adsOf(day: number): string[] {
    return this.ads.filter((ad) => ad.day === day).map(({ point }) => point);
  }

  /** The sources of a kind of money, or what it was spent on, the largest first: "quest 1575, tutorial 100". */
  private flow(money: Money, day: number, sign: 1 | -1): string {
    const sums = new Map<string, number>();
    const changes = this.entries.filter((entry) => entry.day === day && entry.itemId === MONEY[money]);
    for (const { source, change } of changes) {
      if (change * sign > 0) sums.set(source, (sums.get(source) ?? 0) + change * sign);
    }
    const total = [...sums.values()].reduce((sum, count) => sum + count, 0);
    const largest = [...sums].sort(([, one], [, other]) => other - one);
    return total ? `${total} ${money} (${largest.map(([source, count]) => `${source} ${count}`).join(', ')})` : '';
  }
  toString(): string {
    const list = (title: string, parts: readonly string[], separator = ', ') =>
      parts.some(Boolean) ? [`  ${title.padEnd(8)}${parts.filter(Boolean).join(separator)}`] : [];
    return this.evenings
      .flatMap(({ minutes, purse, owns, wants }, index) => {
        const day = index + 1;
        const flows = (sign: 1 | -1) => [this.flow('coins', day, sign), this.flow('diamonds', day, sign)];
        return [
          `DAY ${day}, after ${minutes} minutes: ${NAMES.map((name) => `${purse[name]} ${name}`).join(', ')}`,
          ...list('plays', this.firsts(day)),
          ...list('gains', flows(1), '; '),
          ...list('spends', flows(-1), '; '),
          ...list('ads', this.adsOf(day)),
          ...list('new', this.newGarments(day), ' '),
          ...list('owns', [owns]),
          ...list('wants', [wants]),
        ];
      })
      .join('\n');
  }
}
