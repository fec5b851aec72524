import type { Done } from '../../contracts/shared';
import { MsgHandler } from '../../core/MsgHandler';

/** Calls back once, as soon as the hub is in front of all other screens. */
export function whenHome(call: Done) {
  const messages = new MsgHandler();
  messages.registerListeners({
    UI_MAIN_FOCUS_CHANGE: (isInFront) => {
      if (!isInFront) return;
      messages.stopProcMsg();
      call();
    },
  });
  messages.startProcMsg();
}
