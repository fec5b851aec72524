import { Logger } from '../../core/Logger';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { getChild } from '../../core/tools/nodes';
import { getFileName } from '../../core/tools/texts';
import { ParticleSystem, type Sprite3D, timer, Vector3 } from '../../platform';
import { getComponentsInChildren } from '../../ui/helper/nodes';

function particlesOf(node: Sprite3D): ParticleSystem[] {
  const own = node.getComponent(ParticleSystem);
  return getComponentsInChildren(node, ParticleSystem, own ? [own] : []);
}

/** The small functions that the classes of the film player share. */
export class TimelineTools {
  static readonly UP = new Vector3(0, 1, 0);
  /** For developers: logs the start and the end of every clip. */
  static isDebug = false;

  /** The empty path means the root itself. */
  static findChildPath(root: Sprite3D | null, path: string | null | undefined): Sprite3D | null {
    if (!root || path === null || path === undefined) return null;
    return path === '' ? root : getChild(root, path);
  }
  /** Searches below the root, depth first and the last child first. */
  static findChild(root: Sprite3D | null, name: string): Sprite3D | null {
    if (!root || !name) return null;
    for (const child of root.children.toReversed()) {
      const found = child.name === name ? child : this.findChild(child, name);
      if (found) return found;
    }
    return null;
  }

  /** Rounds to three decimals, like the times in a film's file. */
  static roundFloat(value: number): number {
    return Mathf.round(value, 3);
  }
  static getFileNameWithoutExt(path: string): string {
    return getFileName(path).replace(/\..*$/, '');
  }

  static playParticleNode(node: Sprite3D) {
    for (const particles of particlesOf(node)) particles.play();
  }
  static stopParticleNode(node: Sprite3D) {
    for (const particles of particlesOf(node)) particles.stop();
  }

  static debugLog(text: string, extra?: unknown) {
    if (this.isDebug) Logger.log(`timeline:${text}`, extra, this.roundFloat(Timer.timeFromGameStart), timer.frame);
  }
}
