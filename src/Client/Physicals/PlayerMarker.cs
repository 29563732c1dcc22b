using System.Numerics;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>A ring on the ground that distinguishes the player's avatar from other students. Not used at present.</summary>
public sealed class PlayerMarker(Scope scope, Player player) : Physical(scope)
{
    /// <summary>The height above the ground that prevents z-fighting, in metres.</summary>
    private const float AboveGroundMetres = 0.01f;

    public override object PrefabKey => Assets.World.UI.PlayerMarker;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SetParent(player);
        LocalPosition = Vector3.UnitY * AboveGroundMetres;
    }
}
