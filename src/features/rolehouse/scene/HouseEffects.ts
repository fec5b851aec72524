import { type Sprite, timer } from '../../../platform';
import type { Particle } from '../../../render/models/Particle';

interface Playing {
  readonly id: string;
  readonly effect: Particle;
  readonly followed: Sprite;
}

/** The effects that scripts play in a house, so that they can stop them. */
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
    for (const one of this.playing.filter((each) => each.id === id).toReversed()) {
      this.forget(one);
      // An effect goes back to its pool with the node that it followed, and may play elsewhere by now.
      if (!one.followed.destroyed) one.effect.stopAndPutback();
    }
  }
}
