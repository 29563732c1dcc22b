using Client.Activities.Common.UITutorial;
using Tech.Engine;

namespace Client.Areas.Tutorials;

/// <summary>The tutorial in the bedroom: the tutor's greeting, the wardrobe and the door.</summary>
public sealed class BedroomTutorial : UITutorialSpots
{
    public BedroomTutorial(Scope scope) : base(scope)
    {
        MonkeyInstructions.TryAdd(this);
        OpeningWardrobe.Add(this);
        ExitingBedroom.Add(this);
        OpeningWardrobeToBuy.Add(this);
    }

    /// <summary>Queues <see cref="OpeningWardrobeToBuy"/> once more. It begins as soon as no other step is running.</summary>
    /// <remarks>Called when the player breaks off the guidance to a first purchase, by taking off the outfit or leaving the wardrobe.</remarks>
    public void AddOpeningWardrobeToBuy()
    {
        OpeningWardrobeToBuy.Add(this);
        NextSequence();
    }
}
