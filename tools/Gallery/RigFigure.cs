using System.Numerics;
using GameEngine;
using WrenfoldTools.Animators;
using WrenfoldTools.Models;

namespace Gallery;

/// <summary>A figure for a rig, scaled to the usual size: a model with this rig if there is one, otherwise a simple figure.</summary>
internal sealed class RigFigure(Rig rig)
{
    private readonly ObjectTemplate? _model =
        FigureFolder.FindByRig(rig.Name) is { } figure ? ContentPack.Load<ObjectTemplate>("Models/" + figure) : null;

    private readonly float _size = SoftFigure.SizeOf(rig);
    private SoftFigure? _toy;

    public SceneObject Place(string name, Vector3 place, float yaw)
    {
        var figure = rig.Name == "Kid" ? Kid.Place(place, yaw)
            : _model?.Instantiate(place, Rotations.FromEuler(0, yaw, 0)) ?? (_toy ??= ToyAnimal.Make(rig)).Place(name, place, yaw);
        figure.Name = name;
        figure.Transform.LocalScale = new Vector3(1 / _size);
        return figure;
    }
}
