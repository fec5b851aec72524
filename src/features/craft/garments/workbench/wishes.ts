/** Which steps a style asks for, and which of its wishes were met. */
import type { MakeClothesStyleRow } from '../../../../tables/make-clothes';

/** The steps by their numbers in the state machine, in the order of the work. */
export const STEP = { in: 1, model: 2, cut: 6, color: 3, print: 4, hangings: 5, settlement: 7 } as const;
export type Step = (typeof STEP)[keyof typeof STEP];
/** In these steps something is done to the garment that was chosen. */
export const PAINTED_STEPS = [STEP.cut, STEP.color, STEP.print, STEP.hangings] as const;
const ORDER = [STEP.in, STEP.model, ...PAINTED_STEPS];

/** A garment of the player's own goes through all steps, one for a customer through those that her style needs. */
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
/** Whether the player does anything after this step. */
export const hasNextStep = (step: Step, style: Readonly<MakeClothesStyleRow> | undefined, isFree: boolean) =>
  ORDER.slice(ORDER.indexOf(step as never) + 1).some((later) => hasStep(later, style, isFree));
