using Client.EditorWorldData;

namespace Client.Entities.ActivityLauncher;

/// <summary>An area in which an activity can be played, with its cameras, music and variant.</summary>
public class CustomAreaDetail
{
    /// <summary>The position of the player's avatar.</summary>
    public required RuntimeObject Player { get; init; }

    /// <summary>Not used at present.</summary>
    public RuntimeObjectCamera? AreaCamera { get; init; }

    public RuntimeObjectCamera? ActivityCamera { get; init; }

    public RuntimeObjectCamera? WowCamera { get; init; }

    public RuntimeObjectFMODEventKey? Bgm { get; init; }

    /// <summary>The value of the sound parameter that selects the variant for this area.</summary>
    public int FMODVariantParam { get; init; }

    public ActivityVariant? Variant { get; init; }
}
