/*
 * Shows a picture on a doily with a name and a description. The strawberry texts are samples in
 * named labels, which can be replaced for each part.
 */
import { button, dialog, image, kit, label, sprite, stack } from '../../kit';

export default dialog({
  title: '小介绍',
  close: 'buttonClose',
  body: [
    stack({ width: 240, height: 220 }, [
      image(kit('doily'), { width: 220, height: 220 }),
      sprite(150, 150, { name: 'icon' }),
    ]),
    label('草莓粉', 'name', 360, { name: 'partName' }),
    label('甜甜的粉，闻起来像草莓。', 'body', 390, { name: 'desc', wordWrap: true, height: 84 }),
  ],
  buttons: [button('确 定', { name: 'buttonOk', width: 210 })],
});
