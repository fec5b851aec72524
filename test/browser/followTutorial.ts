import type { PlayedPage } from '../../tools/PlayedPage';
import { readSign, type Sign } from '../playthrough/guideSigns';
import { playStepInBrowser, type SkincareStep } from '../skincareStrokes';

/** More than the number of signs in the tutorial. */
const MOST_SIGNS = 40;
/** A button takes no taps for half a second after a tap. */
export const REST = 0.6;
/** Where the tutorial ends: the first client sits in the makeup room. */
export const ROOM = 'PanelRoom/cc_btnOk';

/** A new player cannot read, and so does what the fingers show, from the choice of a doll to the makeup room. */
export async function followTutorial(game: PlayedPage, look: (sight: string) => Promise<void>): Promise<void> {
  const next = `playtest.canTap('${ROOM}') ? { tap: '${ROOM}' } : (${readSign})(playtest)`;
  for (let count = 0; count < MOST_SIGNS; count++) {
    const sign = await game.waitFor<Sign>(next);
    await look(`the sign for ${Object.values(sign)}`);
    if ('tap' in sign && sign.tap === ROOM) return;
    // The guide may have continued in the meantime.
    if ('tap' in sign) await game.tryTap(sign.tap);
    else await playStepInBrowser(game, sign.stroke as SkincareStep);
    await game.pass(REST);
  }
  throw new Error('The tutorial leads nowhere');
}
