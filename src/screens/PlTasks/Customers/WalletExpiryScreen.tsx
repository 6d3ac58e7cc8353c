import { View } from 'react-native';

import { wholeRupees } from '@/api/records/money';
import { type SubTaskRecord, WALLET_BALANCE_EXPIRY, type WalletTaskList } from '@/api/records/task';
import { listOf } from '@/api/reply';
import { useClock } from '@/behaviour/useClock';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { loadedRecord } from '@/store/entities';
import { useAppSelector } from '@/store/hooks';
import { selectWalletCartData } from '@/store/slices/plTask';
import { colors } from '@/theme/colors';

import { SubTaskPage } from '../SubTask/SubTaskPage';
import { taskStyles } from '../taskStyles';
import { Coupon, LabelledSum, OffersRow, Strip } from './cardParts';
import { isActive, messageTo, timeLeftOf } from './customerTask';
import { CustomerTaskCard } from './CustomerTaskCard';
import { NotificationCard } from './NotificationCard';
import { SubTaskThanksModal } from './SubTaskThanksModal';
import { useKeptPlaces } from './useKeptPlaces';

const expiryMessage = (task: SubTaskRecord, { whatsAppTemplate, app_link }: WalletTaskList) =>
  messageTo(task, whatsAppTemplate, app_link, {
    expiryHours: timeLeftOf(task, Date.now())?.hours ?? '',
  });

function WalletExpiryCard({ task, list }: { task: SubTaskRecord; list: WalletTaskList }) {
  const t = useT();
  const timeLeft = timeLeftOf(task, useClock())?.text ?? '';
  const { cartvalue, couponcode } = task;
  const isLit = isActive(task);

  return (
    <CustomerTaskCard
      subtype={WALLET_BALANCE_EXPIRY}
      task={task}
      writeMessage={() => expiryMessage(task, list)}
    >
      <Strip isActive={isLit}>
        <Icon name="wallet" size={26} color={isLit ? colors.ceruleanBlue : colors.lightBlack} />
        <View style={taskStyles.filling}>
          <Typography variant="body_text_2">
            <Typography variant="body_text_3" style={taskStyles.faded}>
              {t('components/PlSubTask/walletcashback')}
            </Typography>
            {` ${wholeRupees(task.cashback_amount)}`}
          </Typography>
          <Typography variant="caption_2" style={taskStyles.red}>
            {t('components/PlSubTask/expires') + timeLeft}
          </Typography>
        </View>
      </Strip>
      {!!(couponcode || Number(cartvalue)) && (
        <OffersRow>
          <LabelledSum label={t('components/PlSubTask/cartvalue')} amount={cartvalue} />
          {!!couponcode && (
            <Coupon title={task.coupon_discount} code={couponcode} isActive={isLit} />
          )}
        </OffersRow>
      )}
    </CustomerTaskCard>
  );
}

export function WalletExpiryScreen() {
  const list = loadedRecord(useAppSelector(selectWalletCartData)) ?? {};
  const tasks = useKeptPlaces(listOf(list.data), ({ id }) => id);
  return (
    <SubTaskPage subtype={WALLET_BALANCE_EXPIRY}>
      {tasks.map((task) =>
        task.goal_achieved ? (
          <NotificationCard key={task.id} task={task} task_type="Wallet balance expiry" />
        ) : (
          <WalletExpiryCard key={task.id} task={task} list={list} />
        ),
      )}
      <SubTaskThanksModal subtype={WALLET_BALANCE_EXPIRY} />
    </SubTaskPage>
  );
}
