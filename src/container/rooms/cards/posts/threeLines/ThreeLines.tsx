import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, type TextStyle } from 'react-native';
import { RichText } from '@/design-system/components/richText';
import { cutFurther, uncut } from './cut';
import { LineMeter } from './LineMeter';

interface ThreeLinesProps {
  text: string;
  width: number;
  style: TextStyle;
}

function CutText({ text, width, style }: ThreeLinesProps) {
  const { t } = useTranslation();
  const [cut, setCut] = useState(() => uncut(text));
  const more = t('SEE_MORE').replace(/<\/?strong>/g, '');
  const attempt = cut.isCut ? cut.shown + more : text;

  return (
    <>
      {/* On phones it takes a moment to learn where to cut. */}
      <Text numberOfLines={3} style={style}>
        {cut.shown}
        {cut.isCut && <RichText i18nKey="SEE_MORE" />}
      </Text>
      {!cut.isDone && (
        <LineMeter
          key={attempt}
          text={attempt}
          width={width}
          style={style}
          onLines={(lines) => setCut(cutFurther(cut, lines, width))}
        />
      )}
    </>
  );
}

/** The beginning of a text. A longer one ends with the word "More". */
export const ThreeLines = (props: ThreeLinesProps) => (
  <CutText key={`${props.width} ${props.text}`} {...props} />
);
