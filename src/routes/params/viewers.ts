/**
 * Types the parameters of the web page, image and not-found routes.
 */
export type ViewersParams = {
  WebView: { url: string; title: string; showHeader: string; useToken: string };
  ImageModal: {
    imageList: { url?: string; uri?: string }[];
    imageIndex: number;
    is_remote: boolean | null;
    /**
     * Gets an image's index; a link can't supply this callback.
     */
    deleteImageCallback: (index: number) => void;
  };
  PageNotFound: { previousScreen: string };
};
