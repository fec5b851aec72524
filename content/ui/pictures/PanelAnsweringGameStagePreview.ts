/** What has happened in the picture. */
import { button, dialog, label, panel, sprite } from '../../kit';

export default dialog({
  title: '',
  titleName: 'labelStageName',
  body: [
    panel('card', { width: 424, height: 304 }, [
      sprite(400, 280, { name: 'spriteIcon', x: 12, y: 11 }),
      panel('pill', { x: 20, y: 18, width: 70, height: 42 }, [
        label('', 'name', 70, { name: 'labelStageShortName', y: 2, height: 36 }),
      ]),
    ]),
    label('', 'body', 400, { name: 'labelContent', height: 76, wordWrap: true }),
  ],
  buttons: [button('确 定', { name: 'buttonOk', size: 'large', width: 240 })],
});
