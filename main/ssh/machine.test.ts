import { expect, test, vi } from 'vitest';
import { thisMachine } from './machine.ts';

vi.mock('node:os', async (importOriginal) => ({
  ...(await importOriginal<typeof import('node:os')>()),
  userInfo() {
    throw new Error('uv_os_get_passwd returned ENOENT');
  },
}));

test('an account that the system does not know goes by the name in its environment', () => {
  vi.stubEnv('USER', 'someone');
  expect(thisMachine({ isStoreBuild: false }).username).toBe('someone');
});
