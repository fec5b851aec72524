/** A present for an ad. */
import { button, dialog, image, kit, label, sprite, stack } from '../../kit';

/**
 * The doily comes first in the stack so that it lies behind the icon. The icon has no picture
 * here, so code has to set one under the name imageItemIcon.
 */
export default dialog({
  title: '恭喜',
  isParty: true,
  close: 'buttonClose',
  body: [
    stack({ width: 240, height: 220 }, [
      image(kit('doily'), { width: 220, height: 220 }),
      sprite(150, 150, { name: 'imageItemIcon' }),
    ]),
    label('恭喜你获得了幸运奖励！现在获得该部件吗？', 'body', 390, { name: 'descLabel', wordWrap: true, height: 96 }),
  ],
  buttons: [button('免费获得', { name: 'buttonYes', textName: 'yesLabel', size: 'large', width: 240, sign: 'video' })],
});
