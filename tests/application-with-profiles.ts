/*
 * Writes a profiles.json straight into the data folder of an application that is then started on
 * it, and waits until the tree shows an entry.
 */
import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { ProfileRecord } from '../model/profile.ts';
import { RunningApplication } from './application.ts';

/** Starts the application with these profiles saved: thousands are written faster than they are made one by one. */
export async function startWithProfiles(
  profiles: Pick<ProfileRecord, 'name' | 'group'>[],
): Promise<RunningApplication> {
  // The first start creates the data folder. The application must have ended before the file is
  // written, so that it reads the records at its next start.
  const application = await RunningApplication.start();
  await application.quit();
  const records = profiles.map((profile): ProfileRecord => {
    const createdAt = new Date().toISOString();
    const server = { type: 'ssh', host: 'server.example.net', port: 22, username: 'ada' } as const;
    return {
      id: crypto.randomUUID(),
      ...server,
      authMethod: 'agent',
      createdAt,
      updatedAt: createdAt,
      ...profile,
    };
  });
  await writeFile(join(application.userDataDir, 'profiles.json'), JSON.stringify(records));
  await application.start();
  await application.page.getByRole('treeitem').first().waitFor();
  return application;
}
