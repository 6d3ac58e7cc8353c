/** The same in both languages. */
export const AppTexts = {
  appFailed: 'कुछ कारण से ऍप नहीं चल रही है',
  tryAgain: 'दुबारा कोशिश करें',
};
