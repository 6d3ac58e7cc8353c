/** The same in both languages. */
export const WallTexts = {
  isFollowed: 'फॉलोइंग',
  follow: 'फॉलो',
  writeComment: 'अपना कमेंट लिखें...',
  goOn: 'आगे बढ़ें',
  posts: ' पोस्ट्स',
  followers: 'फॉलोवर्स',
  followings: 'फॉलोइंग',
  noPosts: 'कोई पोस्ट अपलोड नहीं की गई है |',
  profile: 'प्रोफाइल',
  notifications: 'नोटिफिकेशन',
  comments: 'कमैंट्स',
  post: 'पोस्ट',
  seePostAt: 'पोस्ट देखने के लिए क्लिक करें: ',
  installAppAt: 'पेलोरिन एप इनस्टॉल करने के लिए क्लिक करें: ',
  followersTitle: 'फॉलोवर्स ',
  followingsTitle: 'फॉलोइंग ',
};
