import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSImage, DSRenderHtml, Moving } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ProgramLearnContent } from '~/domain/programs/program-levels';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { getSupportedLocaleStringFromCurrentLanguage } from '~/translations/locale';

type Content<Type extends ProgramLearnContent['type']> = Extract<ProgramLearnContent, { type: Type }>;

interface PageProps<Type extends ProgramLearnContent['type']> {
  content: Content<Type>;
  /** Whether the page is in view. Its blocks are animated each time that it comes into view. */
  isActive: boolean;
}

/** A page with a text and a picture, in either order. */
export function ContentImagePage({ content, isActive }: PageProps<'CONTENT_IMAGE' | 'IMAGE_CONTENT'>) {
  const { type, title, description, image, source } = content;
  const words = (
    <Block isActive={isActive} motion={rise(50)}>
      <Words title={title} description={description} />
    </Block>
  );
  const picture = (
    <Block isActive={isActive} motion={rise(50)} delay={500}>
      <Picture src={image?.src} alt={image?.alt ?? ''} />
    </Block>
  );
  return (
    <PageContainer isActive={isActive} source={source}>
      <View style={styles.blocks}>
        {type === 'CONTENT_IMAGE' ? words : picture}
        {type === 'CONTENT_IMAGE' ? picture : words}
      </View>
    </PageContainer>
  );
}

/** A page with a quote from an expert. */
export function QuotePage({ content, isActive }: PageProps<'QUOTE'>) {
  const { title, description, expert, source } = content;
  const isBritish = getSupportedLocaleStringFromCurrentLanguage() === 'en-GB';
  const names = isBritish ? [expert?.title, expert?.name] : [expert?.name, expert?.title];
  const portrait = expert?.images?.[0]?.src;
  return (
    <PageContainer isActive={isActive} source={source}>
      <View style={styles.quote}>
        <Block isActive={isActive} motion={appear(500)}>
          <View style={styles.author}>
            {portrait ? <DSImage source={{ uri: portrait }} style={styles.portrait} /> : null}
            <DSRenderHtml typography="p3Regular" textNodeProps={oneLine} style={styles.names}>
              {names.filter(Boolean).join(' ')}
            </DSRenderHtml>
          </View>
        </Block>
        <Block isActive={isActive} motion={rise(100)}>
          <Words title={title} description={description} />
        </Block>
      </View>
    </PageContainer>
  );
}

interface ContainerProps {
  isActive: boolean;
  source?: string;
  children: ReactNode;
}

const PageContainer = ({ isActive, source, children }: ContainerProps) => (
  <View style={styles.page}>
    {children}
    {source ? (
      <Block isActive={isActive} motion={appear(700)} delay={500}>
        <View style={styles.source}>
          <DSIcon name="Info" size="xs" color="textPrimary" />
          <View style={styles.sourceText}>
            <DSRenderHtml typography="p3Light">
              {`<bold>${t('programs.lesson-screen.source')}</bold>: ${source}`}
            </DSRenderHtml>
          </View>
        </View>
      </Block>
    ) : null}
  </View>
);

interface BlockProps {
  isActive: boolean;
  motion: Motion;
  delay?: number;
  children: ReactNode;
}

const Block = ({ isActive, ...props }: BlockProps) => <Moving isStarted={isActive} {...props} />;

const Words = ({ title = '', description = '' }: { title?: string; description?: string }) => (
  <View style={styles.words}>
    <DSRenderHtml typography="nantesH3Light" accessibilityRole="header">
      {title}
    </DSRenderHtml>
    <DSRenderHtml typography="p2Light">{description}</DSRenderHtml>
  </View>
);

/** An image as wide as the page. Its height follows from its aspect ratio. */
function Picture({ src, alt }: { src?: string; alt: string }) {
  const [aspectRatio, setAspectRatio] = useState(1);
  if (!src) return null;
  return (
    <DSImage
      source={{ uri: src }}
      accessible
      accessibilityLabel={alt}
      onLoad={({ source }) => source.height > 0 && setAspectRatio(source.width / source.height)}
      style={[styles.picture, { aspectRatio }]}
    />
  );
}

const rise = (distance: number): Motion => ({
  opacity: [0, { to: 1, lasts: 500 }],
  translateY: [distance, { to: 0, lasts: 500 }],
});
const appear = (lasts: number): Motion => ({ opacity: [0, { to: 1, lasts }] });

const oneLine = { numberOfLines: 1 };

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    gap: DSGrid[24],
    justifyContent: 'space-between',
    padding: DSGrid[24],
    paddingTop: DSGrid[8],
  },
  blocks: { gap: DSGrid[24] },
  quote: { gap: DSGrid[16] },
  author: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[8] },
  names: { flex: 1 },
  portrait: { borderRadius: DSGrid[20], height: DSGrid[40], width: DSGrid[40] },
  words: { gap: DSGrid[16] },
  picture: { borderRadius: DSBorderRadius[8], width: '100%' },
  source: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceQuaternary,
    borderRadius: DSBorderRadius[4],
    flexDirection: 'row',
    gap: DSGrid[12],
    paddingHorizontal: DSGrid[12],
    paddingVertical: DSGrid[8],
  },
  sourceText: { flex: 1 },
});
