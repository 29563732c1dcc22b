using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A component as defined in a template.</summary>
/// <param name="Enabled">Whether the component is enabled; null keeps the default.</param>
/// <param name="CopiedOnlyIfAuthored">The settings that clones copy only because this template sets them; see <see cref="Component.AuthoredSettings"/>.</param>
internal sealed record TemplateComponent(
    Type Type,
    bool? Enabled,
    IReadOnlyList<(Setting Setting, AuthoredValue Value)> Values,
    IReadOnlyList<Setting> CopiedOnlyIfAuthored)
{
    /// <summary>Sets the values of a component. Those that fail are reported and skipped.</summary>
    public void Fill(Component component, TemplateReferences references)
    {
        component.Enabled = Enabled ?? component.Enabled;
        component.AuthoredSettings = component.AuthoredSettings.Count == 0 ? CopiedOnlyIfAuthored : [.. component.AuthoredSettings, .. CopiedOnlyIfAuthored];
        foreach (var (setting, value) in Values)
        {
            try
            {
                setting.Set(component, value(references));
            }
            catch (Exception exception)
            {
                var reason = (exception.InnerException ?? exception).Message;
                ContentPack.Report(new ContentFault(references.Source, 0, $"\"{setting.Name}\" of {Type.Name} can't be set: {reason}"));
            }
        }
    }
}
