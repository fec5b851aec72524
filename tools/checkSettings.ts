import { loadEnv, runnerImport } from 'vite';

/** Prints what is wrong with the settings of a build. Returns false if there is anything. */
export async function checkSettings(folder = '.'): Promise<boolean> {
  // Vite gives the game's modules the settings that they expect in a page.
  const { module } = await runnerImport<typeof import('../src/sdk/settings/buildFaults')>(
    './src/sdk/settings/buildFaults.ts',
    { configFile: false, logLevel: 'warn' },
  );
  const faults = module.findBuildFaults(loadEnv('production', folder));
  for (const fault of faults) console.error(fault);
  return faults.length === 0;
}
