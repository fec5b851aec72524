import type { Sprite } from '../../../platform';
import { mgrDailyQuest } from './mgrDailyQuest';

/** Of the two characters who promise their clothes, shows only those who still have something new. */
export function showOwners({ bride, mermaid }: { readonly bride: Sprite; readonly mermaid: Sprite }) {
  const [hasBride = false, hasMermaid = false] = mgrDailyQuest.garmentsLeft;
  bride.visible = hasBride;
  mermaid.visible = hasMermaid;
}
