import { KEY } from '../../../core/KEY';
import { Logger } from '../../../core/Logger';
import { MsgHandler } from '../../../core/MsgHandler';
import { registry } from '../../../core/registry';
import { Mathf } from '../../../core/tools/Mathf';
import type { KeyInput, Transform } from '../../../platform';
import type { PanelBase } from '../../../ui/base/PanelBase';

const ARROWS: readonly number[] = [KEY.left, KEY.up, KEY.right, KEY.down];

type Getter = (property: string) => number;
type Setter = (property: string, value: number) => void;
interface Target {
  readonly get: Getter;
  readonly set: Setter;
}

/**
 * Helps a developer to find good numbers by eye: while the panel has the focus, keys change properties of an object
 * step by step, and P prints them. The letters W, A, S, D and the arrows may change two different objects.
 *
 * ```ts
 * KeyboardDebugTool.create(this).trasform(this.model.transform);
 * KeyboardDebugTool.create(this).target(node).up('y').down('y').target(camera).up2('fieldOfView');
 * ```
 *
 * @public For the developer, who deletes these lines again.
 */
export class KeyboardDebugTool {
  private static readonly _instance = new Map<PanelBase, KeyboardDebugTool>();

  private readonly messages = new MsgHandler();
  private readonly props = new Map<number, readonly [property: string, step: number]>();
  private letters: Target | null = null;
  private arrows: Target | null = null;

  private constructor(private readonly bindPanel: PanelBase) {
    this.messages.registerMsg({ SYS_KEY_DOWN: (key) => this.onKeyDown(key) });
  }

  /** A panel has only one tool: a new one replaces the old one. */
  static create(panel: PanelBase) {
    this.remove(panel);
    const tool = new KeyboardDebugTool(panel);
    this._instance.set(panel, tool);
    return tool;
  }
  static remove(panel: PanelBase) {
    this._instance.get(panel)?.dispose();
    this._instance.delete(panel);
  }

  /** All keys change the first target. If there is another one, the arrows change that. */
  target(object: object): this;
  target(setter: Setter, getter: Getter): this;
  target(objectOrSetter: object | Setter, getter?: Getter): this {
    const target: Target = getter
      ? { set: objectOrSetter as Setter, get: getter }
      : {
          set: (property, value) => Reflect.set(objectOrSetter, property, value),
          get: (property) => Reflect.get(objectOrSetter, property),
        };
    this.letters ??= target;
    this.arrows = target;
    return this;
  }

  setProp(keyCode: number, property: string, step: number) {
    this.props.set(keyCode, [property, step]);
    return this;
  }
  up = (property: string, step = -1) => this.setProp(KEY.W, property, step);
  down = (property: string, step = 1) => this.setProp(KEY.S, property, step);
  left = (property: string, step = -1) => this.setProp(KEY.A, property, step);
  right = (property: string, step = 1) => this.setProp(KEY.D, property, step);
  up2 = (property: string, step = -1) => this.setProp(KEY.up, property, step);
  down2 = (property: string, step = 1) => this.setProp(KEY.down, property, step);
  left2 = (property: string, step = -1) => this.setProp(KEY.left, property, step);
  right2 = (property: string, step = 1) => this.setProp(KEY.right, property, step);

  /** Moves and tilts a 3D node. */
  trasform(transform: Transform, step = 0.02) {
    return this.target(transform)
      .up('localPositionY', -step)
      .down('localPositionY', step)
      .left('localPositionX', step)
      .right('localPositionX', -step)
      .up2('localRotationEulerX', 1)
      .down2('localRotationEulerX', -1)
      .left2('localPositionZ', step)
      .right2('localPositionZ', -step);
  }

  dispose() {
    this.messages.stopProcMsg();
  }

  private targetOf(keyCode: number) {
    return ARROWS.includes(keyCode) ? this.arrows : this.letters;
  }
  private onKeyDown({ keyCode }: KeyInput) {
    if (this.bindPanel.isDisposed) return this.dispose();
    if (!this.bindPanel.isFocus) return;
    if (keyCode === KEY.P) return this.print();
    const target = this.targetOf(keyCode);
    const [property, step] = this.props.get(keyCode) ?? [];
    if (target && property && step) target.set(property, target.get(property) + step);
  }
  private print() {
    const values = new Map<string, number>();
    for (const [keyCode, [property]] of this.props) {
      const value = this.targetOf(keyCode)?.get(property);
      if (value !== undefined) values.set(property, Mathf.round(value, 4));
    }
    const lines = [...values].map(([property, value]) => `key:[${property}]=[${value}]`);
    Logger.console_log(['------ start ctrl key info ------', ...lines, '------ end ctrl key info ------'].join('\n'));
  }
}

registry.KeyboardDebugTool = KeyboardDebugTool;
declare module '../../../core/registry' {
  interface Registry {
    /** Only exists in pages for developers. */
    KeyboardDebugTool?: Pick<typeof KeyboardDebugTool, 'remove'>;
  }
}
