using System.Numerics;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>A ring on the ground that distinguishes the player's avatar from other students.</summary>
public sealed class PlayerMarker(Scope scope, Player player) : Physical(scope)
{
    public override object PrefabKey => Assets.World.UI.PlayerMarker;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SetParent(player);
        LocalPosition = new Vector3(0, 0.01f, 0);
    }
}
