import { webappUrl } from '@/api/apiConfig';
import { PRIVACY_POLICY_ENDPOINT } from '@/api/endpoints';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { TextButton } from '@/kit/buttons/TextButton';
import { Body } from '@/kit/text/Body';
import { config } from '@/platform/config';
import { goToExternalLink } from '@/platform/externalLinks';
import { SettingCard } from './SettingCard';

export const ContactLink = () => {
  const translate = useTranslate();
  return (
    <SettingCard description={translate('settings.contact.desc')}>
      <Body>{translate('settings.contact.email')}</Body>
      <TextButton
        primary
        title={translate('settings.contact.support')}
        onPress={() => void goToExternalLink(`mailto:${config.supportEmail}`)}
      />
    </SettingCard>
  );
};

/** Both app stores require this link. */
export const PrivacyPolicyLink = () => {
  const t = useT();
  return (
    <TextButton
      primary
      title={t('settings.privacyPolicy')}
      onPress={() => void goToExternalLink(webappUrl() + PRIVACY_POLICY_ENDPOINT)}
    />
  );
};

export const DeleteAccountLink = () => {
  const translate = useTranslate();
  const push = useNavigationPush();
  return (
    <SettingCard description={translate('settings.delete.desc')}>
      <Body>{translate('settings.delete.desc2')}</Body>
      <TextButton destructive title={translate('settings.delete.button')} onPress={() => push('DeleteAccountModal')} />
    </SettingCard>
  );
};
