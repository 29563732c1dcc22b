using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.PhonicsGrid.PhonicsGridScene;

namespace Client.Activities.DigitalActivities.FlashPhonics;

/// <summary>The scene of the flash phonics game: a board of cells, and beside it the letter to look for.</summary>
public sealed class FlashPhonicsScene() : ActivityScene2D<PhonicsGridSceneLayout>("PhonicsGridScene", static scene => new(scene))
{
    public PhonicsGridSceneLayout Layout => SceneLayout;
}
