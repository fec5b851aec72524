/** A visitor's hand. The things that she wishes for are on the dish, one after the other. */
import { backButton, button, group, hidden, icon, image, make, middle, root } from '../../kit';
import { brushLayers, dish, handPlace, table } from './tools';

const handle = brushLayers();
/** The picture of the wet tip, from which the handle goes down to the right. */
const brush = make('Image', { name: 'imageBrush', width: 48, height: 48, ...middle }, [
  group({ x: 24 + 32, y: 24 + 35 }, [handle.body, handle.head, handle.light]),
]);

export default root([
  table,
  handPlace({ centerX: 14, centerY: 44, scale: 1.12 }),
  backButton({ x: 43, y: 52, slider: 'topLeftNode' }),
  group({ centerX: 0, bottom: 0 }, [
    dish([image(icon('heart'), { name: 'imageIcon', width: 116, height: 116, ...middle }), hidden(brush)], { y: -110 }),
    button('完 成', { name: 'buttonOk', size: 'large', width: 220, y: -100 }),
  ]),
]);
