/** The table of all guides, and the labels that their steps jump to. */
import type { GuideEvent } from '../../contracts/guide';

/** One step of a guide, made by the step kinds. */
export interface GuideStep {
  readonly type: string;
}

/** By event. */
export const GuideScript: Record<string, GuideStep[][]> = {};

/** Saved progress counts the guides of an event in the order in which they were added. */
export function AddGuide(event: GuideEvent, steps: GuideStep[]) {
  GuideScript[event] ??= [];
  GuideScript[event].push(steps);
}

/** A step that does nothing. A jump looks for this very object. */
const label = (): GuideStep => ({ type: 'tag' });
const labels = new Map<string, GuideStep>();

/** The same one for the same name. */
export function TAG(name: string): GuideStep {
  if (!labels.has(name)) labels.set(name, label());
  return labels.get(name)!;
}
export const TAG_1 = label();
export const TAG_2 = label();
export const TAG_END = label();
