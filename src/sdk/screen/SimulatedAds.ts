import { type Sprite, stage } from '../../platform';
import { CVSDK } from '../console/CVSDK';
import { type Area, addBox, addLabel, addPicture, addShade, CENTRED, getRootNode, inMiddle } from './nodes';
import { onTap } from './touch';

/** The texts and pictures of a native ad, as an ad network sends them. */
export interface NationData {
  readonly title?: string;
  readonly desc?: string;
  /** The addresses of its icon and of its main picture. */
  readonly icon?: string;
  readonly url?: string;
  /** The text of its button. */
  readonly targetTitle?: string;
}

export interface NationRequest {
  readonly nationData?: NationData;
  readonly onShow?: () => void;
  /** Called instead of `onShow`. */
  readonly onError?: (reason: string) => void;
  readonly onClick?: () => void;
  readonly onClose?: () => void;
}

type Kind = 'banner' | 'inter';

/** The banner is above the interstitial, and both are above the SDK's dialogs. */
const Z_ORDER: Readonly<Record<Kind, number>> = { banner: 1010, inter: 1000 };

const BANNER_SHAPE = 3.5;
const PICTURE_SHAPE = 16 / 9;
const BUTTON_SHAPE = 16 / 5;
const LINE_HEIGHT = 36;

const CLOSE_SIZE = 34;
/** A tap this close to the corner closes the ad, so that a small finger does not open it by mistake. */
const CLOSE_REACH = 64;
const TAG_WIDTH = 44;
const TAG_HEIGHT = 24;

const WHITE = '#ffffff';
const BLACK = '#000000';

/**
 * Draws a native banner and a native interstitial for channels that leave this to the SDK. One of each can be visible.
 */
export class SimulatedAds {
  private readonly shown = new Map<Kind, { readonly node: Sprite; readonly request: NationRequest }>();

  /** Shows a banner at the bottom edge. It stays after a tap, until it is closed. */
  showNationBanner(request: NationRequest = {}, scale = 1) {
    this.show('banner', request, () =>
      drawBanner(request.nationData ?? {}, scale, {
        click: () => this.click('banner'),
        close: () => this.closeNationBanner(),
      }),
    );
  }

  closeNationBanner() {
    this.close('banner');
  }

  /** Shows an ad in the middle of a shade. A tap on the ad closes it too. */
  showNationInter(request: NationRequest = {}) {
    this.show('inter', request, () =>
      drawInterstitial(request.nationData ?? {}, {
        click: () => {
          this.click('inter');
          this.closeNationInter();
        },
        close: () => this.closeNationInter(),
      }),
    );
  }

  closeNationInter() {
    this.close('inter');
  }

  private show(kind: Kind, request: NationRequest, draw: () => Sprite) {
    CVSDK.console.log('SimulatedAds.show', kind);
    if (this.shown.has(kind)) {
      const reason = `已经有 ${kind} 正在展示中`;
      CVSDK.console.warn('SimulatedAds', reason);
      request.onError?.(reason);
      return;
    }
    const node = draw();
    node.zOrder = Z_ORDER[kind];
    this.shown.set(kind, { node, request });
    request.onShow?.();
  }

  private click(kind: Kind) {
    CVSDK.console.log('SimulatedAds.click', kind);
    this.shown.get(kind)?.request.onClick?.();
  }

  private close(kind: Kind) {
    const ad = this.shown.get(kind);
    if (!ad) return;
    CVSDK.console.log('SimulatedAds.close', kind);
    this.shown.delete(kind);
    ad.node.destroy();
    ad.request.onClose?.();
  }
}

interface Taps {
  readonly click: () => void;
  readonly close: () => void;
}

