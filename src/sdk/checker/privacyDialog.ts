/** Tells players what is collected about them, with the whole texts to read. */
import { stage } from '../../platform';
import { CVConfig } from '../settings/CVConfig';
import { httpGet } from '../tools/http';
import { parseJson } from '../tools/json';
import { addButton, openBox, TEXT } from './dialogs';
import { addLabel, addScrollArea, onTap } from './layer';

interface PrivacyDocument {
  readonly name: string;
  /** JSON with the text as `policyText`. */
  readonly url: string;
}

const OPENING = '感谢您对本公司游戏的支持，在体验我们的游戏前，请仔细阅读开发商的';
const INDENT = ' '.repeat(8);
/**
 * An empty contact makes `contact && …` yield the empty string, so the closing paragraph drops out
 * instead of naming nobody.
 */
const bodyOf = (contact: string) => `中的所有条款，包括
${INDENT}1.为了您有良好的游戏体验，我们会基于具体的场景收集您的个人信息
${INDENT}2.我们会基于先进的技术和管理措施保证您的个人信息安全
${INDENT}3.基于您的授权，我们会收集以下权限
设备信息：包括设备标识符、MAC、机型、品牌、App包名、App版本号、IP地址、设备分辨率及像素密度。
网络信息：网络连接状态、接入网络的方式和类型、IP地址。
使用信息：包括广告内容的展现、点击、下载。${
  contact &&
  `
${INDENT}如果您对本隐私政策有任何疑问,请通过${contact}与我们联系。`
}`;

export function showPrivacyDialog(title: string, documents: readonly PrivacyDocument[], buttonText: string) {
  const { shade, box } = openBox(title, 460, 560);
  const area = addScrollArea(box, 25, 75, 410, 390);
  const look = { width: 410, wordWrap: true, leading: 8, fontSize: 20, color: TEXT };
  let y = 0;
  // Each label is placed at the current `y`, which then grows by the label's real height and the
  // line gap. A wrapped text thus pushes the next one down: a label 28 high at 0 puts its follower
  // at 36.
  const add = (text: string, color = TEXT) => {
    const label = addLabel(area, text, { ...look, y, color });
    y += label.height + look.leading;
    return label;
  };
  add(OPENING);
  for (const document of documents) {
    const name = `《${document.name}》`;
    // Without an address there is nothing to load, so the name stays plain and takes no tap.
    if (document.url) onTap(add(name, '#6495ED'), () => showDocument(document));
    else add(name);
  }
  add(bodyOf(CVConfig.getConfig().t_customer_service_info[0] ?? ''));
  addButton(box, buttonText, () => shade.destroy());
}

/** A tap anywhere closes it. */
function showDocument({ name, url }: PrivacyDocument) {
  const { shade, box } = openBox(name, stage.width * 0.8, stage.height * 0.8);
  onTap(shade, () => shade.destroy());
  httpGet(url, {
    success: (answer) => {
      // `Object` turns a parsed null into an empty object, so the destructuring does not throw and
      // a missing text becomes an empty one.
      const { policyText = '' }: { policyText?: string } = Object(parseJson(answer));
      // The answer can arrive after the box has been closed, and then there is nothing left to
      // fill.
      if (box.destroyed) return;
      const width = box.width - 50;
      const area = addScrollArea(box, 25, 75, width, box.height - 90);
      addLabel(area, policyText, { width, wordWrap: true, leading: 8, fontSize: 18, color: TEXT });
    },
    fail: () => {},
  });
}
