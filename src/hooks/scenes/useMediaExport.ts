import { getExportMediaUseCase, type MediaExportRequest } from '@/domain/pictures/exportMedia';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation } from '@/i18n';
import { showSuccess } from '@/platform/toast';

/** Hands a picture or a film to the system, one at a time. */
export function useMediaExport() {
  const { t } = useTranslation();
  const [exportMedia, isExporting] = useAction(
    (_account, url: string, kind: MediaExportRequest['kind']) =>
      getExportMediaUseCase().execute({ url, kind, title: t('common.save') }),
    { done: (isKept) => isKept && showSuccess(t('common.mediaPreview.saved')) },
  );
  return { exportMedia, isExporting };
}
