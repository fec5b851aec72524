import { type PointerInput, Script } from '../../platform';

/** What a toggle knows about its group. */
export abstract class ToggleRule extends Script {
  /** Whether all toggles may be off. Otherwise one always stays on. */
  allowSwitchOff = false;
  abstract readonly isAllSwitchOff: boolean;
  /** A toggle calls this when it has changed. */
  abstract updateToggles(changed: UIToggle): void;
}

/**
 * Turns its node into a switch with two looks, its children "on" and "off". Sends `uibutton_click` when it goes on, and
 * `ui_toggle` after every change.
 */
export class UIToggle extends Script {
  /** Whether the child "on" or "off" is shown after every change. */
  autoUpdateCheckMark = true;

  private _isChecked = false;

  get node() {
    return this.owner;
  }
  /** The toggle group on the parent node, if there is one. */
  get toggleGroup() {
    return this.owner.parent?.getComponent(ToggleRule) ?? null;
  }

  get isChecked() {
    return this._isChecked;
  }
  set isChecked(isChecked: boolean) {
    this.change(isChecked, false);
  }
  set checkState(isChecked: boolean) {
    this.change(isChecked, true);
  }
  toggle() {
    this.change(!this._isChecked, false);
  }
  /** Switches the toggle on. With `silent` it sends nothing, but a toggle that goes off because of it still does. */
  check(silent = false) {
    this.change(true, silent);
  }
  uncheck(silent = false) {
    this.change(false, silent);
  }
  /** In a group that always keeps one toggle on, only another toggle can switch it off. */
  private change(isChecked: boolean, silent: boolean) {
    if (isChecked === this._isChecked) return;
    const group = this.toggleGroup?.enabled ? this.toggleGroup : null;
    if (!isChecked && group && !group.allowSwitchOff) return;
    this.setState(isChecked);
    group?.updateToggles(this);
    if (silent) return;
    if (isChecked) this.owner.event('uibutton_click');
    this.owner.event('ui_toggle', isChecked);
  }
  /** The group uses this to switch the toggle off, whatever the rules say. */
  switchOff(silent: boolean) {
    this.setState(false);
    if (!silent) this.owner.event('ui_toggle', false);
  }
  private setState(isChecked: boolean) {
    this._isChecked = isChecked;
    if (this.autoUpdateCheckMark) this.updateCheckMark();
  }

  /** @public For groups that may have all toggles off. */
  isAllSwitchOff() {
    return this.toggleGroup?.isAllSwitchOff ?? false;
  }
  updateCheckMark() {
    this.owner.getChildByName('on')?.setVisible(this._isChecked);
    this.owner.getChildByName('off')?.setVisible(!this._isChecked);
  }

  protected override onAwake() {
    const { owner } = this;
    owner.on('click', this, this.tap);
    owner.on('uibutton_click', this, this.simulateTap);
    this.updateCheckMark();
  }

  private tap(input?: PointerInput) {
    input?.stopPropagation();
    if (input && this.enabled) this.toggle();
  }
  /** Guides tap a toggle by sending `uibutton_click` with "dummy". */
  private simulateTap(value?: object | 'dummy') {
    if (value === 'dummy') this.toggle();
  }
}
