import { WebView } from 'react-native-webview';
import type { WebPageProps } from './contract';

export const WebPage = ({ url, headers }: WebPageProps) => (
  <WebView source={{ uri: url, headers }} />
);
