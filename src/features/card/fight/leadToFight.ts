import type { ContextOf, PanelTarget } from '../../../contracts/panels';
import type { Done } from '../../../contracts/shared';
import { mgrAlert } from '../../../hub/mgrAlert';
import { returnHeldTicket } from '../rules/tickets';

/** Opens the next screen on the way to a fight, and then calls back. If it fails to load, the ticket is returned. */
export function leadToFight<Target extends PanelTarget>(panel: Target, context: ContextOf<Target>, opened?: Done) {
  mgrAlert.openPanelLoading(panel, context, opened, returnHeldTicket);
}
