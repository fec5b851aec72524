/** One answer of a choice in a story. */
import { box, button } from '../../kit';

const WIDTH = 420;
const HEIGHT = 84;

export default box({ width: WIDTH, height: HEIGHT, anchorX: 0.5 }, [
  button('', { name: 'buttonBg', textName: 'labelText', size: 'large', width: WIDTH, x: WIDTH / 2, y: HEIGHT / 2 }),
]);
