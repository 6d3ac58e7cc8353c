/*
 * Shows the referred people as one scrolling list with the share button below it. The picture, the
 * headline and the totals are the list's header, so they scroll away with the rows, while
 * `ReferNowButton` stands outside the list and stays in reach. One set of props serves both parts:
 * `ReferredPeople` takes `people` and `wa` from it and passes the whole set on to `Head`.
 */
import { StyleSheet, View } from 'react-native';

import { rupeesAsSent } from '@/api/records/money';
import type { ReferralMetaInfo, ReferralShare, ReferredCustomer } from '@/api/referrals';
import { Icon } from '@/components/ui/icons/Icon';
import { PagedList } from '@/components/ui/lists/PagedList';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Gradient } from '@/components/ui/pictures/Gradient';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { dial } from '@/platform/dialler';
import { colors } from '@/theme/colors';
import { height } from '@/theme/metrics';

import { ReferralProgressRow } from '../progress/ReferralProgressRow';
import { ReferNowButton } from '../ReferNowButton';
import { Headline } from './Headline';
import { KnowHowLink } from './KnowHowLink';
import { GROUND, TO_BLACK } from './shades';

/**
 * The page uses this form only when `people` has at least one entry. `programme` may be an empty
 * object, so its fields have to be treated as optional.
 */
type Props = {
  programme: ReferralMetaInfo;
  people: ReferredCustomer[];
  backgroundImage?: string;
  wa: ReferralShare;
  onMenu: () => void;
};

/**
 * The number of friends is the length of `people`, whereas the income is a total that comes with
 * the programme. `trimStart` removes spaces in front of the translated words, so 3 people and "
 * friends" give "3 friends" with a single space.
 */
function Head({ programme, people, backgroundImage, wa, onMenu }: Props) {
  const t = useT();
  return (
    <View style={styles.head}>
      <View style={styles.top}>
        <CachedImage source={backgroundImage} style={StyleSheet.absoluteFill} />
        <Gradient stops={TO_BLACK} />
        <Headline amount={programme.amount} onMenu={onMenu} />
        <KnowHowLink wa={wa} />
      </View>
      <View style={styles.strip}>
        <View style={styles.line}>
          <Typography variant="subtitle_16" style={styles.title}>
            {t('screens/ReferEarn/yourReferral')}
          </Typography>
          <Typography variant="body_text_3">
            {`${t('screens/ReferEarn/totalIncome')} `}
            <Typography variant="body_text_2" style={styles.income}>
              {rupeesAsSent(programme.totalAmountEarned)}
            </Typography>
          </Typography>
        </View>
        <View style={styles.line}>
          <Icon name="users" size={18} color={colors.lightBlack} />
          <Typography variant="body_text_3" style={styles.count}>
            {`${people.length} ${t('screens/ReferEarn/totalRefferalToFriends').trimStart()}`}
          </Typography>
        </View>
      </View>
    </View>
  );
}

/** The page for a leader who has referred somebody. */
export function ReferredPeople(props: Props) {
  // `paging` holds nothing but the rows, as the whole list is already here. Each row gets `dial`
  // as its `remember`, so the reminder button hands that person's number to the dialler.
  return (
    <>
      <View style={styles.list}>
        <PagedList
          paging={{ rows: props.people }}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <ReferralProgressRow customer={item} remember={dial} />}
          ListHeaderComponent={<Head {...props} />}
        />
      </View>
      <ReferNowButton on="mainPage" wa={props.wa} />
    </>
  );
}

/**
 * `top` takes at least half of `height`, 400 for a height of 800, and grows if its content needs
 * more. Its `overflow: 'hidden'` cuts the picture and the gradient to the rounded lower corners,
 * which they would otherwise cover. In `line`, the flexible title pushes the income to the right
 * edge.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.primaryBg },
  head: { backgroundColor: colors.white },
  top: {
    minHeight: height / 2,
    justifyContent: 'space-between',
    paddingBottom: 24,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: GROUND,
  },
  strip: { padding: 16, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  income: { color: colors.darkGreen },
  count: { flex: 1, color: colors.lightBlack },
});
