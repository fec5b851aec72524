import type { EffectId } from '../../contracts/rows';
import { mgrRes } from '../../core/load/mgrRes';
import { mgrSound } from '../../core/sound/mgrSound';
import { db } from '../../data/tables/db';
import { type ParticleSystem, type Prefab3D, type Sprite3D, TrailNode3D, timer, type Vector4 } from '../../platform';
import { findAllShurikenParticleSystem } from '../../ui/helper/nodes';
import { SpriteBase3D } from './SpriteBase3D';

/** Effects that start within this many seconds make only one sound. */
const SOUND_PAUSE = 0.15;

/** One showing of an effect: all particle systems of its file, treated as one. */
export class Effect extends SpriteBase3D {
  protected systems: readonly ParticleSystem[] = [];
  protected prefab: Prefab3D | null = null;

  constructor(readonly effectId: EffectId) {
    super();
    this.resourceName = db.get_effect_db(effectId)?.res ?? '';
    mgrRes.markOrnament(this.resourceName);
    this.create();
  }
  protected override onResourceLoaded(prefab: Prefab3D) {
    this.prefab = prefab;
    prefab.addReference();
    this.resNode = prefab.create();
    this.systems = findAllShurikenParticleSystem(this.resNode);
  }

  play() {
    const sound = db.get_effect_db(this.effectId)?.sound;
    if (sound) mgrSound.playSoundIfTimeout(sound, 'effect', SOUND_PAUSE);
    this.eachSystem((system) => system.play());
  }
  /** Stops creating particles; the last ones die out. */
  stop() {
    this.eachSystem((system) => system.stop());
  }
  simulate(seconds: number, restart?: boolean) {
    this.eachSystem((system) => system.simulate(seconds, restart));
  }
  /** Moves the effect to a time, in seconds since its start. */
  setCurrentTime(time: number) {
    this.eachSystem((system) => system.simulate(time - system.time));
  }
  setColor(color: Vector4) {
    this.eachSystem((system) => {
      system.startColorMin = system.startColorMax = color.clone();
    });
  }
  private eachSystem(call: (system: ParticleSystem) => void) {
    this.callIfLoaded(() => {
      for (const system of this.systems) call(system);
    });
  }
  /** Clears the trails that the effect has left behind. */
  resetTrail(node?: Sprite3D) {
    this.callIfLoaded(() => {
      for (const trail of trailsOf(node ?? this.resNode)) {
        if (trail.time) timer.frameOnce(1, trail, restoreTime, trail.time);
        trail.time = 0;
      }
    });
  }

  /** The file stays in memory until the pictures need room: a runner touches the next star half a second later. */
  override dispose() {
    super.dispose();
    this.prefab?.removeReference();
    this.prefab = null;
  }
}

function trailsOf(node: Sprite3D): TrailNode3D[] {
  const own = node instanceof TrailNode3D ? [node] : [];
  return [...own, ...node.children.flatMap(trailsOf)];
}
function restoreTime(this: TrailNode3D, time: number) {
  this.time = time;
}
