import { BufferGeometry, Camera, Mesh, type WebGLProgram } from 'three';
import { gl } from '../../gl';
import { loop } from '../../loop';
import type { Variant } from './program';

/** A program as three.js keeps it; its types lack a method. */
type Compiled = WebGLProgram & { isReady(): boolean };

const compiling: Compiled[] = [];

/** Begins to compile a program, which goes on beside the game. */
export function compileAhead({ three: material }: Variant): void {
  if (!gl.ready) return;
  gl.in3D(() => gl.three!.compile(new Mesh(new BufferGeometry(), material), new Camera()));
  const { currentProgram } = gl.three!.properties.get(material) as { currentProgram: Compiled };
  compiling.push(currentProgram);
}

/** At its first use a program is asked for all its values, and the GPU takes its time to answer: that is done here. */
loop.on('later', () => {
  if (gl.ready && compiling[0]?.isReady()) compiling.shift()!.getUniforms();
});
// Programs are lost with the graphics context, which may come and go while the page is hidden.
gl.onRestored(() => {
  compiling.length = 0;
});
