import type { ItemRow, PartId, PartType } from '../../../contracts/rows';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { PART_TYPE } from '../../../data/constants/PART_TYPE';

const TYPES = Object.values(PART_TYPE);
/** How often a piece of each type is the next to load, type 0 first. */
const part_load_weight: readonly number[] = [1, 1, 1, 1, 1, 2, 3, 3, 5, 2, 1, 1, 20, 0, 0];
/** How often to draw a type when the drawn one has nothing new. */
const TRIES = 11;
/** How often to draw a look when it must differ from the one before. */
const DRAWS = 16;

const isSame = (one: readonly PartId[], other: readonly PartId[]) =>
  one.length === other.length && one.every((partId, place) => partId === other[place]);

/**
 * What the contestants wear. They only wear clothes that are already loaded, so that nobody waits for them. Each vote
 * loads one more piece.
 */
export class ContestWardrobe {
  private readonly loaded: PartId[][] = TYPES.map(() => []);
  private readonly missing: PartId[][];
  /** The chance of each type to get the next piece. A type with no pieces left drops out. */
  private readonly weights = [...part_load_weight];

  constructor(parts: readonly Pick<ItemRow, 'id' | 'gid'>[]) {
    this.missing = TYPES.map((type) => parts.filter(({ gid }) => gid === type).map(({ id }) => id));
  }

  /** Notes that a piece is loaded. What is no garment, such as the towel from the bathroom, is left out. */
  add(partId: PartId) {
    const type = this.missing.findIndex((parts) => parts.includes(partId));
    if (type === -1) return;
    this.loaded[type]!.push(partId);
    this.missing[type] = this.missing[type]!.filter((id) => id !== partId);
  }

  /** Draws a look, in the order of the types. Every contestant wears a dress; other types may be missing. */
  drawLook(previous?: readonly PartId[]): PartId[] {
    let look = this.drawOnce();
    for (let draws = 1; draws < DRAWS && previous && isSame(look, previous); draws++) look = this.drawOnce();
    return look;
  }
  private drawOnce() {
    return this.loaded.flatMap((parts, type) => {
      const choices = type === PART_TYPE.dress ? parts : [...parts, null];
      return randomOne(choices) ?? [];
    });
  }

  /** A piece of this type that is not loaded yet, or null. */
  drawMissingOf(type: PartType): PartId | null {
    return randomOne(this.missing[type]);
  }
  /** Any piece that is not loaded yet, or null. What is easiest to see in the mirror is drawn most often. */
  drawMissing(): PartId | null {
    for (let tries = 0; tries < TRIES; tries++) {
      const type = Mathf.arrCircleRandom(this.weights);
      if (type < 0) return null;
      const partId = this.drawMissingOf(type);
      if (partId) return partId;
      this.weights[type] = 0;
    }
    return null;
  }
}
