/** The privacy dialog tells players which data are collected, and links to the complete documents. */
import type { Label } from '../../platform';
import { INK } from '../../ui/widgets/inks';
import { CVConfig } from '../settings/CVConfig';
import { DialogBox, type DialogButton } from './DialogBox';
import { createLabel } from './nodes';
import { onTap } from './touch';
import { showWebView } from './webView';

interface PrivacyDocument {
  readonly name?: string;
  readonly url?: string;
}

const OPENING = '感谢您对本公司游戏的支持，在体验我们的游戏前，请仔细阅读开发商的';
const INDENT = ' '.repeat(8);
const TERMS = [
  '中的所有条款，包括',
  `${INDENT}1.为了您有良好的游戏体验，我们会基于具体的场景收集您的个人信息`,
  `${INDENT}2.我们会基于先进的技术和管理措施保证您的个人信息安全`,
  `${INDENT}3.基于您的授权，我们会收集以下权限`,
  '设备信息：包括设备标识符、MAC、机型、品牌、App包名、App版本号、IP地址、设备分辨率及像素密度。',
  '网络信息：网络连接状态、接入网络的方式和类型、IP地址。',
  '使用信息：包括广告内容的展现、点击、下载。',
];

const LOOK = { width: DialogBox.BODY_WIDTH, wordWrap: true, leading: 5, color: INK.plain };
const PARAGRAPH_GAP = 6;
/** A link is higher than its text, so that the player hits the right one. */
const LINK_HEIGHT = 44;

let privacyDialog: DialogBox | null = null;

/** Shows the dialog, unless it is already open. */
export function showPrivacyDialog(
  title: string,
  documents: readonly PrivacyDocument[],
  buttons: readonly DialogButton[],
) {
  if (privacyDialog?.isOpen) return;
  const contacts = CVConfig.getConfig().t_customer_service_info.join('、');
  const closing = contacts ? [`${INDENT}如果您对本隐私政策有任何疑问，请通过${contacts}与我们联系。`] : [];
  const terms = [...TERMS, ...closing].map((text) => createLabel(text, LOOK));
  const paragraphs = [createLabel(OPENING, LOOK), ...documents.map(createLink), ...terms];

  let bodyHeight = 0;
  for (const paragraph of paragraphs) {
    paragraph.y = bodyHeight;
    bodyHeight += paragraph.height + PARAGRAPH_GAP;
  }
  privacyDialog = new DialogBox({ name: 'SdkPrivacy', title, bodyHeight, buttons });
  for (const paragraph of paragraphs) privacyDialog.body.addChild(paragraph);
}

/** A document without an address is shown without a link. */
function createLink({ name = '', url }: PrivacyDocument, place: number): Label {
  const text = `《${name}》`;
  if (!url) return createLabel(text, { ...LOOK, align: 'center' });
  const look = { ...LOOK, align: 'center', valign: 'middle', fontSize: 24, color: INK.bright } as const;
  const link = createLabel(text, { ...look, name: `link${place + 1}` });
  link.height = Math.max(link.height, LINK_HEIGHT);
  onTap(link, () => showWebView(name, url));
  return link;
}
