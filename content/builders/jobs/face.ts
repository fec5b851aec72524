/** Creates the model file of a face whose layers show these pictures. */
import { writeModel } from '../../../src/platform/files3d/write';
import { faceModel } from '../../models/face/face';
import { onAnyCore } from '../../pipeline/cores';

export default onAnyCore(import.meta.url, async (pictures: Readonly<Record<string, string>>) =>
  writeModel(await faceModel(pictures)),
);
