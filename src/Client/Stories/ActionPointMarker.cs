using System.Numerics;
using Client.Assets.Common;
using Tech.Engine;

namespace Client.Stories;

/// <summary>A marker on the ground at the location of an <see cref="ActionPoint"/>. Not used at present.</summary>
public sealed class ActionPointMarker(Scope scope) : Physical(scope)
{
    private const float HeightMetres = 0.1f;

    public override object PrefabKey => Effects.ObjectAttentionParticle;

    public void Initialise(ActionPoint actionPoint)
    {
        Position = actionPoint.Location.SetY(HeightMetres);
        LocalScale = new Vector3(2 * actionPoint.Radius);
    }
}
