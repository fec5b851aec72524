/** The first picture of the game and the parent of all panels; the picture disappears when the game has loaded. */
import { box, screen, waiting, withScript } from '../kit';

const scene = box({ width: screen.width, height: screen.height }, [waiting([], '')]);

export default withScript(withScript({ ...scene, type: 'Scene' }, 'UIRoot'), 'Start');
