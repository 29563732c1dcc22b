using System;
using System.Numerics;
using Client.Areas;
using Client.Areas.Transitions;
using GameEngine;
using Tech.Engine.DebugDrawing;
using Tech.General;

namespace Client.EditorWorldData;

/// <summary>Places a doorway to another area.</summary>
public sealed class EditorObjectTriggerDoorWay : EditorObjectTrigger
{
    private const float InteractionPointRadius = 0.3f;

    public AreaNames TargetArea { get; set; }

    public Color FadeColor { get; set; } = Color.Black;

    /// <summary>The duration of a <see cref="TransitionType.Fade"/>, in seconds.</summary>
    public float FadeDuration { get; set; } = 2;

    /// <summary>The trigger of the target area at which the player arrives.</summary>
    public string? TargetTriggerName { get; set; }

    public TransitionType Transition { get; set; }

    /// <summary>The point in front of the doorway, to which a player who has come through it walks, in world coordinates.</summary>
    public Vector3 ExitPoint { get; set; }

    public DoorType DoorType { get; set; }

    public EditorObject? DoorTransform { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectTriggerDoorWay);

    protected override void DrawOwnShapes()
    {
        base.DrawOwnShapes();
        DebugDraw.DrawSphere(InteractionPoint, InteractionPointRadius, Colours.Blue, isWireframe: true);
    }
}
