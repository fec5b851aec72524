import { DEGREE, IDENTITY, Matrix4x4, Quaternion, Vector3, type Vector4, type XYZ, type XYZW } from '../math';

/** What an animation may move. @internal */
export type TransformPart = 'position' | 'rotation' | 'scale';

const FORWARD = new Vector3(0, 0, -1);
const UNSCALED = new Vector3(1, 1, 1);

/** The quaternion of Euler angles in degrees, which rotate around y, then x, then z. */
function quaternionOf(angles: XYZ, out: Quaternion): Quaternion {
  const sinX = Math.sin((angles.x / 2) * DEGREE);
  const cosX = Math.cos((angles.x / 2) * DEGREE);
  const sinY = Math.sin((angles.y / 2) * DEGREE);
  const cosY = Math.cos((angles.y / 2) * DEGREE);
  const sinZ = Math.sin((angles.z / 2) * DEGREE);
  const cosZ = Math.cos((angles.z / 2) * DEGREE);
  return out.setTo(
    sinX * cosY * cosZ + cosX * sinY * sinZ,
    cosX * sinY * cosZ - sinX * cosY * sinZ,
    cosX * cosY * sinZ - sinX * sinY * cosZ,
    cosX * cosY * cosZ + sinX * sinY * sinZ,
  );
}

function anglesOf({ x, y, z, w }: Quaternion): Vector3 {
  const sinX = 2 * (w * x - y * z);
  if (Math.abs(sinX) > 0.9999999) {
    // Straight up or down, rotations around y and around z are the same, so y gets everything.
    const aboutY = Math.atan2(2 * (w * y - x * z), 1 - 2 * (y * y + z * z));
    return new Vector3(Math.sign(sinX) * 90, aboutY / DEGREE, 0);
  }
  const aboutY = Math.atan2(2 * (x * z + w * y), 1 - 2 * (x * x + y * y));
  const aboutZ = Math.atan2(2 * (x * y + w * z), 1 - 2 * (x * x + z * z));
  return new Vector3(Math.asin(sinX) / DEGREE, aboutY / DEGREE, aboutZ / DEGREE);
}

function turned(vector: XYZ, { x, y, z, w }: Quaternion, out: Vector3): Vector3 {
  const crossX = 2 * (y * vector.z - z * vector.y);
  const crossY = 2 * (z * vector.x - x * vector.z);
  const crossZ = 2 * (x * vector.y - y * vector.x);
  return out.setTo(
    vector.x + w * crossX + y * crossZ - z * crossY,
    vector.y + w * crossY + z * crossX - x * crossZ,
    vector.z + w * crossZ + x * crossY - y * crossX,
  );
}

/** The rotation whose three axes are these columns. */
function quaternionOfAxes(x: XYZ, y: XYZ, z: XYZ): Quaternion {
  const parts = [1 + x.x + y.y + z.z, 1 + x.x - y.y - z.z, 1 - x.x + y.y - z.z, 1 - x.x - y.y + z.z];
  const largest = parts.indexOf(Math.max(...parts));
  const size = Math.sqrt(parts[largest]!) / 2;
  const k = 1 / (4 * size);
  if (largest === 0) return new Quaternion((y.z - z.y) * k, (z.x - x.z) * k, (x.y - y.x) * k, size);
  if (largest === 1) return new Quaternion(size, (x.y + y.x) * k, (z.x + x.z) * k, (y.z - z.y) * k);
  if (largest === 2) return new Quaternion((x.y + y.x) * k, size, (y.z + z.y) * k, (z.x - x.z) * k);
  return new Quaternion((z.x + x.z) * k, (y.z + z.y) * k, size, (x.y - y.x) * k);
}

/** The rotation that points -z along `way`, with `up` as close to y as possible; null if `way` has no length. */
function lookingAlong(way: Vector3, up: XYZ): Quaternion | null {
  if (way.magSqr() === 0) return null;
  const back = way.mul(-1).normalize();
  let right = new Vector3().set(up).cross(back);
  if (right.magSqr() < 1e-10) right = new Vector3(0, 0, 1).cross(back);
  if (right.magSqr() < 1e-10) right = new Vector3(1, 0, 0);
  right.normalize(right);
  return quaternionOfAxes(right, back.cross(right), back);
}

/** A node's world values, converted to its parent's space. */
const localPlace = new Vector3();
const localTurn = new Quaternion();

const isSame = (one: XYZ, other: XYZ) => one.x === other.x && one.y === other.y && one.z === other.z;

/**
 * Position, rotation and scale of a 3D node. Reading a vector returns a copy: change it, then assign it. Writing the
 * same value again costs almost nothing. World values are up to date right after any change above. Euler angles rotate
 * around y, then x, then z, and read back as written, even 360.
 *
 * Code that runs for many nodes in every frame uses the methods with `out`, which create no new objects.
 */
export class Transform {
  private static changes = 0;

