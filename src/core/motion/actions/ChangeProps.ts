/*
 * Moves named numbers of a target along straight lines from the values they have when the step
 * starts. With no names it only passes time or calls `onUpdate`.
 */
import { IntervalAction } from '../IntervalAction';

type Props = Record<string, number>;

/** Changes numbers of the target to new values, or by amounts. */
export class ChangeProps extends IntervalAction<Props> {
  constructor(
    duration: number,
    private readonly props: Props,
    private readonly relative: boolean,
    private readonly onUpdate?: (target: Props, progress: number) => void,
  ) {
    super(duration);
  }

  protected start(target: Props) {
    const changes = Object.entries(this.props).map(([name, value]) => {
      const from = target[name]!;
      return { name, from, way: this.relative ? value : value - from };
    });
    return (progress: number) => {
      // Computed from the start value, so rounding errors don't add up: from 10, a relative 30
      // gives 25 at progress 0.5, an absolute 30 gives 20.
      for (const { name, from, way } of changes) target[name] = from + way * progress;
      this.onUpdate?.(target, progress);
    };
  }
}
