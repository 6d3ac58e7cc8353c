/*
 * Lists a member's followers or the people they follow, with a follow button on each row. The
 * route's type picks an entry of LISTS, which supplies the title, the request and the text for an
 * empty list, so both kinds share the same paging and rows. The list is mounted while the screen
 * has the focus, and a title with a loading view stands in for it otherwise.
 */
import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { recordOf } from '@/api/outcome';
import type { FollowRow } from '@/api/records/wall';
import { recordsIn } from '@/api/reply';
import { getUserFollowerList, getUserFollowingList } from '@/api/wall';
import { usePaging } from '@/behaviour/usePaging';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { PagedList } from '@/components/ui/lists/PagedList';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';

import { FollowButton } from '../components/FollowButton';
import { MemberLine } from '../components/MemberLine';
import { TitleBar } from '../components/TitleBar';
import { wallStyles } from '../components/wallStyles';
import { expectFollowFlags } from '../following';
import { WallTexts } from '../hindi';
import { profileParamsOf } from '../member';
import { NobodyPicture } from '../pictures';

async function askFollowers(userId: string, page: number) {
  const { data } = recordOf(await getUserFollowerList(userId, page));
  // A viewer who follows this member is put first, on page 1 only, so that later pages do not
  // repeat the row.
  const own = page === 1 && data?.login_user_has_followed ? [{ user: data.login_user }] : [];
  return [...own, ...recordsIn(data?.follower_list)];
}

async function askFollowings(userId: string, page: number) {
  const { data } = recordOf(await getUserFollowingList(userId, page));
  return recordsIn(data?.following_list);
}

const LISTS = {
  followers: {
    title: WallTexts.followersTitle,
    ask: askFollowers,
    empty: 'screens/Wall/labels/noFollowers',
  },
  followings: {
    title: WallTexts.followingsTitle,
    ask: askFollowings,
    empty: 'screens/Wall/labels/noFollowings',
  },
} as const;

/**
 * A row without a member would get the key "undefined", which is why such rows are filtered out
 * before they reach the paging.
 */
const memberIdOf = ({ user }: FollowRow) => String(user?.id);

function MemberRow({ user, login_user_has_followed }: FollowRow) {
  const { navigate } = useAppNavigation();
  if (!user?.id) return null;

  // The key on FollowButton makes React build a new button when a row is reused for another
  // member, so no state carries over.
  return (
    <View style={wallStyles.row}>
      <MemberLine
        member={user}
        nameLines={2}
        onPress={() => navigate('ProfileScreen', profileParamsOf(user))}
      />
      <FollowButton key={user.id} userId={user.id} is_follow={login_user_has_followed} />
    </View>
  );
}

function UserList({ userId, kind }: { userId: string; kind: keyof typeof LISTS }) {
  const t = useT();
  const { title, ask, empty } = LISTS[kind];
  const paging = usePaging<FollowRow>({
    async askPage(_offset, _held, { page }) {
      // Called before the request goes out, and its result takes the rows once they are there.
      // Keep this order when changing the steps between.
      const storeFlags = expectFollowFlags();
      const rows = (await ask(userId, page)).filter(({ user }) => user?.id);
      storeFlags(rows);
      return rows;
    },
    keyOf: memberIdOf,
    // No reply is taken as the last page, whatever its length.
    isLast: () => false,
    about: [userId, kind],
  });
  // Counts the rows loaded so far, so the number in the title grows with further pages.
  const count = paging.rows.length;

  return (
    <>
      <TitleBar title={title}>
        {count > 0 && <Typography style={wallStyles.grey}>{`(${count})`}</Typography>}
      </TitleBar>
      <PagedList
        paging={paging}
        keyExtractor={memberIdOf}
        renderItem={({ item }) => <MemberRow {...item} />}
        empty={<EmptyView picture={<NobodyPicture />} title={t(empty)} />}
        pullsToRefresh
      />
    </>
  );
}

/** The rows are dropped when the leader leaves, and loaded afresh at each return. */
export function UserListScreen() {
  const { type, userId = '' } = useRouteParams<'UserListScreen'>();
  const isFocused = useIsFocused();
  // Any type other than 'Follower', a missing one included, opens the followings.
  const kind = type === 'Follower' ? 'followers' : 'followings';

  return (
    <View style={wallStyles.screen}>
      {isFocused ? (
        <UserList userId={String(userId)} kind={kind} />
      ) : (
        <>
          <TitleBar title={LISTS[kind].title} />
          <LoadingView />
        </>
      )}
    </View>
  );
}
