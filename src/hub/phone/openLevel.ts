import { mgrPart } from '../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../contracts/panels';
import type { LevelRow } from '../../contracts/rows';
import type { Done, RoomType } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { mgrAlert } from '../mgrAlert';

/**
 * Opens a level. The client may want to talk first; the talk then leads on. `opened` runs when the next screen has
 * opened or the curtain is down.
 */
export function openLevel(
  { talkId, parts }: Readonly<Pick<LevelRow, 'talkId' | 'parts'>>,
  talk: PanelContexts['PanelTalk'] | null,
  room: RoomType,
  opened?: Done,
) {
  if (talkId) return mgrAlert.openPanelLoading('PanelTalk', talk, opened);
  mgrPart.openPanelRoom(room, parts.length ? parts : null, () => {
    _G.sendMsg('JOIN_LEVEL');
    registry.mgrTalk.endTalk();
    opened?.();
  });
}
