using System.Collections;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Areas.Generated;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>Leads the child to the wardrobe once its coins are enough for something new.</summary>
public sealed class OpeningWardrobeToBuy(UITutorialSpots tutorial) : PointingStep(tutorial, Done, patience: 5)
{
    private const InGameFlags Done = InGameFlags.FittingTutorial_DidBuyOutfit;

    protected override Interactable Target => Bedroom.GetTrigger(BedroomAreaData.Triggers.Wardrobe);

    public static bool Add(UITutorialSpots tutorial)
    {
        if (!IsWanted<OpeningWardrobeToBuy>(tutorial, Done))
            return false;
        tutorial.AddSequence(new OpeningWardrobeToBuy(tutorial));
        return true;
    }

    protected override IEnumerator Await()
    {
        // Looking through the catalogue is too much work for every frame.
        while (IsCovered || !PlayerOutfitsOwn.Instance.CanPurchaseSomething(Flags.GetValue(InGameFlags.Coins, 0)))
            yield return GeneralDelay;
        // The child may have bought something while this step waited for its turn.
        IsInterrupted = Flags.GetFlag(Done, false);
    }

    protected override Transient Point()
    {
        var sales = Bedroom.CloneMaster<Sales>();
        sales.SetParent(Tutorial, worldPositionStays: false);
        sales.LocalPosition = new Vector3(GameCanvas.WorldToCanvas(Target.Position), 0);
        var tapping = base.Point();
        tapping.SetDependant(sales);
        return tapping;
    }

    /// <summary>Only buying ends it for good, and the wardrobe notes that.</summary>
    protected override IEnumerator End()
    {
        yield break;
    }
}
