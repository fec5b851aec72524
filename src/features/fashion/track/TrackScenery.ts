import { OPTION, tween } from '../../../core/motion/tween';
import { type Sprite3D, Vector3 } from '../../../platform';

/** What is farther ahead than this is not drawn. */
const AHEAD = 38;
/** Things grow to their full size over the first units in which they are seen. */
const GROWTH = 8;
/** What she has passed shrinks behind her over one unit, before it hides her from the camera. */
const PASSED = { zhangais: 0.4, rewardNodes: 2, men: 0.4, luzhang: 0.4, jinbi: 1, hudie: 1 };
/** The gates and the winner's stage are seen from farther away, and only from before. */
const GATES = { names: ['startGate', 'finishGate', 'stage'], ahead: 70, behind: 8 } as const;
/** Glows only show when they are large enough to be seen. */
const GLOW_AHEAD = 10;

const FALL_SECONDS = 0.3;

/** The child of a thing that shows it. Its other children are effects, and "range", which shows nothing. */
const LOOK = 'look';
const RANGE = 'range';

interface Thing {
  readonly node: Sprite3D;
  readonly z: number;
  /** Where it has been passed. */
  readonly end: number;
}

/**
 * Keeps a track light. A track has more than a hundred things, so only those near the runner are drawn; the sky goes with
 * her. It never touches the things themselves, which the run hides when they are taken.
 */
export class TrackScenery {
  private readonly sky: Sprite3D | null;
  private readonly things: readonly Thing[];
  private readonly gates: readonly Sprite3D[];

  /** `model` must stand at its place already. */
  constructor(private readonly model: Sprite3D) {
    this.sky = model.getChildByName('sky');
    this.gates = GATES.names.flatMap((name) => model.getChildByName(name) ?? []);
    this.things = Object.entries(PASSED).flatMap(([group, margin]) =>
      (model.getChildByName(group)?.children ?? []).map((node) => {
        const farthest = node.getChildByName(RANGE)?.children.map(({ transform }) => transform.position.z) ?? [];
        const { z } = node.transform.position;
        return { node, z, end: Math.min(z, ...farthest) - margin };
      }),
    );
  }

  /** To be called in every frame, with the place of the runner in the scene. */
  follow(runnerZ: number): void {
    if (this.model.destroyed) return;
    if (this.sky) this.sky.transform.localPositionZ = runnerZ - this.model.transform.position.z;
    for (const gate of this.gates) {
      const ahead = runnerZ - gate.transform.position.z;
      const isSeen = ahead < GATES.ahead && ahead > -GATES.behind;
      if (gate.active !== isSeen) gate.active = isSeen;
    }
    for (const { node, z, end } of this.things) {
      const ahead = runnerZ - z;
      const size = Math.min(1, (AHEAD - ahead) / GROWTH, runnerZ - end + 1);
      for (const child of node.children) {
        if (child.name === RANGE) continue;
        const isSeen = size > 0 && (child.name === LOOK || ahead < GLOW_AHEAD);
        if (child.active !== isSeen) child.active = isSeen;
        if (child.name === LOOK && isSeen && child.transform.localScale.x !== size) {
          child.transform.localScale = new Vector3(size, size, size);
        }
      }
    }
  }

  /** A thing that the runner has bumped into falls over, so that it does not hide her. What is long sinks instead. */
  static topple(node: Sprite3D): void {
    const look = node.getChildByName(LOOK);
    const corners = node.getChildByName(RANGE)?.children.map(({ transform }) => transform.localPositionZ) ?? [];
    if (!look) return;
    const isLong = Math.min(...corners) < -1;
    tween(look.transform)
      .to(FALL_SECONDS, isLong ? { localPositionY: -1.2 } : { localRotationEulerX: -86 }, OPTION.SINE_OUT)
      .start();
  }
}
