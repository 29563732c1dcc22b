using Client.Physicals;
using Tech.Engine;
using Tech.FMOD;

namespace Client.FMOD;

/// <summary>The ear of the child: it is where the child is, and hears left and right as the camera sees them.</summary>
public sealed class PlayerListener(Player player, Scope scope) : Physical(scope)
{
    public Player Player { get; } = player;

    public override object? PrefabKey => null;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Name = SceneObjectName = "Player Listener";
        // As a dependant it is suspended, resumed and ended with this one.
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
