/**
 * Views that a tab may need and that aren't built yet. Until they are, a connection that leads to one fails
 * clearly rather than open an empty tab.
 */
export const builtViews = { agentRepairCard: false, fileManager: false };
