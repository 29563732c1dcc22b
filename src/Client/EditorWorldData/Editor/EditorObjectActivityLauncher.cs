using System;
using System.Numerics;
using Client.Activities;
using Client.Areas;
using Client.EditorWorldData.RuntimeObjects;
using Client.Learning;
using GameEngine;

namespace Client.EditorWorldData.EditorObjects;

/// <summary>Places an object that starts an activity.</summary>
public sealed class EditorObjectActivityLauncher : EditorObject
{
    public EngineActivityType ActivityType { get; set; }

    public ActivityLauncherType ActivityLauncherType { get; set; }

    public PrefabTypeObject? RepresentativeObjectAssetKey { get; set; }

    public ActivityDataSourceMapper.Names ActivityDataSourceName { get; set; }

    public bool UseInteractionPoint { get; set; }

    /// <summary>The point at which the player stands to start the activity, in world coordinates.</summary>
    public Vector3 InteractionPoint { get; set; }

    /// <summary>The scene object that plays the launch cinematic.</summary>
    public GuidReference? PlayableDirectorReference { get; set; }

    public bool ActivityVariationSpecified { get; set; }

    public AreaNames ActivityVariation { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectActivityLauncher);
}
