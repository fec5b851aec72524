/** The lists of the testers' debugger. */
import { Mathf } from '../../core/tools/Mathf';
import { stage } from '../../platform';
import { addBox, addLabel, addShade, CENTRED, inMiddle } from '../screen/nodes';
import { showPromptDialog } from '../screen/promptDialog';
import { addScrollArea, onTap, swallowTaps } from '../screen/touch';

const ROW_HEIGHT = 40;
const ROW_STEP = 44;
const TITLE_HEIGHT = 50;
const CLOSE_WIDTH = 64;
const PADDING = 5;
const SIDE_MARGIN = 50;

/**
 * The picker's smallest and largest height, depending on its rows. If there are more rows, half of the next one is
 * visible.
 */
const LOWEST = 430;
const HIGHEST = 826;
const ROWS_IN_LOWEST = 8.5;

export interface Choice {
  readonly text: string;
  readonly onPick?: () => void;
}

/**
 * Shows a list to choose from. Its button or a tap beside it closes it, and so does a choice unless `keepOpen` is set.
 */
export function showPickerDialog(title: string, choices: readonly Choice[], { keepOpen = false } = {}) {
  const shade = addShade('SdkPicker', '#00000080');
  onTap(shade, () => shade.destroy());

  const height = Mathf.clamp(LOWEST + ROW_STEP * (choices.length - ROWS_IN_LOWEST), LOWEST, HIGHEST);
  const body = addBox(shade, inMiddle(stage.width - 2 * SIDE_MARGIN, height), '#a7a7a7');
  body.name = 'body';
  swallowTaps(body);

  const width = body.width - 2 * PADDING;
  const heading = { x: PADDING, width: width - CLOSE_WIDTH, height: TITLE_HEIGHT, valign: 'middle' } as const;
  addLabel(body, title || '标题', { ...heading, fontSize: 36, color: '#000000' });
  const corner = { x: body.width - CLOSE_WIDTH, width: CLOSE_WIDTH, height: TITLE_HEIGHT };
  const close = addLabel(body, '关闭', { ...corner, ...CENTRED, name: 'close', color: '#000000' });
  onTap(close, () => shade.destroy());

  const area = { x: PADDING, y: TITLE_HEIGHT, width, height: height - TITLE_HEIGHT - PADDING };
  addBox(body, area, '#616161');

  const list = addScrollArea(body, area);
  for (const [place, { text, onPick }] of choices.entries()) {
    const row = addBox(list, { y: place * ROW_STEP, width, height: ROW_HEIGHT }, '#0000003f');
    addLabel(row, text, { x: PADDING, width: width - 2 * PADDING, height: ROW_HEIGHT, valign: 'middle' });
    onTap(row, () => {
      onPick?.();
      if (!keepOpen) shade.destroy();
    });
  }
}

/** Shows a long text in rows of this many characters. A tap on a row enlarges it. */
export function showBigTextWithPickerDialog(title: string, text: string, size: number) {
  const choices: Choice[] = [];
  for (let start = 0; start < text.length; start += size) {
    const piece = text.slice(start, start + size);
    choices.push({ text: piece, onPick: () => showPromptDialog('完整内容', piece, [{ text: '好的' }]) });
  }
  showPickerDialog(title, choices, { keepOpen: true });
}
