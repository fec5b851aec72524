/** The web view shows one document from a server as plain text. Only one can be open. */
import { parseJson } from '../../core/tools/json';
import { INK } from '../../ui/widgets/inks';
import { CVSDK } from '../console/CVSDK';
import { httpGet } from '../tools/http';
import { DialogBox } from './DialogBox';
import { addLabel } from './nodes';
import { onTap } from './touch';

/** The web view is high enough to cover the privacy dialog that opens it. */
const BODY_HEIGHT = 700;

let webView: DialogBox | null = null;

/** The document is JSON with its text in `policyText`. A tap anywhere closes the view. */
export function showWebView(title: string, url: string) {
  closeWebView();
  const dialog = new DialogBox({ name: 'SdkWebView', title, bodyHeight: BODY_HEIGHT, buttons: [{ text: '关闭' }] });
  webView = dialog;
  onTap(dialog.shade, closeWebView);

  const look = { width: DialogBox.BODY_WIDTH, wordWrap: true, leading: 8, color: INK.plain };
  const page = addLabel(dialog.body, '加载中……', look);
  const fail = () => {
    page.text = '暂时无法打开，请稍后再试';
  };
  httpGet(url, {
    success: (answer) => {
      const { policyText }: { policyText?: unknown } = Object(parseJson(answer));
      if (policyText) {
        page.text = `${policyText}`;
        return;
      }
      CVSDK.console.warn('This document is not {"policyText": "…"}:', url);
      fail();
    },
    fail,
  });
}

export function closeWebView() {
  webView?.close();
  webView = null;
}
