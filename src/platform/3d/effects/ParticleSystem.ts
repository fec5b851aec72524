import type { ParticleData } from '../../files3d/format';
import { loop } from '../../loop';
import { DEGREE, IDENTITY, Vector3, Vector4 } from '../../math';
import { Drawn, type Surface } from '../draw/painter';
import type { Sprite3D } from '../Sprite3D';
import { Chance } from './Chance';
import { sample, tint } from './curves';
import type { EffectMaterial } from './EffectMaterial';
import { findStart } from './emitter';
import { Quads } from './Quads';

// A particle is a row of numbers in one list of all: hundreds of objects would take longer to find than to move. These
// are the offsets in a row. Place and speed have three numbers.
const PLACE = 0;
const SPEED = 3;
const AGE = 6;
const LIFETIME = 7;
const SIZE = 8;
const ROTATION = 9;
const SPIN = 10;
/** 0 to 1: where its colour is between the two start colours. */
const COLOR = 11;
/** 0 to 1: which tile it shows. */
const TILE = 12;
const ROW = 13;

const NOTHING: ParticleData = { duration: 0, startLifetime: [1, 1], startSize: [1, 1], shape: { type: 'point' } };
const MOST_PARTICLES = 100;
/** The longest step, in seconds. With longer ones the particles would fly in visible corners. */
const LONGEST_STEP = 1 / 30;
const STEP = 1 / 60;
const running = new Set<ParticleSystem>();

const NOWHERE = new Vector3();
// These objects are for temporary use within one call.
const spot = new Vector3();
const way = new Vector3();
const paint = new Vector4();

/**
 * The particles of one node of a loaded effect. Each particle gets its own values between Min and Max. Effects in front
 * of the interface also consist of them, under an orthographic camera. A negative scale mirrors their pictures.
 */
export class ParticleSystem extends Drawn {
  accessor playOnAwake = true;
  accessor startColorMin = new Vector4(1, 1, 1, 1);
  accessor startColorMax = new Vector4(1, 1, 1, 1);
  /** Seconds. */
  accessor startDelayMin = 0;
  accessor startDelayMax = 0;
  accessor startLifetimeMin = 1;
  accessor startLifetimeMax = 1;

  #data = NOTHING;
  #material: EffectMaterial | null = null;
  readonly #chance = new Chance(this.id);
  /** The rows of the particles, the oldest first. The living ones end at `#end`. */
  #rows = new Float64Array();
  #end = 0;
  #isEmitting = false;
  #delay = 0;
  #time = 0;
  /** The particles, with fractions, that still have to be emitted. */
  #owed = 0;
  #quads: Quads | null = null;
  readonly #mirror = new Vector3();
  #mirrorVersion = -1;

  /** Sets the system up from the data of a file. @internal */
  setUp(data: ParticleData, material: EffectMaterial | null): void {
    this.#data = data;
    this.#material = material;
    this.#rows = new Float64Array((data.maxParticles ?? MOST_PARTICLES) * ROW);
    this.#end = 0;
    this.playOnAwake = data.playOnAwake ?? true;
    [this.startDelayMin, this.startDelayMax] = data.startDelay ?? [0, 0];
    [this.startLifetimeMin, this.startLifetimeMax] = data.startLifetime;
    const { startColorMin = [1, 1, 1, 1], startColorMax = startColorMin } = data;
    this.startColorMin = new Vector4(...startColorMin);
    this.startColorMax = new Vector4(...startColorMax);
  }

