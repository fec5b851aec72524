import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { screensOfAd } from '../../services/ads/askedOn';
import { mgrAlert } from '../mgrAlert';

/**
 * Tells the player about a new character or pet if an ad brings it after she has left the screen where she asked for
 * it. Otherwise that screen shows it.
 */
export function tellIfAway(findName: () => string | undefined) {
  const screen = screensOfAd()?.findLast(({ panelStyle }) => panelStyle === PANEL_STYLE.fullScreen);
  if (screen?.isClosing || screen?.isCovered) mgrAlert.alertText(`恭喜你获得了${findName() ?? ''}`);
}
