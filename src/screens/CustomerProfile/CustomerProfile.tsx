/*
 * Shows one customer's profile, starting from what the route params tell and going over to the
 * loaded details once they arrive. CustomerProfile works out the id and uses it as the key of
 * Profile, so another customer gets a new Profile with none of the old state. Profile loads if the
 * params ask for it and there is an id, then passes one merged user record to its sections.
 * Several sections appear only when their data does: the orders need an id, the cart a quantity
 * above zero and the CMS pages a configured entity id.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { KnownCustomer, ProfileDetails } from '@/api/records/customer';
import { type Id, listOf } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { CustomerContext } from '@/components/cms/CustomerContext';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { useT } from '@/i18n';
import { isOn, unlessText } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectPageEntityId, setHeaderTitle } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';
import { byHeight } from '@/theme/screenUnits';

import { askProfile } from './askProfile';
import { CartComponent } from './CartComponent';
import { CustomersOrders } from './CustomersOrders';
import { SalesGraph } from './SalesGraph';
import { Heading, LastTimeItem, Tiles } from './Tiles';
import { TopSection } from './TopSection';
import { UserInfoCard } from './UserInfoCard';

/**
 * A longer address takes more lines, so the top grows with it: 69 characters give 370, 70 give 390
 * and 100 give 450. The caller passes the result through byHeight.
 */
function topHeightFor({ length }: string) {
  if (length >= 100) return 450;
  return length >= 70 ? 390 : 370;
}

function useHeaderTitle(name: string | null | undefined) {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(setHeaderTitle(name ? `${name}'s Profile` : ''));
  }, [dispatch, name]);
}

/**
 * The user_id is required here but may be empty, which leaves the load disabled and the orders
 * unmounted.
 */
type Props = { known: KnownCustomer & { user_id: Id }; isFetched: boolean };

function Profile({ known, isFetched }: Props) {
  const t = useT();
  const { user_id } = known;
  // A customer who is being deleted must not be called unknown.
  const isFirst = useRef(true);
  async function ask() {
    // Only the first load is not quiet. If askProfile throws, the flag below is not reached and a
    // retry counts as the first again.
    const profile = await askProfile(user_id, { isQuiet: !isFirst.current });
    isFirst.current = false;
    return profile;
  }
  // The empty list need not name user_id, because the key in CustomerProfile gives each id its own
  // Profile.
  const load = useLoad(ask, [], {
    enabled: isFetched && !!user_id,
    follows: ['orders', 'cart', 'customers'],
  });
  const profile = load.data;
  // The loaded details replace the known record as a whole and not field by field. The user_id is
  // written last, so the id from the params holds whatever the reply contains.
  const user: ProfileDetails = { ...(profile?.profileDetails ?? known), user_id };
  // Until a profile has loaded this stays undefined and the card gets an empty address; the text
  // for a missing address is kept for a profile that really came without one.
  const address = profile && (user.address || t('screens/CustomerProfile/index/addressNotEntered'));
  const messagesPage = useAppSelector((state) => selectPageEntityId(state, 'CUSTOMER_DETAILS'));
  const customPage = useAppSelector((state) => selectPageEntityId(state, 'CX_PROFILE_CUSTOM'));
  useHeaderTitle(profile ? profile.user_name : known.user_name);

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={{ minHeight: byHeight(topHeightFor(address ?? '')) }}>
        <TopSection user={user} />
        <UserInfoCard user={user} address={address ?? ''} />
      </View>
      {load.hasFailed && <FailedLoad compact onRetry={load.reload} />}
      <Tiles>
        <LastTimeItem
          title={t('screens/CustomerProfile/index/lastTimeAppOpened')}
          value={user.last_login}
        />
        <LastTimeItem
          title={t('screens/CustomerProfile/index/lastTimeOrdered')}
          value={user.last_order_date}
        />
      </Tiles>
      {/* Without name and number its messages would show, and go out, unfilled. */}
      {!!messagesPage && !!user.user_name && !!user.user_phone && (
        <View>
          <Heading text={t('screens/CustomerProfile/index/askYourCustomer')} />
          <CustomerContext
            value={{
              currentUser: user.user_name,
              currentUserPhone: user.user_phone,
              cx_id: user_id,
            }}
          >
            <CmsEntityLoader id={messagesPage} type="PAGE" />
          </CustomerContext>
        </View>
      )}
      <View>
        <Heading text={t('screens/CustomerProfile/index/allOrderDetails')} />
        <Tiles>
          <LastTimeItem
            title={t('screens/CustomerProfile/index/totalOrders')}
            value={user.order_count}
          />
          <LastTimeItem title={t('screens/CustomerProfile/index/sales')} value={user.total_sale} />
          <LastTimeItem
            title={t('screens/CustomerProfile/index/commission')}
            value={user.total_commission}
          />
        </Tiles>
      </View>
      {!!user_id && <CustomersOrders user={user} userId={user_id} />}
      {!!customPage && (
        <View>
          <CmsEntityLoader id={customPage} type="PAGE" />
        </View>
      )}
      <SalesGraph series={listOf(profile?.saleData)[0]} />
      {!!profile?.cartdata && Number(profile.cartdata.quantity) > 0 && (
        <CartComponent cart={profile.cartdata} user={user} />
      )}
    </ScrollView>
  );
}

export function CustomerProfile() {
  const params = useRouteParams<'CustomerProfile'>();
  const user = unlessText(params.user);
  // The id in the user record goes before the bare param. Params of only { user_id: '70011' } give
  // '70011'.
  const user_id = user?.user_id || params.user_id || '';
  return (
    <Profile key={user_id} known={{ ...user, user_id }} isFetched={isOn(params.fetchProfile)} />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, paddingBottom: 32 },
});
