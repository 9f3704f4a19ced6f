import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FootballPlayerAvatarForModalHeader } from '@/components/players/FootballPlayerAvatarForModalHeader';
import { useGetPlayerCountryInfo } from '@/hooks/useGetPlayerCountryInfo';
import { useTranslate } from '@/hooks/useTranslate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { GraphicBackground } from '@/kit/themed/GraphicBackground';
import { Image } from '@/platform/image';
import { SMALL_ICON_WIDTH, layout, BORDER_RADIUS, SPACING } from '@/theme/sizes';

export interface PlayerStatsCardHeaderProps extends PlayerTeamsTagsProps {
  name: string;
  playerPictureUrl?: string;
  age?: number;
}

const MIN_HEADER_HEIGHT = 105;

/**
 * A player's name, age and team next to their picture, with their club's faded logo in the background. The images grow
 * with the height of the text.
 */
export const PlayerStatsCardHeader = ({ name, playerPictureUrl, age, ...tagProps }: PlayerStatsCardHeaderProps) => {
  const translate = useTranslate();
  const [height, setHeight] = useState(MIN_HEADER_HEIGHT);
  const pictureHeight = height + 45;
  return (
    <GraphicBackground
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.frame}
      contentStyle={styles.content}
    >
      <View style={[styles.picture, { height: pictureHeight }]}>
        <View style={styles.watermark}>
          <TeamImage onGraphic source={tagProps.teamPictureUrl} length={height + 15} />
        </View>
        {playerPictureUrl ? (
          <Image
            source={playerPictureUrl}
            recyclingKey={playerPictureUrl}
            contentFit="contain"
            style={{ height: pictureHeight, width: layout.width }}
          />
        ) : (
          <View style={styles.silhouette}>
            <FootballPlayerAvatarForModalHeader height={pictureHeight} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Title size="small" role="heading" colorRef="onSurfaceVariant" numberOfLines={2} style={styles.name}>
          {name}
        </Title>
        {age !== undefined && <Label size="large">{translate('playerData.age', { age })}</Label>}
        <View style={styles.tags}>
          <PlayerTeamsTags {...tagProps} />
        </View>
      </View>
    </GraphicBackground>
  );
};

interface PlayerTeamsTagsProps {
  /** If missing, neither the team nor the league is shown. */
  teamName?: string;
  teamPictureUrl?: string;
  league?: string;
  leagueCountry?: string;
  country?: string;
}

const renderLogo = (source?: string) => <TeamImage source={source} length={SMALL_ICON_WIDTH} />;

/** A player's team, league and country. */
const PlayerTeamsTags = ({ teamName, teamPictureUrl, league, leagueCountry, country }: PlayerTeamsTagsProps) => {
  const { countryLabel, countryFlag } = useGetPlayerCountryInfo(country);
  const { countryFlag: leagueFlag } = useGetPlayerCountryInfo(leagueCountry);
  return (
    <View style={styles.teamsTags}>
      {teamName !== undefined && (
        <>
          <DefaultTag label={teamName} picture={renderLogo(teamPictureUrl)} />
          <DefaultTag label={league} picture={renderLogo(leagueFlag)} />
        </>
      )}
      {!!countryLabel && <DefaultTag label={countryLabel} picture={renderLogo(countryFlag)} />}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    borderTopLeftRadius: BORDER_RADIUS.large,
    borderTopRightRadius: BORDER_RADIUS.large,
    flexGrow: 1,
    minHeight: MIN_HEADER_HEIGHT,
    overflow: 'hidden',
  },
  content: { flexGrow: 1, minHeight: MIN_HEADER_HEIGHT },
  picture: { alignItems: 'flex-end', bottom: 0, left: 80, overflow: 'hidden', position: 'absolute' },
  watermark: { alignItems: 'center', bottom: -20, left: 0, opacity: 0.1, position: 'absolute', right: 0 },
  silhouette: { marginLeft: 90 },
  texts: { gap: SPACING.s, padding: SPACING.m },
  name: { width: '60%' },
  tags: { width: '70%' },
  teamsTags: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.s },
});
