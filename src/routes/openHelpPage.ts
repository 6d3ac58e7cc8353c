import { APPLINK_PREFIX } from '@/platform/settings';

import { openLink } from './openLink';

const HELP_PAGE = `${APPLINK_PREFIX}help?app_screen=DynamicCMSListing&entityId=25408&app_name=pl`;

/** The help for a leader who may not raise tickets. */
export const openHelpPage = () => openLink(HELP_PAGE, 'INTERNAL');
