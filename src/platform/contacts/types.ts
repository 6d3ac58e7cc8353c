export type PhoneContact = {
  /** Unique within one read, and never a customer's id. */
  key: string;
  name: string;
  /** As the phone book holds it, with its blanks, dashes and prefix. */
  number: string;
};

export type Contacts = {
  /**
   * One entry for each number. Never asks for the permission, and fails without it. A browser opens
   * its picker, but only on a press: else the list is empty. A cancelled picker is a failure.
   */
  read(): Promise<PhoneContact[]>;
};
