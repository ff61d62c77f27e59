import type { ComponentProps, ReactNode } from 'react';
import { useStatusBar } from '@/core/hooks/useStatusBar';
import { type ColorToken, useTheme } from '@/ui/theme';
import { Container } from '../Container';
import { NavigationBar } from '../NavigationBar';

type BarProps = ComponentProps<typeof NavigationBar>;

export interface ScreenProps
  extends Pick<
    BarProps,
    'title' | 'showBackButtonText' | 'onBackPress' | 'rightComponent' | 'isRightGrowing'
  > {
  backgroundColor?: ColorToken;
  /** The content reaches to the sides; the bar keeps its margins. */
  edgeToEdge?: boolean;
  children?: ReactNode;
}

/** The frame of a screen: its ground up into the status bar, and a bar when it has a title, be it empty. */
export function Screen({ backgroundColor = 'mainBackground', edgeToEdge, children, ...bar }: ScreenProps) {
  useStatusBar({ background: useTheme().colors[backgroundColor] });
  return (
    <Container backgroundColor={backgroundColor} paddingHorizontal={edgeToEdge ? '0' : 's16'}>
      {bar.title === undefined ? null : (
        <NavigationBar
          backgroundColor={backgroundColor}
          paddingHorizontal={edgeToEdge ? 's16' : '0'}
          {...bar}
        />
      )}
      {children}
    </Container>
  );
}
