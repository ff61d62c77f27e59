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
  /** Removes the side margins of the content. The navigation bar keeps its margins. */
  edgeToEdge?: boolean;
  children?: ReactNode;
}

/**
 * The frame of a screen. Its background extends behind the status bar. It has a navigation bar if `title` is defined,
 * even if that is an empty string.
 */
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
