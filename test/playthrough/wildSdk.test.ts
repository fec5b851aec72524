import { vi } from 'vitest';
import { SDK_SCREENS } from '../../src/start/Sample';
import { wildTaps } from './wildTaps';

vi.stubEnv('VITE_SDK_TAP_CODE', 'rrrrlrrr');

for (const screen of SDK_SCREENS) wildTaps(screen, { moves: screen === 'SdkDebugger' ? 200 : 20 });
