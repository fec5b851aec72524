import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../ui/base/withNodes';
import { showItem } from '../../ui/helper/icons';
import { getThanksGifts } from './gifts';

/** The numbers in the names of the nodes that show the gifts. */
const GIFT_PLACES = [1, 2, 3, 4, 5] as const;

const NODES = {
  ...numbered('cc_reward', GIFT_PLACES, 'Sprite'),
  ...numbered('cc_rewardIcon', GIFT_PLACES, 'Sprite'),
  ...numbered('cc_label_reward', GIFT_PLACES, 'Label'),
} as const;

/** The base of the offers that promise the rows of `follow_rewards_db`. */
export abstract class ThanksOffer extends withNodes(PanelBase3D, NODES) {
  protected showThanksGifts() {
    const gifts = getThanksGifts();
    for (const place of GIFT_PLACES) {
      const gift = gifts[place - 1];
      this[`reward${place}`].visible = !!gift;
      if (gift) showItem(gift, this[`label_reward${place}`], this[`rewardIcon${place}`]);
    }
  }
}
