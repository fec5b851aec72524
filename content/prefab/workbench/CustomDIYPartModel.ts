/*
 * Builds the shared material card with words on its ad strip and two more marks, a lock and a
 * flag, both hidden at first.
 */
import { hidden, image, kit } from '../../kit';
import { choice } from './choice';

/**
 * `choice` puts these marks after the ad strip and before its own `free` flag. That flag has the
 * same spot as `spriteFlagNew`, 33, -1, so the two would overlap if both were shown.
 */
export default choice('解锁', [
  hidden(image(kit('card_lock'), { name: 'locked', x: 78, y: 2, width: 32, height: 32 })),
  hidden(image(kit('flag_new'), { name: 'spriteFlagNew', x: 33, y: -1 })),
]);
