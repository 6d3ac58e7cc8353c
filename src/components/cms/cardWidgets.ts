/*
 * Collects card widgets, such as those for delivery, contacts and sharing, into one table keyed by
 * widget name. It has no logic of its own.
 */
import { AddOffersOnWa } from './AddOffersOnWa/AddOffersOnWa';
import { AgentContactCard } from './AgentContactCard';
import { DeliveryBanner } from './DeliveryBanner';
import { DeliveryTimeline } from './DeliveryTimeline';
import { GeneralSettingsCard } from './GeneralSettingsCard';
import { GroupBuy } from './GroupBuy/GroupBuy';
import { LeaderReferLink } from './LeaderReferLink/LeaderReferLink';
import { ContactSyncCard } from './PictureCards/ContactSyncCard';
import { ShopShareCard } from './PictureCards/ShopShareCard';
import { ProfileCompletionCard } from './ProfileCompletionCard/ProfileCompletionCard';
import { ShareLeaderStore } from './ShareLeaderStore/ShareLeaderStore';
import type { WidgetTable } from './types';
import { WebEntity } from './WebEntity/WebEntity';

/**
 * A component that can't take `WidgetProps` fails to compile here, while an omitted one passes,
 * because the table's keys are optional. `satisfies` also keeps the exact keys in the type, which
 * an annotation would widen.
 */
export const cardWidgets = {
  AddOffersOnWa,
  AgentContactCard,
  ContactSyncCard,
  DeliveryBanner,
  DeliveryTimeline,
  GeneralSettingsCard,
  GroupBuy,
  LeaderReferLink,
  ProfileCompletionCard,
  ShareLeaderStore,
  ShopShareCard,
  WebEntity,
} satisfies WidgetTable;
