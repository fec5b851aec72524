import type { PaintHangingsRow } from '../../../../tables/make-clothes';
import { CustomDIYPart } from './CustomDIYPart';

export class CustomDIYPartHangings extends CustomDIYPart<PaintHangingsRow> {}