  /**
   * The transforms form their own tree: each frame walks it hundreds of times, and that is faster without the nodes.
   */
  private above: Transform | null = null;
  private firstBelow: Transform | null = null;
  private nextBeside: Transform | null = null;

  private readonly place = new Vector3();
  private readonly turn = new Quaternion();
  private readonly size = new Vector3(1, 1, 1);
  /** The angles as written; null after a rotation that was given as a quaternion. */
  private angles: Vector3 | null = new Vector3();
  private worldAngles: Vector3 | null = null;

  private readonly world = new Matrix4x4();
  private readonly worldTurn = new Quaternion();
  /** Whether the world values must be recalculated. Those of all nodes below are then out of date too. */
  private stale = true;
  private lastChange = 0;
  /** The change up to which the world rotation is valid. It is rarely needed, so it is calculated only on demand. */
  private turnChange = 0;

  get localPosition(): Vector3 {
    return this.place.clone();
  }
  set localPosition(place: XYZ) {
    if (isSame(place, this.place)) return;
    this.place.set(place);
    this.touch();
  }
  get localRotation(): Quaternion {
    return this.turn.clone();
  }
  set localRotation(turn: XYZW) {
    this.angles = null;
    if (isSame(turn, this.turn) && turn.w === this.turn.w) return;
    this.turn.set(turn);
    this.touch();
  }
  get localRotationEuler(): Vector3 {
    this.angles ??= anglesOf(this.turn);
    return this.angles.clone();
  }
  set localRotationEuler(angles: XYZ) {
    this.angles = new Vector3().set(angles);
    quaternionOf(angles, this.turn);
    this.touch();
  }
  get localScale(): Vector3 {
    return this.size.clone();
  }
  set localScale(size: XYZ) {
    if (isSame(size, this.size)) return;
    this.size.set(size);
    this.touch();
  }

  get localPositionX(): number {
    return this.place.x;
  }
  set localPositionX(x: number) {
    this.place.x = x;
    this.touch();
  }
  get localPositionY(): number {
    return this.place.y;
  }
  set localPositionY(y: number) {
    this.place.y = y;
    this.touch();
  }
  get localPositionZ(): number {
    return this.place.z;
  }
  set localPositionZ(z: number) {
    this.place.z = z;
    this.touch();
  }
  get localRotationEulerX(): number {
    return this.localRotationEuler.x;
  }
  set localRotationEulerX(x: number) {
    this.localRotationEuler = { ...this.localRotationEuler, x };
  }
  get localRotationEulerY(): number {
    return this.localRotationEuler.y;
  }
  set localRotationEulerY(y: number) {
    this.localRotationEuler = { ...this.localRotationEuler, y };
  }
  get localRotationEulerZ(): number {
    return this.localRotationEuler.z;
  }
  set localRotationEulerZ(z: number) {
    this.localRotationEuler = { ...this.localRotationEuler, z };
  }

  /** The node's position in the scene. */
  get position(): Vector3 {
    return this.getPosition(new Vector3());
  }
  set position(place: XYZ) {
    const { above } = this;
    this.localPosition = above ? above.currentWorld.untransformCoordinate(place, localPlace) : place;
  }
  get rotation(): Quaternion {
    return this.getRotation(new Quaternion());
  }
  set rotation(turn: Quaternion) {
    const { above } = this;
    this.localRotation = above ? above.currentTurn.invert(localTurn).mul(turn, localTurn) : turn;
  }
  get rotationEuler(): Vector3 {
    this.worldAngles ??= anglesOf(this.currentTurn);
    return this.worldAngles.clone();
  }
  set rotationEuler(angles: XYZ) {
    this.rotation = quaternionOf(angles, new Quaternion());
    this.update();
    this.worldAngles = new Vector3().set(angles);
  }
  get worldMatrix(): Matrix4x4 {
    return this.currentWorld.clone();
  }

  /** The node's scale in the scene, along its x axis. */
  get worldScale(): number {
    return this.currentWorld.scale;
  }

  getPosition(out: Vector3): Vector3 {
    const { elements } = this.currentWorld;
    return out.setTo(elements[12]!, elements[13]!, elements[14]!);
  }
  getRotation(out: Quaternion): Quaternion {
    return out.set(this.currentTurn);
  }
  /**
   * Returns -1 for each axis that is mirrored by negative scales of the node or the nodes above it, otherwise 1.
   * @internal
   */
  getMirror(out: Vector3): Vector3 {
    if (this.above) this.above.getMirror(out);
    else out.setTo(1, 1, 1);
    const { x, y, z } = this.size;
    return out.setTo(x < 0 ? -out.x : out.x, y < 0 ? -out.y : out.y, z < 0 ? -out.z : out.z);
  }
  /** Converts a point of the node's own space to the scene. */
  toWorld(point: XYZ, out: Vector3): Vector3 {
    return this.currentWorld.transformCoordinate(point, out);
  }
  /** The direction in which the node looks in the world, with length 1. */
  getForward(out = new Vector3()): Vector3 {
    return turned(FORWARD, this.currentTurn, out);
  }
  /** Points -z at a point of the scene. */
  lookAt(point: XYZ, up: XYZ): void {
    const turn = lookingAlong(new Vector3().set(point).sub(this.position), up);
    if (turn) this.rotation = turn;
  }
  /** Moves the node along the parent's axes, or with `isLocal` along its own. */
  translate(way: XYZ, isLocal = false): void {
    this.localPosition = this.place.add(isLocal ? turned(way, this.turn, new Vector3()) : way);
  }
  /** Rotates the node by Euler angles, around the parent's axes, or with `isLocal` around its own. */
  rotate(angles: XYZ, isLocal = false): void {
    const more = quaternionOf(angles, new Quaternion());
    this.localRotation = isLocal ? this.turn.mul(more) : more.mul(this.turn);
  }

