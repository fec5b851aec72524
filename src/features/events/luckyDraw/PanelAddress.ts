import type { PanelContexts } from '../../../contracts/panels';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { readShipping } from './delivery';
import { mailLine } from './mailLine';
import { mgrLuckDraw } from './mgrLuckDraw';

const NODES = {
  cc_inputName: 'TextInput',
  cc_inputPhoneNumber: 'TextInput',
  cc_inputAddress: 'TextInput',
  cc_labelNotice: 'Label',
  cc_buttonYes: 'UIButton',
} as const;

/** The form for the address to which a prize is sent. */
export class PanelAddress extends withNodes(PanelBase<PanelContexts['PanelAddress']>, NODES) {
  override buildUi() {
    this.labelNotice.text = [this.labelNotice.text, mailLine()].filter(Boolean).join('\n');
    const known = mgrLuckDraw.shippingInformation;
    if (!known) return;
    this.inputName.text = known.userName;
    this.inputPhoneNumber.text = known.phoneNumber ? `${known.phoneNumber}` : '';
    this.inputAddress.text = known.address;
  }

  on_click_buttonYes() {
    const shipping = readShipping(this.inputPhoneNumber.text, this.inputAddress.text, this.inputName.text);
    if (typeof shipping === 'string') return mgrAlert.alertText(shipping);
    const { orderId, data } = this.context;
    if (orderId) {
      mgrLuckDraw.requestUpdateAddress(orderId, shipping);
      mgrLuckDraw.saveShippingInformation(shipping);
    } else if (data) {
      mgrLuckDraw.requestItemExchange(data.exchangeId, shipping, data.needScore);
    }
    this.close();
  }
}
