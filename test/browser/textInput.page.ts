/** The page's text box, in which the player edits a text input. */
import { stage, TextInput } from '../../src/platform';
import { startStage, tapCanvas } from './canvas';
import { frames } from './time';

/**
 * Looked up anew at each call, because the element is gone once editing has ended.
 */
const box = () => document.querySelector('input');

/**
 * What Safari does while Chinese characters are being composed, and after that: its events contain the least
 * information.
 */
function compose(text: string, isDone: boolean) {
  box()!.dispatchEvent(new CompositionEvent('compositionstart'));
  box()!.value = text;
  // The event has no data and its isComposing is false, so only the compositionstart before it
  // tells that the text is unfinished.
  box()!.dispatchEvent(new InputEvent('input'));
  // No input event follows, so the finished text must be taken over at compositionend itself.
  if (isDone) box()!.dispatchEvent(new CompositionEvent('compositionend'));
}

export default async function run(): Promise<string[]> {
  await startStage();
  const faults: string[] = [];
  const check = (what: string, value: unknown, wanted: unknown) => {
    // Compares as strings, so arrays match by content: [100, 200] becomes "100,200".
    if (`${value}` !== `${wanted}`) faults.push(`${what}: ${value}, not ${wanted}`);
  };
  const input = stage.addChild(new TextInput());
  Object.assign(input, { x: 100, y: 200, width: 200, height: 40, fontSize: 24, text: '你', prompt: '名字' });
  const heard: string[] = [];
  input.on('input', input, () => {
    heard.push(input.text);
    // Shortens the text while its own event is still running: four characters are heard, three
    // remain, and the box must follow.
    input.text = input.text.slice(0, 3);
  });

  let keys = 0;
  stage.on('keydown', stage, () => {
    keys += 1;
  });
  const press = (element: Element, key: KeyboardEventInit = {}) =>
    element.dispatchEvent(new KeyboardEvent('keydown', { bubbles: true, ...key }));

  tapCanvas(150, 220);
  // No frame may pass before this: phones open their keyboard only for a focus set while the touch
  // is being handled.
  check('The focus, inside the event', document.activeElement, box());
  const { x, y, width, height } = box()!.getBoundingClientRect();
  check('The place', [x, y, width, height], [100, 200, 200, 40]);
  check('The text', box()!.value, '你');
  compose('你ha', false);
  check('Heard while composing', heard, []);
  compose('你好世界', true);
  check('Heard', heard, ['你好世界']);
  check('Rewritten', box()!.value, '你好世');
  // Key code 229 marks a key that the input method has used, so this Enter must not end the
  // editing.
  box()!.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', keyCode: 229 }));
  check('The focus after the Enter that accepts the characters', document.activeElement, box());
  press(box()!);
  await frames(2);
  check('Shortcuts while the player types', keys, 0);
  // Ctrl with Alt is how AltGr arrives, which types characters on many keyboards. Of these two
  // presses only the second may count.
  press(box()!, { code: 'Digit1', ctrlKey: true, altKey: true });
  press(box()!, { code: 'Digit1', ctrlKey: true });
  await frames(2);
  check('Shortcuts that type nothing', keys, 1);
  tapCanvas(400, 600);
  await frames(2);
  check('The box after a press elsewhere', box(), null);
  check('The final text', input.text, '你好世');
  press(document.body);
  await frames(2);
  check('Shortcuts afterwards', keys, 2);
  // dispatchEvent returns false once a listener has prevented the default, which works only for
  // cancelable events. True therefore means that the browser still gets the key.
  const isLeftToBrowser = (key: KeyboardEventInit) => press(document.body, { cancelable: true, ...key });
  // Who has magnified the page must be able to bring it back.
  const pageKeys = ['r', 'R', '0', '-', '+'].map((key) => ({ key, ctrlKey: true }));
  check('Keys that the page keeps', pageKeys.filter(isLeftToBrowser).length, pageKeys.length);
  const barKeys = [{ key: 'f', ctrlKey: true }, { key: "'" }, { key: '/' }, { key: 'Alt', altKey: true }];
  check('Keys that open something of the browser', barKeys.filter(isLeftToBrowser).length, 0);
  return faults;
}
