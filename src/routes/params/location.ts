/*
 * Types the parameters of the address and serviceability routes, built from two shared groups of
 * fields.
 */
import type { LeaderUser } from '@/api/records/leader';

/**
 * Three routes take these flags. From a link they come as the text "true", which `isOn` accepts.
 */
type Origin = {
  fromProfile: boolean;
  fromDrawer: boolean;
  fromSupport: boolean;
  fromNotServiceable: boolean;
};
/**
 * Picked from the leader's record, so these types follow it.
 */
type Place = Pick<LeaderUser, 'lat' | 'lng' | 'city' | 'pincode'>;

export type LocationParams = {
  TLAddress: Origin &
    Place & {
      fromPlaceOrder: boolean;
      fromBottomBar: boolean;
      inputSource: string;
      source: string;
    };
  Location: { fromSignUp: boolean };
  NotServicable: Origin & { fromEnterAddress: boolean };
  LocationViaAddress: Origin & { fromEnterAddress: boolean };
  EnterAddress: Place & Pick<LeaderUser, 'address1' | 'address2'>;
};
