using System;
using System.Numerics;
using Client.Areas;
using Client.Screens.Fitting;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.World;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Customisation;

public sealed class WardrobeTutorialTests : EndToEndTestBase
{
    private const string Hand = "FittingTutorial/TutorialHand/Tapping";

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
        FollowHand(taps: 6);
        Wait(4);
        Assert.All(Steps, static step => Assert.True(Flags.GetFlag(step, false)));
        Assert.InRange(Coins, 0, 19);

        // Pointing at other clothes would invite the player to take off the new ones.
        Assert.Empty(All(Hand));
        Shot("wardrobe-bought");
    }

    [Fact]
    public void WardrobeTutorialShowsNoHairInTheColourOfTheSkin()
    {
        const int Choices = 12;
        const float SwatchPixels = 20;
        World.GoTo(AreaNames.Bedroom);
        SetFlags(Steps[..2]);
        _wardrobe.Open(coins: 0);
        var view = ((FittingScreen)ScreenManager.Current!).Interface;
        Tap(view.SkinColourToggles[^1].SceneObject);
        for (var choice = 0; choice < Choices; choice++)
        {
            // The tutorial chooses anew when the tab is opened again.
            Tap("IconGroupHeader/Hair");
            Tap("IconGroupHeader/Colour");
            Wait(0.5f);
            var brownHair = view.HairColourToggles[(int)HairColor.DarkBrown].SceneObject;
            Assert.True(Vector2.Distance(PlaceOf(Find(Hand)), PlaceOf(brownHair)) > SwatchPixels);
        }
    }

    [Fact]
    public void WardrobeTutorialResumesAfterACancelledFirstPurchase()
    {
        OpenFirstPurchase();
        ShotAfter("wardrobe-buy", seconds: 0.5f);
        Assert.NotEmpty(All(Hand));
        Tap("ButtonRevert");
        Wait(1.5f);
        Assert.Empty(All(Hand));
        Tap("ButtonExit");
        ShotAfter("wardrobe-again", seconds: 8);
        Find("BedroomTutorial/TutorialHand/Tapping");
    }

    [Fact]
    public void WardrobeTutorialDoesNotTeachAPlayerWhoHasBoughtAloneToTryThingsOn()
    {
        OpenFirstPurchase(stepsDone: 4);
        Tap("ButtonRevert");
        Wait(0.5f);
        Tap(WardrobeDriver.OnSale.SceneObject);
        Tap(PlaceOf(Find("ButtonCart")));
        Wait(4);
        Assert.InRange(Coins, 0, 19);
        Tap("IconGroupHeader/Shoes");
        Wait(1);
        Assert.Empty(All(Hand));
    }

    [Fact]
    public void WardrobeTutorialLeadsBackToTheClothesAfterAnUnfinishedPurchase()
    {
        OpenFirstPurchase();
        Wait(1.5f);
        Tap(WardrobeDriver.Slots.Find(static slot => slot is { ItemState: ItemSlot.ItemSlotState.AvailableToPurchase, Toggle.IsOn: false })!.SceneObject);
        Tap("IconGroupHeader/Colour");
        Wait(2);
        Assert.NotEmpty(All(Hand));
    }

    [Fact]
    public void WardrobeTutorialLeadsAwayFromClothesThatAreTooExpensive()
    {
        World.GoTo(AreaNames.Bedroom);
        SetFlags(Steps[..5]);
        _wardrobe.Open(coins: 12);
        Tap("IconGroupHeader/Hats");
        ShotAfter("wardrobe-expensive", seconds: 2);
        Tap("IconGroupHeader/Colour");
        Wait(2);
        FollowHand(taps: 3);
        Until(static () => Coins < 12);
    }

    [Fact]
    public void WardrobeTutorialTeachesItemsInTheTabThatIsOpen()
    {
        World.GoTo(AreaNames.Bedroom);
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
    private void OpenFirstPurchase(int stepsDone = 5)
    {
        World.GoTo(AreaNames.Bedroom);
        SetFlags(Steps[..stepsDone]);
        _wardrobe.Open(coins: 20);
        FollowHand(taps: 2);
    }

    private void FollowHand(int taps)
    {
        for (var i = 0; i < taps; i++)
        {
            Wait(1.5f);
            Tap(PlaceOf(Find(Hand)));
        }
    }
}
