/*
 * Lines up the animals of the table in six columns, each posed once by its own clip and then left
 * still. The upper row is turned nearly to the viewer, the lower one further to the side.
 */
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>The animals, from before and from the side.</summary>
public sealed class Models : GalleryScene
{
    private static readonly (string Name, string Pose)[] Animals =
        [("Squirrel", "Stand"), ("Mole", "Stand"), ("Otter", "Stand"), ("Bulldog", "Stand"), ("Cat", "Stand"), ("Dog", "Stand")];

    public override void Build()
    {
        Picture.FlatCamera(3.1f, background: "#CDE8FA");
        for (var i = 0; i < Animals.Length; i++)
        {
            var (name, pose) = Animals[i];
            var animal = ContentPack.Load<ObjectTemplate>("Models/" + name)!;
            var clip = Moves.Clip(name, pose);
            for (var row = 0; row < 2; row++)
            {
                // Columns run from -1.85 to 1.85, and the rows lie at 0.25 and -1.25.
                var figure = animal.Instantiate(new Vector3(i * 0.74f - 1.85f, 0.25f - row * 1.5f, 0), Rotations.FromEuler(0, row == 0 ? 192 : 245, 0));
                new PoseBlend(figure.Add<Animator>(), new PoseInput(clip)) { Runs = false }.Evaluate(0);
            }
        }
    }
}
