using Tech.Engine;

namespace Client.Areas.Tutorials;

/// <summary>The tutorial in the bedroom: the tutor's greeting, the wardrobe and the door.</summary>
public sealed class BedroomTutorial : AreaTutorial
{
    public BedroomTutorial(Scope scope) : base(scope)
    {
        MonkeyInstructions.TryAdd(this);
        OpeningWardrobe.Add(this);
        ExitingBedroom.Add(this);
        OpeningWardrobeToBuy.Add(this);
    }

    /// <summary>Queues <see cref="OpeningWardrobeToBuy"/> again, unless it is still queued. It begins when the steps before it have ended.</summary>
    /// <remarks>Called when the player breaks off the guidance to a first purchase, by taking off the outfit or leaving the wardrobe.</remarks>
    public void AddOpeningWardrobeToBuy()
    {
        OpeningWardrobeToBuy.Add(this);
        NextSequence();
    }
}
