using System.Numerics;
using GameEngine;
using WrenfoldTools.Models;

namespace Gallery;

/// <summary>Some of the figures, from the front and from an oblique angle.</summary>
public sealed class Models : GalleryScene
{
    private static readonly string[] Figures = ["Squirrel", "Mole", "Otter", "Bulldog", "Bat", "Robot", "Stork", "Cat", "Dog"];

    public override void Build()
    {
        Picture.FlatCamera(4.6f, background: "#CDE8FA");
        for (var i = 0; i < Figures.Length; i++)
        {
            for (var row = 0; row < 2; row++)
                Place(Figures[i], "Stand", new Vector3(i * 0.74f - 2.96f, 0.25f - row * 1.9f, 0), row == 0 ? 192 : 245);
        }
    }

    /// <summary>Adds a model in a pose of its rig.</summary>
    internal static SceneObject Place(string name, string pose, Vector3 place, float yaw)
    {
        var figure = ContentPack.Load<ObjectTemplate>("Models/" + name)!.Instantiate(place, Rotations.FromEuler(0, yaw, 0));
        _ = new PoseBlend(figure.Add<Animator>(), new PoseInput(AnimationSources.Clip(FigureFolder.ReadRig(name), pose)));
        return figure;
    }
}
