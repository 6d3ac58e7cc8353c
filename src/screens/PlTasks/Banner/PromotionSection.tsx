/*
 * Shows up to four posts that are still to be shared, under a heading with the progress of the
 * promotion task. The posts come from the store, and following the task changes asks for them
 * again. Sharing is left to the parent: a tile only hands its post to onShare. The link at the
 * bottom opens the full list with the current counts.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_TASKS_EVENTS } from '@/analytics/eventGroups';
import { PROMOTION, type PromotionItem, type TaskCounts } from '@/api/records/task';
import { recordsIn } from '@/api/reply';
import { useFollow } from '@/behaviour/useFollow';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { loadedRecord } from '@/store/entities';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { dailyTaskActions, selectPromotionCartData } from '@/store/slices/plTask';
import { colors } from '@/theme/colors';

import { readCounts } from '../counts';
import { CountBar } from '../gauges';
import { TaskIcon } from '../pictures';
import { ShareControl } from '../Promotion/ShareControl';
import { taskStyles } from '../taskStyles';

/**
 * Makes two rows, as two tiles fit side by side.
 */
const MOST_TILES = 4;

type Props = {
  /**
   * The day may come without promotion counts; they go through readCounts before their numbers are
   * used.
   */
  counts: TaskCounts | null | undefined;
  /**
   * One value for the whole section, so each tile's control is given the same.
   */
  download: number | undefined;
  onShare: (item: PromotionItem) => void;
};

export function PromotionSection({ counts, download, onShare }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const dispatch = useDispatch();
  const entry = useAppSelector(selectPromotionCartData);
  // Done posts are dropped before the cut, so they take up no tile. If the first two of six are
  // done, posts three to six are shown; once one of those is marked, fewer than four remain.
  const items = recordsIn(loadedRecord(entry)?.data)
    .filter(({ task_done_at }) => !task_done_at)
    .slice(0, MOST_TILES);

  const { askedAt } = entry.api;
  // isDue is true only while no request for the posts has been recorded. The day's counts do not
  // bring the posts with them, so this section has to ask for its own.
  useFollow(['tasks'], () => dispatch(dailyTaskActions.getPromotionData.pending()), {
    askedAt,
    isDue: askedAt === undefined,
  });

  function openAll() {
    // Read at the press, so the event and the opened page get the same two numbers.
    const { done, total } = readCounts(counts);
    trackEvent(PL_TASKS_EVENTS.PL_TASKS_PROMOTION_BANNER, {
      sub_task_completed: done,
      total_sub_task: total,
    });
    navigate('PromotionTask', { subtype: PROMOTION, completed: done, total });
  }

  // The bar gets the raw counts, while the tiles depend on the posts alone; the two come from
  // separate requests.
  return (
    <View style={taskStyles.card}>
      <View style={styles.heading}>
        <TaskIcon name="promotion" />
        <View style={taskStyles.filling}>
          <Typography variant="subtitle_16" numberOfLines={1}>
            {t('components/PlTaskHomeBanner/promoteYourBusiness')}
          </Typography>
          <Typography variant="body_text_3" style={taskStyles.faded}>
            {t('components/PlTaskHomeBanner/postAStory')}
          </Typography>
          <CountBar counts={counts} />
          <Typography variant="caption_2" style={[taskStyles.faded, styles.underBar]}>
            {t('components/PlTaskHomeBanner/shareOffers')}
          </Typography>
        </View>
      </View>
      <View style={styles.grid}>
        {items.map((item) => (
          <View key={item.id} style={styles.tile}>
            <CachedImage source={item.banner_image} resizeMode="stretch" style={styles.picture} />
            <ShareControl
              label={t('components/PlTaskHomeBanner/doShare')}
              download={download}
              onPress={() => onShare(item)}
            />
          </View>
        ))}
      </View>
      <Touchable onPress={openAll} style={[taskStyles.row, styles.link]}>
        <Typography variant="body_text_2" style={styles.linkText}>
          {t('components/PlTaskHomeBanner/viewAllOffers')}
        </Typography>
        <Icon name="forward" size={16} strokeWidth={2.4} color={colors.primary} />
      </Touchable>
    </View>
  );
}

/**
 * Two tiles take 96.8% of a row and space-between leaves the other 3.2% as the gap. A third tile
 * stands alone at the left. A width above 50% would put each tile on a row of its own. The clipped
 * overflow rounds the corners of the picture with those of the tile.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', gap: 12, padding: 12 },
  underBar: { textAlign: 'right' },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 10,
    paddingHorizontal: 12,
  },
  tile: {
    width: '48.4%',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.blank_grey,
    overflow: 'hidden',
  },
  picture: { height: 78, backgroundColor: colors.placeholderBg },
  link: { justifyContent: 'center', height: 48 },
  linkText: { color: colors.primary },
});
