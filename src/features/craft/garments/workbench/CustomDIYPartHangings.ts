import type { PaintHangingsRow } from '../../../../tables/make-clothes';
import { CustomDIYPart } from './CustomDIYPart';

/** An ornament in the list. Its view file has the name of this class. */
export class CustomDIYPartHangings extends CustomDIYPart<PaintHangingsRow> {}
