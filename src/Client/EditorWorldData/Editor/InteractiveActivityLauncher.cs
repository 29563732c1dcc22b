using System;
using System.Linq;
using Client.EditorWorldData.RuntimeObjects;
using GameEngine;

namespace Client.EditorWorldData.EditorObjects;

/// <summary>Places an interactive prop that also starts an activity. Not used at present.</summary>
public sealed class InteractiveActivityLauncher : NewInteractiveEditorObject
{
    private EditorObjectActivityLauncher? _activityLauncher;

    /// <summary>The prop's launcher. If none has been set, reading this takes the first launcher below the prop, or creates one.</summary>
    public EditorObjectActivityLauncher RuntimeActivityLauncher
    {
        get => _activityLauncher ??= GetBelow<EditorObjectActivityLauncher>().FirstOrDefault() ?? CreateLauncher();
        set => _activityLauncher = value;
    }

    public override Type GetRuntimeType() => typeof(InteractiveActivityLauncherRuntimeObject);

    private EditorObjectActivityLauncher CreateLauncher()
    {
        var child = new SceneObject("ActivityLauncher");
        child.Transform.SetParent(Transform, keepWorld: false);
        return child.Add<EditorObjectActivityLauncher>();
    }
}
