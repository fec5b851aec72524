import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { withNodes } from '../../ui/base/withNodes';
import { getThanksGifts } from './gifts';
import { showGift } from './looks';

/** The numbers in the names of the nodes that show the gifts. */
const GIFT_PLACES = [1, 2, 3, 4, 5] as const;

const NODES = {
  cc_reward1: 'Sprite',
  cc_reward2: 'Sprite',
  cc_reward3: 'Sprite',
  cc_reward4: 'Sprite',
  cc_reward5: 'Sprite',
  cc_rewardIcon1: 'Sprite',
  cc_rewardIcon2: 'Sprite',
  cc_rewardIcon3: 'Sprite',
  cc_rewardIcon4: 'Sprite',
  cc_rewardIcon5: 'Sprite',
  cc_label_reward1: 'Label',
  cc_label_reward2: 'Label',
  cc_label_reward3: 'Label',
  cc_label_reward4: 'Label',
  cc_label_reward5: 'Label',
} as const;

/** The base of the offers that promise the rows of `follow_rewards_db`. */
export abstract class ThanksOffer extends withNodes(PanelBase3D, NODES) {
  protected showThanksGifts() {
    const gifts = getThanksGifts();
    for (const place of GIFT_PLACES) {
      const gift = gifts[place - 1];
      this[`reward${place}`].visible = !!gift;
      if (gift) showGift(gift, this[`rewardIcon${place}`], this[`label_reward${place}`]);
    }
  }
}
