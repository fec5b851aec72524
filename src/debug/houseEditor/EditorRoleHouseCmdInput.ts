/*
 * Lets a developer fill in one text field per command parameter and hands the texts back in
 * parameter order. `openCmdInput` either confirms at once or opens the panel, whose `buildUi` ties
 * each field to a place in `values`. The OK button passes that array on unchecked, so a number can
 * still arrive as "-" or as an empty text.
 */
import type { PanelContexts } from '../../contracts/panels';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { safeParseFloat } from '../../core/tools/texts';
import { Label, type TextInput } from '../../platform';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import type { CommandEntry } from './commandCatalogue';

/**
 * At most one decimal digit matches: "3", "-3", "3." and "0.5" stay as typed, while "0.25" and
 * ".5" go through `safeParseFloat`.
 */
const NUMBER = /^-?\d+\.?\d?$/;

/** A number is typed character by character, so a lone "-" and an empty text are allowed. */
function normalised(text: string) {
  return text === '' || text === '-' || NUMBER.test(text) ? text : `${safeParseFloat(text, 0)}`;
}

const NODES = {
  cc_labelCmdName: 'Label',
  cc_nodeDialog: 'Box',
  cc_nodeParams: 'Sprite',
  cc_buttonOk: 'UIButton',
} as const;

/** Asks for the parameters of a command. */
export class EditorRoleHouseCmdInput extends withNodes(PanelBase<PanelContexts['EditorRoleHouseCmdInput']>, NODES) {
  override panelLayer = PANEL_LAYER.FUNCTION;
  override panelStyle = PANEL_STYLE.overlay;
  /**
   * A copy, so that typing does not change the caller's array.
   */
  private readonly values = [...this.context.values];

  /** A command without parameters is ready at once. */
  static openCmdInput(
    { name, params }: CommandEntry,
    values: readonly string[],
    confirmed: (values: string[]) => void,
  ) {
    if (params.length === 0) confirmed([]);
    else mgrPanel.openPanel('EditorRoleHouseCmdInput', { name, params, values, confirmed });
  }

  override buildUi() {
    const { name, params } = this.context;
    this.labelCmdName.text = name;
    const rows = this.nodeParams.children;
    // Takes off the height of the unused rows: with 7 rows of 50 and 3 parameters, the dialog
    // loses 200. `putToSelf` needs 7 rows, the most in the catalogue.
    this.nodeDialog.height -= (rows.length - params.length) * rows[0]!.height;
    for (const [index, row] of rows.entries()) {
      const param = params[index];
      row.visible = !!param;
      if (!param) continue;
      row.getChildByName('label', Label)!.text = param.name;
      const input = row.getChildByName('field')!.children[0] as TextInput;
      input.text = this.values[index] ?? '';
      input.on('input', this, () => {
        // Normalise first, so that the field and `values` hold the same text.
        if (param.isNumber) input.text = normalised(input.text);
        this.values[index] = input.text;
      });
    }
  }

  on_click_buttonOk() {
    this.closeWith(() => this.context.confirmed(this.values));
  }
}
