import type { FlashListRef } from '@shopify/flash-list';
import { memo, useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { TicketCommentRecord } from '@/api';
import { usePullToRefresh } from '@/core/hooks';
import { useUserInfo } from '@/core/stores/userInfo';
import { formatDateUtc, fullNameOf } from '@/core/utils';
import { Box, List, Separator, Text } from '@/ui/kit';
import { TicketFileToDownload } from '../attachments/TicketFileToDownload';

/**
 * @shopify/flash-list 2.0 measures new rows only after rendering them, so the list scrolls to its end after this
 * delay.
 */
const SCROLL_DELAY_MS = 250;
const RADIUS = 16;

interface ConversationProps {
  comments: TicketCommentRecord[];
  onRefresh: () => Promise<unknown>;
}

const renderComment = ({ item }: { item: TicketCommentRecord }) => <TicketComment comment={item} />;

/** The comments of a ticket. The list scrolls to the last one when it opens. */
export function Conversation({ comments, onRefresh }: ConversationProps) {
  const list = useRef<FlashListRef<TicketCommentRecord>>(null);
  const contentHeight = useRef(0);
  /**
   * How far the user has scrolled up from the end. The distance is kept when the keyboard or the form changes the
   * height of the list.
   */
  const distanceToEnd = useRef(0);
  const pull = usePullToRefresh(onRefresh);

  useEffect(() => {
    if (comments.length === 0) return;
    const timer = setTimeout(() => {
      distanceToEnd.current = 0;
      list.current?.scrollToEnd({ animated: true });
    }, SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [comments]);

  const remember = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
    distanceToEnd.current = contentSize.height - contentOffset.y - layoutMeasurement.height;
  };

  return (
    <Box
      flex={1}
      paddingHorizontal="s16"
      onLayout={({ nativeEvent }) => {
        const offset = Math.max(contentHeight.current - distanceToEnd.current - nativeEvent.layout.height, 0);
        list.current?.scrollToOffset({ offset, animated: false });
      }}
    >
      <List
        ref={list}
        data={comments}
        renderItem={renderComment}
        ListFooterComponent={<Box paddingTop="s20" />}
        {...pull}
        onContentSizeChange={(_, height) => {
          contentHeight.current = height;
        }}
        onScrollEndDrag={remember}
        onMomentumScrollEnd={remember}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      />
    </Box>
  );
}

const TicketComment = memo(function TicketComment({ comment }: { comment: TicketCommentRecord }) {
  const user = useUserInfo.use.user();
  // A comment contains only the name of its author, not the author's id.
  const isOwn = comment.user?.trim() === fullNameOf(user);
  return (
    <Box gap="s8" paddingTop="s20">
      <Text variant="secondary13-400" color="grayTitles" textAlign="center">
        {formatDateUtc(comment.createdAt, 'MMM DD, YYYY, HH:mm')}
      </Text>
      <Box
        gap="s8"
        padding="s16"
        marginStart={isOwn ? 's32' : '0'}
        marginEnd={isOwn ? '0' : 's32'}
        backgroundColor={isOwn ? 'cardReferralBackground' : 'greyCards'}
        borderRadius={RADIUS}
        style={isOwn ? { borderBottomEndRadius: 0 } : { borderBottomStartRadius: 0 }}
      >
        <Text variant="secondary15-500" color={isOwn ? 'mainForeground' : 'green'}>
          {comment.user}
        </Text>
        <Text variant="secondary15-400" selectable>
          {comment.body}
        </Text>
        {comment.files?.length ? <Separator /> : null}
        {comment.files?.map(({ id }) => (
          <TicketFileToDownload key={id} id={id} />
        ))}
      </Box>
    </Box>
  );
});
