export const NAME_LENGTH = 36;

/** Takes out a letter of another script as it is typed. */
export const withoutForeignLetter = (text: string) => text.replace(/[\u0080-\uFFFF]/, '');

export const hasDigitOrSign = (name: string) =>
  /[\d`!@#$%^&*()_+\-=[\]{};':"\\|,.<>/?~]/.test(name);

export const isLatinName = (name: string) => /^[a-zA-Z ]+$/.test(name);
