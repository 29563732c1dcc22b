using Client.Activities.Common;
using Client.Layouts.Activities.Firework.UIs.FireworkGameHud;
using Tech.Engine;

namespace Client.Activities.Firework.Physicals;

/// <summary>Collects a rocket for each round that was won at the first try.</summary>
public sealed class FireworkGameHud(Scope scope) : Physical(scope)
{
    private IconRow _rockets = null!;

    public int RocketCount
    {
        get => _rockets.Count;
        set => _rockets.Count = value;
    }

    public override object PrefabKey => Assets.Activities.Firework.UIs.FireworkGameHud;

    public override bool CanvasObject => true;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _rockets = new IconRow(new FireworkGameHudLayout(SceneObject).FireworkIcon);

        // The overlay of the tutorial, which was created just before this, has to cover it.
        Transform.SiblingIndex--;
    }
}
