import { StyleSheet, View } from 'react-native';
import { UnknownPlayerAvatar } from '@/components/players/UnknownPlayerAvatar';
import { longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { IconButton } from '@/kit/buttons/IconButton';
import { RoundImage } from '@/kit/images/RoundImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { useAppSelector } from '@/store/store';
import { selectUserEmailAddress, selectUserManager } from '@/store/user/selectors';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { SettingCard } from './SettingCard';

const AVATAR_SIZE = 42;

export const SettingUserCard = () => {
  const translate = useTranslate();
  const t = useT();
  const getLocalizedDate = useGetLocalizedDate();
  const push = useNavigationPush();
  const userEmail = useAppSelector(selectUserEmailAddress);
  const { PictureUrl, Nickname = '', CreationDate } = useAppSelector(selectUserManager) ?? {};
  const joinedText = `${t('manager.joined')} ${getLocalizedDate(CreationDate, longLocalizedDate)}`;
  return (
    <SettingCard>
      <View style={styles.manager}>
        <View style={styles.picture}>
          {PictureUrl ? <RoundImage uri={PictureUrl} /> : <UnknownPlayerAvatar size={AVATAR_SIZE} />}
        </View>
        <View style={styles.texts}>
          <Title size="small" {...singleLineCropped}>
            {Nickname}
          </Title>
          <Body colorRef="onSurfaceVariant">{joinedText}</Body>
        </View>
        <IconButton
          filled
          neutralAlt
          icon="Edit"
          label={t('settings.editEmail.title')}
          onPress={() => push('EditEmailModal', { userEmail, username: Nickname })}
        />
      </View>
      <Label size="large">Email</Label>
      <Body>{userEmail}</Body>
      <Body size="small" colorRef="onSurfaceVariant">
        {translate('settings.emailDesc')}
      </Body>
    </SettingCard>
  );
};

const styles = StyleSheet.create({
  manager: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m, marginBottom: SPACING.s },
  picture: { height: AVATAR_SIZE, width: AVATAR_SIZE },
  texts: { flex: 1 },
});
