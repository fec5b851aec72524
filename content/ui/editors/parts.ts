/** Plates, buttons and fields of the developers' editors. */
import { called, type Extra, holding, image, make, tappable, toggle, type ViewNode } from '../../kit';
import { fonts } from '../../kit/theme/text';

const words = { font: fonts.text, fontSize: 18, color: '#ffffff', valign: 'middle', align: 'center' } as const;
const HEIGHT = 32;
const inside = { left: 4, right: 4, top: 0, bottom: 0 };

export const editorLabel = (text: string, width: number, extra: Extra): ViewNode =>
  make('Label', { ...words, align: 'left', height: HEIGHT, ...extra, text, width });

/** Code finds the caption by the name "label", unless it has a node name of its own. */
export function editorButton(
  text: string,
  width: number,
  { skin = 'res/debug/btn01.png', ...extra }: Extra,
  caption?: Extra,
): ViewNode {
  // The caption is as wide as its text, so that code can fit the button to it.
  const room = { centerX: 0, centerY: 0, height: HEIGHT, maxWidth: width - 8 };
  const label = make('Label', { ...words, ...room, text, ...caption });
  return tappable(
    holding(image(skin, { height: HEIGHT, ...extra, width }), [caption ? label : called('label', label)]),
  );
}

export const editorField = (name: string, width: number, extra: Extra = {}): ViewNode =>
  holding(image('res/debug/field.png', { width, height: HEIGHT, ...extra }), [
    make('TextInput', { ...words, ...inside, name, text: '' }),
  ]);

export const editorTick = (name: string, extra: Extra): ViewNode =>
  toggle(image('res/debug/check_on.png'), image('res/debug/check_off.png'), { name, isChecked: false, ...extra });
