import { mgrSound } from '../../core/sound/mgrSound';
import { PanelBase } from '../../ui/base/PanelBase';
import { numbered, withNodes } from '../../ui/base/withNodes';
import { mgrSdk } from '../channel/mgrSdk';

const VOICE = 'zlv_09';

/** The numbers in the names of the nodes that can show the game's icon. */
const ICON_PLACES = [1, 2, 3, 4, 5, 6] as const;

/** By the name of a channel: the picture with the steps in its app, and the places in it that show the game's icon. */
const GUIDES: Readonly<Record<string, { readonly picture: string; readonly icons: readonly number[] }>> = {
  weixin: { picture: 'res/ui/pnl_chn/weixin.png', icons: [4, 5, 6] },
  baidu: { picture: 'res/ui/pnl_chn/baidu.png', icons: [] },
  toutiao: { picture: 'res/ui/pnl_chn/toutiao.png', icons: [2, 3] },
  douyin: { picture: 'res/ui/pnl_chn/douyin.png', icons: [1] },
};

const NODES = {
  cc_otherSprite: 'Sprite',
  ...numbered('cc_spriteIcon', ICON_PLACES, 'Sprite'),
} as const;

/** Shows how to find the game again in the channel's app. */
export class PanelFind extends withNodes(PanelBase, NODES) {
  /** If a channel has no guide, the panel closes at once. */
  static get hasGuide() {
    return mgrSdk.h5_channel in GUIDES;
  }

  override buildUi() {
    const guide = GUIDES[mgrSdk.h5_channel];
    if (!guide) return this.close(true);
    this.otherSprite.loadImage(guide.picture);
    for (const place of ICON_PLACES) {
      const icon = this[`spriteIcon${place}`];
      icon.visible = guide.icons.includes(place);
      if (mgrSdk.findmeImageUrl) icon.loadImage(mgrSdk.findmeImageUrl);
    }
    mgrSound.playSound(VOICE);
  }
}
