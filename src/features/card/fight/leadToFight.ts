import type { Done } from '../../../contracts/shared';
import { mgrAlert } from '../../../hub/mgrAlert';
import { returnHeldTicket } from '../rules/tickets';
import type { StageKey } from './stageOf';

/** Opens the way into a fight, and then calls back. If it fails to load, the ticket is returned. */
export function leadToFight(stage: StageKey, opened?: Done) {
  mgrAlert.openPanelLoading('PanelCardStagePreview', stage, opened, returnHeldTicket);
}
