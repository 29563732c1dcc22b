using System.Numerics;
using Client.Areas;
using Client.Areas.Transitions;
using Client.Areas.Triggers;
using GameEngine;

namespace Client.EditorWorldData;

/// <summary>A doorway to another area, with or without a door.</summary>
public sealed class RuntimeObjectTriggerDoorWay : RuntimeObjectTrigger
{
    /// <summary>The area behind the doorway, or <see cref="AreaNames.Undefined"/> if the door stays locked.</summary>
    public AreaNames TargetArea { get; set; }

    /// <summary>The trigger of the target area at which the player arrives. Without a name the door stays locked.</summary>
    public string? TargetTriggerName { get; set; }

    public TransitionType Transition { get; set; }

    /// <summary>The colour of a <see cref="TransitionType.Fade"/>.</summary>
    public Color FadeColor { get; set; }

    /// <summary>The duration of a <see cref="TransitionType.Fade"/>, in seconds.</summary>
    public float FadeDuration { get; set; }

    /// <summary>Not used at present.</summary>
    public RuntimeObject? PlayerPosition { get; set; }

    /// <summary>The point in front of the doorway, to which a player who has come through it walks.</summary>
    public Vector3 ExitPoint { get; set; }

    public DoorType DoorType { get; set; }

    /// <summary>The placement of the door, or null if there is none.</summary>
    public RuntimeObject? DoorTransform { get; set; }

    /// <summary>The trigger that was spawned from this record; null while its area is not loaded. Not used at present.</summary>
    public DoorwayTrigger? Trigger { get; set; }
}
