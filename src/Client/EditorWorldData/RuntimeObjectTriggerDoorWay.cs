using System.Numerics;
using Client.Areas;
using Client.Areas.Transitions;
using Client.Areas.Triggers;
using GameEngine;

namespace Client.EditorWorldData;

/// <summary>A way into another area, with or without a door.</summary>
public sealed class RuntimeObjectTriggerDoorWay : RuntimeObjectTrigger
{
    /// <summary><see cref="AreaNames.Undefined"/> where the door stays locked.</summary>
    public AreaNames TargetArea { get; set; }

    /// <summary>The trigger of the other area at which the child arrives; without a name the door stays locked.</summary>
    public string? TargetTriggerName { get; set; }

    public TransitionType Transition { get; set; }

    /// <summary>For <see cref="TransitionType.Fade"/>, like the duration.</summary>
    public Color FadeColor { get; set; }

    public float FadeDuration { get; set; }

    public RuntimeObject? PlayerPosition { get; set; }

    /// <summary>Where an arriving player walks to.</summary>
    public Vector3 ExitPoint { get; set; }

    public DoorType DoorType { get; set; }

    /// <summary>Where the door hangs; without it there is none.</summary>
    public RuntimeObject? DoorTransform { get; set; }

    /// <summary>The trigger that was spawned from this record on the latest visit.</summary>
    public DoorwayTrigger? Trigger { get; set; }
}
