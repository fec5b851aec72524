import { _G } from '../../core/_G';
import { ANSWER_CODE, FEED_STATUS } from '../../services/channel/codes';
import { mgrSdk } from '../../services/channel/mgrSdk';
import type { Samples } from '../Sample';

export default {
  PanelFeedSubscribe: {
    // The demo channel does not send the status, and without it the panel shows no button.
    uncover: () =>
      _G.sendMsg('CHECK_CHANNEL_FEED_SUBSCRIBE_STATUS_SUC', {
        code: ANSWER_CODE.success,
        status: FEED_STATUS.notSubscribed,
      }),
  },
  PanelFind: {
    prepare() {
      mgrSdk.h5_channel = 'weixin';
    },
  },
} satisfies Samples;
