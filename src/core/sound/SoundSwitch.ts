import { Mathf } from '../tools/Mathf';

/** The volume of the music or of the effects: the player's own choice, or silence while somebody has paused them. */
export class SoundSwitch {
  private ownVolume = 1;
  private readonly reasons = new Set<string>();

  constructor(private readonly setVolume: (volume: number) => void) {}

  /** The player's choice, from 0 to 1. A pause does not change it. */
  get volume() {
    return this.ownVolume;
  }
  set volume(volume: number) {
    this.ownVolume = Mathf.clamp01(volume);
    this.apply();
  }

  get pauseCount() {
    return this.reasons.size;
  }
  pause(reason: string) {
    this.reasons.add(reason);
    this.apply();
  }
  resume(reason: string) {
    this.reasons.delete(reason);
    this.apply();
  }

  private apply() {
    this.setVolume(this.reasons.size === 0 ? this.ownVolume : 0);
  }
}
