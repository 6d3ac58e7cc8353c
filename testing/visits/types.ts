import type { Ledger } from '../../service/ledger';
import type { Contact } from '../../src/api/records/contact';
import type { RouteParams } from '../../src/routes/params';
import type { ScreenName } from '../../src/routes/tree';

export type Scene = {
  origin: string;
  ledger: Ledger;
  /** The body with which the service answers the visiting leader. */
  get: <Body>(path: string) => Promise<Body>;
  post: <Body>(path: string, body?: object) => Promise<Body>;
};

/** How a screen is opened when it has something to show. Without one it opens bare. */
export type Visit = {
  /** What its opener hands it. */
  params?: RouteParams | ((scene: Scene) => RouteParams | Promise<RouteParams>);
  /** The visiting leader's number: the approved leader's by default, null for nobody signed in. */
  as?: string | null;
  /** The customer whom that leader orders for. */
  chosen?: Contact;
  /** The gate shows it by itself, so there is no Home to go back to. */
  isFirstScreen?: boolean;
  /** The back key does not lead from it to Home, and is not meant to. */
  holdsBackKey?: boolean;
  /** What it shows is chosen on this other screen, by a press on the control of this name. */
  chosenOn?: { route: ScreenName; control: RegExp };
};

export type Visits = { [Name in ScreenName]?: Visit };
