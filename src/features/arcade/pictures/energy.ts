import type { ContextOf, PanelTarget } from '../../../contracts/panels';
import type { Done } from '../../../contracts/shared';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrAnsweringGame } from './mgrAnsweringGame';

export const ENERGY_AD = 'add_answering_game_energy';
const STAGE_COST = 10;

/** The player lacks energy: an ad brings more, unless none may be offered now. */
export function askForEnergy() {
  if (mgrAdv.checkActive(ENERGY_AD)) mgrAlert.openPanelLoading('PanelAnsweringGameEnergyAdd', {});
  else mgrAlert.alertDialog('体力不足~');
}

/** Pays for the way into a stage, or tells that the energy is too low. */
export function tryPayStage(): boolean {
  const isPaid = mgrAnsweringGame.tryCostEnergy(STAGE_COST);
  if (!isPaid) askForEnergy();
  return isPaid;
}
/** Opens the next screen on the way into a paid stage, and then calls back. If it fails to load, her energy comes back. */
export function leadToStage<Target extends PanelTarget>(panel: Target, context: ContextOf<Target>, opened?: Done) {
  mgrAlert.openPanelLoading(panel, context, opened, () => mgrAnsweringGame.addEnergy(STAGE_COST));
}
