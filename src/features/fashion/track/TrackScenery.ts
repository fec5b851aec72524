import { type Sprite3D, Vector3 } from '../../../platform';

/** What is farther ahead than this, or so far behind, is not drawn. */
const AHEAD = 46;
const BEHIND = 5;
/** Things grow to their full size over the first units in which they are seen. */
const GROWTH = 8;
/** Glows only show when they are large enough to be seen. */
const GLOW_AHEAD = 16;

/** The child of a thing that shows it. Its other children are effects, and "range", which shows nothing. */
const LOOK = 'look';
const RANGE = 'range';

interface Thing {
  readonly node: Sprite3D;
  readonly z: number;
}

/**
 * Keeps a track light. A track has more than a hundred things, so only those near the runner are drawn; the sky goes with
 * her. It never touches the things themselves, which the run hides when they are taken.
 */
export class TrackScenery {
  private readonly sky: Sprite3D | null;
  private readonly things: readonly Thing[];

  /** `model` must stand at its place already. */
  constructor(private readonly model: Sprite3D) {
    this.sky = model.getChildByName('sky');
    this.things = ['zhangais', 'rewardNodes'].flatMap((group) =>
      (model.getChildByName(group)?.children ?? []).map((node) => ({ node, z: node.transform.position.z })),
    );
  }

  /** To be called in every frame, with the place of the runner in the scene. */
  follow(runnerZ: number): void {
    if (this.model.destroyed) return;
    if (this.sky) this.sky.transform.localPositionZ = runnerZ - this.model.transform.position.z;
    for (const { node, z } of this.things) {
      const ahead = runnerZ - z;
      const isBehind = ahead < -BEHIND;
      const size = isBehind ? 0 : Math.min(1, (AHEAD - ahead) / GROWTH);
      for (const child of node.children) {
        if (child.name === RANGE) continue;
        const isSeen = child.name === LOOK ? size > 0 : !isBehind && ahead < GLOW_AHEAD;
        if (child.active !== isSeen) child.active = isSeen;
        if (child.name === LOOK && isSeen && child.transform.localScale.x !== size) {
          child.transform.localScale = new Vector3(size, size, size);
        }
      }
    }
  }
}
