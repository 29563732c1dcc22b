namespace Client.EditorWorldData;

/// <summary>Gives the area another camera as long as the child is inside.</summary>
public sealed class RuntimeObjectTriggerCamera : RuntimeObjectTrigger
{
    public RuntimeObjectCamera? Camera { get; set; }

    /// <summary>Whether the picture glides over, in place of a cut.</summary>
    public bool SmoothTransition { get; set; }
}
