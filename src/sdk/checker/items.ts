/** The items of the testers' debugger, laid out from left to right and from top to bottom. */

export interface CheckerItem {
  readonly type: 'newLine' | 'label' | 'labelArea' | 'button' | 'inputBox';
  /** The name for reading and changing the item's text while the panel is open. */
  readonly name?: string;
  readonly text?: string;
  /** Only an input box has a size. */
  readonly width?: number;
  readonly height?: number;
  readonly onClick?: () => void;
  /** Runs for every new text, whether it was typed or set by code. */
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

/** An input box starts empty; its `text` is used until something is typed. */
export function inputBox(name: string, text: string, width?: number): CheckerItem {
  return { type: 'inputBox', name, text, width };
}
