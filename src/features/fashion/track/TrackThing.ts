import { tween } from '../../../core/motion/tween';
import { getChild } from '../../../core/tools/nodes';
import { type Sprite3D, Vector3 } from '../../../platform';

/** The space that the runner takes up: a vertical line from her feet to her head. */
export interface RunnerBody {
  readonly x: number;
  readonly z: number;
  readonly bottom: number;
  readonly top: number;
}

/** Half the depth of everything that can be touched. */
const effZdis = 0.2;
/** Only an obstacle with exactly this name can be hit along its whole length. */
export const LONG = 'zhangai06';

const FLAT = { height: 0.12, seconds: 0.25 };

const place = new Vector3();

/** An obstacle or a prize on the track. Two marker nodes mark the corners of the box in which the runner touches it. */
export class TrackThing {
  /** Whether the runner has hit or taken the thing, which only counts once. */
  isTouched = false;
  /** Whether the runner has passed the thing, and was praised if she did it well. */
  isJudged = false;
  /** Whether a magnet has begun to pull the thing. */
  beMagneted = false;
  /** The corners of the box, relative to the place of the thing. */
  private readonly low = new Vector3();
  private readonly high = new Vector3();

  constructor(readonly node: Sprite3D) {
    const { position } = node.transform;
    const corner = (name: string) => getChild(node, `range/${name}`)?.transform.position.sub(position) ?? new Vector3();
    const one = corner('size1');
    const other = corner('size2');
    this.low.setTo(Math.min(one.x, other.x), Math.min(one.y, other.y), Math.min(one.z, other.z));
    this.high.setTo(Math.max(one.x, other.x), Math.max(one.y, other.y), Math.max(one.z, other.z));
  }

  get name() {
    return this.node.name;
  }
  get position() {
    return this.node.transform.position;
  }
  get z() {
    return this.node.transform.getPosition(place).z;
  }
  /** Where the runner has passed the thing. */
  get end() {
    return this.name.startsWith(LONG) ? this.z + this.low.z : this.z;
  }

  /** A runner exactly on an edge of the box also touches the thing. */
  touches({ x, z, bottom, top }: RunnerBody): boolean {
    this.node.transform.getPosition(place);
    const isLong = this.name === LONG;
    const near = isLong ? this.high.z : effZdis;
    const far = isLong ? this.low.z : -effZdis;
    if (z > place.z + near || z < place.z + far) return false;
    if (x < place.x + this.low.x || x > place.x + this.high.x) return false;
    return top >= place.y + this.low.y && bottom <= place.y + this.high.y;
  }
  isInLaneOf({ x }: RunnerBody): boolean {
    this.node.transform.getPosition(place);
    return x >= place.x + this.low.x && x <= place.x + this.high.x;
  }

  /** Presses the thing flat, so that it does not hide the runner who has hit it. */
  flatten() {
    const { transform } = this.node;
    const show = (progress: number) => {
      transform.localScale = { x: 1, y: 1 - progress * (1 - FLAT.height), z: 1 };
    };
    tween<TrackThing>(this).during(FLAT.seconds, show).start();
  }
  vanish() {
    this.node.active = false;
  }
}
