/**
 * Finds the props of the rooms. Each file of this folder exports some as its default, with their pictures and clips.
 */
import type { ClipFile, MaterialFile, ModelFile } from '../../../src/platform/files3d/write';
import type { Drawing } from '../../models/file/pictures';
import { joinById, sourcesIn } from '../../pipeline/sources';

export interface Props {
  /** By their ids in `model_db`. */
  readonly models?: Readonly<Record<string, () => ModelFile>>;
  /** The node that a model hangs on, if its row must name one. */
  readonly attachNodes?: Readonly<Record<string, string>>;
  /** By the paths that the models name. */
  readonly pictures?: Readonly<Record<string, Drawing>>;
  /** Materials that the game gives to a prop later, by the paths of their files. */
  readonly materials?: Readonly<Record<string, MaterialFile>>;
  /** By their ids in `animation_db`. */
  readonly clips?: Readonly<Record<string, ClipFile>>;
}

export async function allProps(): Promise<Required<Props>> {
  const sources = Object.entries(await sourcesIn<Props>('content/rooms/props'));
  function join<Thing>(kind: string, pick: (props: Props) => Readonly<Record<string, Thing>> | undefined) {
    return joinById(kind, Object.fromEntries(sources.map(([name, props]) => [name, pick(props) ?? {}])));
  }
  return {
    models: join('prop', ({ models }) => models),
    attachNodes: join('prop', ({ attachNodes }) => attachNodes),
    pictures: join('picture', ({ pictures }) => pictures),
    materials: join('material', ({ materials }) => materials),
    clips: join('clip', ({ clips }) => clips),
  };
}
export const propFile = (id: string) => `res/model/prop/${id}.lh`;
