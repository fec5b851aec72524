/*
 * Gives PanelGuide a script of three steps: a message, a click on PanelMain.buttonEntrust, a
 * close.
 */
import * as GUD from '../../scripts/guide/GUD';
import type { Samples } from '../Sample';

export default {
  PanelGuide: {
    context: {
      script: [
        GUD.showMsg('叮铃铃，有朋友找你帮忙！\n快去看看吧！', 0, -150),
        GUD.click('PanelMain.buttonEntrust'),
        GUD.close(),
      ],
    },
  },
} satisfies Samples;
