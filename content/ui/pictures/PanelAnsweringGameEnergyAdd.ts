/*
 * Offers ten hearts for an ad when the player has too few to go on, or lets them give up; the
 * amount stands in both the hearts and labelDesc, so change both.
 */
import { button, dialog, label } from '../../kit';
import { hearts } from './hearts';

export default dialog({
  title: '补充体力',
  body: [
    hearts('*10', 84),
    label('体力不足，补充10体力再继续吧！', 'body', 400, { name: 'labelDesc', height: 72, wordWrap: true }),
  ],
  buttons: [
    button('放 弃', { name: 'buttonGiveUp', tone: 'lilac' }),
    button('领取', { name: 'buttonGet', sign: 'video' }),
  ],
});
