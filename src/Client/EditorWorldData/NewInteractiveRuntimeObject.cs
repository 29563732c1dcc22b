using System.Collections.Generic;
using System.Numerics;
using Client.Enums;
using GameEngine;

namespace Client.EditorWorldData.RuntimeObjects;

/// <summary>A thing to play with: a swing, a guitar, a bed.</summary>
public class NewInteractiveRuntimeObject : RuntimeObject
{
    public string? Name { get; set; }

    /// <summary>Stands over it, if there is any text.</summary>
    public string? CustomNameTag { get; set; }

    /// <summary>The template that stands in where the scene has no object for it.</summary>
    public object? PrefabType { get; set; }

    /// <summary>What the child holds; counts as long as there are no <see cref="PropTypes"/>.</summary>
    public object? PropType { get; set; }

    public List<object>? PropTypes { get; set; }

    /// <summary>For each of the <see cref="PropTypes"/> the joint that holds it.</summary>
    public List<string>? PropBones { get; set; }

    public RuntimeObjectCamera? InteractedCamera { get; set; }

    public LerpMode InteractedCameraLerpMode { get; set; }

    /// <summary>In seconds.</summary>
    public float InteractedCameraExitDelay { get; set; }

    /// <summary>Seconds for which the child goes on holding things.</summary>
    public float PropLifetime { get; set; }

    /// <summary>Whether the child plays until it is called away.</summary>
    public bool UsesLoopingAnimation { get; set; }

    /// <summary>Where the child stands to play.</summary>
    public Vector3 InteractionPoint { get; set; }

    public Quaternion InteractionPointRotation { get; set; }

    public Animation? PlayerAnimation { get; set; }

    /// <summary>Counted from the first one of the area.</summary>
    public int LightmapIndex { get; set; }

    public Vector4 LightmapScaleOffset { get; set; }

    public int RealtimeLightmapIndex { get; set; }

    public Vector4 RealtimeLightmapScaleOffset { get; set; }

    /// <summary>Its object in the scene.</summary>
    public GuidReference? SceneObjRef { get; set; }

    public bool HasTargetAnimation { get; set; }
}
