/*
 * Follows the pointing hand of the wardrobe tutorial and checks where it appears and which steps
 * it records. Progress is kept in one flag for each step, so a test can begin in the middle by
 * setting the first flags before it opens the wardrobe. FollowHand taps wherever the hand points,
 * which means that a wrong target shows up as a missing flag or purchase. Other tests leave the
 * path and expect the hand to return or to vanish.
 */
using System;
using Client.Areas;
using Client.Screens.Common;
using Client.Screens.Fitting;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Customisation;

public sealed class WardrobeTutorialTests : EndToEndTestBase
{
    /// <summary>
    /// The hands are looked up by path, and finding none means that the tutorial is not pointing at
    /// anything.
    /// </summary>
    private const string Hand = "FittingTutorial/TutorialHand/Tapping";
    private const string BedroomHand = "BedroomTutorial/TutorialHand/Tapping";

    /// <summary>
    /// The order matters: tests take the first four or five entries as the steps already done.
    /// </summary>
    private static readonly InGameFlags[] Steps =
    [
        InGameFlags.FittingTutorial_DidSelectSkinColour, InGameFlags.FittingTutorial_DidSelectEyesColour, InGameFlags.FittingTutorial_DidSelectHairColour,
        InGameFlags.FittingTutorial_DidSwitchTabs, InGameFlags.FittingTutorial_DidSelectItem, InGameFlags.FittingTutorial_DidBuyOutfit,
    ];

    private readonly WardrobeDriver _wardrobe;

    public WardrobeTutorialTests() => _wardrobe = new WardrobeDriver(this);

    [Fact]
    public void WardrobeTutorialTeachesEveryStepAndLeadsToAPurchase()
    {
        _wardrobe.Open(coins: 20);
        // One tap for each of the six steps, ending with the purchase.
        FollowHand(taps: 6);
        Wait(4);
        Assert.All(Steps, static step => Assert.True(Flags.GetFlag(step, false)));
        // Starting from 20 coins, at most 19 shows that something was paid for.
        Assert.InRange(Coins, 0, 19);
        Shot("wardrobe-bought");
    }

    [Fact]
    public void WardrobeTutorialResumesAfterACancelledFirstPurchase()
    {
        OpenFirstPurchase();
        ShotAfter("wardrobe-buy", seconds: 0.5f);
        Assert.NotEmpty(All(Hand));
        Tap("ButtonRevert");
        Wait(1.5f);
        Assert.NotEmpty(All(Hand));
        Tap("ButtonExit");
        ShotAfter("wardrobe-again", seconds: 8);
        Find(BedroomHand);
        // The hand in the bedroom must give way while a prompt is open.
        YesNoPrompt.Create();
        Frames(2);
        Assert.Empty(All(BedroomHand));
    }

    [Fact]
    public void WardrobeTutorialLeadsBackToTheClothesAfterAnUnfinishedPurchase()
    {
        OpenFirstPurchase();
        Wait(1.5f);
        // The outfit already tried on is still for sale, so the toggle must be off to find a
        // different one.
        Tap(WardrobeDriver.Slots.Find(static slot => slot is { ItemState: ItemSlot.ItemSlotState.AvailableToPurchase, Toggle.IsOn: false })!.SceneObject);
        // The colour steps are done, so the hand has nothing to teach here and must lead back to
        // the clothes.
        Tap("IconGroupHeader/Colour");
        Wait(2);
        Assert.NotEmpty(All(Hand));
    }

    [Fact]
    public void WardrobeTutorialTeachesItemsInTheTabThatIsOpen()
    {
        World.GoTo(AreaNames.Bedroom);
        // Colours and tabs count as done, which leaves choosing an item as the next step.
        SetFlags(Steps[..4]);
        _wardrobe.Open(coins: 0);
        Tap("IconGroupHeader/Hair");
        Wait(0.5f);
        Assert.NotEmpty(All(Hand));
        // There is no step for hats.
        Tap("IconGroupHeader/Hats");
        Wait(0.5f);
        Assert.Empty(All(Hand));
        Tap("IconGroupHeader/Shoes");
        Wait(0.5f);
        // Showing the hand must not complete the step. The tap on it does.
        Assert.False(Flags.GetFlag(InGameFlags.FittingTutorial_DidSelectItem, false));
        Tap(PlaceOf(Find(Hand)));
        Wait(0.5f);
        Assert.True(Flags.GetFlag(InGameFlags.FittingTutorial_DidSelectItem, false));
    }

    private static void SetFlags(params ReadOnlySpan<InGameFlags> steps)
    {
        foreach (var step in steps)
            Flags.Set(step, true);
    }

    /// <summary>Opens the wardrobe after the first steps, and follows the hand to the outfit and to the button that buys it.</summary>
    private void OpenFirstPurchase()
    {
        World.GoTo(AreaNames.Bedroom);
        // Leaves the purchase as the one step not yet done.
        SetFlags(Steps[..5]);
        _wardrobe.Open(coins: 20);
        FollowHand(taps: 2);
    }

    private void FollowHand(int taps)
    {
        for (var i = 0; i < taps; i++)
        {
            // Gives the hand time to appear at its next target before its place is read.
            Wait(1.5f);
            Tap(PlaceOf(Find(Hand)));
        }
    }
}
