/*
 * Keeps the state behind the help screens: the trail of answers, the ticket dialog, and the help
 * content with its tickets and reasons. Creators built with `actionWith` put `data` on the action
 * itself, while the `createAction` ones carry a `payload`, so each case must read the matching
 * field. The cases return new objects and leave the old state alone. `getSupportConfigs` has no
 * case here, so it changes nothing in this slice; `setSupportConfigs` brings the reply in.
 */
import { createAction } from '@reduxjs/toolkit';

import type { DissatisfactionReason, TicketPayloadEntry } from '@/api/records/support';
import type { Id } from '@/api/reply';
import type { HelpReply } from '@/api/support';

import * as types from '../actionTypes';
import { actionWith, classicSlice } from '../slice';

export const ROOT_SUPPORT_LIST = 'PL_MAIN_LIST_V3';

type DialogTexts = Partial<
  Record<'message' | 'buttonText1' | 'buttonText2' | 'endingMessage' | 'buttonText2Color', string>
>;

export type SupportState = DialogTexts & {
  /** The answers along the current way through the help tree, in the order given. */
  ticketPayload: TicketPayloadEntry[];
  showDialog?: boolean;
  ticketId?: Id | null;
  supportConfig?: HelpReply['config'];
  supportTickets?: HelpReply['tickets'];
  plTicketDisSatisfactionReasons: DissatisfactionReason[];
  /** The route key of the screen that shows the tree's root. */
  topLevelKey?: string;
};

/**
 * The dialog texts start as '' but turn undefined once a dialog leaves them out, so test them for
 * being empty in either way.
 */
const initialState: SupportState = {
  ticketPayload: [],
  showDialog: false,
  ticketId: null,
  message: '',
  buttonText1: '',
  buttonText2: '',
  endingMessage: '',
  buttonText2Color: '',
  supportConfig: {},
  supportTickets: [],
  plTicketDisSatisfactionReasons: [],
};

export const updateSupportTicketPayload = actionWith(
  types.UPDATE_SUPPORT_TICKET_PAYLOAD,
  (data: TicketPayloadEntry) => ({ data }),
);
export const resetSupportTicketPayload = createAction(types.RESET_SUPPORT_TICKET_PAYLOAD);
/**
 * Called without an argument it sends {}, which leaves `showDialog` undefined and so closes the
 * dialog.
 */
export const showCreateTicketModal = actionWith(
  types.SHOW_CREATE_TICKET,
  (data: DialogTexts & { show?: boolean; id?: Id | null } = {}) => ({ data }),
);
export const setTopLevelScreen = actionWith(types.SET_TOP_LEVEL_KEY, (key: string) => ({
  data: { key },
}));
export const getSupportConfigs = createAction(types.GET_SUPPORT_CONFIGS);
export const setSupportConfigs = createAction<HelpReply>(types.SET_SUPPORT_CONFIGS);
export const setDissatReasons = createAction<DissatisfactionReason[]>(types.SET_DISSAT_REASONS);

/** Answering a question again drops every answer that followed from the old one. */
function withAnswer(answers: TicketPayloadEntry[], answer: TicketPayloadEntry) {
  // An index of 0 counts as found, hence `< 0` for a question not answered before. With a, b, c
  // and a new b the index is 1, so the trail becomes a, new b.
  const earlier = answers.findIndex(({ dataKey }) => dataKey === answer.dataKey);
  return [...(earlier < 0 ? answers : answers.slice(0, earlier)), answer];
}

/**
 * The dialog case copies each field by name, even an absent one. Spreading `data` instead would
 * let the id or texts of an earlier ticket stay.
 */
export const support = classicSlice(initialState, (builder) =>
  builder
    .addCase(updateSupportTicketPayload, (state, { data }) => ({
      ...state,
      ticketPayload: withAnswer(state.ticketPayload, data),
    }))
    .addCase(resetSupportTicketPayload, (state) => ({ ...state, ticketPayload: [] }))
    .addCase(showCreateTicketModal, (state, { data }) => ({
      ...state,
      showDialog: data.show,
      ticketId: data.id,
      message: data.message,
      buttonText1: data.buttonText1,
      buttonText2: data.buttonText2,
      endingMessage: data.endingMessage,
      buttonText2Color: data.buttonText2Color,
    }))
    .addCase(setTopLevelScreen, (state, { data }) => ({ ...state, topLevelKey: data.key }))
    .addCase(setSupportConfigs, (state, { payload }) => ({
      ...state,
      supportConfig: payload.config,
      supportTickets: payload.tickets,
    }))
    .addCase(setDissatReasons, (state, { payload }) => ({
      ...state,
      plTicketDisSatisfactionReasons: payload,
    })),
);

type Root = { support: SupportState };

export const selectSupport = (state: Root) => state.support;
export const selectTicketPayload = (state: Root) => state.support.ticketPayload;
export const selectDissatReasons = (state: Root) => state.support.plTicketDisSatisfactionReasons;
