/** Paints the picture that all things of a theme share. */
import { onAnyCore } from '../../pipeline/cores';
import { painted, planOf } from '../../tracks/workshop';

/** `source` leads from content/tracks to the theme, without the ending. */
export default onAnyCore(import.meta.url, async (source: string) => painted(await planOf(source)));
