using GameEngine;
using Tech.Engine;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>A box that shows a cross for one of the child's mistakes.</summary>
public sealed class CrossItem(Scope scope, object prefabKey) : CanvasPiece(scope, prefabKey)
{
    public bool Crossed
    {
        get => Cross.Active;
        set => Cross.Active = value;
    }

    private SceneObject Cross => SceneObject.Require("Cross");

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Crossed = false;
    }
}
