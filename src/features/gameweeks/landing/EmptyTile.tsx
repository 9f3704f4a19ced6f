import { StyleSheet } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import { LandingTile, LandingTileTitle, tileStyle, type LandingPageTarget } from './LandingTile';
import { TileRule } from './TileRule';

interface EmptyTileProps {
  title: TextKey;
  /** The page where the manager has narrowed the list, so that he can undo it there. */
  narrowedOn?: LandingPageTarget;
}

/** In place of a tile for which there is nothing yet. */
export const EmptyTile = ({ title, narrowedOn }: EmptyTileProps) => {
  const translate = useTranslate();
  const write = useWrite();
  if (narrowedOn) {
    return (
      <LandingTile title={title} page={narrowedOn}>
        <TileRule />
        <Body size="small" colorRef="onSurfaceVariant">
          {translate('scout.playerFinder.noResults2')}
        </Body>
      </LandingTile>
    );
  }
  return (
    <ThemedView backgroundColorRef="surfaceDisable" style={styles.tile}>
      <LandingTileTitle title={title} colorRef="onDisable" icon="HourGlass" />
      <TileRule />
      <Body size="small" colorRef="onDisable">
        {write('gwCenter.emptyStates.dataPending')}
      </Body>
    </ThemedView>
  );
};

const styles = StyleSheet.create({ tile: tileStyle });
