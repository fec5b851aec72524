/*
 * Fills in what GiftPanel leaves open for the greeting card: its list entries, chip, statistics
 * and way back.
 */
import type { NpcId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { PETID_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { LEVEL_STAGE } from '../../../data/statistics/levels';
import { mgrAlert } from '../../../hub/mgrAlert';
import { closeOrGoHome } from '../../../hub/wayBack/closeOrGoHome';
import { leaveButterfly } from '../../../hub/wayBack/fromFestivals';
import { mgrSpecialLevel } from '../../../room/mgrSpecialLevel';
import { GiftPanel } from './GiftPanel';
import { sendGreetingCardItem } from './GiftReceiverItem';

/** Statistics events: a card is given, and to whom. */
const GIVES = 57011;
/**
 * Sent with the id of the friend.
 */
const RECEIVER = 57012;

/** The player chooses who gets the greeting card. */
export class PanelSendGreetingCard extends GiftPanel {
  protected readonly Item = sendGreetingCardItem;
  protected readonly chip = { itemId: 'pet_twd_chip', dropId: '63' };
  /**
   * The stage is the same before and after the gift, so both buttons end it alike.
   */
  protected readonly stages = { back: LEVEL_STAGE.butterfly, done: LEVEL_STAGE.butterfly };

  protected countGift(npcId: NpcId) {
    mgrSpecialLevel.endPetTwdLevel();
    GameStatistics.statisCommonEvent(GIVES);
    GameStatistics.statisCommonEvent(RECEIVER, npcId);
  }
  /**
   * GiftPanel calls this only while chips are lacking, but the offer itself can change that, so
   * goOn asks again. If some are still lacking and the player follows the offer, leave takes her
   * back. Otherwise the panel closes or goes home.
   */
  protected offerChip() {
    const goOn = (leads: boolean) => {
      if (!leads || !this.lacksChips) closeOrGoHome(this);
      else this.leave(this.stages.done);
    };
    mgrAlert.openPanelLoading('PanelCollectOverPet', {
      desc: '去集齐碎片，召唤苕纹蝶吧',
      petId: PETID_NAME_MAP.TWD,
      // Only a plain true counts as accepted; no value at all is taken as a refusal.
      fOnClick1: (got) => goOn(got === true),
      fOnClick2: () => goOn(true),
    });
  }
  protected goBack(left: Done) {
    leaveButterfly(left);
  }
}
