using Client.Physicals;
using Tech.Engine;
using Tech.FMOD;

namespace Client.FMOD;

/// <summary>The audio listener at the player's position, which faces away from the camera.</summary>
public sealed class PlayerListener(Player player, Scope scope) : Physical(scope)
{
    public Player Player { get; } = player;

    public override object? PrefabKey => null;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Name = "Player Listener";
        SceneObjectName = Name;
        // As a dependant, the listener is suspended, resumed and deleted together with this physical.
        SetDependant(new FMODListener(SceneObject, Scope));
    }

    protected override void Step()
    {
        if (!IsInstatiated)
            return;
        Position = Player.Position;
        Transform.Forward = Position - GameCamera.VirtualCameraRender.Transform.Position;
    }
}
