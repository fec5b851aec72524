import { API, type CreateSnapshotParams, type Project } from 'typescript/sync';

/** Starts the compiler, asks it about a project, and stops it again. */
export function askCompiler<Answer>(
  about: CreateSnapshotParams,
  ask: (project: Project, compiler: API) => Answer,
): Answer {
  const compiler = new API();
  try {
    const [project] = compiler.createSnapshot(about).getProjects();
    if (!project) throw new Error('The compiler has found no project');
    return ask(project, compiler);
  } finally {
    compiler.close();
  }
}
