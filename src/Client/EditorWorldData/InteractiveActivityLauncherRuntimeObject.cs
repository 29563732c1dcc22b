namespace Client.EditorWorldData.RuntimeObjects;

/// <summary>A thing to play with that also starts an activity.</summary>
public sealed class InteractiveActivityLauncherRuntimeObject : NewInteractiveRuntimeObject
{
    /// <summary>The very record that is in the launchers of the area.</summary>
    public RuntimeObjectActivityLauncher? RuntimeActivityLauncher { get; set; }
}
