import { label, roundButton } from '../../kit';
import { question, thingIn } from './pieces';

export default question([
  // Her belonging says the same to a child who cannot read.
  thingIn('imageThing', 88, 158),
  label('', 'body', 250, { name: 'labelHint', x: 142, y: 108, height: 96, wordWrap: true }),
  roundButton('sound', { name: 'buttonVoice', x: 440, y: 144 }),
]);
