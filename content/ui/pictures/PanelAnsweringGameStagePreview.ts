/** What has happened in the picture. */
import { button, dialog, label, panel, plate, sprite } from '../../kit';

/**
 * Title, picture and texts are empty until code fills them by name. The pill with the short name
 * comes after the picture, so that it lies on its top left corner.
 */
export default dialog({
  title: '',
  titleName: 'labelStageName',
  body: [
    panel('card', { width: 424, height: 304 }, [
      sprite(400, 280, { name: 'spriteIcon', x: 12, y: 11 }),
      plate('pill', '', 70, 42, { x: 20, y: 18, textName: 'labelStageShortName' }),
    ]),
    label('', 'body', 400, { name: 'labelContent', height: 76, wordWrap: true }),
  ],
  buttons: [button('确 定', { name: 'buttonOk', size: 'large', width: 240 })],
});
