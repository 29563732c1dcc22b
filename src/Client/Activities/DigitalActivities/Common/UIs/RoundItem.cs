using Client.Layouts.Activities.DigitalActivities.Common.UIs.RoundItem;
using Tech.Engine;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>A box that is ticked for a finished round or a remaining life.</summary>
public sealed class RoundItem(Scope scope, object prefabKey) : CanvasPiece(scope, prefabKey)
{
    private RoundItemLayout _layout = null!;

    public bool Ticked
    {
        get => _layout.CheckedSceneObject.Active;
        set => _layout.CheckedSceneObject.Active = value;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new RoundItemLayout(SceneObject);
    }
}
