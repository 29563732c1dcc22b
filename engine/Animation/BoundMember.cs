using System.Numerics;

namespace GameEngine;

/// <summary>Binds an animated value to a property or field of a component.</summary>
internal sealed class BoundMember(Component component, MemberAccess access) : BoundValue
{
    public override bool Exists => component.Exists();

    protected override Vector4 Value
    {
        get => access.Read(component);
        set => access.Write(component, value);
    }
}
