import type { Done } from '../../contracts/shared';
import { Script3D, type Sprite3D, type Transform, Vector3, type XYZ } from '../../platform';
import { Bone } from './Bone';
import { BoneCollider } from './BoneCollider';

/** A bone swings if its name contains one of the texts in these two lists. */
const HAIR_BONES = ['tf_', 'toufa_'];
const DRESS_BONES = [
  'qb_',
  'pd_',
  'qunbai_',
  'mianshi_',
  'toushi_',
  'tfhudiejie_',
  'ershi_',
  'jiansui_',
  'cb_',
  'Bone_beishi_',
  'shouchi_',
  'weiba_',
  'beibu01_',
  'beibu02',
  'Bnone_',
  'pb_',
  'piaodai_',
  'yifu',
  'qp',
  'yw_',
  'shoushi_',
];
const SWINGING = [...DRESS_BONES, ...HAIR_BONES];
/** What the doll holds is attached here and does not swing. */
const HAND = 'Guadian_shouchi';

const HAIR = { collider: 'PZH_', gravity: new Vector3() };
const DRESS = { collider: 'PZD_', gravity: new Vector3(0, -0.01, 0) };

/**
 * The balls between the legs, each by the digit in its name, and the pair on the legs that it stays in the middle of.
 */
const BETWEEN_LEGS = { '4': '1', '5': '2', '6': '3' };
interface BetweenLegs {
  readonly middle: Transform;
  readonly left: Transform;
  readonly right: Transform;
}
const leftPlace = new Vector3();
const rightPlace = new Vector3();

/** Swings all bones below its node whose names say so, and keeps them out of the balls there. */
export class BoneManager extends Script3D {
  onStarted: Done = () => {};
  displacementFactor = 0.3;
  private part = DRESS;
  private bones: readonly Bone[] = [];
  private colliders: readonly BoneCollider[] = [];
  private betweenLegs: readonly BetweenLegs[] = [];
  private isRefresh = false;

  protected override onAwake() {
    const { owner } = this;
    if (owner.name.includes('toufa')) this.part = HAIR;
    this.colliders = below(owner)
      .filter(({ name }) => name.includes(this.part.collider))
      .map((node) => node.getOrAddComponent(BoneCollider));
    this.betweenLegs = this.findBetweenLegs();
    for (const node of below(owner, HAND)) {
      const isSwinging = SWINGING.some((pattern) => node.name.includes(pattern));
      if (isSwinging && !node.getComponent(Bone)) node.addComponent(Bone);
    }
  }
  protected override onStart() {
    this.CheckBone();
    this.onStarted();
  }
  private CheckBone() {
    this.bones = below(this.owner).flatMap((node) => node.getComponent(Bone) ?? []);
    for (const bone of this.bones) bone.colliders = this.colliders;
    this.setGravity(this.part.gravity);
  }
  /**
   * Makes a node and the first child of each level below it swing, whatever their names. They join at the next
   * `Refresh`.
   * @public For hair and skirts whose bones have other names.
   */
  AddBoneFromRoot(root: Sprite3D) {
    for (let node: Sprite3D | undefined = root; node && node.name !== HAND; node = node.children[0]) {
      if (!node.getComponent(Bone)) node.addComponent(Bone);
    }
  }
  /** Looks for the bones again after the next frame. @public For bones that are added later. */
  Refresh() {
    this.isRefresh = true;
  }

  protected override onLateUpdate() {
    for (const { middle, left, right } of this.betweenLegs) {
      middle.position = left.getPosition(leftPlace).lerp(right.getPosition(rightPlace), 0.5, leftPlace);
    }
    for (const collider of this.colliders) collider.measure();
    for (const bone of this.bones) bone.UpdateBone();
    if (this.isRefresh) this.CheckBone();
    this.isRefresh = false;
  }
  private findBetweenLegs(): BetweenLegs[] {
    const balls = (digit: string) =>
      this.colliders
        .filter(({ owner }) => owner.name.includes(DRESS.collider) && owner.name.includes(digit))
        .map(({ owner }) => owner.transform);
    return Object.entries(BETWEEN_LEGS).flatMap(([digit, sides]) => {
      const [left, right] = balls(sides);
      return left && right ? balls(digit).map((middle) => ({ middle, left, right })) : [];
    });
  }

  setDisplacementFactor(value: number) {
    this.displacementFactor = value;
    for (const bone of this.bones) bone.displacementFactor = value;
  }
  setMaxDisplacement(value: number) {
    for (const bone of this.bones) bone.maxDisplacement = value;
  }
  setGravity(gravity: XYZ) {
    for (const bone of this.bones) bone.gravity.set(gravity);
  }

  /** Each of these methods resizes the colliders whose names contain its digit. */
  setCollider1Size(radius: number) {
    this.resize('1', radius);
  }
  setCollider2Size(radius: number) {
    this.resize('2', radius);
  }
  setCollider3Size(radius: number) {
    this.resize('3', radius);
  }
  setCollider4Size(radius: number) {
    this.resize('4', radius);
  }
  setCollider5Size(radius: number) {
    this.resize('5', radius);
  }
  setCollider6Size(radius: number) {
    this.resize('6', radius);
  }
  setColliderHair(radius: number) {
    this.resize('PZH', radius);
  }
  /** @public For a body that grows. */
  setColliderRidus(radius: number) {
    this.resize('', radius);
  }
  /** Sets the radius of the colliders whose names contain the text. */
  private resize(text: string, radius: number) {
    for (const collider of this.colliders) if (collider.owner.name.includes(text)) collider.radius = radius;
  }
}

/**
 * All nodes below a node, each before its children. The node named `without` is left out, with everything attached to
 * it.
 */
function below(node: Sprite3D, without?: string): Sprite3D[] {
  return node.children.filter(({ name }) => name !== without).flatMap((child) => [child, ...below(child, without)]);
}
