/** The frames of greeting cards. */
import type { TableContent } from '../../src/tables/registry';
import { cardFrames } from '../crafts/cardFrames';
import { byId } from '../pipeline/byId';

export default byId(
  cardFrames.map(({ isForAd }, index) => {
    // The id follows from the place in `cardFrames` and names both pictures, so a frame inserted
    // in the middle shifts the ids and pictures of all later ones.
    const id = index + 1;
    return {
      id,
      icon: `res/icon/greeting/small${id}.png`,
      image: `res/ui/pnl_greeting_card/frame${id}.png`,
      bAd: isForAd,
    };
  }),
) satisfies TableContent<'greeting_card_frame_db'>;
