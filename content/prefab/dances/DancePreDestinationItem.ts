/*
 * Hands on the shared dance card unchanged, as this prefab's default export.
 */
import { danceCard } from '../../ui/dances/list';

export default danceCard;