  /** The view matrix of a camera: from the world to the node's own axes, without the node's scale. @internal */
  getView(out: Matrix4x4): Matrix4x4 {
    const { position } = this;
    const back = this.rotation.invert();
    compose(turned(position, back, position).mul(-1), back, UNSCALED, IDENTITY.elements, out.elements);
    return out;
  }
  /** The world matrix itself: read it, but do not keep it. @internal */
  get currentWorld(): Matrix4x4 {
    this.update();
    return this.world;
  }
  /** Grows with every change of the world matrix, over all nodes. @internal */
  get version(): number {
    this.update();
    return this.lastChange;
  }
  /** Runs when the node has another parent, or none. @internal */
  hangBelow(above: Transform | null): void {
    this.above?.unlink(this);
    this.above = above;
    this.nextBeside = above?.firstBelow ?? null;
    if (above) above.firstBelow = this;
    this.touch();
  }
  /** Reads the position, rotation or scale, for a clip that moves it. @internal */
  readPart(part: TransformPart, out: Vector4): void {
    const { x, y, z } = this.partOf(part);
    out.setTo(x, y, z, part === 'rotation' ? this.turn.w : 0);
  }
  /** Writes the position, rotation or scale for a clip. @internal */
  writePart(part: TransformPart, value: Vector4): void {
    if (part === 'rotation') this.localRotation = value;
    else if (part === 'position') this.localPosition = value;
    else this.localScale = value;
  }
  /** @internal */
  copy(from: Transform): void {
    this.place.set(from.place);
    this.turn.set(from.turn);
    this.size.set(from.size);
    this.angles = from.angles?.clone() ?? null;
    this.touch();
  }

  private get currentTurn(): Quaternion {
    if (this.turnChange === this.version) return this.worldTurn;
    this.turnChange = this.lastChange;
    const { above } = this;
    return above ? above.currentTurn.mul(this.turn, this.worldTurn) : this.worldTurn.set(this.turn);
  }
  private partOf(part: TransformPart): XYZ {
    if (part === 'rotation') return this.turn;
    return part === 'position' ? this.place : this.size;
  }
  private unlink(child: Transform) {
    if (this.firstBelow === child) this.firstBelow = child.nextBeside;
    for (let each = this.firstBelow; each; each = each.nextBeside) {
      if (each.nextBeside === child) each.nextBeside = child.nextBeside;
    }
  }
  private touch() {
    if (this.stale) return;
    this.stale = true;
    this.worldAngles = null;
    for (let child = this.firstBelow; child; child = child.nextBeside) child.touch();
  }
  private update() {
    if (!this.stale) return;
    this.stale = false;
    Transform.changes += 1;
    this.lastChange = Transform.changes;
    const above = this.above?.currentWorld ?? IDENTITY;
    compose(this.place, this.turn, this.size, above.elements, this.world.elements);
  }
}

/** The matrix of a position, a rotation and a scale, below the matrix `above`. The last row of both is 0, 0, 0, 1. */
function compose(place: Vector3, { x, y, z, w }: Quaternion, size: Vector3, above: Float32Array, out: Float32Array) {
  const xx = (1 - 2 * (y * y + z * z)) * size.x;
  const xy = 2 * (x * y + w * z) * size.x;
  const xz = 2 * (x * z - w * y) * size.x;
  const yx = 2 * (x * y - w * z) * size.y;
  const yy = (1 - 2 * (x * x + z * z)) * size.y;
  const yz = 2 * (y * z + w * x) * size.y;
  const zx = 2 * (x * z + w * y) * size.z;
  const zy = 2 * (y * z - w * x) * size.z;
  const zz = (1 - 2 * (x * x + y * y)) * size.z;
  for (let row = 0; row < 3; row++) {
    const a = above[row]!;
    const b = above[row + 4]!;
    const c = above[row + 8]!;
    out[row] = a * xx + b * xy + c * xz;
    out[row + 4] = a * yx + b * yy + c * yz;
    out[row + 8] = a * zx + b * zy + c * zz;
    out[row + 12] = a * place.x + b * place.y + c * place.z + above[row + 12]!;
  }
}
