import { BufferGeometry, Camera, Mesh, type WebGLProgram } from 'three';
import { gl } from '../../gl';
import { loop } from '../../loop';
import type { Variant } from './program';

/** A program as three.js stores it; its types lack a method. */
type Compiled = WebGLProgram & { isReady(): boolean };

const compiling: Compiled[] = [];

/** Starts to compile a program, in parallel with the game. */
export function compileAhead({ three: material }: Variant): void {
  if (!gl.ready) return;
  gl.in3D(() => gl.three!.compile(new Mesh(new BufferGeometry(), material), new Camera()));
  const { currentProgram } = gl.three!.properties.get(material) as { currentProgram: Compiled };
  compiling.push(currentProgram);
}

/** Before its first use a program is asked for all its uniforms, and the GPU needs time to reply: that is done here. */
loop.on('later', () => {
  if (gl.ready && compiling[0]?.isReady()) compiling.shift()!.getUniforms();
});
// Programs are lost with the graphics context, which may disappear and return while the page is hidden.
gl.onRestored(() => {
  compiling.length = 0;
});
