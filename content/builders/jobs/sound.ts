/** Plays one sound into its file. */
import { renderFile } from '../../audio/render';
import { onAnyCore } from '../../pipeline/cores';

export default onAnyCore(import.meta.url, renderFile);
