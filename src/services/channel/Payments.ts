import { Logger } from '../../core/Logger';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { removeFrom } from '../../core/tools/lists';
import { SAVED } from '../saved';

/** Runs with the result of a payment. `text` is the channel's message about it. */
export type Paid = (success: boolean, text: string, isCancelled: boolean) => void;

/** What is sent with a payment, and comes back with its answer. A channel may return only the id of the goods. */
export interface Order {
  readonly payId: string;
  /** When it was requested, in ms, so that a repeated answer is not counted twice. */
  readonly time?: number;
}

const { openPayments, givenPayments } = SAVED;
/** The channel needs this long at most to show where to pay. */
const OPENING_SECONDS = 10;
/** How many payments are saved. Otherwise a payment that the channel has forgotten would stay in the record forever. */
const MOST_SAVED = 20;

/**
 * The payments that were requested from the channel. They are also saved: a phone may close the game while the player
 * pays, and then the answer comes in the next run. The goods of each payment are given once, however often the channel
 * reports it.
 */
export class Payments {
  private static waiting: (Required<Order> & { readonly paid: Paid })[] = [];
  /** The goods of payments from earlier runs, for which a late answer has come in this run. */
  private static readonly late: string[] = [];

  /** Whether the channel is about to show where to pay. Another request would be a second purchase. */
  static get isOpening() {
    return this.waiting.some(({ time }) => Math.abs(Timer.now - time / 1000) < OPENING_SECONDS);
  }
  static begin(payId: string, paid: Paid): Order {
    const order = { payId, time: Math.round(Timer.now * 1000) };
    this.waiting.push({ ...order, paid });
    FileRecord.setData(openPayments, [...FileRecord.getData(openPayments), order].slice(-MOST_SAVED));
    return order;
  }
  private static takeSaved(order: Order): boolean {
    const open = FileRecord.getData(openPayments);
    const index = indexOf(order, open);
    if (index >= 0) FileRecord.setData(openPayments, open.toSpliced(index, 1));
    return index >= 0;
  }
  /** Returns false if the goods of this payment were already given. Without its time nobody can tell. */
  private static noteGiven({ payId, time }: Order): boolean {
    if (time === undefined) return true;
    const given = FileRecord.getData(givenPayments);
    if (indexOf({ payId, time }, given) >= 0) return false;
    FileRecord.setData(givenPayments, [...given, { payId, time }].slice(-MOST_SAVED));
    return true;
  }

  /** Returns false if the payment was not requested in this run. */
  static end(order: Order, success: boolean, text: string, isCancelled: boolean): boolean {
    const index = indexOf(order, this.waiting);
    if (index < 0) return false;
    const [{ paid, ...own }] = this.waiting.splice(index, 1) as [Order & { paid: Paid }];
    this.takeSaved(own);
    if (!success || this.noteGiven(own)) paid(success, text, isCancelled);
    return true;
  }

  // Payments from earlier runs. These need the saved record, so an answer at the start must wait for it.

  /** Returns true if the goods still have to be given, because a channel may answer twice. */
  static endEarlier(order: Order, success: boolean): boolean {
    const wasOpen = this.takeSaved(order);
    if (!wasOpen) Logger.warn('Payments.endEarlier: nobody waits for the payment of', order.payId);
    if (!wasOpen || !success || !this.noteGiven(order)) return false;
    this.late.push(order.payId);
    return true;
  }
  /**
   * Runs when the channel reports goods that were paid for but not given. Returns false if a late answer has just
   * brought them.
   */
  static recover(order: Order): boolean {
    if (!this.noteGiven(order)) return false;
    if (this.takeSaved(order)) return true;
    return !removeFrom(this.late, order.payId);
  }
}

/** The latest payment of this order, or for its goods. */
const indexOf = ({ payId, time }: Order, orders: readonly Order[]) =>
  orders.findLastIndex((each) => each.payId === payId && (time === undefined || each.time === time));
