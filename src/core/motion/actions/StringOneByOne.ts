import { IntervalAction } from '../IntervalAction';

/** Types a text on a label, character by character. */
export class StringOneByOne extends IntervalAction<{ text: string }> {
  constructor(
    duration: number,
    private readonly text: string,
  ) {
    super(duration);
  }

  protected start(label: { text: string }) {
    return (progress: number) => {
      label.text = this.text.slice(0, Math.floor(this.text.length * progress));
    };
  }
}
