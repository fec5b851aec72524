import type { PaintPrintRow } from '../../../../tables/make-clothes';
import { CustomDIYPart } from './CustomDIYPart';

export class CustomDIYPartPrint extends CustomDIYPart<PaintPrintRow> {}
