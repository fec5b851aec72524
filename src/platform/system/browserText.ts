/** The page's text box in which the player edits a text. It looks like the text that it covers. */
import type { System, TextPlace } from './types';

const ENTER = 13;

export const editText: System['editText'] = (editing) => {
  const { font, color, align, text } = editing;
  const box = document.createElement('input');
  box.value = text;
  box.style.cssText = 'position:fixed;margin:0;padding:0;border:0;outline:0;background:none;box-sizing:border-box';
  Object.assign(box.style, { fontFamily: font, textAlign: align, color });
  const moveTo = ({ x, y, width, height, fontSize }: TextPlace) =>
    Object.assign(box.style, {
      left: `${x}px`,
      top: `${y}px`,
      width: `${width}px`,
      height: `${height}px`,
      fontSize: `${fontSize}px`,
    });
  moveTo(editing);

  let told = text;
  const tell = () => {
    if (box.value === told) return;
    told = box.value;
    editing.onInput(told);
  };
  let isComposing = false;
  box.addEventListener('compositionstart', () => {
    isComposing = true;
  });
  box.addEventListener('compositionend', () => {
    isComposing = false;
    tell();
  });
  box.addEventListener('input', () => {
    if (!isComposing) tell();
  });
  box.addEventListener('keydown', ({ keyCode }) => {
    // The Enter that accepts composed characters has another code, and in Safari only this code tells the difference.
    if (keyCode === ENTER) box.blur();
  });
  box.addEventListener('blur', () => {
    tell();
    box.remove();
    editing.onEnd();
  });
  document.body.append(box);
  box.focus();
  return {
    setText(next) {
      told = next;
      if (box.value !== next) box.value = next;
    },
    moveTo,
    close: () => box.blur(),
  };
};
