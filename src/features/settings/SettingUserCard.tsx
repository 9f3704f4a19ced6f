import { StyleSheet, View } from 'react-native';
import { UnknownPlayerAvatar } from '@/components/players/UnknownPlayerAvatar';
import { longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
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

const PICTURE_LENGTH = 42;

export const SettingUserCard = () => {
  const translate = useTranslate();
  const write = useWrite();
  const getLocalizedDate = useGetLocalizedDate();
  const push = useNavigationPush();
  const userEmail = useAppSelector(selectUserEmailAddress);
  const { PictureUrl, Nickname = '', CreationDate } = useAppSelector(selectUserManager) ?? {};
  const joined = `${write('manager.joined')} ${getLocalizedDate(CreationDate, longLocalizedDate)}`;
  return (
    <SettingCard>
      <View style={styles.manager}>
        <View style={styles.picture}>
          {PictureUrl ? <RoundImage uri={PictureUrl} /> : <UnknownPlayerAvatar size={PICTURE_LENGTH} />}
        </View>
        <View style={styles.texts}>
          <Title size="small" {...singleLineCropped}>
            {Nickname}
          </Title>
          <Body colorRef="onSurfaceVariant">{joined}</Body>
        </View>
        <IconButton
          filled
          neutralAlt
          icon="Edit"
          label={write('settings.editEmail.title')}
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
  picture: { height: PICTURE_LENGTH, width: PICTURE_LENGTH },
  texts: { flex: 1 },
});
