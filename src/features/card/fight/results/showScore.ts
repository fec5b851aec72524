/** What all results of a fight begin with. */
import type { PanelContexts } from '../../../../contracts/panels';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Label, Sprite } from '../../../../platform';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { GConfig } from '../../../../sdk/GConfig';
import { mgrCard } from '../../mgrCard';
import { AD_DRAW_PLACE } from '../../rules/packs';
import { holdTicket } from '../../rules/tickets';

const SOUND = { won: 'zlvsd_22', lost: 'zlvsd_23' } as const;
const SHARE_SLOT = 39;

interface Result {
  readonly context: Pick<PanelContexts['PanelCardFightingResult'], 'winRoundCount' | 'loseRoundCount'>;
  readonly labelScore: Label;
  readonly nodeWin: Sprite;
  readonly nodeFail: Sprite;
}

/** Shows the page of the winner or the other one, and tells whether the player has won. */
export function showScore({ context, labelScore, nodeWin, nodeFail }: Result): boolean {
  const { winRoundCount, loseRoundCount } = context;
  const hasWon = winRoundCount > loseRoundCount;
  mgrCard.clearTempCardInfos();
  holdTicket(null);
  labelScore.font = GConfig.bmf_score;
  labelScore.text = `${winRoundCount}:${loseRoundCount}`;
  nodeWin.visible = hasWon;
  nodeFail.visible = !hasWon;
  mgrSound.playSound(hasWon ? SOUND.won : SOUND.lost);
  mgrCard.alertCardAdDraw(hasWon ? AD_DRAW_PLACE.fightWon : AD_DRAW_PLACE.fightLost);
  return hasWon;
}

/** Offers to share the film of the fight, and may invite to the lucky cat. */
export function offerShare(panel: object) {
  if (mgrGuide.isGuiding) return;
  mgrAlert.tryOpenShare(panel, SHARE_SLOT, '快和小伙伴一起来对战吧！', '快去对战吧！');
  PanelDialogCat.tryOpenPanel(SHARE_SLOT);
}
