/*
 * Gives the sliders one property for each setting of a swinging bone. Reading takes the number
 * from the record, while writing hands the new number to the running bones. The setters do not
 * assign to the record themselves; the editor passes that record to the settings group beside this
 * object.
 */
import { Vector3 } from '../../../platform';
import type { BoneManager } from '../../../render/bones/BoneManager';
import type { DynamicBoneInfo } from '../../../render/materials/mgrMaterial';

/** The settings of swinging bones for the sliders: reads them from the record and passes them on to the bones. */
export class BoneDao {
  constructor(
    private readonly bones: BoneManager,
    private readonly info: DynamicBoneInfo,
  ) {}

  get df() {
    return this.info.df;
  }
  set df(factor: number) {
    this.bones.setDisplacementFactor(factor);
  }
  get dl() {
    return this.info.dl;
  }
  set dl(distance: number) {
    this.bones.setMaxDisplacement(distance);
  }
  get c1s() {
    return this.info.c1s;
  }
  set c1s(radius: number) {
    this.bones.setCollider1Size(radius);
  }
  get c2s() {
    return this.info.c2s;
  }
  set c2s(radius: number) {
    this.bones.setCollider2Size(radius);
  }
  get c3s() {
    return this.info.c3s;
  }
  set c3s(radius: number) {
    this.bones.setCollider3Size(radius);
  }
  get c4s() {
    return this.info.c4s;
  }
  set c4s(radius: number) {
    this.bones.setCollider4Size(radius);
  }
  get c5s() {
    return this.info.c5s;
  }
  set c5s(radius: number) {
    this.bones.setCollider5Size(radius);
  }
  get c6s() {
    return this.info.c6s;
  }
  set c6s(radius: number) {
    this.bones.setCollider6Size(radius);
  }
  get gravity() {
    return this.info.gravity;
  }
  /**
   * The slider works with a plain weight and the bones take a vector: 0.5 becomes (0, -0.5, 0), a
   * pull straight down.
   */
  set gravity(weight: number) {
    this.bones.setGravity(new Vector3(0, -weight, 0));
  }
}
