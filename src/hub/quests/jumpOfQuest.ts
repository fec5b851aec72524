import type { PanelName } from '../../contracts/panels';
import type { QuestRow } from '../../contracts/rows';
import { JUMP_PANEL, type JumpId } from '../../tables/codes';
import { mgrAccompany } from '../game/mgrAccompany';

/** Where the doll chooses the game. */
const HER_CHOICE: readonly JumpId[] = [JUMP_PANEL.INSIDE, JUMP_PANEL.OUTSIDE];

/**
 * The jump to where a quest is done. A tired doll plays no other game until tomorrow, but skincare is always possible,
 * and it counts for every quest that asks for a game.
 */
export function jumpOfQuest({ jump }: Readonly<Pick<QuestRow, 'jump'>>) {
  return jump && HER_CHOICE.includes(jump) && mgrAccompany.isTired ? JUMP_PANEL.SKINCARE : jump;
}

/** The same for a quest that names the screen where it is done. */
export const panelOfQuest = (panel: PanelName): PanelName =>
  panel === 'PanelInside' && mgrAccompany.isTired ? 'PanelSkincare' : panel;
