using System.Numerics;

namespace Tech.Engine.Tweens;

/// <summary>Moves by "amount", or by "x", "y" and "z". With "orienttopath" the object faces its direction of travel.</summary>
internal sealed class MoveByTween(Glidex tween) : PositionTween(tween)
{
    private Vector3 _amount;
    private Vector3 _applied;

    public override void Begin()
    {
        _amount = Arguments.Amount();
        if (Arguments.Flag("orienttopath", Glidex.Defaults.orientToPath))
            LookTarget = Transform.Position + ToWorld(_amount);
        ApplySpeed(_amount.Length());
    }

    public override void Apply()
    {
        // Apply only the change since the last step, so that other movement of the object is preserved.
        var now = Between(Vector3.Zero, _amount);
        Translate(now - _applied);
        _applied = now;
        FaceTarget();
    }
}
