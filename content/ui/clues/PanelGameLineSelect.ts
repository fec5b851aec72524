import { label, roundButton } from '../../kit';
import { question } from './pieces';

export default question([
  label('', 'body', 340, { name: 'labelHint', x: 50, y: 108, height: 96, wordWrap: true }),
  roundButton('sound', { name: 'buttonVoice', x: 440, y: 144 }),
]);
