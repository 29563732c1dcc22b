using System.Numerics;
using Client.Activities;
using Client.Areas;
using Client.Learning;
using GameEngine;

namespace Client.EditorWorldData.RuntimeObjects;

/// <summary>An object that starts an activity.</summary>
public sealed class RuntimeObjectActivityLauncher : RuntimeObject
{
    public EngineActivityType ActivityType { get; set; }

    public ActivityLauncherType ActivityLauncherType { get; set; }

    /// <summary>The template of the launcher's visible object.</summary>
    public object? RepresentativeObjectAssetKey { get; set; }

    /// <summary>The source of the activity data for a static launcher.</summary>
    public ActivityDataSourceMapper.Names ActivityDataSourceName { get; set; }

    /// <summary>Whether the player walks to <see cref="InteractionPoint"/> instead of to the launcher.</summary>
    public bool UseInteractionPoint { get; set; }

    public Vector3 InteractionPoint { get; set; }

    /// <summary>The scene object that plays the launch cinematic. It replaces the template.</summary>
    public GuidReference? PlayableDirectorReference { get; set; }

    public bool ActivityVariationSpecified { get; set; }

    /// <summary>The area in which the activity is played, if <see cref="ActivityVariationSpecified"/> is set.</summary>
    public AreaNames ActivityVariation { get; set; }
}
