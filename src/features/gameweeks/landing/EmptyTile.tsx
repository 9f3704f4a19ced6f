import { StyleSheet } from 'react-native';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import { LandingTile, LandingTileTitle, landingTileStyle, type ParameterlessPage } from './LandingTile';
import { TileDivider } from './TileDivider';

interface EmptyTileProps {
  title: TextKey;
  /** Page whose filters hide all results. The tile links to it so that the user can change them. */
  filterPage?: ParameterlessPage;
}

/** Shown instead of a tile that has no data. */
export const EmptyTile = ({ title, filterPage }: EmptyTileProps) => {
  const translate = useTranslate();
  const t = useT();
  if (filterPage) {
    return (
      <LandingTile title={title} page={filterPage}>
        <TileDivider />
        <Body size="small" colorRef="onSurfaceVariant">
          {translate('scout.playerFinder.noResults2')}
        </Body>
      </LandingTile>
    );
  }
  return (
    <ThemedView backgroundColorRef="surfaceDisable" style={styles.tile}>
      <LandingTileTitle title={title} colorRef="onDisable" icon="HourGlass" />
      <TileDivider />
      <Body size="small" colorRef="onDisable">
        {t('gwCenter.emptyStates.dataPending')}
      </Body>
    </ThemedView>
  );
};

const styles = StyleSheet.create({ tile: landingTileStyle });
