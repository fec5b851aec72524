import type { ContextOf, PanelTarget } from '../../../contracts/panels';
import type { Done } from '../../../contracts/shared';
import { goToNewDay } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrAnsweringGame } from './mgrAnsweringGame';

export const ENERGY_AD = 'add_answering_game_energy';
const STAGE_COST = 10;

/** Tells the player that she lacks energy, and offers an ad for more if there is one. */
export function askForEnergy() {
  if (goToNewDay()) return;
  if (mgrAdv.checkActive(ENERGY_AD)) mgrAlert.openPanelLoading('PanelAnsweringGameEnergyAdd', {});
  else mgrAlert.alertDialog('体力不足~');
}

/** Pays the energy for a stage, or says that there is too little. */
export function tryPayStage(): boolean {
  const isPaid = mgrAnsweringGame.tryCostEnergy(STAGE_COST);
  if (!isPaid) askForEnergy();
  return isPaid;
}
/**
 * Opens the next screen on the way into a paid stage, and then calls back. If it fails to load, the energy is returned.
 */
export function leadToStage<Target extends PanelTarget>(panel: Target, context: ContextOf<Target>, opened?: Done) {
  mgrAlert.openPanelLoading(panel, context, opened, () => mgrAnsweringGame.giveBackEnergy(STAGE_COST));
}
