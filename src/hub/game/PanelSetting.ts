import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { mgrSound } from '../../core/sound/mgrSound';
import { db } from '../../data/tables/db';
import { host } from '../../platform';
import { CVConfig } from '../../sdk/settings/CVConfig';
import { mgrInnerCdk } from '../../services/channel/mgrInnerCdk';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { mgrVideoRecorder } from '../../services/share/mgrVideoRecorder';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import type { UIToggle } from '../../ui/components/UIToggle';
import { addUIToggleClick } from '../../ui/helper/taps';
import { mgrAlert } from '../mgrAlert';

const TAPS_FOR_DEVELOPERS = 20;
/** The space between two lines of settings. */
const GAP = 16;

const NODES = {
  cc_bg: 'Box',
  cc_buttonDebug: 'UIButton',
  cc_btnMusic: 'UIToggle',
  cc_btnSound: 'UIToggle',
  cc_videoNode: 'Sprite',
  cc_btnVideo: 'UIToggle',
  cc_kefu: 'Label',
  cc_inputNode: 'Sprite',
  cc_input: 'TextInput',
  cc_buttonCdkey: 'UIButton',
  cc_version: 'Label',
  cc_spriteadvancedNode: 'Sprite',
  cc_buttonAdvanced: 'UIButton',
} as const;

/** The player's settings: music, sounds and recording, gift codes, and how to get help. */
export class PanelSetting extends withNodes(PanelBase, NODES) {
  private _debugCount = 0;
  /** The height of the dialog if all its lines are visible, without that of the text about help. */
  private fullHeight = 0;

  override buildUi() {
    this.fullHeight = this.bg.height;
    this.buttonDebug.clickDelta = 0;
    this.version.text = _G.GAME_VERSION;
    this.spriteadvancedNode.visible = !!db.cop.b_advanced_setting;
    connect(this.btnMusic, mgrSound.musicEnabled, (isOn) => {
      mgrSound.musicEnabled = isOn;
    });
    connect(this.btnSound, mgrSound.soundEnabled, (isOn) => {
      mgrSound.soundEnabled = isOn;
    });
    connect(this.btnVideo, mgrVideoRecorder.getUserOpenVideoRecord(), (isOn) =>
      mgrVideoRecorder.setUserOpenVideoRecord(isOn),
    );
    this.onMsgCopChange();
    this.registerMsg({ SDK_COP_CHANGED: () => this.onMsgCopChange() });
  }
  private onMsgCopChange() {
    const { s_kefu_text } = db.cop;
    this.videoNode.visible = mgrVideoRecorder.isOpenVideoRecord;
    this.inputNode.visible = mgrSdk.getSubCop('b_cdkey_enabled') !== 0;
    this.kefu.visible = s_kefu_text !== '';
    this.kefu.text = s_kefu_text;
    const hidden = [this.videoNode, this.inputNode, this.kefu, this.spriteadvancedNode].filter((line) => !line.visible);
    this.bg.height = this.fullHeight + this.kefu.height - hidden.reduce((sum, { height }) => sum + height + GAP, 0);
  }

  on_click_buttonCdkey() {
    if (this.input.text) mgrInnerCdk.receiveInnerCdk(this.input.text.trim());
  }
  on_click_buttonAdvanced() {
    mgrSdk.sendAdvancedSetting();
  }

  // In developers' builds with a password, twenty taps here ask for it. It opens the console.

  on_click_buttonDebug() {
    this._debugCount += 1;
    const hasPassword = _G.H5_TEST && CVConfig.getConfig().s_debug_menu_code;
    if (this._debugCount !== TAPS_FOR_DEVELOPERS || !hasPassword) return;
    const input = this.node.addChild(registry.debug_ui.create_input('', 10, 100, 100));
    const ok = registry.debug_ui.create_btn('OK', this, () => this.openDebugMenu(input.text));
    this.node.addChild(ok).pos(10, 180);
  }
  /** The password ends with the current hour, so it changes every hour. */
  private openDebugMenu(text: string) {
    const hour = new Date(host.now()).getHours();
    if (text !== `${CVConfig.getConfig().s_debug_menu_code}${hour}`) return;
    this.closeWith(() => mgrAlert.openPanelLoading('DebugMain'));
  }
}

/** Shows a setting on its toggle, and reports changes by the player. */
function connect(toggle: UIToggle, isOn: boolean, change: (isOn: boolean) => void) {
  if (isOn) toggle.check(true);
  else toggle.uncheck(true);
  addUIToggleClick(toggle.node, change);
}
