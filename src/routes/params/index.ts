import type { TextStyle } from 'react-native';

import type { RouteName } from '../tree';
import type { AuthParams } from './auth';
import type { CartParams } from './cart';
import type { CatalogueParams } from './catalogue';
import type { ContestsParams } from './contests';
import type { CustomersParams } from './customers';
import type { DeliveriesParams } from './deliveries';
import type { HomeParams } from './home';
import type { LocationParams } from './location';
import type { OrdersParams } from './orders';
import type { PagesParams } from './pages';
import type { ProfileParams } from './profile';
import type { SupportParams } from './support';
import type { TasksParams } from './tasks';
import type { VacationParams } from './vacation';
import type { ViewersParams } from './viewers';
import type { WallParams } from './wall';
import type { WalletParams } from './wallet';

type Declared = AuthParams &
  CartParams &
  CatalogueParams &
  ContestsParams &
  CustomersParams &
  DeliveriesParams &
  HomeParams &
  LocationParams &
  OrdersParams &
  PagesParams &
  ProfileParams &
  SupportParams &
  TasksParams &
  VacationParams &
  ViewersParams &
  WallParams &
  WalletParams;

/** What any screen may ask of the shared header. */
export type HeaderParams = {
  headerTitle: string;
  headerStyle: TextStyle;
  numberOfLines: number;
  headerName: string;
};

type Fields<Name> = HeaderParams & (Name extends keyof Declared ? Declared[Name] : unknown);

export type RouteParams = Record<string, unknown>;

/** What an opener may hand to a route. */
export type SentParams<Name extends RouteName> = RouteParams & Partial<Fields<Name>>;

/** A link can open any route, with texts only: each parameter may be missing, or a text. */
export type ReceivedParams<Name extends RouteName> = RouteParams & {
  [Key in keyof Fields<Name>]?: Fields<Name>[Key] | string;
};

/** A flag, which a link spells "true". */
export const isOn = (flag: unknown) => flag === true || flag === 'true';

/** A list, record or callback. A link can't carry one, so its text counts as nothing. */
export const unlessText = <Value>(value: Value) =>
  (typeof value === 'string' ? undefined : value) as Exclude<Value, string> | undefined;
