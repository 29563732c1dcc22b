using System.Numerics;
using GameEngine;
using WrenfoldTools.Animators;

namespace Gallery;

/// <summary>A figure for a rig, scaled to the usual size: the rig's model if it has one, otherwise a simple figure.</summary>
internal sealed class RigFigure(Rig rig)
{
    private readonly SoftFigure _soft = SoftFigure.For(rig);
    private readonly ObjectTemplate? _model = ContentPack.Load<ObjectTemplate>("Models/" + rig.Name);

    public SceneObject Place(string name, Vector3 place, float yaw)
    {
        var figure = rig.Name == "Kid" ? Kid.Place(place, yaw)
            : _model?.Instantiate(place, Rotations.FromEuler(0, yaw, 0)) ?? _soft.Place(name, place, yaw);
        figure.Name = name;
        figure.Transform.LocalScale = new Vector3(1 / _soft.Size);
        return figure;
    }
}
