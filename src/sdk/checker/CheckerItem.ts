/** What the testers' debugger shows, from left to right and from top to bottom. */
export interface CheckerItem {
  readonly type: 'newLine' | 'label' | 'labelArea' | 'button' | 'inputBox';
  /** By which its text can be read and changed while the panel is open. */
  readonly name?: string;
  readonly text?: string;
  readonly onClick?: () => void;
}

export const newLine: CheckerItem = { type: 'newLine' };

export function label(text: string, name?: string): CheckerItem {
  return { type: 'label', text, name };
}
/** Takes the whole width. */
export function labelArea(text: string, name?: string): CheckerItem {
  return { type: 'labelArea', text, name };
}
export function button(text: string, onClick: () => void, name?: string): CheckerItem {
  return { type: 'button', text, onClick, name };
}
/** Begins empty; `text` counts until something is typed. */
export function inputBox(name: string, text: string): CheckerItem {
  return { type: 'inputBox', name, text };
}
