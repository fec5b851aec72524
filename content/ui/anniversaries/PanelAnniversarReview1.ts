/** The review of the second anniversary. The character whom the player chose stands at its end; code places her. */
import { sprite } from '../../kit';
import { reviewPage } from './review';

export default reviewPage('两周年回顾', {
  words: '送给你的周年礼物',
  picture: [sprite(350, 500, { name: 'spriteRole' })],
});
