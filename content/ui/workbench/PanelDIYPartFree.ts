/*
 * Tells the player that this use is free, with the same `speaker` as the offer but one button.
 */
import { button, paper, ribbon } from '../../kit';
import { SIZE, speaker } from './offer';

export default paper({ ...SIZE, close: 'buttonClose' }, [
  ribbon('本次免费', { top: -26 }),
  ...speaker('获得本次免费\n使用资格，\n马上试试吧！'),
  button('确 定', { name: 'buttonOk', x: SIZE.width / 2, y: SIZE.height - 74, width: 210 }),
]);
