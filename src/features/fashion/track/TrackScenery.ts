import { type Sprite3D, Vector3 } from '../../../platform';

/** What is farther ahead than this is not drawn. */
const AHEAD = 32;
/** Things grow to their full size over the first units in which they are seen. */
const GROWTH = 8;
/** What she has passed shrinks behind her over one unit, before it hides her from the camera. */
const PASSED = { zhangais: 0.4, rewardNodes: 2, men: 0.4, luzhang: 0.4, jinbi: 1, hudie: 1, party: 40 };
/** Glows only show when they are large enough to be seen. */
const GLOW_AHEAD = 8;

/** The sky is so far away. Scenery beyond it is not drawn, nor what begins so far behind her that all of it has passed. */
const SKY = 150;
const GONE = 48;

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
  private readonly scenery: readonly Pick<Thing, 'node' | 'z'>[];

  /** `model` must stand at its place already. */
  constructor(private readonly model: Sprite3D) {
    this.sky = model.getChildByName('sky');
    this.scenery = (model.getChildByName('scenery')?.children ?? []).map((node) => ({
      node,
      z: node.transform.position.z,
    }));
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
    for (const { node, z } of this.scenery) {
      const ahead = runnerZ - z;
      const isSeen = ahead < SKY && ahead > -GONE;
      if (node.active !== isSeen) node.active = isSeen;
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
}
