import { type Sprite3D, Vector3 } from '../../../platform';

/** What is farther ahead than this is not drawn. */
const AHEAD = 32;
/** Things grow to their full size over the first units in which they are seen. */
const GROWTH = 8;
/** What she has passed shrinks behind her over one unit, before it hides her from the camera. */
const PASSED = { zhangais: 0.4, rewardNodes: 2, men: 0.4, luzhang: 0.4, jinbi: 1, hudie: 1, party: 40 };
/** Glows only show when they are large enough to be seen. */
const GLOW_AHEAD = 8;
/** The pictures on a gate can be read from here. */
const PICTURES_AHEAD = 18;

/**
 * The sky is this far away. Scenery beyond it is not drawn, nor what begins so far behind her that all of it has passed.
 */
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
  /** The children that it shows beside its look, without the effects that the game adds. */
  readonly pictures: readonly Sprite3D[];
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
        const pictures = node.children.filter(({ name }) => name !== LOOK && name !== RANGE);
        return { node, z, end: Math.min(z, ...farthest) - margin, pictures };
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
