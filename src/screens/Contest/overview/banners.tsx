/*
 * Holds the picture widgets of a contest's page and its rules. Three of them put a picture from
 * their entry into a shared card, differing in height and in whether they have a title. The rules
 * are loaded from the CMS by id instead, and report their events from here.
 */
import { StyleSheet, View } from 'react-native';

import { CONTEST_EVENTS } from '@/analytics/eventGroups';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Gradient } from '@/components/ui/pictures/Gradient';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { contestStyles } from '../contestStyles';
import { trackContestEvent, typeLabelOf } from '../events';
import { Block } from './Block';
import type { ContestWidgetProps } from './widgetProps';

const FADING_SKY = [{ color: colors.veryLightSkyBlue }, { color: colors.white }];

type PictureProps = { uri: string; height: number; resizeMode?: 'contain' | 'stretch' };

/**
 * The card's height is fixed by the caller, not by the picture. `contain` keeps the picture's
 * proportions and may leave space at the edges; `stretch` fills the card and may distort it.
 */
function PictureCard({ uri, height, resizeMode = 'contain' }: PictureProps) {
  return (
    <View style={contestStyles.card}>
      <CachedImage source={{ uri }} resizeMode={resizeMode} style={{ width: '100%', height }} />
    </View>
  );
}

/**
 * Has no `Block` around it, as it carries no title. The gradient lies behind the card and fades to
 * white.
 */
export function ContestBanner({ item }: ContestWidgetProps<'CONTEST_BANNER'>) {
  return (
    <View style={styles.band}>
      <Gradient stops={FADING_SKY} />
      <PictureCard uri={item.contest_banner} height={160} resizeMode="stretch" />
    </View>
  );
}

/**
 * Mounted by the switch for users who can only view the contest, where it explains why.
 */
export function EligibilityBanner({ item }: ContestWidgetProps<'ELIGIBILITY_BANNER'>) {
  const t = useT();
  return (
    <Block title={t('screens/Contest/contestDetails/eligibility')} gap={4}>
      <PictureCard uri={item.can_only_view_banner} height={120} />
    </Block>
  );
}

export function TipsBanner({ item }: ContestWidgetProps<'TIPS_BANNER'>) {
  const t = useT();
  return (
    <Block title={t('screens/Contest/contestDetails/tips')}>
      <PictureCard uri={item.tips_banner} height={222} />
    </Block>
  );
}

export function ContestRules({ item }: ContestWidgetProps<'CONTEST_RULES'>) {
  const t = useT();
  const cms_id = item.contest_rules_cms_item_id;
  // Handed to the loader, which supplies the text for `events`; the other fields are the same for
  // each call. The type's label is looked up here since the loader knows just the CMS id.
  const report = (events: string) =>
    trackContestEvent(CONTEST_EVENTS.CONTEST_RULES_CLICKED, {
      screen: 'Contest details page',
      contest_type: typeLabelOf(item.contest_type),
      cms_id,
      banner_type: 'video',
      events,
    });

  return (
    <Block title={t('screens/Contest/contestDetails/contestRules')} gap={4}>
      <CmsEntityLoader
        id={cms_id}
        type="BANNER_CAROUSEL"
        isPaddingVertical={false}
        trackEvent={report}
      />
    </Block>
  );
}

const styles = StyleSheet.create({ band: { paddingTop: 8 } });
