import { Label } from '../../../platform';
import { addScrollViewClick } from '../../../ui/helper/taps';

export const SLIDER_WIDTH = 160;
/** The height of one line of an editor. */
export const SLIDER_HEIGHT = 20;

/**
 * Edits one property of a live object, such as a material. The record from which the object is saved has a property of
 * the same name, which gets every change too.
 */
export abstract class PropEditorBase extends Label {
  protected object!: object;
  protected objectData!: object;

  constructor(
    caption: string,
    protected readonly propName: string,
  ) {
    super();
    const look = { fontSize: 20, color: '#ffffff', width: SLIDER_WIDTH, height: SLIDER_HEIGHT };
    Object.assign(this, { ...look, name: propName, text: caption });
    addScrollViewClick(this, () => this.onClick());
  }

  setObject(object: object, objectData: object) {
    this.object = object;
    this.objectData = objectData;
    this.onRefresh();
  }
  protected get value(): unknown {
    return Reflect.get(this.object, this.propName);
  }
  protected save(value: unknown, saved = value) {
    Reflect.set(this.object, this.propName, value);
    Reflect.set(this.objectData, this.propName, saved);
    this.onRefresh();
  }

  protected onClick() {}
  protected abstract onRefresh(): void;
}
