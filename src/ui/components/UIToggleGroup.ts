import { ToggleRule, UIToggle } from './UIToggle';

/**
 * Allows at most one of the toggles among its node's children to be on. Sends `all_switch_off` when the last one goes
 * off.
 */
export class UIToggleGroup extends ToggleRule {
  private toggles: UIToggle[] = [];

  get isAllSwitchOff() {
    return this.toggles.every((toggle) => !toggle.isChecked);
  }

  protected override onAwake() {
    this.refreshToggles();
  }

  /**
   * Call this after the children have changed. If several toggles are on, only the last child of them stays on. If one
   * must be on and none is, the last child goes on and sends its events.
   */
  refreshToggles() {
    this.toggles = this.owner.children.flatMap((child) => child.getComponent(UIToggle) ?? []).reverse();
    const [first, ...others] = this.toggles.filter((toggle) => toggle.isChecked);
    for (const toggle of others) toggle.switchOff(true);
    if (!first && !this.allowSwitchOff) this.toggles[0]?.check();
  }

  updateToggles(changed: UIToggle) {
    if (!this.enabled) return;
    if (changed.isChecked) {
      for (const toggle of this.toggles) {
        if (toggle !== changed && toggle.isChecked && toggle.enabled) toggle.switchOff(false);
      }
    } else if (this.isAllSwitchOff) {
      this.owner.event('all_switch_off');
    }
  }
}
