export type ProfileParams = {
  EditProfile: { edit_type: string };
  ReferEarnStepsScreen: { wa: { waMsg?: string; waImage?: string } };
  ReferQRScreen: { referralLink: string };
};
