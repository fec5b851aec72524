import type { PickBox } from './PickBox';
import type { RunwayStage } from './RunwayStage';

interface Acts {
  begin(round: number): void;
  end(round: number): void;
}

/** The sections of a runway. Each is one round, in which the player picks something before its time is over. */
export class Sections {
  /** The last round that has begun, and the last one that has ended. */
  private begun = -1;
  private ended = -1;

  constructor(
    private readonly stage: RunwayStage,
    private readonly pickBox: PickBox,
    private readonly acts: Acts,
  ) {}

  /** Call this in every frame, with the z of the walkers. */
  follow(z: number) {
    for (const [round, [start, end]] of this.stage.ranges.entries()) {
      if (z >= start && round > this.begun) {
        this.begun = round;
        this.stage.flipSigns(round);
        this.acts.begin(round);
      }
      if (z >= start && z < end) this.pickBox.timeLeft = 1 - (z - start) / (end - start);
      if (z >= end && round > this.ended) {
        this.ended = round;
        this.acts.end(round);
      }
    }
    if (this.begun >= 0) this.stage.lightUpTo(z);
  }
}
