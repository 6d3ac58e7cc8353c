import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PromotionItem } from '@/api/records/task';
import { Button } from '@/components/ui/buttons/Button';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors, designColors } from '@/theme/colors';

import { SUB_TASK_PAGE } from '../marking';
import { TaskIcon } from '../pictures';
import { taskStyles } from '../taskStyles';
import { markShared } from './promotion';
import { ShareControl } from './ShareControl';
import { ShareWhatsappModal } from './ShareWhatsappModal';
import { usePromotionShares } from './usePromotionShares';

function MarkingRow({ task, mayMark }: { task: PromotionItem; mayMark: boolean }) {
  const t = useT();

  if (task.task_done_at) {
    return (
      <View style={[taskStyles.row, styles.marking, styles.done]}>
        <GreenTickIcon />
        <Typography variant="body_text_4" style={taskStyles.green}>
          {t('components/PlSubTask/sharedone')}
        </Typography>
      </View>
    );
  }
  return (
    <View style={[taskStyles.row, styles.marking]}>
      <Typography variant="body_text_3" style={[taskStyles.filling, taskStyles.faded]}>
        {t('components/PlSubTask/didyoushare')}
      </Typography>
      {mayMark && (
        <Button
          btnText={t('components/PlSubTask/markdone')}
          onPress={() => markShared(task, SUB_TASK_PAGE)}
          buttonColor={colors.mercury}
          textColor={colors.mediumBlack}
          loaderColor={colors.mediumBlack}
          buttonWidth={130}
          height={40}
          borderRadius={8}
          fontSize={14}
        />
      )}
    </View>
  );
}

type Props = { task: PromotionItem; onPlay: (videoLink: string) => void };

export function PromotionCard({ task, onPlay }: Props) {
  const t = useT();
  const [hasStarted, setHasStarted] = useState(false);
  const { share, download, inModal } = usePromotionShares({
    screen: SUB_TASK_PAGE,
    onStarted: () => setHasStarted(true),
  });
  const { video_link } = task;
  const picture = (
    <CachedImage source={task.banner_image} resizeMode="stretch" style={styles.picture} />
  );

  return (
    <View role="article" style={taskStyles.card}>
      {video_link ? (
        <Touchable aria-label={t('components/Video/play')} onPress={() => onPlay(video_link)}>
          {picture}
          <View style={styles.play}>
            <Icon name="play" filled color={colors.white} />
          </View>
        </Touchable>
      ) : (
        picture
      )}
      <View style={styles.badge}>
        <TaskIcon name="promotion" size={24} onWhite />
      </View>
      <ShareControl
        label={t('components/PlSubTask/shareWhatsapp')}
        download={download}
        onPress={() => share(task)}
        style={styles.control}
      />
      <MarkingRow task={task} mayMark={hasStarted} />
      <ShareWhatsappModal share={inModal} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    height: 150,
    borderTopLeftRadius: 9,
    borderTopRightRadius: 9,
    backgroundColor: colors.placeholderBg,
  },
  badge: { position: 'absolute', top: 8, left: 8, pointerEvents: 'none' },
  play: {
    position: 'absolute',
    top: 51,
    alignSelf: 'center',
    padding: 12,
    borderRadius: 24,
    backgroundColor: colors.modalBackground,
  },
  control: { margin: 10, borderRadius: 10, borderWidth: 1, borderColor: designColors.gray3 },
  marking: { minHeight: 40, marginHorizontal: 10, marginBottom: 10 },
  done: {
    paddingHorizontal: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.rightAnswerBorder,
    backgroundColor: colors.rightAnswerTint,
  },
});
