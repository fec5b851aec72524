/** The screens of the SDK. The debugger needs a build with a tap code. */
import { stage } from '../../platform';
import { SDKBridge } from '../../sdk/bridge/SDKBridge';
import { showSettings } from '../../sdk/checker/sections/settingsSection';
import { showPromptDialog } from '../../sdk/screen/promptDialog';
import { showWebView } from '../../sdk/screen/webView';
import type { Samples } from '../Sample';

const DOCUMENT = {
  policyText: ['一、游戏只在你的设备上保存进度。', '二、如果你未满十四周岁，请和家长一起阅读本指引。'].join('\n'),
};

function showDocument() {
  showWebView('儿童隐私保护指引', `data:application/json,${encodeURIComponent(JSON.stringify(DOCUMENT))}`);
}

function showAd(advId: string) {
  SDKBridge.sendToSdk('/c/openAdv', { advId, tag: 'sdkApply' });
}

/** Only the stage receives these taps, not the buttons in its corners. */
function tapCode() {
  const tapAt = (stageX: number) =>
    stage.event('tap', {
      target: stage,
      currentTarget: stage,
      stageX,
      stageY: 0,
      touches: [],
      isMeant: true,
      stopPropagation() {},
    });
  // A tap between the corners starts the code again.
  tapAt(stage.width / 2);
  for (const letter of import.meta.env.VITE_SDK_TAP_CODE ?? '') tapAt(letter === 'l' ? 0 : stage.width);
}

export default {
  SdkPrivacy: { open: () => SDKBridge.sendToSdk('/c/openAdvancedSetting') },
  SdkWebView: { open: showDocument },
  SdkPrompt: { open: () => showPromptDialog('温馨提示', '要重新连接网络吗？', [{ text: '取消' }, { text: '好的' }]) },
  SdkInterstitial: { open: () => showAd('1') },
  SdkBanner: { open: () => showAd('2') },
  SdkDebugger: { open: tapCode },
  SdkPicker: { open: showSettings },
} satisfies Samples;