  play(): void {
    this.#isEmitting = true;
    this.#delay = this.#chance.between([this.startDelayMin, this.startDelayMax]);
    this.#time = 0;
    this.#owed = 0;
  }
  /** Stops emitting; the living particles die out. */
  stop(): void {
    this.#isEmitting = false;
  }
  /** Advances by some seconds at once, with `restart` from the start. */
  simulate(seconds: number, restart = false): void {
    if (restart) {
      this.#end = 0;
      this.#chance.restart();
      this.play();
    }
    for (let left = seconds; left > 0; left -= STEP) this.#step(Math.min(left, STEP));
  }
  /** Seconds since `play`. */
  get time(): number {
    return this.#time;
  }
  get isAlive(): boolean {
    return this.#isEmitting || this.#end > 0;
  }
  /** The positions of the living particles. @internal */
  get places(): Vector3[] {
    return Array.from({ length: this.#end / ROW }, (_, index) => this.#read(index * ROW + PLACE, new Vector3()));
  }

  protected override onEnable(): void {
    running.add(this);
    if (this.playOnAwake) this.play();
  }
  protected override onDisable(): void {
    running.delete(this);
    this.#end = 0;
  }
  protected override onDestroy(): void {
    this.#quads?.dispose();
  }
  /** Advances the particles by one frame. @internal */
  advance(seconds: number): void {
    for (let left = seconds; left > 0 && this.isAlive; left -= LONGEST_STEP) this.#step(Math.min(left, LONGEST_STEP));
  }

  #step(seconds: number) {
    if (this.#isEmitting) this.#emit(seconds);
    const { gravity = 0, drag = 0 } = this.#data;
    const rows = this.#rows;
    const speedLeft = Math.max(0, 1 - drag * seconds);
    let kept = 0;
    for (let row = 0; row < this.#end; row += ROW) {
      rows[row + AGE]! += seconds;
      const life = rows[row + AGE]! / rows[row + LIFETIME]!;
      if (life >= 1) continue;
      for (let axis = 0; axis < 3; axis++) {
        rows[row + PLACE + axis]! += rows[row + SPEED + axis]! * seconds;
        rows[row + SPEED + axis]! *= speedLeft;
      }
      rows[row + SPEED + 1]! -= gravity * seconds;
      rows[row + ROTATION]! += rows[row + SPIN]! * seconds;
      if (kept < row) rows.copyWithin(kept, row, row + ROW);
      kept += ROW;
    }
    this.#end = kept;
  }

  #emit(seconds: number) {
    const { duration, looping, rate = 0, bursts = [] } = this.#data;
    const from = this.#time - this.#delay;
    this.#time += seconds;
    const to = this.#time - this.#delay;
    if (to <= 0) return;
    const isOver = !looping && to >= duration;
    this.#owed += rate * ((isOver ? duration : to) - Math.max(from, 0));
    for (const { time, min, max } of bursts) {
      // In a loop the bursts come once in every round.
      const rounds = looping && duration > 0 ? Math.floor((to - time) / duration) : 0;
      const due = time + Math.max(0, rounds) * duration;
      if (due < to && due >= from) this.#owed += Math.round(this.#chance.between([min, max]));
    }
    // The fractions do not add up to exactly 1.
    for (; this.#owed > 0.999; this.#owed--) if (this.#end < this.#rows.length) this.#addParticle();
    if (isOver) this.#isEmitting = false;
  }

  #addParticle() {
    const data = this.#data;
    const chance = this.#chance;
    const rows = this.#rows;
    const row = this.#end;
    this.#end += ROW;
    findStart(data.shape, chance, spot, way);
    way.mul(chance.between(data.startSpeed), way);
    rows[row + AGE] = 0;
    rows[row + LIFETIME] = chance.between([this.startLifetimeMin, this.startLifetimeMax]);
    rows[row + SIZE] = chance.between(data.startSize);
    rows[row + ROTATION] = chance.between(data.startRotation) * DEGREE;
    rows[row + SPIN] = chance.between(data.spin) * DEGREE;
    rows[row + COLOR] = chance.next();
    rows[row + TILE] = chance.next();
    if (data.inWorld) {
      const world = this.owner.transform.currentWorld;
      world.transformCoordinate(spot, spot);
      world.transformDirection(way, way);
      rows[row + SIZE]! *= world.scale;
    }
    this.#write(row + PLACE, spot);
    this.#write(row + SPEED, way);
  }
  #read(at: number, out: Vector3): Vector3 {
    return out.setTo(this.#rows[at]!, this.#rows[at + 1]!, this.#rows[at + 2]!);
  }
  #write(at: number, { x, y, z }: Vector3) {
    this.#rows[at] = x;
    this.#rows[at + 1] = y;
    this.#rows[at + 2] = z;
  }

  /** Which axes are mirrored by negative scales. This checks all nodes above, so it runs only after a change. */
  get #currentMirror(): Vector3 {
    const { transform } = this.owner;
    const { version } = transform;
    if (version !== this.#mirrorVersion) transform.getMirror(this.#mirror);
    this.#mirrorVersion = version;
    return this.#mirror;
  }

  /** @internal */
  override surfaces(): readonly Surface[] {
    if (!this.#end || !this.#material) return [];
    const rows = this.#rows;
    this.#quads ??= new Quads(rows.length / ROW, this.#material);
    const { tiles, sizeOverLife, colorOverLife, stretch = 0, inWorld } = this.#data;
    const { startColorMin: min, startColorMax: max } = this;
    const world = inWorld ? IDENTITY : this.owner.transform.currentWorld;
    const { scale } = world;
    const pictures = tiles ? tiles.columns * tiles.rows : 1;
    this.#quads.begin(tiles?.columns ?? 1, tiles?.rows ?? 1, this.#currentMirror);
    for (let row = 0; row < this.#end; row += ROW) {
      const life = rows[row + AGE]! / rows[row + LIFETIME]!;
      min.lerp(max, rows[row + COLOR]!, paint);
      if (colorOverLife) tint(paint, colorOverLife, life);
      const turns = tiles?.cycles ? life * tiles.cycles : rows[row + TILE]!;
      this.#quads.add(
        world.transformCoordinate(this.#read(row + PLACE, spot), spot),
        rows[row + SIZE]! * scale * (sizeOverLife ? sample(sizeOverLife, life) : 1),
        paint,
        rows[row + ROTATION]!,
        Math.floor(turns * pictures) % pictures,
        stretch ? world.transformDirection(this.#read(row + SPEED, way), way).mul(stretch, way) : NOWHERE,
      );
    }
    this.#quads.end();
    return this.#quads.surfaces;
  }

  /** @internal */
  override copyTo(twin: Sprite3D): void {
    const copy = twin.addComponent(ParticleSystem);
    copy.setUp(this.#data, this.#material);
    copy.playOnAwake = this.playOnAwake;
    copy.startColorMin = this.startColorMin.clone();
    copy.startColorMax = this.startColorMax.clone();
    copy.startDelayMin = this.startDelayMin;
    copy.startDelayMax = this.startDelayMax;
    copy.startLifetimeMin = this.startLifetimeMin;
    copy.startLifetimeMax = this.startLifetimeMax;
    copy.enabled = this.enabled;
  }
}

loop.on('particles', () => {
  for (const system of [...running]) system.advance(loop.delta / 1000);
});
