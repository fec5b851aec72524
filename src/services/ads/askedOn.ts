import type { Done } from '../../contracts/shared';
import type { PanelBase } from '../../ui/base/PanelBase';

let askedOn: readonly PanelBase[] | null = null;

/** While an ad pays: the screens that were open when the player asked for it. Otherwise null. */
export const screensOfAd = () => askedOn;

/** Lets an ad pay. What opens meanwhile waits until the player is back on one of these screens. */
export function payOn(screens: readonly PanelBase[] | null, pay: Done) {
  askedOn = screens;
  try {
    pay();
  } finally {
    askedOn = null;
  }
}
