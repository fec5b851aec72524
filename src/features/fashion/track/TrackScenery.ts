import { type Sprite3D, Vector3 } from '../../../platform';

/** Things that are further ahead than this are not drawn. */
const AHEAD = 32;
/** Things grow to their full size in the first units after they appear. */
const GROWTH = 8;
/** At these distances behind the runner, things shrink within one unit, before they can hide her from the camera. */
const PASSED = { zhangais: 0.4, rewardNodes: 2, men: 0.4, luzhang: 0.4, jinbi: 1, hudie: 1, party: 40 };
/** Glows only appear when they are large enough to be seen. */
const GLOW_AHEAD = 8;
/** The pictures on a gate appear at this distance, from which they can be recognised. */
const PICTURES_AHEAD = 18;

/**
 * How far away the sky is. Scenery beyond it is not drawn, nor scenery that starts this far behind the runner, because
 * she has passed all of it.
 */
const SKY = 150;
const GONE = 48;

/** The child that contains the visible thing. The other children are effects, and "range", which is invisible. */
const LOOK = 'look';
const RANGE = 'range';

interface Thing {
  readonly node: Sprite3D;
  readonly z: number;
  /** Where the runner has passed the scenery. */
  readonly end: number;
  /** The other visible children, such as the pictures on a gate. The effects that the game adds are not among them. */
  readonly pictures: readonly Sprite3D[];
}

/**
 * Keeps a track fast. A track has more than a hundred things, so only those near the runner are drawn, and the sky
 * moves with her. The things themselves are not changed, because the run hides them when they are taken.
 */
export class TrackScenery {
  private readonly sky: Sprite3D | null;
  private readonly things: readonly Thing[];
  private readonly scenery: readonly Pick<Thing, 'node' | 'z'>[];

  /** `model` must already be in its place. */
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
        const pictures = node.children.filter(({ name }) => name !== LOOK && name !== RANGE);
        return { node, z, end: Math.min(z, ...farthest) - margin, pictures };
      }),
    );
  }

  /** Call this in every frame, with the runner's z in the scene. */
  follow(runnerZ: number): void {
    if (this.model.destroyed) return;
    if (this.sky) this.sky.transform.localPositionZ = runnerZ - this.model.transform.position.z;
    for (const { node, z } of this.scenery) {
      const ahead = runnerZ - z;
      const isSeen = ahead < SKY && ahead > -GONE;
      if (node.active !== isSeen) node.active = isSeen;
    }
    for (const { node, z, end, pictures } of this.things) {
      const ahead = runnerZ - z;
      const size = Math.min(1, (AHEAD - ahead) / GROWTH, runnerZ - end + 1);
      for (const child of node.children) {
        if (child.name === RANGE) continue;
        const reach = pictures.includes(child) ? PICTURES_AHEAD : GLOW_AHEAD;
        const isSeen = size > 0 && (child.name === LOOK || ahead < reach);
        if (child.active !== isSeen) child.active = isSeen;
        if (child.name === LOOK && isSeen && child.transform.localScale.x !== size) {
          child.transform.localScale = new Vector3(size, size, size);
        }
      }
    }
  }
}
