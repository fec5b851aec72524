import { Sprite } from '../../../platform';
import { UIHVLayout } from '../../../ui/components/UIHVLayout';
import { ColorEditor } from './ColorEditor';
import type { PropEditorBase } from './PropEditorBase';
import { SliderEditor, type SliderRange } from './SliderEditor';
import { TabEditor } from './TabEditor';

/** The kind of editor, its caption, the property, and any other arguments of that kind. */
export type EditorRow =
  | readonly [typeof ColorEditor, string, string]
  | readonly [typeof SliderEditor, string, string, SliderRange?]
  | readonly [typeof TabEditor, string, string, readonly string[]];

function createEditor(row: EditorRow): PropEditorBase {
  const [kind, caption, propName] = row;
  switch (kind) {
    case ColorEditor:
      return new ColorEditor(caption, propName);
    case SliderEditor:
      return new SliderEditor(caption, propName, row[3] as SliderRange | undefined);
    default:
      return new TabEditor(caption, propName, row[3] as readonly string[]);
  }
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
