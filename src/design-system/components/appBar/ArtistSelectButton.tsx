import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { ChevronDownIcon } from '../../icons';
import { tavioColors } from '../../tokens';
import { ArtistMark } from './ArtistMark';

interface ArtistSelectButtonProps {
  selectedArtistName: string;
  onPress?: () => void;
}

/** Shows whose app this is at the moment, and leads to the choice of another artist. */
export function ArtistSelectButton({ selectedArtistName, onPress }: ArtistSelectButtonProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-label={[selectedArtistName, t('SELECT_ARTIST')].filter(Boolean).join(', ')}
      onPress={() => onPress?.()}
      style={styles.button}
    >
      {({ pressed }) => {
        const color = pressed ? tavioColors.Mono300 : tavioColors.Mono0;
        return (
          <>
            <ArtistMark kind="mark" artistId={selectedArtistName} color={color} />
            <ChevronDownIcon width={20} height={20} color={color} />
          </>
        );
      }}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 44 },
});
