import { roleLabelOf, type WallAuthor } from '@/api/records/wall';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

export const FEED_GROUP = 'Pelorin_default';

/** The signed-in leader as the wall shows a member. */
export function useOwnMember(): WallAuthor {
  const { user_id, name, user_image, city, position } = useAppSelector(selectUser);
  return { id: user_id, name, image: user_image, city, title: roleLabelOf(position) };
}

export function useIsOwn(memberId: WallAuthor['id']) {
  const { user_id } = useAppSelector(selectUser);
  return String(memberId) === String(user_id);
}

export const useMayComment = () =>
  useAppSelector((state) => Boolean(selectUser(state).is_comment_enable));

/** What `ProfileScreen` is opened with. */
export const profileParamsOf = ({ id, image }: WallAuthor) => ({
  userId: id,
  userData: { data: { user_image: image } },
});