/** The picture is in the middle, with icon and button to its left and the texts to its right. */
function drawBanner(data: NationData, scale: number, taps: Taps): Sprite {
  const width = Math.min(stage.width, stage.height) * scale;
  const height = width / BANNER_SHAPE;
  const banner = addBox(
    getRootNode(),
    { x: (stage.width - width) / 2, y: stage.height - height, width, height },
    WHITE,
  );
  banner.name = 'SdkBanner';
  onTap(banner, taps.click);

  const pictureWidth = height * PICTURE_SHAPE;
  const margin = (width - pictureWidth) / 2;
  addPicture(banner, data.url ?? '', { x: margin, width: pictureWidth, height });

  const side = 0.6 * Math.min(height, margin);
  const left = (margin - side) / 2;
  const buttonHeight = side / BUTTON_SHAPE;
  const iconTop = (height - side - buttonHeight) / 2;
  addIcon(banner, data, { x: left, y: iconTop, width: side, height: side });
  const buttonTop = (height + side + iconTop - buttonHeight) / 2;
  addButton(banner, data, { x: left, y: buttonTop, width: side, height: buttonHeight }, 18 * scale);

  const texts = { x: width - 0.9 * margin, width: 0.8 * margin, color: BLACK };
  const top = (height - side) / 2;
  const line = LINE_HEIGHT * scale;
  addLabel(banner, data.title ?? '', { ...texts, y: top, height: line, valign: 'middle', fontSize: 24 * scale });
  addLabel(banner, data.desc ?? '', { ...texts, y: top + line, wordWrap: true, fontSize: 18 * scale });

  addCornerSigns(banner, scale, taps);
  return banner;
}

function drawInterstitial(data: NationData, taps: Taps): Sprite {
  const shade = addShade('SdkInterstitial', '#0000007f');
  const side = 0.86 * Math.min(stage.width, stage.height);
  const content = addBox(shade, inMiddle(side, side));

  const size = { width: side, height: side / PICTURE_SHAPE };
  const picture = addBox(content, size, data.url ? '' : WHITE);
  picture.name = 'picture';
  onTap(picture, taps.click);
  addPicture(picture, data.url ?? '', size);
  addIcon(picture, data, { x: 0.02 * side, y: 0.02 * side, width: side / 7, height: side / 7 });
  addCornerSigns(picture, 1, taps);

  const line = { y: size.height + 10, width: side, height: LINE_HEIGHT };
  addLabel(content, data.desc || data.title || 'desc', { ...line, ...CENTRED, fontSize: 24, stroke: 4 });
  const width = side / 2.5;
  const place = { x: (side - width) / 2, y: line.y + LINE_HEIGHT + 10, width, height: width / BUTTON_SHAPE };
  onTap(addButton(content, data, place, 24), taps.click);
  return shade;
}

function addIcon(parent: Sprite, { icon }: NationData, area: Area) {
  if (icon) addPicture(parent, icon, area);
  else addBox(parent, area, '#dc0032');
}

function addButton(parent: Sprite, { targetTitle }: NationData, area: Area, fontSize: number) {
  const look = { ...area, ...CENTRED, name: 'button', fontSize, bgColor: '#3bbf95' };
  return addLabel(parent, targetTitle || '点击查看', look);
}

/** Adds the close button in the top right corner, and the label that says "ad" in the bottom right one. */
function addCornerSigns(parent: Sprite, scale: number, { close }: Taps) {
  const tag = { width: TAG_WIDTH * scale, height: TAG_HEIGHT * scale };
  const tagPlace = { x: parent.width - tag.width, y: parent.height - tag.height };
  addPicture(parent, 'res/_cvsdk_ui/native_adv_tag.png', { ...tagPlace, ...tag });

  const reach = CLOSE_REACH * scale;
  const size = CLOSE_SIZE * scale;
  const button = addBox(parent, { x: parent.width - reach, width: reach, height: reach });
  button.name = 'close';
  addPicture(button, 'res/_cvsdk_ui/native_adv_close.png', { x: reach - size, width: size, height: size });
  onTap(button, close);
}
