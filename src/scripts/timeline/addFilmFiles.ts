import { mgrRes } from '../../core/load/mgrRes';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import type { ResLoader } from '../../core/load/ResLoader';
import { loader as files } from '../../platform';
import { filesOfClips, filmFile, readTimelineAsset } from './TimelineAsset';

/** Lets a panel wait for a film that plays in it, so that both show at once. */
export function addFilmFiles(loader: ResLoader, film: string) {
  loader.addCall((next) => {
    const url = filmFile(film);
    // A lost film is left out when it shall play.
    mgrRes.markOrnament(url);
    mgrRes.loadJson(url, (json) => {
      const asset = readTimelineAsset(json);
      if (!asset) return next();
      mgrRes.markOrnament(asset.modelUrl);
      mgrRes.loadRes(asset.modelUrl, RES_TYPE.PREFAB3D, () => files.loadAll(filesOfClips(asset), () => next()));
    });
  });
}
