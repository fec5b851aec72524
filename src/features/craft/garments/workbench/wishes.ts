/** The steps of the workbench, and which of them a style needs. */
import type { MakeClothesStyleRow } from '../../../../tables/make-clothes';
import type { ValueOf } from '../../../../tables/types';

/** The steps, in the order of the work. The values are their numbers in the state machine. */
export const STEP = { in: 1, model: 2, cut: 6, color: 3, print: 4, hangings: 5, settlement: 7 } as const;
export type Step = ValueOf<typeof STEP>;
/** The steps that change the chosen garment. */
export const PAINTED_STEPS = [STEP.cut, STEP.color, STEP.print, STEP.hangings];
const ORDER: readonly Step[] = [STEP.in, STEP.model, ...PAINTED_STEPS];

/** The player's own garment goes through all steps, a customer's garment only through those that its style needs. */
export function hasStep(step: Step, style: Readonly<MakeClothesStyleRow> | undefined, isFree: boolean): boolean {
  if (isFree) return true;
  switch (step) {
    case STEP.model:
      return !!style?.modelId;
    case STEP.cut:
      return !!style?.cutTextureIdx;
    case STEP.color:
      return !!style?.colorId;
    case STEP.print:
      return !!style?.printingId;
    case STEP.hangings:
      return !!style?.decorativeId;
    default:
      return false;
  }
}
/** Whether there is another step for the player after this one. */
export const hasNextStep = (step: Step, style: Readonly<MakeClothesStyleRow> | undefined, isFree: boolean) =>
  ORDER.slice(ORDER.indexOf(step) + 1).some((later) => hasStep(later, style, isFree));
