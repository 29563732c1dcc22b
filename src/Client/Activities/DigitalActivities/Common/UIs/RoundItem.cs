using Client.Layouts.Activities.DigitalActivities.Common.UIs.RoundItem;
using Tech.Engine;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>The mark of one round, or of one life.</summary>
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
