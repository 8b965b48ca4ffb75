/*
 * Compares how much processor time a search in the sidebar costs the page with 10,000 profiles and
 * with 100. Two applications run side by side, each with a devtools session of its own, and the
 * searches alternate between them, so that a change in the machine's load meets both. The result
 * is the ratio of the two medians.
 */
import type { CDPSession } from 'playwright-core';
import type { RunningApplication } from '../application.ts';
import { startWithProfiles } from '../application-with-profiles.ts';

const words = ['alpha', 'beta'];
const rounds = 30;
const limit = 5;

interface Sidebar {
  application: RunningApplication;
  session: CDPSession;
  /** Milliseconds for which each search kept the page busy. */
  times: number[];
}

async function openSidebar(profileCount: number): Promise<Sidebar> {
  // Index 8, for one, gives alpha-8 in Site 1/Rack 8; even numbers are alpha, odd ones beta, so a
  // search finds half.
  const profiles = Array.from({ length: profileCount }, (_, index) => ({
    name: `${words[index % 2]}-${index}`,
    group: `Site ${index % 7}/Rack ${index % 11}`,
  }));
  const application = await startWithProfiles(profiles);
  const session = await application.page.context().newCDPSession(application.page);
  // Time on the processor: what else the machine does meanwhile doesn't count.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  return { application, session, times: [] };
}

async function busyMs(session: CDPSession): Promise<number> {
  const { metrics } = await session.send('Performance.getMetrics');
  // TaskDuration is a running total in seconds, so a search costs the difference of two readings.
  return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0) * 1_000;
}

async function search({ application: { page }, session, times }: Sidebar, word: string): Promise<void> {
  const before = await busyMs(session);
  await page.getByRole('searchbox').fill(word);
  await page.locator('.profile-row', { hasText: word }).first().waitFor();
  times.push((await busyMs(session)) - before);
}

function median(times: number[]): number {
  // Takes the upper of the two middle values when the count is even: the 16th of 30.
  return times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)] ?? Number.NaN;
}

/** How much longer a search keeps the page busy with 10,000 profiles than with 100. */
export default async function measure(): Promise<void> {
  const few = await openSidebar(100);
  const many = await openSidebar(10_000);
  try {
    for (let round = 0; round < rounds; round++) {
      const word = words[round % 2] as string;
      await search(few, word);
      await search(many, word);
    }
    const ratio = median(many.times) / median(few.times);
    console.log(
      `Filtering 10,000 profiles takes ${ratio.toFixed(1)} times as long as 100 (at most ${limit})`,
    );
  } finally {
    await few.application.stop();
    await many.application.stop();
  }
}
