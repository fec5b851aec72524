import type { Done } from '../../../../contracts/shared';
import { playCinema } from '../../../../scripts/cinema/playCinema';
import type { RoleHouseStageRow } from '../../../../tables/role-house';
import type { SpineId } from '../../../../tables/types';

/** In the stories of the detectives, this figure is replaced by the one that the player has chosen. */
const DETECTIVE: SpineId = 'zt_common';

/** Plays the story before a stage, if there is one, and then continues. */
export function playStory({ cinemaId }: Readonly<RoleHouseStageRow>, goOn: Done, detective?: SpineId) {
  if (!cinemaId) return goOn();
  playCinema(cinemaId, goOn, detective && { replaceMap: { [DETECTIVE]: detective } });
}
