import { _G } from '../../src/core/_G';

/** The name under which the device stores the player's record. */
export const RECORD = `record_game${_G.GAME_ID}`;
/** The demo channel's copy of it, from which a damaged record would be repaired. */
export const CLOUD_COPY = 'cloudStorage_key';
