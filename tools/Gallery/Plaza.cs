using GameEngine;

namespace Gallery;

/// <summary>The middle of the village with many characters: the picture of the project's README.</summary>
public sealed class Plaza : GalleryScene
{
    public override void Build()
    {
        // Twice the size of the final picture, which gets smooth edges when it is reduced.
        Window.Resize(2304, 1568);
        GroupPicture.LoadVillage();
        var picture = new GroupPicture(new(-4.6f, 1.95f, 3.6f), new(-0.5f, 0.55f, 14), 40);
        picture.AddAnimal("Squirrel", 0.2f, 4.5f, 18);
        picture.AddAnimal("Otter", -3.5f, 7.7f, -20);
        picture.AddChild(1, -1.6f, 5.3f, -14, "Wave_1", 0.4f);
        picture.AddChild(2, 1.9f, 5.5f, 14, "Cheer1", 0.3f);
        picture.AddChild(3, -1.3f, 10, -10, "Dance2", 0.4f);
        picture.AddChild(6, 4, 8.5f, 20, "Dance", 0.4f);
        picture.AddChild(11, 2.1f, 11, 20, "Cheer2", 0.4f);
        picture.Add("Models/Village/BeachBall", 2.95f, 6.6f, 200);
    }
}
