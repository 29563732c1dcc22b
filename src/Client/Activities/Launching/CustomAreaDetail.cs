using Client.EditorWorldData;

namespace Client.Entities.ActivityLauncher;

/// <summary>One of the places in which an activity is played.</summary>
public class CustomAreaDetail
{
    /// <summary>Where the child stands.</summary>
    public required RuntimeObject Player { get; init; }

    public RuntimeObjectCamera? AreaCamera { get; init; }

    public RuntimeObjectCamera? ActivityCamera { get; init; }

    public RuntimeObjectCamera? WowCamera { get; init; }

    public RuntimeObjectFMODEventKey? Bgm { get; init; }

    /// <summary>The number by which sounds tell the places apart.</summary>
    public int FMODVariantParam { get; init; }

    public ActivityVariant? Variant { get; init; }
}
