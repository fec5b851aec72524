/*
 * Hands on the shared title cell unchanged, as this prefab's default export.
 */
import { titleCell } from '../houseTitles/titleCell';

export default titleCell;
