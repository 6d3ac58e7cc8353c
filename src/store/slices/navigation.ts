/*
 * Remembers the name of the current route, and defines the action that asks to navigate.
 */
import { NAVIGATE, SET_CURRENT_ROUTE_NAME } from '../actionTypes';
import { actionWith, classicSlice } from '../slice';

export type NavigationState = { currentRouteName: string };

const initialState: NavigationState = { currentRouteName: '' };

export const setCurrentRouteName = actionWith(SET_CURRENT_ROUTE_NAME, (routeName: string = '') => ({
  routeName,
}));
/**
 * Changes nothing in this slice. The arguments are kept as one list, so `navigateTo('Cart', { id:
 * 1 })` carries `params: ['Cart', { id: 1 }]`.
 */
export const navigateTo = actionWith(NAVIGATE, (...params: [name: string, params?: object]) => ({
  params,
}));

export const navigation = classicSlice(initialState, (builder) =>
  builder.addCase(setCurrentRouteName, (state, { routeName }) => ({
    ...state,
    currentRouteName: routeName,
  })),
);

export const selectCurrentRouteName = (state: { navigation: NavigationState }) =>
  state.navigation.currentRouteName;
