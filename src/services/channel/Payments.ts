import { Logger } from '../../core/Logger';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { SAVED } from '../saved';

/** Hears how a payment has ended. `text` is what the channel says about it. */
export type Paid = (success: boolean, text: string, isCancelled: boolean) => void;

/** What goes out with a payment, and comes back with its answer. A channel may bring back only the id of the goods. */
export interface Order {
  readonly payId: string;
  /** When it was asked for, in ms: one answer that comes twice is not taken for two. */
  readonly time?: number;
}

const { openPayments, givenPayments } = SAVED;
/** How many are saved. A payment that the channel has forgotten would stay in the record for good. */
const MOST_SAVED = 20;

/**
 * The payments that the channel was asked for. They are also saved: a phone may end the game while its player pays, and
 * then the answer comes to the next run. The goods of each are given once, however often the channel tells of it.
 */
export class Payments {
  private static waiting: (Order & { readonly paid: Paid })[] = [];
  /** The goods that a late answer to an earlier run has brought in this one. */
  private static readonly late: string[] = [];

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
  /** False when the goods of this payment were given before. Without its time nobody can tell. */
  private static noteGiven({ payId, time }: Order): boolean {
    if (time === undefined) return true;
    const given = FileRecord.getData(givenPayments);
    if (indexOf({ payId, time }, given) >= 0) return false;
    FileRecord.setData(givenPayments, [...given, { payId, time }].slice(-MOST_SAVED));
    return true;
  }

  /** False when this run has not asked for the payment. */
  static end(order: Order, success: boolean, text: string, isCancelled: boolean): boolean {
    const index = indexOf(order, this.waiting);
    if (index < 0) return false;
    const [{ paid, ...own }] = this.waiting.splice(index, 1) as [Order & { paid: Paid }];
    this.takeSaved(own);
    if (!success || this.noteGiven(own)) paid(success, text, isCancelled);
    return true;
  }

  // What an earlier run has asked for. These need the saved record, so an answer at the start has to wait for it.

  /** True when the goods are still to be given: a channel may answer twice. */
  static endEarlier(order: Order, success: boolean): boolean {
    const wasOpen = this.takeSaved(order);
    if (!wasOpen) Logger.warn('Payments.endEarlier: nobody waits for the payment of', order.payId);
    if (!wasOpen || !success || !this.noteGiven(order)) return false;
    this.late.push(order.payId);
    return true;
  }
  /** The channel reports goods that were paid and not given. False when a late answer has brought them just now. */
  static recover(order: Order): boolean {
    if (!this.noteGiven(order)) return false;
    if (this.takeSaved(order)) return true;
    const index = this.late.indexOf(order.payId);
    if (index >= 0) this.late.splice(index, 1);
    return index < 0;
  }
}

/** The latest payment of this order, or for its goods. */
const indexOf = ({ payId, time }: Order, orders: readonly Order[]) =>
  orders.findLastIndex((each) => each.payId === payId && (time === undefined || each.time === time));
