import { INK } from '../../ui/widgets/inks';
import { DialogBox, type DialogButton } from './DialogBox';
import { createLabel } from './nodes';

const LEAST_BODY_HEIGHT = 124;

/** Shows a notice or a question. Only its buttons close it, and any number of them may be open. */
export function showPromptDialog(title: string, content: string, buttons: readonly DialogButton[]) {
  const look = { width: DialogBox.BODY_WIDTH, wordWrap: true, align: 'center', fontSize: 24, leading: 4 } as const;
  const text = createLabel(content || '正文', { ...look, color: INK.plain });
  const bodyHeight = Math.max(text.height, LEAST_BODY_HEIGHT);
  text.y = (bodyHeight - text.height) / 2;
  new DialogBox({ name: 'SdkPrompt', title, bodyHeight, buttons }).body.addChild(text);
}
