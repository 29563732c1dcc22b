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
    public Component AddTo(SceneObject sceneObject) => sceneObject.Get(Type) ?? sceneObject.Add(Type);

    public void Fill(Component component, TemplateReferences references)
    {
        component.Enabled = Enabled ?? component.Enabled;
        component.AuthoredSettings = component.AuthoredSettings.Count == 0 ? Private : [.. component.AuthoredSettings, .. Private];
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
