/*
 * Turns files held by a page into paths: the list stays in the page as a remote object, and the
 * browser is asked for the path behind each element.
 */
import type { DevtoolsSession } from './devtools.ts';

/** The local paths of files that wait in the shell's world of a document; empty for those without any. */
export async function readFilePaths(
  session: DevtoolsSession,
  contextId: number,
  id: number,
): Promise<string[]> {
  const objectGroup = `files-${id}`;
  const { result: list } = await session.send('Runtime.evaluate', {
    expression: `takeFiles(${id})`,
    contextId,
    objectGroup,
  });
  if (!list.objectId) return [];
  try {
    const { result: properties } = await session.send('Runtime.getProperties', {
      objectId: list.objectId,
      ownProperties: true,
    });
    // An array's own properties include its length: of 0, 1 and length, only 0 and 1 pass.
    const files = properties.filter(({ name }) => /^\d+$/.test(name));
    return await Promise.all(files.map(({ value }) => readPath(session, value?.objectId)));
  } finally {
    await session.send('Runtime.releaseObjectGroup', { objectGroup });
  }
}

/**
 * A path that can't be had becomes an empty string, so the others keep their positions.
 */
async function readPath(session: DevtoolsSession, objectId: string | undefined): Promise<string> {
  if (!objectId) return '';
  try {
    return (await session.send('DOM.getFileInfo', { objectId })).path;
  } catch {
    return '';
  }
}
