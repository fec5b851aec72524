/** The table of all guides, and the labels to which their steps jump. */
import type { GuideEvent } from '../../contracts/guide';
import type { PanelGuide } from './PanelGuide';

/** One step of a guide. `GUD` creates the usual kinds; any function that accepts the running guide is also a step. */
export type GuideStep = (guide: PanelGuide) => void;

/** The scripts of each event. */
export const GuideScript = new Map<GuideEvent, GuideStep[][]>();

/** Saved progress counts the guides of an event in the order in which they were added. */
export function AddGuide(event: GuideEvent, steps: GuideStep[]) {
  GuideScript.set(event, [...(GuideScript.get(event) ?? []), steps]);
}

/** A step that does nothing. A jump looks for exactly this object. */
const label = (): GuideStep => () => {};
const labels = new Map<string, GuideStep>();

/** Returns the same label for the same name. */
export function TAG(name: string): GuideStep {
  if (!labels.has(name)) labels.set(name, label());
  return labels.get(name)!;
}
export const TAG_1 = label();
/** @public For scripts that need two labels. */
export const TAG_2 = label();
export const TAG_END = label();
