/*
 * Brings the room panels to the moment after a client has been served. Nearly all samples run
 * serveClient first, which starts a level and settles it with the worn parts; the result panels
 * then get a context or are opened by takePhoto. The room itself also needs the lottery suits.
 */
import { mgrPart } from '../../avatar/parts/mgrPart';
import { ROOM_TYPE } from '../../contracts/shared';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { db } from '../../data/tables/db';
import { mgrLevel } from '../../hub/game/mgrLevel';
import { PanelOverNormal } from '../../room/result/PanelOverNormal';
import { endClientLevel, settle } from '../../room/roomModes';
import { nothing, type Samples } from '../Sample';
import { takeLotterySuits } from '../takeLotterySuits';

/** Serves the first client who talks with what the doll wears; the client is happy. */
function serveClient() {
  // This is a place in the level array, not an id, and it would be -1 if no level had a talkId.
  const firstWhoTalks = db.get_level_db_arr().findIndex(({ talkId }) => talkId);
  mgrLevel.setLastLevel(0, firstWhoTalks);
  mgrLevel.startLevel(mgrLevel.getLastLevel());
  // Settling takes curLevelDb, so the level has to be started before this call.
  settle(mgrPart.partsWear, mgrLevel.curLevelDb, true);
}

/** The result of the client's level. */
const result = {
  roomType: ROOM_TYPE.client,
  // The first argument is fixed; only the bonus is left to the panel that calls back.
  fOnClick: (hasBonus: boolean) => endClientLevel(true, hasBonus),
};
/**
 * PanelFriends is opened this way too, through PanelOverNormal and not by its own name.
 */
const takePhoto = () => PanelOverNormal.openPanel(nothing, {});

export default {
  PanelFriends: {
    prepare: serveClient,
    open: takePhoto,
    // The gift panel is awaited first and closed afterwards, so that it does not cover
    // PanelFriends.
    isComplete: (playtest) => playtest.isOpen('PanelItemGet'),
    uncover: (playtest) => playtest.close('PanelItemGet'),
  },
  PanelHighScoreArtifact: { prepare: serveClient, context: result },
  PanelOver: { prepare: serveClient, context: result },
  PanelOverNormal: { prepare: serveClient, open: takePhoto },
  PanelOverRemedy: { prepare: serveClient, context: { roomType: ROOM_TYPE.client, fOnClick: nothing } },
  PanelPhoto: { prepare: serveClient, isComplete: 'cc_buttonOk' },
  PanelRoom: {
    prepare() {
      serveClient();
      takeLotterySuits();
    },
    // The parts are read when the panel is opened, not when this module loads.
    open: () => mgrPanel.openPanel('PanelRoom', { type: ROOM_TYPE.client, parts: mgrPart.partsWear }),
    isComplete: 'cc_btnBack',
  },
  PanelRoomPartBuyDialog: { context: { partId: '12001', fOnYes: nothing, fOnCancel: nothing } },
  PanelRoomResult: { isComplete: (playtest) => playtest.textOf('PanelRoomResult/cc_labelTip').endsWith('！') },
  PanelTalk: { prepare: serveClient, isComplete: (playtest) => playtest.find('PanelTalk/cc_readed') !== null },
} satisfies Samples;
