using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>The animals from the front and from the side.</summary>
public sealed class Models : GalleryScene
{
    private static readonly string[] Animals = ["Squirrel", "Mole", "Otter", "Bulldog", "Bat", "Robot", "Stork", "Cat", "Dog"];

    public override void Build()
    {
        Picture.FlatCamera(4.6f, background: "#CDE8FA");
        for (var i = 0; i < Animals.Length; i++)
        {
            for (var row = 0; row < 2; row++)
                Place(Animals[i], "Stand", new Vector3(i * 0.74f - 2.96f, 0.25f - row * 1.9f, 0), row == 0 ? 192 : 245);
        }
    }

    /// <summary>Adds a model in a pose of its rig.</summary>
    internal static SceneObject Place(string name, string pose, Vector3 place, float yaw)
    {
        var figure = ContentPack.Load<ObjectTemplate>("Models/" + name)!.Instantiate(place, Rotations.FromEuler(0, yaw, 0));
        _ = new PoseBlend(figure.Add<Animator>(), new PoseInput(AnimationSources.Clip(name, pose)));
        return figure;
    }
}
