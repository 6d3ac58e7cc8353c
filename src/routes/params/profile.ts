export type ProfileParams = {
  EditProfile: { edit_type: string };
  PlProfile: { key: string; source: string };
  ReferEarnStepsScreen: { wa: { waMsg?: string; waImage?: string } };
  ReferQRScreen: { referralLink: string };
};
