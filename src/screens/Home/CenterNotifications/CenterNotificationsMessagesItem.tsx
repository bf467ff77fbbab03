/*
 * Draws one message: the date with a dot for its read state, then whichever of title, plain body
 * and HTML the message has. The content is built once and then put either into a touchable or into
 * a plain view, depending on the action.
 */
import { StyleSheet, View } from 'react-native';

import { MessageActionsEnum } from '@/api/messages';
import type { ClientMessage } from '@/api/messages';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { formatMomentWithMonthNames } from '@/base/phoneTime';
import { Touchable } from '@/shared/buttons/Touchable';
import { HtmlText } from '@/shared/texts/HtmlText';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { fetchAdditionalDriverInvites } from '@/store/additionalDriverInvites/fetchAdditionalDriverInvites';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';
import { scaleFontSize, scaleHorizontal, scaleVertical } from '@packages/scaling';

import { BadgeDot } from './BadgeDot';

/**
 * The props are the message's own fields, spread by the list, so a field added to ClientMessage
 * arrives here without further wiring.
 */
export function CenterNotificationsMessagesItem({
  date,
  title,
  body,
  htmlArea,
  read,
  action,
}: ClientMessage) {
  const dispatch = useAppDispatch();
  // The month name in the date follows the language of the app.
  const { lang } = useLocale();
  // An invitation that still waits for an answer opens its dialog.
  const openInvitation = () => void dispatch(fetchAdditionalDriverInvites());

  // Title, body and HTML are independent of each other, so a message with both body and htmlArea
  // shows both, one below the other.
  const content = (
    <>
      <View style={styles.head}>
        <TextVelmora look="caption" font="VelmoraSansHeadRegular" color={APP_COLORS.TEXT_DARK_GRAY_3}>
          {formatMomentWithMonthNames(date, lang)}
        </TextVelmora>
        <View style={styles.mark}>
          <BadgeDot color={read ? APP_COLORS.TEXT_LIGHT_GRAY_2 : APP_COLORS.BLUE_SKY} />
        </View>
      </View>
      {title && <TextVelmora look="cardTitle">{title}</TextVelmora>}
      {body && <TextVelmora style={styles.text}>{body}</TextVelmora>}
      {htmlArea && <HtmlText html={htmlArea} style={styles.text} innerStyles={innerStyles} />}
    </>
  );
  // Other actions, or none at all, give a view that does not react to a press.
  return action === MessageActionsEnum.ADD_DRIVER_REQUEST ? (
    <Touchable style={styles.message} onPress={openInvitation}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.message}>{content}</View>
  );
}

const styles = StyleSheet.create({
  message: { gap: scaleVertical(4), paddingHorizontal: scaleHorizontal(16) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  mark: { alignItems: 'flex-end', width: scaleHorizontal(24) },
  text: { fontSize: scaleFontSize(14), lineHeight: scaleFontSize(20), color: APP_COLORS.VIOLET_GREY },
});

/**
 * Kept outside the component, so HtmlText receives the same object on each render.
 */
const innerStyles = { p: { marginVertical: scaleVertical(4) } };
