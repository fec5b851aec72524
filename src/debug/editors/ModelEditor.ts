import { _G } from '../../core/_G';
import { type KeyInput, Sprite, Sprite3D, Vector3 } from '../../platform';
import { DebugBase } from '../kit/DebugBase';
import { NodeOperate } from '../kit/NodeOperate';
import type { PropEditorGroup } from '../kit/propEditors/PropEditorGroup';
import type { TextRow } from '../kit/TextList';

/** The look of all lists in the editors. */
export const LIST = { width: 180, rowHeight: 50, fontSize: 20 };

const FIELD_OF_VIEW = 25;
const CAMERA = new Vector3(0, 2, 2);

/** The backdrop hides the doll of the screen below, which would otherwise be visible behind the model. */
const BACKDROP = '#2a2545f0';

/** The plate behind the settings, which may cover a model. Its edge is as wide as the space between two settings. */
const PLATE = { edge: 5, width: 170, color: '#141020b0' };

const COLOR = { marked: '#00ff00', plain: '#ff0000' };

/** Rows of a list; those with settings of their own are green. */
export const markedRows = (names: readonly string[], isMarked: (name: string, index: number) => boolean): TextRow[] =>
  names.map((name, index) => ({ name, color: isMarked(name, index) ? COLOR.marked : COLOR.plain }));

/** A developers' panel with 3D models that the pointer turns and moves. */
export abstract class ModelEditor extends DebugBase {
  protected override closeSize = 50;
  /** Dragging with Ctrl or Alt moves this node. Dragging without a key turns `roleRoot`, which contains the models. */
  protected readonly root = new Sprite3D();
  protected readonly roleRoot = this.root.addChild(new Sprite3D());

  override buildUi() {
    this.createScene3DBack(0, FIELD_OF_VIEW, CAMERA);
    this.scene3DBack.root.addChild(this.root);
    this.node.addChildAt(new Sprite(), 0).graphics.drawRect(0, 0, _G.canvasWidth, _G.canvasHeight, BACKDROP);
    this.own(new NodeOperate(this.addTouchArea(), this.root, this.roleRoot));
    this.registerMsg({ SYS_KEY_DOWN: (key) => this.onKeyDown(key) });
  }
  protected abstract onKeyDown(key: KeyInput): void;

  /** Places the settings on the left. They appear when something is chosen. */
  protected addSettings(rows: PropEditorGroup) {
    this.node.addChild(rows).pos(10, 70);
    rows.visible = false;
    const { edge, width, color } = PLATE;
    const height = rows.propEditors.reduce((sum, editor) => sum + editor.height + edge, edge);
    rows.graphics.drawRect(-edge, -edge, width, height, color);
  }
}
