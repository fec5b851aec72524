import type { PlayedPage } from '../../tools/PlayedPage';
import { readSign, type Sign } from '../playthrough/guideSigns';
import { playStepInBrowser, type SkincareStep } from '../playthrough/skincareStrokes';

/** More signs than the tutorial has. */
const MOST_SIGNS = 40;
/** A button rests for half a second after a tap. */
export const REST = 0.6;
/** Where the tutorial leaves her: the first client sits in the makeup room. */
export const ROOM = 'PanelRoom/cc_btnOk';

/** A new player cannot read, so she does what the fingers show her, from the choice of her doll to the makeup room. */
export async function followTutorial(game: PlayedPage, look: (sight: string) => Promise<void>): Promise<void> {
  const next = `playtest.canTap('${ROOM}') ? { tap: '${ROOM}' } : (${readSign})(playtest)`;
  for (let count = 0; count < MOST_SIGNS; count += 1) {
    const sign = await game.waitFor<Sign>(next);
    await look(`the sign for ${Object.values(sign)}`);
    if ('tap' in sign && sign.tap === ROOM) return;
    // The guide may have gone on while she looked.
    if ('tap' in sign) await game.tryTap(sign.tap);
    else await playStepInBrowser(game, sign.stroke as SkincareStep);
    await game.pass(REST);
  }
  throw new Error('The tutorial leads nowhere');
}
