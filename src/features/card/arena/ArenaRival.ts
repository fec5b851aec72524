import { db } from '../../../data/tables/db';
import { Label } from '../../../platform';
import { ViewBase } from '../../../ui/base/ViewBase';
import { growIn } from '../../../ui/effects/entrances';
import { mgrCard } from '../mgrCard';
import type { ArenaOpponent } from '../saved';

/** Seconds from one rival to the next, as they appear. */
const POP_STEP = 0.2;

/** One of the five rivals on the arena's page: her face, her power, and what a win against her gives. */
export class ArenaRival extends ViewBase<void> {
  /** `place` counts from 0. */
  meet({ rankNameId, diffficulty, cardData, bDefeated }: ArenaOpponent, place: number) {
    const name = db.get_rank_name_db(rankNameId);
    if (name) this.getChild('spriteEnemyHeadIcon')?.loadImage(name.icon);
    this.write('labelEnemyName', name?.name);
    const power = cardData.reduce((sum, { cardId, count }) => sum + mgrCard.calcEnemyCardPower(cardId, count), 0);
    this.write('layoutEnemyPower/labelEnemyPower', `${power}`);
    const difficulty = db.get_card_pvp_range_db(diffficulty);
    if (difficulty) {
      this.getChild('spriteDifficultyTag')?.loadImage(difficulty.icon);
      this.write('layoutRewardDesc/labelRewardDesc', mgrCard.describeReward(difficulty)?.words);
    }
    this.getChild('nodeDefeated')?.setVisible(bDefeated);
    growIn(this.resNode, { delay: place * POP_STEP });
  }
  private write(path: string, text = '') {
    const label = this.getChild(path);
    if (label instanceof Label) label.text = text;
  }
}
