import { mgrPart } from '../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../contracts/panels';
import type { LevelRow, PartId } from '../../contracts/rows';
import { type Done, ROOM_TYPE, type RoomType } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';
import { mgrAlert } from '../mgrAlert';

/** Opens the room, where the doll wears these clothes at first. `opened` runs when the curtain is down. */
export function openLevelRoom(parts: readonly PartId[], room: RoomType, opened?: Done) {
  mgrPart.openPanelRoom(room, parts.length ? parts : null, () => {
    _G.sendMsg('JOIN_LEVEL');
    registry.mgrTalk.endTalk();
    opened?.();
  });
}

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
  if (talkId) mgrAlert.openPanelLoading('PanelTalk', talk, opened);
  else openLevelRoom(parts, room, opened);
}

/** Opens the next level of the candy box. */
export function openCandyBoxLevel(opened?: Done) {
  const level = db.get_candy_box_level_db(registry.mgrSpecialLevel.getCandyBoxLevel());
  if (level) openLevel(level, { bCandyBox: true }, ROOM_TYPE.candyBox, opened);
}
