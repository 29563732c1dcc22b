namespace Client.EditorWorldData.RuntimeObjects;

/// <summary>An interactive prop that also starts an activity. Not used at present: no area has one.</summary>
public sealed class InteractiveActivityLauncherRuntimeObject : NewInteractiveRuntimeObject
{
    /// <summary>The activity launcher, which must be the same object as the record in the area's launcher group.</summary>
    public RuntimeObjectActivityLauncher? RuntimeActivityLauncher { get; set; }
}
