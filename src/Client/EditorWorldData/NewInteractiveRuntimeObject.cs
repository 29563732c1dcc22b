using System.Collections.Generic;
using System.Numerics;
using Client.Enums;
using GameEngine;

namespace Client.EditorWorldData.RuntimeObjects;

/// <summary>An interactive prop, such as a swing, a guitar or a bed.</summary>
public class NewInteractiveRuntimeObject : RuntimeObject
{
    public string? Name { get; set; }

    /// <summary>The text of a name tag above the prop; null or empty for no tag.</summary>
    public string? CustomNameTag { get; set; }

    /// <summary>The template that stands in where the scene has no object for it.</summary>
    public object? PrefabType { get; set; }

    /// <summary>The single hand prop, used when <see cref="PropTypes"/> is null.</summary>
    public object? PropType { get; set; }

    public List<object>? PropTypes { get; set; }

    /// <summary>For each of the <see cref="PropTypes"/> the joint that holds it.</summary>
    public List<string>? PropBones { get; set; }

    public RuntimeObjectCamera? InteractedCamera { get; set; }

    public LerpMode InteractedCameraLerpMode { get; set; }

    /// <summary>In seconds.</summary>
    public float InteractedCameraExitDelay { get; set; }

    /// <summary>The seconds for which the hand props stay after an interaction.</summary>
    public float PropLifetime { get; set; }

    /// <summary>Whether the animation loops until the interaction is cancelled.</summary>
    public bool UsesLoopingAnimation { get; set; }

    /// <summary>Where the child stands to play.</summary>
    public Vector3 InteractionPoint { get; set; }

    public Quaternion InteractionPointRotation { get; set; }

    public Animation? PlayerAnimation { get; set; }

    /// <summary>Relative to the area's first light map.</summary>
    public int LightmapIndex { get; set; }

    public Vector4 LightmapScaleOffset { get; set; }

    public int RealtimeLightmapIndex { get; set; }

    public Vector4 RealtimeLightmapScaleOffset { get; set; }

    /// <summary>Its object in the scene.</summary>
    public GuidReference? SceneObjRef { get; set; }

    public bool HasTargetAnimation { get; set; }
}
