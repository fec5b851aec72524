import { mgrAlert } from '../../../hub/mgrAlert';

const SHARE_SLOT = 29;

/** Offers to share the recording of a stage. */
export function offerShare(owner: object) {
  mgrAlert.tryOpenShare(owner, SHARE_SLOT, '小伙伴也能通过真爱粉考验吗？ ', '只有真爱粉才能通过考验！');
}
