using System.Numerics;
using Client.Layouts.Activities.Common.Physicals.TickStarburst;
using Tech.Engine;
using Templates = Client.Assets.Activities.Common.Physicals;

namespace Client.Activities.Common;

/// <summary>A tick that hops out of a burst of rays to mark a right answer, and then removes itself.</summary>
public sealed class TickStarburst(Scope scope) : Physical2D(scope)
{
    private const int LifetimeMs = 5000;
    private const float PushForce = 128;

    public override object PrefabKey => Templates.TickStarburst;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var layout = new TickStarburstLayout(SceneObject);
        this.BringToFront();
        layout.TickRigidbody2D.AddForce(Vector2.One * PushForce);
        NewTimer(LifetimeMs).Deleted += _ => Delete();
    }
}
