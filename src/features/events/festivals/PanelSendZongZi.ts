import type { SoundId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { mgrSound } from '../../../core/sound/mgrSound';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { LEVEL_STAGE } from '../../../data/statistics/levels';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { leaveCandyBox } from '../../../hub/wayBack/fromFestivals';
import { mgrSpecialLevel } from '../../../room/mgrSpecialLevel';
import { GiftPanel } from './GiftPanel';
import { sendZongZiItem } from './GiftReceiverItem';

const ASKS: SoundId = 'duanwu_02';
/** Statistics event: a friend gets the rice dumpling. */
const GIVES = 67006;

/** The player chooses who gets the rice dumpling. */
export class PanelSendZongZi extends GiftPanel {
  protected readonly Item = sendZongZiItem;
  protected readonly chip = { itemId: 'candy_box_chip', dropId: '63' };
  protected readonly stages = { back: LEVEL_STAGE.candyBoxTalk, done: LEVEL_STAGE.candyBox };

  override buildUi() {
    super.buildUi();
    mgrSound.playSound(ASKS);
  }
  protected countGift() {
    mgrSpecialLevel.endCandyBoxLevel();
    GameStatistics.statisCommonEvent(GIVES);
  }
  protected offerChip() {
    const goHome = () => {
      if (!this.lacksChips) return;
      GameStatistics.statisOnStageEnd(this.stages.done);
      mgrGame.tryEnterMain(() => this.close());
    };
    mgrAlert.openPanelLoading('PanelZongZiOver', { fOnClick1: (got) => got && goHome(), fOnClick2: goHome });
  }
  protected goBack(left: Done) {
    leaveCandyBox(left);
  }
}
