import type { PaintPrintRow } from '../../../../tables/make-clothes';
import { CustomDIYPart } from './CustomDIYPart';

/** A print in the list. Its view file has the name of this class. */
export class CustomDIYPartPrint extends CustomDIYPart<PaintPrintRow> {}
