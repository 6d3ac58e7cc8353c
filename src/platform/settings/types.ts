/** What the installed app knows of itself, whatever script bundle it runs. */
export type Installation = {
  versionName?: string;
  versionCode?: string;
  /** Where the local service is when no setting says so. */
  localOrigin: string;
};
