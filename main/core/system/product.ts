/** Reserved names, until the product has a site and a support address of its own. */
export const productSiteAddress = 'https://tolvix.example';
export const supportAddress = 'support@tolvix.example';

export const appStoreIdentifier = '0000000000';
export const releaseBuildNumber = 153;
