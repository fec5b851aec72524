/** The items of the testers' debugger. They follow each other from left to right and from top to bottom. */

export interface CheckerItem {
  readonly type: 'newLine' | 'label' | 'labelArea' | 'button' | 'inputBox';
  /** The name by which the item's text is read and changed while the panel is open. */
  readonly name?: string;
  readonly text?: string;
  /** Only an input box takes a size. */
  readonly width?: number;
  readonly height?: number;
  readonly onClick?: () => void;
  /** This hears of every new text, whether it was typed or set by code. */
  readonly onTextChanged?: (text: string) => void;
}

export const newLine: CheckerItem = { type: 'newLine' };

export function label(text: string, name?: string): CheckerItem {
  return { type: 'label', text, name };
}

/** A label area takes the whole width and wraps its text. */
export function labelArea(text: string, name?: string): CheckerItem {
  return { type: 'labelArea', text, name };
}

export function button(text: string, onClick: () => void, name?: string): CheckerItem {
  return { type: 'button', text, onClick, name };
}

/** An input box begins empty; its `text` counts until something is typed. */
export function inputBox(name: string, text: string, width?: number): CheckerItem {
  return { type: 'inputBox', name, text, width };
}
