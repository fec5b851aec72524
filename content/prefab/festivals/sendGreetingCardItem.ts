/*
 * Hands on the shared friend card unchanged, as this prefab's default export.
 */
import { friendCard } from '../../ui/festivals/friends';

export default friendCard;
