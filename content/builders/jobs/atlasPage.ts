/** Draws one page of an atlas from the files of its pictures. */
import { drawPage } from '../../art/atlas';
import { onAnyCore } from '../../pipeline/cores';

export default onAnyCore(import.meta.url, drawPage);
