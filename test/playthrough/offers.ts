/** What a child accepts when a screen offers her more than she has won. */
import { CURRENCY } from '../../src/tables/items';
import type { Child } from './children';
import type { Game } from './Game';

/** On these screens she is offered pieces of characters, pets and staves, gifts, or more of what the day gives. */
const OFFERING =
  /^Panel(AccompanyPartAdv|ClassRoleGet|Collect|ItemChipGet|Offline|PetChipGet|Sign$|Staves|Unlock)|Contract$|TestResult$/;
const FOR_ADS = ['cc_buttonAdvUnlock', 'cc_buttonAddAd', 'cc_buttonAdvGet', 'cc_buttonAdv'];
const FOR_DIAMONDS = ['cc_buttonBuyUnlock', 'cc_buttonAdd', 'cc_buttonBuy'];

const MOST_ADS = 12;
/** What a piece costs on most screens. */
const PRICE = 150;

/** The buttons that she would press on a screen before she leaves it. */
export function offersOn(game: Game, child: Child, panel: string, adsToday: number): readonly string[] {
  if (!OFFERING.test(panel)) return [];
  // The first pieces of some characters are free, and the sign of the ad is missing.
  if (panel === 'PanelCollectOverRole' && !game.find(`${panel}/cc_spriteAdvUnlock`)) return ['cc_buttonAdvUnlock'];
  if (child.ads === 'a dozen' && adsToday < MOST_ADS) return FOR_ADS;
  return child.saves === 'characters' && game.count(CURRENCY.diamond) >= PRICE ? FOR_DIAMONDS : [];
}
