import { Text, type TextProps } from 'react-native';

/**
 * Browsers give all lines of an element the length that suits the longest paragraph, and another one may
 * still end in a single letter. So each paragraph is an element of its own, which the page's styles know.
 */
export function BalancedText({ children, ...props }: TextProps) {
  const paragraphs = typeof children === 'string' ? children.split(/(?<=\n)/) : [children];
  return (
    <Text {...props}>
      {paragraphs.map((paragraph, index) => (
        <span key={index} data-balanced="">
          {paragraph}
        </span>
      ))}
    </Text>
  );
}
