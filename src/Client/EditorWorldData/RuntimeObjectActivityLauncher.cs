using System.Numerics;
using Client.Activities;
using Client.Areas;
using Client.Learning;
using GameEngine;

namespace Client.EditorWorldData.RuntimeObjects;

/// <summary>Where an activity can be started.</summary>
public sealed class RuntimeObjectActivityLauncher : RuntimeObject
{
    public EngineActivityType ActivityType { get; set; }

    public ActivityLauncherType ActivityLauncherType { get; set; }

    /// <summary>The template of what the child sees.</summary>
    public object? RepresentativeObjectAssetKey { get; set; }

    /// <summary>What a static launcher plays with.</summary>
    public ActivityDataSourceMapper.Names ActivityDataSourceName { get; set; }

    /// <summary>Whether the child walks to <see cref="InteractionPoint"/>, not to the launcher.</summary>
    public bool UseInteractionPoint { get; set; }

    public Vector3 InteractionPoint { get; set; }

    /// <summary>An object of the scene that opens the activity; it takes the place of the template.</summary>
    public GuidReference? PlayableDirectorReference { get; set; }

    public bool ActivityVariationSpecified { get; set; }

    /// <summary>Where the activity is played, if that is specified.</summary>
    public AreaNames ActivityVariation { get; set; }
}
