import { type Sprite, timer } from '../../../platform';
import type { Particle } from '../../../render/models/Particle';

interface Playing {
  readonly id: string;
  readonly effect: Particle;
  readonly followed: Sprite;
}

/** The effects that scripts play in a house. They are noted here so that scripts can stop them. */
export class HouseEffects {
  private playing: Playing[] = [];

  add(id: string, effect: Particle, followed: Sprite, seconds: number) {
    const one = { id, effect, followed };
    this.playing.push(one);
    timer.once(seconds * 1000, followed, () => this.forget(one));
  }
  private forget(one: Playing) {
    this.playing = this.playing.filter((each) => each !== one);
  }

  stop(id: string) {
    for (const one of this.playing.filter((each) => each.id === id)) {
      this.forget(one);
      // If the node was destroyed, its effect went back to the pool, and may be in use elsewhere.
      if (!one.followed.destroyed) one.effect.stopAndPutback();
    }
  }
}
