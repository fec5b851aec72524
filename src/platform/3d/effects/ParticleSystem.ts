import type { ParticleData } from '../../files3d/format';
import { loop } from '../../loop';
import { DEGREE, IDENTITY, Vector3, Vector4 } from '../../math';
import { Drawn, type Surface } from '../draw/painter';
import type { Sprite3D } from '../Sprite3D';
import { Chance } from './Chance';
import { sample } from './curves';
import type { EffectMaterial } from './EffectMaterial';
import { findStart } from './emitter';
import { Quads } from './Quads';

interface Particle {
  readonly place: Vector3;
  readonly speed: Vector3;
  age: number;
  lifetime: number;
  size: number;
  rotation: number;
  spin: number;
  /** 0 to 1: where it lies between the two start colours, and which tile it shows. */
  color: number;
  tile: number;
}

const NOTHING: ParticleData = { duration: 0, startLifetime: [1, 1], startSize: [1, 1], shape: { type: 'point' } };
const MOST_PARTICLES = 100;
/** The longest step, in seconds. Longer ones would make the particles' paths angular. */
const LONGEST_STEP = 1 / 30;
const STEP = 1 / 60;
const running = new Set<ParticleSystem>();

/**
 * The particles of one node of a loaded effect. Each particle takes its own values between Min and Max. Effects over the
 * interface are made of them too, under an orthographic camera. A negative scale mirrors their pictures.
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
  /** The particles that live now, the oldest first. @internal */
  readonly particles: Particle[] = [];
  readonly #dead: Particle[] = [];
  #isEmitting = false;
  #delay = 0;
  #time = 0;
  /** Parts of a particle that are still owed. */
  #owed = 0;
  #quads: Quads | null = null;

  /** Sets the system up from the data of a file. @internal */
  setUp(data: ParticleData, material: EffectMaterial | null): void {
    this.#data = data;
    this.#material = material;
    this.playOnAwake = data.playOnAwake ?? true;
    [this.startDelayMin, this.startDelayMax] = data.startDelay ?? [0, 0];
    [this.startLifetimeMin, this.startLifetimeMax] = data.startLifetime;
    const [red = 1, green = 1, blue = 1, alpha = 1] = data.startColorMin ?? [];
    this.startColorMin = new Vector4(red, green, blue, alpha);
    const [red2 = red, green2 = green, blue2 = blue, alpha2 = alpha] = data.startColorMax ?? [];
    this.startColorMax = new Vector4(red2, green2, blue2, alpha2);
  }

  play(): void {
    this.#isEmitting = true;
    this.#delay = this.#chance.between([this.startDelayMin, this.startDelayMax]);
    this.#time = 0;
    this.#owed = 0;
  }
  /** Makes no new particles; the living ones die out. */
  stop(): void {
    this.#isEmitting = false;
  }
  /** Runs ahead by some seconds, with `restart` from the beginning. */
  simulate(seconds: number, restart = false): void {
    if (restart) {
      this.#dead.push(...this.particles.splice(0));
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
    return this.#isEmitting || this.particles.length > 0;
  }

  protected override onEnable(): void {
    running.add(this);
    if (this.playOnAwake) this.play();
  }
  protected override onDisable(): void {
    running.delete(this);
    this.#dead.push(...this.particles.splice(0));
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
    const { gravity = 0, drag = 0, speedOverLife } = this.#data;
    let kept = 0;
    for (const particle of this.particles) {
      particle.age += seconds;
      if (particle.age >= particle.lifetime) {
        this.#dead.push(particle);
        continue;
      }
      const { place, speed } = particle;
      const factor = speedOverLife ? sample(speedOverLife, particle.age / particle.lifetime) : 1;
      place.add(speed.mul(factor * seconds, way), place);
      speed.mul(Math.max(0, 1 - drag * seconds), speed);
      speed.y -= gravity * seconds;
      particle.rotation += particle.spin * seconds;
      this.particles[kept] = particle;
      kept += 1;
    }
    this.particles.length = kept;
  }

  #emit(seconds: number) {
    const { duration, looping, rate = 0, bursts = [], maxParticles = MOST_PARTICLES } = this.#data;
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
    for (; this.#owed > 0.999; this.#owed -= 1)
      if (this.particles.length < maxParticles) this.particles.push(this.#born());
    if (isOver) this.#isEmitting = false;
  }

  #born(): Particle {
    const data = this.#data;
    const chance = this.#chance;
    const particle = this.#dead.pop() ?? {
      place: new Vector3(),
      speed: new Vector3(),
      age: 0,
      lifetime: 0,
      size: 0,
      rotation: 0,
      spin: 0,
      color: 0,
      tile: 0,
    };
    const { place, speed } = particle;
    findStart(data.shape, chance, place, speed);
    speed.mul(chance.between(data.startSpeed ?? [0, 0]), speed);
    particle.age = 0;
    particle.lifetime = chance.between([this.startLifetimeMin, this.startLifetimeMax]);
    particle.size = chance.between(data.startSize);
    particle.rotation = chance.between(data.startRotation ?? [0, 0]) * DEGREE;
    particle.spin = chance.between(data.spin ?? [0, 0]) * DEGREE;
    particle.color = chance.next();
    particle.tile = chance.next();
    if (data.inWorld) {
      const world = this.owner.transform.currentWorld;
      world.transformCoordinate(place, place);
      world.transformDirection(speed, speed);
      particle.size *= world.scale;
    }
    return particle;
  }

  /** @internal */
  override surfaces(): readonly Surface[] {
    if (!this.particles.length || !this.#material) return [];
    this.#quads ??= new Quads(this.#data.maxParticles ?? MOST_PARTICLES, this.#material);
    const { tiles, sizeOverLife, colorOverLife, stretch = 0, inWorld } = this.#data;
    const { startColorMin: min, startColorMax: max } = this;
    const world = inWorld ? IDENTITY : this.owner.transform.currentWorld;
    const { scale } = world;
    const pictures = tiles ? tiles.columns * tiles.rows : 1;
    this.#quads.begin(tiles?.columns ?? 1, tiles?.rows ?? 1, this.owner.transform.getMirror(mirror));
    for (const { place, speed, age, lifetime, size, rotation, color, tile } of this.particles) {
      const life = age / lifetime;
      min.lerp(max, color, tint);
      if (colorOverLife) fade(tint, colorOverLife, life);
      const turns = tiles?.cycles ? life * tiles.cycles : tile;
      this.#quads.add(
        world.transformCoordinate(place, spot),
        size * scale * (sizeOverLife ? sample(sizeOverLife, life) : 1),
        tint,
        rotation,
        Math.floor(turns * pictures) % pictures,
        world.transformDirection(speed, way).mul(stretch, way),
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

const way = new Vector3();
const spot = new Vector3();
const mirror = new Vector3();
const tint = new Vector4();

function fade(color: Vector4, curve: readonly number[], life: number) {
  color.x *= sample(curve, life, 4, 0);
  color.y *= sample(curve, life, 4, 1);
  color.z *= sample(curve, life, 4, 2);
  color.w *= sample(curve, life, 4, 3);
}
