import { CurrencyCounts } from './CurrencyCounts';

/** Coins and diamonds on a screen where they are spent. It plays no ads. */
export class CurrencyBar2 extends CurrencyCounts {
  constructor(protected override readonly hidesAddMarks = false) {
    super();
    this.create();
  }
}
