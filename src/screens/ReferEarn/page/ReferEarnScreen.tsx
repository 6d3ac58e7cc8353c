/*
 * Loads the referral page and chooses its form. `ReferEarnScreen` reads two picture ids from the
 * store, waits for the pictures and then for the summary, and hands both to `Referrals`. That
 * shows the banner while nobody has been referred and the list otherwise, with one invite sheet
 * that either form opens through `onMenu`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { recordOf } from '@/api/outcome';
import { getReferredCustomersV2, type ReferralInfo } from '@/api/referrals';
import { recordsIn } from '@/api/reply';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { colors } from '@/theme/colors';

import { BackRow } from '../BackRow';
import { picturesOf, useEntityId, useLoadBySettings } from '../loads';
import { ReferBannerCard } from './ReferBannerCard';
import { ReferInviteSheet } from './ReferInviteSheet';
import { ReferredPeople } from './ReferredPeople';

function Referrals({
  info,
  backgrounds: [page, header],
}: {
  info: ReferralInfo;
  /**
   * In the order of the ids: page first, header second. If either picture fails the list is empty,
   * and both names are undefined.
   */
  backgrounds: string[];
}) {
  const [isInviting, setInviting] = useState(false);
  const programme = info.referralMetaInfo ?? {};
  const people = recordsIn(info.referredCustomers);
  // This is an object even when both fields are missing, so the share button uses it and does not
  // ask for the summary again.
  const ways = {
    wa: { waMsg: programme.waMsg, waImage: programme.waImage },
    onMenu: () => setInviting(true),
  };

  return (
    <>
      {people.length === 0 ? (
        <ReferBannerCard {...ways} amount={programme.amount} backgroundImage={page} />
      ) : (
        <ReferredPeople {...ways} programme={programme} people={people} backgroundImage={header} />
      )}
      <ReferInviteSheet
        show={isInviting}
        close={() => setInviting(false)}
        referralLink={programme.cdn_url ?? undefined}
        signupCode={String(programme.phoneNumber ?? '')}
      />
    </>
  );
}

export function ReferEarnScreen() {
  const ids = [useEntityId('REFERRAL_BG_PAGE'), useEntityId('REFERRAL_BG_SMALL_CMS')];
  // The ids serve as the settings too, so a changed id repeats the load. Failed pictures only
  // leave the backgrounds empty, whereas a rejected summary request rejects the whole load.
  const load = useLoadBySettings(async () => {
    const backgrounds = await picturesOf(ids);
    return { backgrounds, info: recordOf(await getReferredCustomersV2()) };
  }, ids);

  return (
    <View style={styles.screen}>
      {load.hasFailed && <BackRow />}
      <Loaded load={load}>{(loaded) => <Referrals {...loaded} />}</Loaded>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
