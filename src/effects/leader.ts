/*
 * Loads a leader's customers and carts into the store. The light cart request also makes its
 * customer the chosen one, but only when the reply has come, and it is repeated while that
 * customer is chosen and has no cart. Both cart loads end early, through `turnsFrom`, once an
 * action shows that the leader has moved on. Ids are compared as text, since they come both as
 * numbers and as strings.
 */
import { type Action, isAnyOf } from '@reduxjs/toolkit';
import { delay, put, select } from 'typed-redux-saga';

import { viewCart, viewCartLite } from '@/api/cart';
import type { Manner } from '@/api/client';
import { getAllTeamLeaderUsers } from '@/api/customers';
import type { Id } from '@/api/reply';
import { changesSoFar } from '@/store/changes';
import type { RootState } from '@/store/rootReducer';
import * as cart from '@/store/slices/cart';
import { selectSelectedContact, setSelectedContact } from '@/store/slices/customer';
import { getAllUsers, getAllUsersFailure, setAllUsers } from '@/store/slices/leader';
import { leaderChanged } from '@/store/storeActions';

import { type EffectGroup, latest } from './handlers';
import { load } from './load';

const ASK_AGAIN_MS = 10_000;

/**
 * Both actions carry a contact as payload, which `turnsFrom` relies on. A light cart request for
 * someone else therefore ends a full cart load as well.
 */
const choosesCustomer = isAnyOf(setSelectedContact, cart.viewCartLiteRequest);

/** The leader has gone on to another customer, or to none, or is another leader. */
const turnsFrom = (customerId: Id) => (action: Action) =>
  choosesCustomer(action)
    ? !action.payload || String(action.payload.user_id) !== String(customerId)
    : leaderChanged.match(action);

function loadCustomers({ payload: { replace = false } }: ReturnType<typeof getAllUsers>) {
  return load({
    ask: getAllTeamLeaderUsers,
    // The reply is a bare list, so its length serves as the count.
    loaded: (users) => setAllUsers({ users: { users, count: users.length }, replace }),
    failed: () => getAllUsersFailure(),
  });
}

function* loadFullCart({ payload: userId }: ReturnType<typeof cart.getAllCartItems>) {
  // Taken before the request goes out, so that the mark handed on with the reply belongs to the
  // asking and not to the arrival.
  const askedAt = changesSoFar();
  const isLoaded = yield* load({
    ask: () => viewCart({ userId }),
    loaded: (reply) => cart.getAllCartItemsSuccess(reply, askedAt),
    endsOn: turnsFrom(userId),
  });
  // Failed or ended: no screen may go on waiting for it.
  if (!isLoaded) yield* put(cart.getAllCartItemsFailure());
}

/**
 * With nobody chosen the left side is the text 'undefined', which matches no real id, so the
 * repeating stops.
 */
const lacksCartOf = (customerId: Id) => (state: RootState) =>
  !cart.selectHasCart(state) &&
  String(selectSelectedContact(state)?.user_id) === String(customerId);

function* loadCartAndChoose({ payload: contact }: ReturnType<typeof cart.viewCartLiteRequest>) {
  const userId = contact?.user_id ?? '';
  // Each call takes its own `askedAt`, so a repeat does not carry the mark of the first request.
  const ask = (manner?: Manner) => {
    const askedAt = changesSoFar();
    return load({
      ask: () => viewCartLite({ userId }, manner),
      // Both actions come from the one reply: a failed or ended load changes neither the choice
      // nor the cart.
      loaded: (reply) => [
        setSelectedContact(contact ?? false),
        cart.viewCartLiteSuccess(reply, userId, askedAt),
      ],
      endsOn: turnsFrom(userId),
    });
  };

  yield* ask();
  // The cart strip shows no sum until the cart has come, so a failed request is repeated.
  while (yield* select(lacksCartOf(userId))) {
    yield* delay(ASK_AGAIN_MS);
    // Checked again because the cart may have come, or another customer been chosen, during the
    // ten seconds. The loop's own check then ends it.
    if (yield* select(lacksCartOf(userId))) yield* ask({ isQuiet: true });
  }
}

export const leaderWatchers: EffectGroup = [
  latest(getAllUsers, loadCustomers),
  latest(cart.getAllCartItems, loadFullCart),
  latest(cart.viewCartLiteRequest, loadCartAndChoose),
];
