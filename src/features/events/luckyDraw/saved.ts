/** What is saved about the prize wheel. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** The address for prizes. Only the lucky-draw server gets it, and it is never logged. */
  KEY_SHIPPING_INFORMATION: shape.nullable(
    shape.fields({ phoneNumber: shape.number(0), address: shape.text(''), userName: shape.text('') }),
  ),
  /** The `requestId` of each unanswered wish: "draw", or the `exchangeId` of an exchange. */
  lucky_draw_unanswered: shape.mapOf(shape.text()),
});
