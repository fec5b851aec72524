/*
 * Gives `question` a clue of three things in a row, with middles at 130, 260 and 390.
 */
import { question, thingIn } from './pieces';

export default question([1, 2, 3].map((place) => thingIn(`imageAnswer${place}`, 260 + (place - 2) * 130, 150, 92)));
