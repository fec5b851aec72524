/** Loads all classes of the game; each registers itself. */
import { _G } from '../core/_G';
import { classes } from '../platform';
import { type Exports, registerPanels, requireModule } from '../ui/base/requireModule';
import { AdvFlagStyle } from './scene/AdvFlagStyle';
import { Start } from './scene/Start';
import { UIRoot } from './scene/UIRoot';

/** What each file of the game exports, by its path. The developers' tools are loaded by `debugTools.ts`. */
const modules = import.meta.glob<Exports>(
  [
    '../{core,data,ui,render,services,avatar,hub,room,scripts,features}/**/*.ts',
    // The SDK is loaded only through its entry files, so that the bundler can drop its debugger and its unused tools.
    '../sdk/{GConfig,bridge/SDKBridge}.ts',
    // This must begin like the pattern above, or it excludes nothing when the project's own path contains brackets.
    '!../{core,data,ui,render,services,avatar,hub,room,scripts,features}/**/{*.test,testing}.ts',
  ],
  { eager: true },
);

export function registerClasses() {
  registerPanels(modules);
  _G.requireModule = requireModule;
  classes.register('script/extensions/component/UIRoot', UIRoot);
  classes.register('Start', Start);
  classes.register('script/component/AdvFlagStyle', AdvFlagStyle);
}
