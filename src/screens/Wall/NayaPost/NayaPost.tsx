import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TIMELINE_EVENTS } from '@/analytics/eventGroups';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { Input } from '@/components/ui/forms/Input';
import { KeyboardImages } from '@/components/ui/forms/KeyboardImages';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { isCapturedView } from '@/platform/viewCapture/captured';
import { NavigationService } from '@/routes/NavigationService';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useKeepOpenAtTabPress } from '@/routes/useKeepOpenAtTabPress';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { MemberLine } from '../components/MemberLine';
import { SIDE_MARGIN, wallStyles } from '../components/wallStyles';
import { profileParamsOf, useOwnMember } from '../member';
import { ComposerFooter } from './ComposerFooter';
import type { Choice } from './media';
import { MediaPreview, UploadNotice } from './MediaPreview';
import { pickMedia } from './pickMedia';
import { useDraft } from './useDraft';

const LONGEST_TEXT = 300;
const LINES = 5;
const LINE_HEIGHT = 24;

function Author() {
  const { navigate } = useAppNavigation();
  const { user_city } = useAppSelector(selectUser);
  const author = { ...useOwnMember(), city: user_city };

  function openProfile() {
    trackEvent(TIMELINE_EVENTS.WALL_PROFILE_LANDING, { screen: 'NayaPost', leader_id: author.id });
    const params = profileParamsOf(author);
    if (NavigationService.isOnView('StreamStack')) navigate('ProfileScreen', params);
    else navigate('AuthorStack', { screen: 'ProfileScreen', params, initial: true });
  }

  return (
    <View style={wallStyles.row}>
      <MemberLine member={author} onPress={openProfile} />
    </View>
  );
}

/** A link can name any address: only a captured view is uploaded. */
function useCapturedCard(attach: (choice: Choice) => void) {
  const { postImageUri } = useRouteParams<'NayaPost'>();
  const take = useEffectEvent((uri: string) =>
    attach({
      type: 'image',
      source: 'monthlyStats',
      files: [{ uri, type: 'image/x-png', name: 'Image' }],
    }),
  );
  useEffect(() => {
    if (typeof postImageUri === 'string' && isCapturedView(postImageUri)) take(postImageUri);
  }, [postImageUri]);
}

export function NayaPost() {
  const t = useT();
  const { goBack } = useAppNavigation();
  const { stage, text, media, write, attach, remove, send } = useDraft();
  const hasTyped = useRef(false);
  const isUploading = stage === 'uploading';
  const isSending = stage === 'sending' || stage === 'posted';
  const take = (choice: Choice) => void attach(choice);
  useCapturedCard(take);
  useKeepOpenAtTabPress(Boolean(text || media) || isUploading);

  function type(typed: string) {
    if (!hasTyped.current) trackEvent(TIMELINE_EVENTS.NEW_POST_TEXT_INPUT, {});
    hasTyped.current = true;
    if (typed.length <= LONGEST_TEXT) return write(typed);
    showAlert(
      t('screens/Wall/NayaPost/maxCharReached'),
      t('screens/Wall/NayaPost/description300Char'),
    );
  }

  return (
    <AboveKeyboard style={wallStyles.screen}>
      <View style={[styles.titleBar, wallStyles.ruled]}>
        <IconButton name="close" label={t('common/back')} onPress={goBack} />
        <Typography role="heading" variant="title_20" numberOfLines={1} style={styles.title}>
          {t('screens/Wall/NayaPost/writePost')}
        </Typography>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Author />
        <KeyboardImages onImage={(image) => take({ type: 'gif', files: [image] })}>
          <Input
            multiline
            numberOfLines={LINES}
            aria-label={t('screens/Wall/NayaPost/startTyping')}
            placeholder={t('screens/Wall/NayaPost/startTyping')}
            value={text}
            onChangeText={type}
            style={styles.field}
          />
        </KeyboardImages>
        {isUploading && <UploadNotice />}
        {media && (!isUploading || media.type === 'video') && (
          <MediaPreview media={media} onRemove={isSending ? undefined : remove} />
        )}
      </ScrollView>
      <ComposerFooter
        mayPick={stage === 'writing'}
        mayPost={!isUploading && Boolean(text.trim() || media)}
        isSending={isSending}
        onPick={(source) => pickMedia(source, take)}
        onPost={() => void send()}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  titleBar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 66,
    paddingHorizontal: 4,
  },
  title: { flex: 1 },
  field: {
    height: LINES * LINE_HEIGHT,
    marginHorizontal: SIDE_MARGIN,
    marginBottom: SIDE_MARGIN,
    lineHeight: LINE_HEIGHT,
    textAlignVertical: 'top',
    color: colors.mediumBlack,
  },
});
