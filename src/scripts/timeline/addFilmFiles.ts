import { mgrPart } from '../../avatar/parts/mgrPart';
import { mgrRes } from '../../core/load/mgrRes';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import type { ResLoader } from '../../core/load/ResLoader';
import { defaultPartsOf } from '../../data/tables/characters';
import { loader as files } from '../../platform';
import type { NamedCues } from './cues';
import { filesOfClips, filmFile, readTimelineAsset } from './TimelineAsset';

/** Makes a panel wait for a film that plays in it, with all characters, so that both appear together. */
export function addFilmFiles(loader: ResLoader, { film, figures }: NamedCues) {
  for (const { role } of figures) {
    if (role !== undefined) mgrPart.addPartResList(defaultPartsOf(role), loader, true);
  }
  loader.addCall((next) => {
    const url = filmFile(film);
    // If the film is missing, it is left out when it should play.
    mgrRes.markOrnament(url);
    mgrRes.loadJson(url, (json) => {
      const asset = readTimelineAsset(json);
      if (!asset) return next();
      mgrRes.markOrnament(asset.modelUrl);
      mgrRes.loadRes(asset.modelUrl, RES_TYPE.PREFAB3D, () => files.loadAll(filesOfClips(asset), () => next()));
    });
  });
}
