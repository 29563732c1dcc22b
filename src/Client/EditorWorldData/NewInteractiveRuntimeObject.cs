using System.Collections.Generic;
using System.Numerics;
using Client.Enums;
using GameEngine;

namespace Client.EditorWorldData.RuntimeObjects;

/// <summary>An interactive prop, such as a slide, a guitar or a bed.</summary>
public class NewInteractiveRuntimeObject : RuntimeObject
{
    public string? Name { get; set; }

    /// <summary>The text of a name tag above the prop; null or empty for no tag.</summary>
    public string? CustomNameTag { get; set; }

    /// <summary>The template to use if the scene has no object for the prop.</summary>
    public object? PrefabType { get; set; }

    /// <summary>The single hand prop, used when <see cref="PropTypes"/> is null.</summary>
    public object? PropType { get; set; }

    public List<object>? PropTypes { get; set; }

    /// <summary>The joint that holds each of the <see cref="PropTypes"/>.</summary>
    public List<string>? PropBones { get; set; }

    public RuntimeObjectCamera? InteractedCamera { get; set; }

    public LerpMode InteractedCameraLerpMode { get; set; }

    /// <summary>Seconds from the end of the interaction until the camera returns.</summary>
    public float InteractedCameraExitDelay { get; set; }

    /// <summary>The seconds for which the hand props stay after an interaction.</summary>
    public float PropLifetime { get; set; }

    /// <summary>Whether the animation loops until the interaction is cancelled.</summary>
    public bool UsesLoopingAnimation { get; set; }

    /// <summary>The point at which the player stands to play.</summary>
    public Vector3 InteractionPoint { get; set; }

    public Quaternion InteractionPointRotation { get; set; }

    public Animation? PlayerAnimation { get; set; }

    /// <summary>The index of the prop's light map, counted from the area's first one.</summary>
    public int LightmapIndex { get; set; }

    public Vector4 LightmapScaleOffset { get; set; }

    public int RealtimeLightmapIndex { get; set; }

    public Vector4 RealtimeLightmapScaleOffset { get; set; }

    /// <summary>The prop's object in the area scene.</summary>
    public GuidReference? SceneObjRef { get; set; }

    /// <summary>Not used at present.</summary>
    public bool HasTargetAnimation { get; set; }
}
