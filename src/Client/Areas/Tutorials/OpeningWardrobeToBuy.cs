using System.Collections;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Areas.Generated;
using Client.Physicals;
using Client.Screens.Fitting;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>Leads the player to the wardrobe, with a sale badge over it, once there are enough coins for a new outfit.</summary>
public sealed class OpeningWardrobeToBuy : PointingStep
{
    private const InGameFlags Done = InGameFlags.FittingTutorial_DidBuyOutfit;

    private Sales? _sales;

    public OpeningWardrobeToBuy(UITutorialSpots tutorial) : base(tutorial, Done, waitSeconds: 5)
    {
        // The master loads with the bedroom; a step that is queued again later shares it.
        if (Bedroom.FindMaster<Sales>() == null)
            _ = new Sales(Bedroom);
    }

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
        while (ScreenManager.CurrentIs<FittingScreen>() || !PlayerOutfitsOwn.Instance.CanPurchaseSomething(Flags.GetValue(InGameFlags.Coins, 0)))
            yield return null;
    }

    protected override Transient ShowGuidance(bool follow)
    {
        _sales ??= CreateSales();
        return base.ShowGuidance(follow);
    }

    protected override void HideGuidance()
    {
        base.HideGuidance();
        _sales?.Delete();
        _sales = null;
    }

    /// <summary>Does nothing, because the flag is only set when the player buys an outfit in the wardrobe.</summary>
    protected override IEnumerator End()
    {
        yield break;
    }

    private Sales CreateSales()
    {
        var sales = Bedroom.CloneMaster<Sales>();
        sales.SetParent(Tutorial, worldPositionStays: false);
        sales.LocalPosition = new Vector3(GameCanvas.WorldToCanvas(Target.Position), 0);
        return sales;
    }
}
