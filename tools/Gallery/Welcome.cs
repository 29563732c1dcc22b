using GameEngine;

namespace Gallery;

/// <summary>The village with waving characters: the background of the welcome screen.</summary>
/// <remarks>content/models/README.md describes how to take this picture again.</remarks>
public sealed class Welcome : GalleryScene
{
    public override void Build()
    {
        // Twice the size of the final picture, which gets smooth edges when it is reduced.
        Window.Resize(3840, 2880);
        GroupPicture.LoadVillage(without: ["RockingHorse", "FountainInteractive", "Spray", "Cello", "Basketball"]);
        // The logo and the large buttons of the screen cover the middle, and two smaller buttons cover the sky at the left and right edges.
        var picture = new GroupPicture(new(4.2f, 2.05f, -0.8f), new(4.4f, 1, 20), 42);
        picture.AddChild(1, -2.2f, 6.4f, -10, "Wave_1", 0.4f);
        picture.AddChild(2, -3.85f, 8.8f, -14, "Cheer1", 0.3f);
        picture.AddAnimal("Squirrel", 2.3f, 6.4f, 20);
        picture.AddAnimal("Otter", 3.75f, 8.2f, 12);
    }
}
