/*
 * Writes a number between two limits into a label's text as time passes. The default formatter
 * cuts off decimals: from 0 to 10, progress 0.57 shows 5.
 */
import { IntervalAction } from '../IntervalAction';

/** Counts from one number to another on a label. */
export class NumberTo extends IntervalAction<{ text: string }> {
  constructor(
    duration: number,
    private readonly from: number,
    private readonly to: number,
    private readonly formatter = (value: number) => `${Math.trunc(value)}`,
  ) {
    super(duration);
  }

  protected start(label: { text: string }) {
    return (progress: number) => {
      label.text = this.formatter(this.from + (this.to - this.from) * progress);
    };
  }
}
