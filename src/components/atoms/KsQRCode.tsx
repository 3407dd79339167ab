import QRCode from 'react-native-qrcode-svg';

export interface KsQRCodeProps {
  /** The text that the code stands for. */
  code: string;
  size?: number;
  /** A colour, not a token. */
  color?: string;
}

export function KsQRCode({ code, size, color = 'white' }: KsQRCodeProps) {
  return <QRCode value={code} size={size || 150} color={color} backgroundColor="transparent" />;
}
