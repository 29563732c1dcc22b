using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A component as defined in a template.</summary>
/// <param name="Private">The non-public settings that the template sets, which clones must be told to copy.</param>
internal sealed record TemplateComponent(
    Type Type,
    bool? Enabled,
    IReadOnlyList<(Setting Setting, AuthoredValue Value)> Values,
    IReadOnlyList<Setting> Private)
{
    /// <summary>Adds the component, or finds the one that a nested template has brought.</summary>
    public Component AddTo(SceneObject thing) => thing.Get(Type) ?? thing.Add(Type);

    public void Fill(Component component, TemplatePlaces places)
    {
        component.Enabled = Enabled ?? component.Enabled;
        component.Authored = component.Authored.Count == 0 ? Private : [.. component.Authored, .. Private];
        foreach (var (setting, value) in Values)
        {
            try
            {
                setting.Set(component, value(places));
            }
            catch (Exception exception)
            {
                var reason = (exception.InnerException ?? exception).Message;
                ContentPack.Report(new ContentFault(places.Source, 0, $"\"{setting.Name}\" of {Type.Name} can't be set: {reason}"));
            }
        }
    }
}
