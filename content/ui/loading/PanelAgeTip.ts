/*
 * Shows the age notice with its own text, which it hands to ageNotice along with the height.
 */
import { button, dialog } from '../../kit';
import { ageNotice } from './ageNotice';

/**
 * Each entry becomes one paragraph. The numbers are part of the text, so a new entry shifts those
 * after it.
 */
const notice = [
  '1. 本游戏是一款换装、化妆类休闲游戏，适合年满8周岁及以上的用户。建议未成年人在家长的陪伴下使用。',
  '2. 本游戏讲述童话故事，画面清新可爱，没有语音和文字聊天。',
  '3. 未成年用户只能在周五、周六、周日和法定节假日的20时至21时玩1小时。',
  '4. 未满8周岁的用户不能付费；8至16周岁的用户，单次不超过50元，每月不超过200元；16至18周岁的用户，单次不超过100元，每月不超过400元。',
  '5. 搭配颜色、认识服饰，可以培养孩子的审美和想象力。',
].join('\n');

export default dialog({
  title: '适龄提示',
  width: 520,
  body: [ageNotice(430, notice)],
  buttons: [button('确 定', { name: 'buttonYes', textName: 'yesLabel', width: 190 })],
});
