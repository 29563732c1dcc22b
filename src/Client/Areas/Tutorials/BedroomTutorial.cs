using Client.Activities.Common.UITutorial;
using Tech.Engine;

namespace Client.Areas.Tutorials;

/// <summary>What a child is shown in its bedroom: the tutor's greeting, the wardrobe and the door.</summary>
public sealed class BedroomTutorial : UITutorialSpots
{
    public BedroomTutorial(Scope scope) : base(scope)
    {
        MonkeyInstructions.TryAdd(this);
        OpeningWardrobe.Add(this);
        ExitingBedroom.Add(this);
        OpeningWardrobeToBuy.Add(this);
    }

    /// <summary>For a child who has left the wardrobe without buying.</summary>
    public void AddOpeningWardrobeToBuy()
    {
        OpeningWardrobeToBuy.Add(this);
        NextSequence();
    }
}
