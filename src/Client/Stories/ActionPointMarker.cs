using System.Numerics;
using Client.Assets.Common;
using Tech.Engine;

namespace Client.Stories;

/// <summary>Shows on the ground where a story wants the child to go.</summary>
public sealed class ActionPointMarker(Scope scope) : Physical(scope)
{
    private const float Height = 0.1f;

    public override object PrefabKey => Effects.ObjectAttentionParticle;

    public void Initialise(ActionPoint actionPoint)
    {
        Position = actionPoint.Location.SetY(Height);
        LocalScale = new Vector3(2 * actionPoint.Radius);
    }
}
