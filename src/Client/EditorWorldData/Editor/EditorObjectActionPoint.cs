using System;
using Tech.Engine.DebugDrawing;
using Tech.General;

namespace Client.EditorWorldData;

/// <summary>Places a point at which a story continues. Not used at present.</summary>
public sealed class EditorObjectActionPoint : EditorObject
{
    public float Radius { get; set; } = 1;

    public override Type GetRuntimeType() => typeof(RuntimeObjectActionPoint);

    protected override void DrawOwnShapes()
    {
        base.DrawOwnShapes();
        DebugDraw.DrawSphere(Transform.Position, Radius, Colours.Green, isWireframe: true);
    }
}
