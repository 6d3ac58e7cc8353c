import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UpcomingLeave } from '@/api/records/vacation';
import { Button } from '@/components/ui/buttons/Button';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import type { IconName } from '@/components/ui/icons/iconPaths';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useDates } from '@/i18n/useDates';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

const TEXTS = 'screens/Vacation/components/BottomSheet';
const ANSWER = { height: 40, borderRadius: 8, fontSize: 14, buttonWidth: '100%' } as const;

type RowProps = { icon: IconName; text: string; isOpen?: boolean; onPress: () => void };

function Row({ icon, text, isOpen, onPress }: RowProps) {
  return (
    <Touchable aria-expanded={isOpen} style={styles.row} onPress={onPress}>
      <Icon name={icon} size={20} />
      <Typography variant="body_text_1">{text}</Typography>
    </Touchable>
  );
}

type Props = {
  leaveData: UpcomingLeave;
  onEdit: (leave: UpcomingLeave) => void;
  onDelete: (leave: UpcomingLeave) => void;
  onClose: () => void;
};

/** Changes or deletes one leave day. Mounted only while open, so its question closes with it. */
export function LeaveDaySheet({ leaveData, onEdit, onDelete, onClose }: Props) {
  const t = useT();
  const { getHardDayMonth } = useDates();
  const [isAsking, setIsAsking] = useState(false);

  const closingAfter = (choose: Props['onEdit']) => () => {
    choose(leaveData);
    onClose();
  };

  return (
    <BottomSheet
      visible
      closeOnDrag
      dimColor="rgba(0, 0, 0, 0.6)"
      title={t(`${TEXTS}/sVacation`, { date: getHardDayMonth(leaveData.vacation_date) })}
      style={[styles.sheet, { minHeight: normalize(isAsking ? 330 : 230) }]}
      contentStyle={styles.content}
      onClose={onClose}
    >
      <Row icon="edit" text={t(`${TEXTS}/edit`)} onPress={closingAfter(onEdit)} />
      <Row
        icon="trash"
        text={t(`${TEXTS}/delete`)}
        isOpen={isAsking}
        onPress={() => setIsAsking(!isAsking)}
      />
      {isAsking && (
        <>
          <Typography variant="body_text_4" style={styles.question}>
            {t(`${TEXTS}/wantToDelete`)}
          </Typography>
          <View style={styles.answers}>
            <View style={styles.answer}>
              <Button
                {...ANSWER}
                btnText={t(`${TEXTS}/no`)}
                buttonColor={colors.white}
                borderColor={colors.silver}
                textColor={colors.mediumBlack}
                onPress={onClose}
              />
            </View>
            <View style={styles.answer}>
              <Button
                {...ANSWER}
                btnText={t(`${TEXTS}/yes`)}
                buttonColor={colors.plain_red}
                borderColor={colors.plain_red}
                onPress={closingAfter(onDelete)}
              />
            </View>
          </View>
        </>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  content: { marginTop: 4, paddingTop: 12, borderTopWidth: 1, borderTopColor: colors.blank_grey },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 14 },
  question: { marginVertical: 14 },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1 },
});
