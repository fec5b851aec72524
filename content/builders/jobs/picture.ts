/** Draws one picture into its file. */
import { render } from '../../art/render';
import { onAnyCore } from '../../pipeline/cores';

export default onAnyCore(import.meta.url, render);
