/** Music or effects: heard while the player has them on and nobody holds them back. */
export class SoundSwitch {
  private isOn = true;
  private readonly reasons = new Set<string>();

  constructor(private readonly setVolume: (volume: 0 | 1) => void) {}

  get enabled() {
    return this.isOn;
  }
  set enabled(isOn: boolean) {
    this.isOn = isOn;
    this.apply();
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
    this.setVolume(this.isOn && this.reasons.size === 0 ? 1 : 0);
  }
}
