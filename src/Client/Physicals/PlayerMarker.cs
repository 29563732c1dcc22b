using System.Numerics;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>A ring on the ground that distinguishes the player's avatar from other students. Not used at present.</summary>
public sealed class PlayerMarker(Scope scope, Player player) : Physical(scope)
{
    /// <summary>The height of the marker's origin above the ground, in metres. The template places the ring still higher.</summary>
    private const float AboveGroundMetres = 0.01f;

    public override object PrefabKey => Assets.World.UI.PlayerMarker;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SetParent(player);
        LocalPosition = Vector3.UnitY * AboveGroundMetres;
    }
}
