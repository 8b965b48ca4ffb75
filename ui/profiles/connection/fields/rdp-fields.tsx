/*
 * Draws the settings that only RDP connections have: domain, picture quality, resolution and
 * whether legacy RDP is allowed. It keeps no state of its own; each control reads its value from
 * `inputs` and reports just its own field through `onChange`.
 */
import { profileLimits } from '../../../../model/profile.ts';
import { Checkbox } from '../../../shell/controls/checkbox.tsx';
import { SelectField } from '../../../shell/controls/select-field.tsx';
import { TextField } from '../../../shell/controls/text-field.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import type { SectionProps } from './section-props.ts';
import { withCurrent } from './with-current.ts';

/**
 * The values have the form in which the profile holds a resolution, width and height joined by a
 * plain `x`; only the labels use the `×` sign. These labels need no translation, so the list can
 * stand outside the component.
 */
const resolutions = [
  { value: '1280x720', label: '1280 × 720 (HD)' },
  { value: '1366x768', label: '1366 × 768' },
  { value: '1600x900', label: '1600 × 900' },
  { value: '1920x1080', label: '1920 × 1080 (Full HD)' },
  { value: '2560x1440', label: '2560 × 1440 (2K)' },
  { value: '3840x2160', label: '3840 × 2160 (4K)' },
];

export function RdpFields({ inputs, onChange }: SectionProps) {
  const { t } = currentCatalog();
  const { domain, rdpQuality, rdpResolution, allowLegacyRdp } = inputs;
  // The automatic choice is added on each render because its label comes from the current
  // language. A profile may hold a size that is not listed: for `1024x768`, `withCurrent` is given
  // the label "1024 × 768" to go with it.
  const resolutionOptions = [{ value: '', label: t.rdpResolutionAuto }, ...resolutions];
  return (
    <>
      <div className="connection-row">
        <TextField
          className="connection-third"
          label={`${t.domain} (${t.optional})`}
          placeholder={t.domainPlaceholder}
          value={domain}
          maxLength={profileLimits.domain}
          onChange={(text) => onChange({ domain: text })}
        />
        <SelectField
          className="connection-third"
          label={t.rdpQuality}
          value={rdpQuality}
          options={[
            { value: 'high', label: t.rdpQualityHigh },
            { value: 'balanced', label: t.rdpQualityBalanced },
            { value: 'low', label: t.rdpQualityLow },
          ]}
          onChange={(quality) => onChange({ rdpQuality: quality })}
        />
        <SelectField
          className="connection-third"
          label={t.rdpResolution}
          value={rdpResolution}
          options={withCurrent(resolutionOptions, rdpResolution, rdpResolution.replace('x', ' × '))}
          onChange={(resolution) => onChange({ rdpResolution: resolution })}
        />
      </div>
      <Checkbox
        label={t.rdpLegacyAllowedLabel}
        hint={t.rdpLegacyAllowedHint}
        checked={allowLegacyRdp}
        onChange={(allowed) => onChange({ allowLegacyRdp: allowed })}
      />
    </>
  );
}
