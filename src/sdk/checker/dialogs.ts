/** Dialogs of the SDK: choices, notices and short messages. */
import { Label, type Sprite, stage, Tween } from '../../platform';
import { addBox, addLabel, addScrollArea, addShade, getRootNode, onTap } from './layer';

const SHADE = '#00000080';
export const TEXT = '#606060';
const ROW_HEIGHT = 40;
const ROW_GAP = 4;

export interface Choice {
  readonly text: string;
  readonly onPick: () => void;
}

/** A list to choose from. A tap beside it closes it. */
export function showPickerDialog(title: string, choices: readonly Choice[], keepOpen = false) {
  const TOP = 50;
  const listHeight = choices.length * (ROW_HEIGHT + ROW_GAP);
  const width = stage.width - 100;
  const height = Math.min(Math.max(listHeight + TOP + 5, 430), stage.height - 200);

  const shade = addShade(SHADE);
  onTap(shade, () => shade.destroy());
  const body = addBox(shade, 50, (stage.height - height) / 2, width, height, '#A7A7A7');
  onTap(body, () => {});
  addLabel(body, title, { x: 5, y: 6, fontSize: 32, color: '#000000' });
  addBox(body, 5, TOP, width - 10, height - TOP - 5, '#616161');
  const list = addScrollArea(body, 5, TOP, width - 10, height - TOP - 5);
  for (const [place, { text, onPick }] of choices.entries()) {
    const row = addBox(list, 0, place * (ROW_HEIGHT + ROW_GAP), width - 10, ROW_HEIGHT, '#0000003F');
    addLabel(row, text, { x: 5, height: ROW_HEIGHT, valign: 'middle' });
    onTap(row, () => {
      onPick();
      if (!keepOpen) shade.destroy();
    });
  }
}

/** A box in the middle of the stage; all goes when its shade is destroyed. */
export function openBox(title: string, width: number, height: number) {
  const shade = addShade(SHADE);
  const box = addBox(shade, (stage.width - width) / 2, (stage.height - height) / 2, width, height, '#FFFFFF');
  addLabel(box, title, { y: 20, width, align: 'center', fontSize: 32, color: '#262626' });
  return { shade, box };
}
/** In the middle of the box, at its lower edge. */
export function addButton(box: Sprite, text: string, onClick: () => void) {
  const size = { width: 160, height: 56 };
  const button = addBox(box, (box.width - size.width) / 2, box.height - 78, size.width, size.height, '#6495ED');
  addLabel(button, text, { ...size, align: 'center', valign: 'middle', fontSize: 30 });
  onTap(button, onClick);
}

/** A notice with one button. A text that is higher than the stage can be scrolled. */
export function alertPrompt(title: string, content: string, buttonText: string, onClose = () => {}) {
  const WIDTH = 460;
  const AROUND = 190;
  const look = { x: 25, width: WIDTH - 50, wordWrap: true, align: 'center', fontSize: 24, color: TEXT } as const;
  const text = Object.assign(new Label(), look, { text: content });
  const height = Math.min(text.height, stage.height - AROUND);
  const { shade, box } = openBox(title, WIDTH, Math.max(320, height + AROUND));
  addScrollArea(box, 0, 80, WIDTH, height).addChild(text);
  addButton(box, buttonText, () => {
    shade.destroy();
    onClose();
  });
}

/** Floats up and goes by itself. */
export function showMsgTip(text: string) {
  const tip = addLabel(getRootNode(), text, { width: stage.width, wordWrap: true, align: 'center', stroke: 3 });
  tip.y = stage.height / 4;
  Tween.to(tip, { y: tip.y - 100 }, 1000, 'linear', () => {
    Tween.to(tip, { y: tip.y - 50, alpha: 0 }, 500, 'linear', () => tip.destroy());
  });
}
