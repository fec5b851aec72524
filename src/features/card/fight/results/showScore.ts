/** How every result of a fight starts. */
import type { PanelContexts } from '../../../../contracts/panels';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Label, Sprite } from '../../../../platform';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { GConfig } from '../../../../sdk/GConfig';
import type { PanelBase } from '../../../../ui/base/PanelBase';
import { mgrCard } from '../../mgrCard';
import { AD_DRAW_PLACE } from '../../rules/packs';
import { markResultSeen } from '../endFight';

const SOUND = { won: 'zlvsd_22', lost: 'zlvsd_23' } as const;
const SHARE_SLOT = 39;

interface Result extends Pick<PanelBase, 'own'> {
  readonly context: Pick<PanelContexts['PanelCardFightingResult'], 'winRoundCount' | 'loseRoundCount'>;
  readonly labelScore: Label;
  readonly nodeWin: Sprite;
  readonly nodeFail: Sprite;
}

/** Shows the winner's page or the loser's, and returns whether the player has won. */
export function showScore(result: Result): boolean {
  const { context, labelScore, nodeWin, nodeFail } = result;
  const { winRoundCount, loseRoundCount } = context;
  result.own({ dispose: markResultSeen });
  const hasWon = winRoundCount > loseRoundCount;
  labelScore.font = GConfig.bmf_score;
  labelScore.text = `${winRoundCount}:${loseRoundCount}`;
  nodeWin.visible = hasWon;
  nodeFail.visible = !hasWon;
  mgrSound.playSound(hasWon ? SOUND.won : SOUND.lost);
  mgrCard.alertCardAdDraw(hasWon ? AD_DRAW_PLACE.fightWon : AD_DRAW_PLACE.fightLost);
  return hasWon;
}

/** Offers to share the recording of the fight, and may open the lucky cat. */
export function offerShare(panel: object) {
  if (mgrGuide.isGuiding) return;
  mgrAlert.tryOpenShare(panel, SHARE_SLOT, '快和小伙伴一起来对战吧！', '快去对战吧！');
  PanelDialogCat.tryOpenPanel(SHARE_SLOT);
}
