type Origin = {
  fromProfile: boolean;
  fromDrawer: boolean;
  fromSupport: boolean;
  fromNotServiceable: boolean;
};
type Place = { lat: number | string; lng: number | string; city: string; pincode: string };

export type LocationParams = {
  TLAddress: Origin &
    Place & {
      fromPlaceOrder: boolean;
      fromBottomBar: boolean;
      inputSource: string;
      source: string;
    };
  Location: { fromSignUp: boolean };
  NotServicable: Origin;
  LocationViaAddress: Origin & { fromEnterAddress: boolean };
  EnterAddress: Place & { address1: string; address2: string };
};
