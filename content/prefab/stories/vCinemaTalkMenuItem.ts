/** One answer of a choice in a story. It fits between the two small actors of a story that plays over a film. */
import { box, button } from '../../kit';

const WIDTH = 252;
const HEIGHT = 70;

export default box({ width: WIDTH, height: HEIGHT, anchorX: 0.5 }, [
  button('', { name: 'buttonBg', textName: 'labelText', width: WIDTH, x: WIDTH / 2, y: HEIGHT / 2 }),
]);
