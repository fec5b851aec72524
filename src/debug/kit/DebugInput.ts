/*
 * Shows a title, a text field and a confirm button around the middle of the screen. Confirming
 * hands the text to the callback through `closeWith`; an empty field gives a message and leaves
 * the panel open.
 */
import type { PanelContexts } from '../../contracts/panels';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { mgrAlert } from '../../hub/mgrAlert';
import { DebugBase } from './DebugBase';
import { create_btn, create_input, create_label } from './widgets';

const TITLE_WIDTH = 500;
const INPUT_WIDTH = 200;
/**
 * Only centres the button. It is not passed to `create_btn`, so it has to agree with that
 * function's default width.
 */
const BUTTON_WIDTH = 100;

/** Asks for a text. */
export class DebugInput extends DebugBase<PanelContexts['DebugInput']> {
  /** `onInputCallback` never gets an empty text. */
  static openInput(title: string, onInputCallback?: (text: string) => void) {
    mgrPanel.openPanel(DebugInput, { title, onInputCallback });
  }

  override buildUi() {
    const middle = _G.center;
    const title = this.node.addChild(create_label(middle.x - TITLE_WIDTH / 2, middle.y - 100, TITLE_WIDTH));
    Object.assign(title, { align: 'center', text: this.context.title });
    const input = this.node.addChild(create_input('', middle.x - INPUT_WIDTH / 2, middle.y - 50, INPUT_WIDTH));
    const confirm = () => {
      // Spaces count as text, since nothing trims them. Without a callback the panel just closes.
      if (input.text) this.closeWith(() => this.context.onInputCallback?.(input.text));
      else mgrAlert.alertText('请输入正确的内容.');
    };
    this.node.addChild(create_btn('确定', this, confirm)).pos(middle.x - BUTTON_WIDTH / 2, middle.y + 30);
  }
}
