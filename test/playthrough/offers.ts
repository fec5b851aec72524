/** What a child accepts when a screen offers her more than she has won. */
import type { PanelName } from '../../src/contracts/panels';
import { CURRENCY } from '../../src/tables/items';
import type { Child } from './children';
import type { Game } from './Game';

/** Here she can get pieces of characters, pets and staves, gifts, or more of what the day gives. */
const OFFERING =
  /^Panel(AccompanyPartAdv|ClassRoleGet|Collect|ItemChipGet|Offline|PetChipGet|Sign$|Staves|Unlock)|Contract$|TestResult$/;
const FOR_ADS = ['cc_buttonAdvUnlock', 'cc_buttonAddAd', 'cc_buttonAdvGet', 'cc_buttonAdv'];
const MOST_ADS = 12;

/** Here a character or a pet is completed. */
const COMPLETING = /^Panel(CollectOver|CollectRoleDetail|Unlock(?!ALZS|Jgz|Stave))/;
const FOR_DIAMONDS = ['cc_buttonBuyUnlock', 'cc_buttonBuy'];
const PRICE = 150;

/** Whether her diamonds pay for all pieces that are missing. A single one would be of no use to her. */
function canComplete(game: Game, panel: string): boolean {
  const chips = game.view<{ readonly chips?: unknown } | null>(panel as PanelName)?.chips;
  const missing = Array.isArray(chips) ? chips[1] - chips[0] : 1;
  return COMPLETING.test(panel) && game.count(CURRENCY.diamond) >= PRICE * missing;
}

/** The buttons that she would press on a screen before she leaves it. */
export function offersOn(game: Game, child: Child, panel: string, adsToday: number): readonly string[] {
  if (!OFFERING.test(panel)) return [];
  // The first pieces of some characters are free, and the sign of the ad is missing.
  if (panel === 'PanelCollectOverRole' && !game.find(`${panel}/cc_spriteAdvUnlock`)) return ['cc_buttonAdvUnlock'];
  if (child.ads === 'a dozen' && adsToday < MOST_ADS) return FOR_ADS;
  return child.saves === 'characters' && canComplete(game, panel) ? FOR_DIAMONDS : [];
}
