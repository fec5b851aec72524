import { Sprite } from '../../../platform';
import { UIHVLayout } from '../../../ui/components/UIHVLayout';
import type { ColorEditor } from './ColorEditor';
import type { PropEditorBase } from './PropEditorBase';
import type { SliderEditor, SliderRange } from './SliderEditor';
import type { TabEditor } from './TabEditor';

/** The kind of editor, its caption, the property, and any other arguments of that kind. */
export type EditorRow =
  | readonly [typeof ColorEditor, string, string]
  | readonly [typeof SliderEditor, string, string, SliderRange?]
  | readonly [typeof TabEditor, string, string, readonly string[]];

function createEditor([Editor, ...values]: EditorRow): PropEditorBase {
  return new (Editor as new (...values: readonly unknown[]) => PropEditorBase)(...values);
}

/**
 * A column of editors for one object:
 *
 * ```ts
 * const group = new PropEditorGroup([
 *   [SliderEditor, '重力', 'gravity', [0, 0.05, 2]],
 *   [ColorEditor, '阴影颜色', 'shadowColor'],
 * ]);
 * group.setObject(material, record);
 * ```
 */
export class PropEditorGroup extends Sprite {
  readonly propEditors: readonly PropEditorBase[];

  constructor(rows: readonly EditorRow[]) {
    super();
    const layout = this.addComponent(UIHVLayout);
    Object.assign(layout, { align: 'head', horizon: false, space: 5 });
    this.propEditors = rows.map(createEditor);
    for (const editor of this.propEditors) layout.addChild(editor);
  }
  setObject(object: object, objectData: object) {
    for (const editor of this.propEditors) editor.setObject(object, objectData);
  }
}
