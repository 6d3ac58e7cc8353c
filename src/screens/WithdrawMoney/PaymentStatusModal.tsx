/*
 * Covers the screen while a withdrawal is being created and after it has succeeded. The parent
 * owns the status and both ways of closing; isDone picks the face, the action of the cross and
 * whether the content page is tracked. That page comes from the CMS and stands below either face
 * if the store has an id for it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createScreenTracker } from '@/analytics/screenTracker';
import type { WithdrawalMode } from '@/api/records/wallet';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { CheckCircleIcon } from '@/components/ui/icons/CheckCircleIcon';
import { Modal } from '@/components/ui/modals/Modal';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { type CreateStatus, STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector } from '@/store/hooks';
import { selectPageEntityId } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

import { TransferringMoney } from './TransferringMoney';

type Props = {
  /**
   * With no status, or one other than CREATING and CREATED, the modal is hidden. A failure has no
   * face here, so the parent has to tell of it.
   */
  status?: CreateStatus;
  from: WithdrawalMode;
  /** The cross of the transferring face. */
  resetWithdrawMoney: () => void;
  /** The cross of the success face, and the back key on both. */
  onRequestClose: () => void;
};

const TEXTS = 'screens/WithdrawMoney/PaymentStatusModal';
/**
 * Parts of text keys, not words to show: "pcfp" gives "CFPToBankAcc" and
 * "CFPToBankAccTransferring". A new mode needs an entry here and both texts.
 */
const SOURCES = { default: 'wallet', pcfp: 'CFP' } as const;
/**
 * Made once for the module, so that each render hands over the same tracker.
 */
const tracker = createScreenTracker('walletlanding');

/**
 * The drawing is hidden from screen readers, so the card beneath it carries the status role and
 * tells of the wait.
 */
function Transferring({ from }: Pick<Props, 'from'>) {
  const t = useT();
  return (
    <View style={styles.face}>
      <TransferringMoney />
      <View role="status" style={styles.card}>
        <Spinner />
        <View style={styles.cardTexts}>
          <Typography variant="title_18">{t(`${TEXTS}/wait`)}</Typography>
          <Typography variant="body_text_3" style={styles.grey}>
            {t(`${TEXTS}/${SOURCES[from]}ToBankAccTransferring`)}
          </Typography>
        </View>
      </View>
    </View>
  );
}

/**
 * Replaces Transferring while the modal is open. The status role is on the whole face, so that
 * screen readers can announce the outcome without a move of the focus.
 */
function Transferred({ from }: Pick<Props, 'from'>) {
  const t = useT();
  return (
    <View role="status" style={styles.face}>
      <CheckCircleIcon size={128} />
      <Typography role="heading" variant="heading_24">
        {t(`${TEXTS}/congratulations`)}
      </Typography>
      <Typography variant="body_text_1" style={[styles.grey, styles.centred]}>
        {t(`${TEXTS}/${SOURCES[from]}ToBankAcc`)}
      </Typography>
    </View>
  );
}

export function PaymentStatusModal({ status, from, resetWithdrawMoney, onRequestClose }: Props) {
  const t = useT();
  // The page pads itself by these, which keeps the cross and the end of the content clear of the
  // system bars.
  const { top, bottom } = useSafeAreaInsets();
  // May be missing, and the content page is then left out. The later check is against null, so an
  // id of 0 would still count.
  const pageId = useAppSelector((state) => selectPageEntityId(state, 'SAVLO_PAGE_SUCCESS'));
  // Until this is true the loader gets no tracker, so a page seen during the transfer reports
  // nothing through it.
  const isDone = status === STATE_STATUS.CREATED;
  // Stays true when CREATING turns into CREATED, so the modal doesn't close and open again between
  // the two faces.
  const isShown = isDone || status === STATE_STATUS.CREATING;

  return (
    <Modal animationType="fade" visible={isShown} onRequestClose={() => onRequestClose()}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <IconButton
          name="close"
          label={t('common/close')}
          onPress={isDone ? onRequestClose : resetWithdrawMoney}
          style={styles.close}
        />
        <ScrollView contentContainerStyle={styles.content}>
          {isDone ? <Transferred from={from} /> : <Transferring from={from} />}
          {pageId != null && (
            <CmsEntityLoader id={pageId} type="PAGE" trackEvent={isDone ? tracker : undefined} />
          )}
        </ScrollView>
      </View>
    </Modal>
  );
}

/**
 * The face grows into the height that the content page leaves, and its parts stay centred there.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  close: { margin: 8 },
  content: { flexGrow: 1, paddingBottom: 16 },
  face: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.15)',
  },
  cardTexts: { flex: 1 },
  grey: { color: colors.lightBlack },
  centred: { textAlign: 'center' },
});
