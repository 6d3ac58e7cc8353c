/*
 * Shows the month's sales and commission from the store as two coloured panels, each with an info
 * button that opens its breakdown. Card reads the figures and hands each SumPanel an amount, a
 * title and an AmountBreakdown as the popover's content. Which popover is open is held by the
 * parent as one popup value, so opening one closes the other. Figures that are still undefined
 * travel down as an undefined amount, which SumPanel draws as a dash with no button.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SHOP_PERFORMANCE_EVENTS } from '@/analytics/eventGroups';
import { type Amount, groupedRupees } from '@/api/records/money';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectShopPerformance } from '@/store/slices/shopPerformance';
import { colors } from '@/theme/colors';

import { popupAmount } from './amounts';
import { InfoPopover } from './InfoPopover';

const TEXTS = 'screens/ShopPerformance/Card';
const REPORT_AFTER_MS = 100;

/** Spelt as the event spells it. */
export type Popup = 'sales' | 'commision';

/**
 * Keyed by the same strings as Popup, so LOOKS[type] finds a look for either panel.
 */
const LOOKS = {
  sales: { color: colors.plain_amber, icon: 'cart', testID: TestIds.ibutton1 },
  commision: { color: colors.plain_green, icon: 'wallet', testID: TestIds.ibutton2 },
} as const;

type Props = { popup: Popup | undefined; setPopup: (popup: Popup | undefined) => void };

type SumPanelProps = PropsWithChildren<Props & { type: Popup; title: string; amount?: Amount }>;

function SumPanel({ type, title, amount, popup, setPopup, children }: SumPanelProps) {
  const cx_count = useAppSelector((state) => selectShopPerformance(state).customerDetails.length);
  const { color, icon, testID } = LOOKS[type];
  const isOpen = popup === type;
  // Compared with undefined, not tested for truth, so that an amount of 0 still shows as a figure
  // with its button.
  const isKnown = amount !== undefined;
  // Sales is the left panel and its button sits in the panel's right corner, so its popover grows
  // rightwards over the commission panel; the other grows leftwards. Swapping the panels means
  // swapping this test too, or the sales popover would run off the right edge.
  const isLeft = type === 'sales';

  function toggle() {
    // A press on the open panel's button closes it; a press on the other panel's button replaces
    // the value and so moves the popover.
    setPopup(isOpen ? undefined : type);
    const report = () => trackEvent(SHOP_PERFORMANCE_EVENTS.INFO_VIEWED, { type, cx_count });
    setTimeout(report, REPORT_AFTER_MS);
  }

  // The open panel is raised because its popover reaches over its neighbour; without the zIndex,
  // the commission panel, drawn later, would cover the sales popover. The anchor stands outside
  // the face, whose hidden overflow would cut the popover off.
  return (
    <View style={[styles.figure, isOpen && styles.raised]}>
      <View style={[styles.face, { backgroundColor: color }]}>
        <Svg
          aria-hidden
          viewBox="0 0 100 20"
          preserveAspectRatio="none"
          width="100%"
          height={36}
          style={styles.wave}
        >
          <Path d="M0 12Q25 22 50 10T100 4V20H0z" fill={colors.white} opacity={0.18} />
        </Svg>
        <View style={styles.words}>
          <Typography variant="body_text_4" style={styles.white}>
            {title}
          </Typography>
          <Typography testID={`report-${type}`} variant="heading_24" style={styles.white}>
            {isKnown ? `₹${groupedRupees(amount)}` : '–'}
          </Typography>
        </View>
        <Icon name={icon} size={32} color={colors.white} strokeWidth={1.4} style={styles.icon} />
      </View>
      {isKnown && (
        <View style={styles.anchor}>
          <Touchable
            testID={testID}
            aria-label={title}
            aria-expanded={isOpen}
            onPress={toggle}
            style={styles.info}
          >
            <Icon name="info" size={18} color={colors.white} />
          </Touchable>
          <InfoPopover
            visible={isOpen}
            left={isLeft}
            style={isLeft ? styles.fromLeft : styles.fromRight}
          >
            {children}
          </InfoPopover>
        </View>
      )}
    </View>
  );
}

type BreakdownProps = PropsWithChildren<{ label: string; amount?: Amount; processing?: Amount }>;

function AmountBreakdown({ label, amount, processing, children }: BreakdownProps) {
  const t = useT();
  // Both lines leave a missing figure to popupAmount, which gets undefined rather than a made-up
  // 0.
  const line = (text: string, value?: Amount) => (
    <View style={styles.line}>
      <Typography variant="caption_2">{text}</Typography>
      <Typography variant="caption_1">{popupAmount(value)}</Typography>
    </View>
  );
  return (
    <>
      {line(label, amount)}
      {line(t(`${TEXTS}/processing`), processing)}
      <Typography variant="caption_2" style={styles.note}>
        {children}
      </Typography>
    </>
  );
}

/** The month's sales and commission, each with the popup that breaks it down. */
export function Card(props: Props) {
  const t = useT();
  const { sales, commissions } = useAppSelector(selectShopPerformance);

  // A sales record without totalSales counts as 0, while undefined sales stay undefined and show
  // the dash. Commission is the bonus plus totalCommission: 200 and 1500 make 1700. The popover's
  // note then names the bonus separately.
  return (
    <View style={styles.panel}>
      <SumPanel
        {...props}
        type="sales"
        title={t(`${TEXTS}/sales`)}
        amount={sales && (sales.totalSales ?? 0)}
      >
        <AmountBreakdown
          label={t(`${TEXTS}/delivered`)}
          amount={sales?.deliveredSales}
          processing={sales?.pendingSales}
        >
          {t(`${TEXTS}/info1`)}
        </AmountBreakdown>
      </SumPanel>
      <SumPanel
        {...props}
        type="commision"
        title={t(`${TEXTS}/productCommission`)}
        amount={commissions && commissions.bonus + commissions.totalCommission}
      >
        <AmountBreakdown
          label={t(`${TEXTS}/gotIt`)}
          amount={commissions?.processed}
          processing={commissions?.processing}
        >
          {t(`${TEXTS}/bonusCommission`)}
          <Typography variant="caption_1">{` ${popupAmount(commissions?.bonus)}`}</Typography>
          {` ${t(`${TEXTS}/received`)}`}
        </AmountBreakdown>
      </SumPanel>
    </View>
  );
}

/**
 * The words keep 40 free below them, which clears the wave, 36 high and pinned to the bottom of
 * the face.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    paddingBottom: 8,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  figure: { flex: 1 },
  raised: { zIndex: 1 },
  face: { flexGrow: 1, borderRadius: 12, overflow: 'hidden' },
  words: { padding: 12, paddingBottom: 40 },
  wave: { position: 'absolute', bottom: 0 },
  white: { color: colors.white },
  icon: { position: 'absolute', right: 10, bottom: 6 },
  anchor: { position: 'absolute', top: 0, right: 0 },
  info: { padding: 10 },
  fromLeft: { left: -6 },
  fromRight: { right: -6 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  note: { marginTop: 4, color: colors.lightBlack },
});
