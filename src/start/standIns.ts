/** Stand in for classes that nobody has written yet, and answer "none". The real ones take their places when they load. */

import { partly } from '../core/partly';
import { registry } from '../core/registry';
import { Button, TextInput } from '../platform';

registry.KeyboardDebugTool = { remove() {} };

// The developers' tools are missing in the shipped page, so there these stay.
registry.debug_ui = {
  create_input: (text, x, y, width = 80) =>
    Object.assign(new TextInput(), { text, x, y, width, height: 50, fontSize: 30, color: '#ffffff' }),
  create_btn: (label, owner, click) => {
    const button = Object.assign(new Button(), { label, width: 100, height: 50 });
    button.on('click', owner, click);
    return button;
  },
};
registry.DebugList = partly({ openList() {} });
registry.DebugKeyDown = { onKeyDown() {}, debugGameInfo() {} };
registry.GameRemoteRouter = partly({ create() {}, instance: null });
