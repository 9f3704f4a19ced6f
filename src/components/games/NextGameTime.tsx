import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CHARACTERS_TO_SLICE_FOR_DAY_AND_MONTH, localizedHour, longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useIsToday } from '@/hooks/useIsToday';
import { useT } from '@/hooks/useT';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import type { NextGameTileRecord } from '@/records/games';
import { SPACING } from '@/theme/sizes';

export interface NextGameTimeProps extends Pick<NextGameTileRecord, 'game' | 'home' | 'currentLogo' | 'opponentLogo'> {
  gwNumber?: number;
}

const LOGO_SIZE = 40;

/** The two teams of a game, with its date, or its time if it is today. */
export const NextGameTime = ({ game, home, currentLogo, opponentLogo, gwNumber }: NextGameTimeProps) => {
  const t = useT();
  const getLocalizedDate = useGetLocalizedDate();
  const [homeLogo, awayLogo] = home ? [currentLogo, opponentLogo] : [opponentLogo, currentLogo];
  const isToday = useIsToday(game.GameTime);
  const getDateText = () =>
    getLocalizedDate(game.GameTime, longLocalizedDate).slice(0, CHARACTERS_TO_SLICE_FOR_DAY_AND_MONTH);
  const gameweek = gwNumber === undefined ? '' : `GW ${gwNumber}`;
  const renderTeam = (code: ReactNode, logo: ReactNode, isHome: boolean) => (
    <View style={[styles.team, isHome && styles.home]}>
      {isHome && code}
      {logo}
      {!isHome && code}
    </View>
  );
  return (
    <View style={styles.row}>
      {renderTeam(
        <Title size="small">{game.HomeCode}</Title>,
        <TeamImage source={homeLogo} length={LOGO_SIZE} />,
        true,
      )}
      <View style={styles.time}>
        <Title size="small">{isToday ? getLocalizedDate(game.GameTime, localizedHour) : getDateText()}</Title>
        <Label size="small" colorRef="onSurfaceVariant">
          {isToday ? t('utils.today') : gameweek}
        </Label>
      </View>
      {renderTeam(
        <Title size="small">{game.AwayCode}</Title>,
        <TeamImage source={awayLogo} length={LOGO_SIZE} />,
        false,
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, justifyContent: 'center' },
  team: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.s },
  home: { justifyContent: 'flex-end' },
  time: { alignItems: 'center', width: 80 },
});
