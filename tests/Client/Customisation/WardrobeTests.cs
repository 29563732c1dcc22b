/*
 * Tries on, buys and takes off clothes in the wardrobe and compares three things: the look that
 * the child wears now, the saved look, and the coins and outfits owned. A test opens the wardrobe
 * through the driver with a given number of coins, taps a tab and a slot, and then buys, reverts
 * or leaves. Outfits load over some frames and a purchase plays an animation, so waits separate
 * the steps, except where a test deliberately acts within one frame or during the animation. Slots
 * are rearranged by a purchase, so outfits are noted before buying.
 */
using System.Linq;
using System.Numerics;
using Client;
using Client.Account;
using Client.Areas;
using Client.Areas.Generated;
using Client.CharacterCustomization;
using Client.EntrySequence;
using Client.GameData.Common;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using Client.Screens.Fitting;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Velmont.Wrenfold.Shared.World;
using Xunit;
using static Tests.Support.GameState;
using static Tests.Support.WardrobeDriver;

namespace Tests.Customisation;

public sealed class WardrobeTests : EndToEndTestBase
{
    /// <summary>A time after which a purchase is complete. Its animation takes 3 seconds.</summary>
    private const float PurchaseSeconds = 3.2f;

    private readonly WardrobeDriver _wardrobe;

    public WardrobeTests() => _wardrobe = new WardrobeDriver(this);

    /// <summary>The first slot with an outfit that the player owns, but does not wear.</summary>
    private static ItemSlot Owned => Slots.Find(static slot => slot is { ItemState: ItemSlot.ItemSlotState.Unlocked, Toggle.IsOn: false })!;

    /// <summary>
    /// The saved look, in contrast to Child.Data, which also shows clothes that are merely tried
    /// on.
    /// </summary>
    private static StudentData Saved => Pellora.WorldService!.Avatar.StudentData;

    [Fact]
    public void PlayerPosingInNewClothesWalksToTheTappedGround()
    {
        _wardrobe.Open(coins: 0);
        Tap(((FittingScreen)ScreenManager.Current!).Interface.Layout.ExitButton.SceneObject);
        Until(static () => ScreenManager.Current is GameWorldRuntime);
        Wait(0.5f);
        var goal = BedroomAreaData.Global.GetOutOfBedPosition.Position;
        Tap(PlaceOf(goal));
        // Arriving is not enough: the child must also have stopped and be idle, which shows that
        // the pose did not hold her or come back.
        Until(() => Child.Position.Distance2D(goal) < 0.1f && Child.Controller.IsPlayingDefaultAnimation(), 5);
    }

    [Fact]
    public void WardrobeKeepsBoughtOutfitsButNotThoseOnlyTriedOn()
    {
        _wardrobe.Open(coins: 45);
        var shoes = Child.Data.Shoes;
        Tap("Colour4Skin4");
        Tap("Colour6Red");
        ShotAfter("wardrobe-colours", seconds: 0.6f);

        Tap("IconGroupHeader/Shoes");
        Tap(OnSale.SceneObject);
        Wait(0.3f);
        Assert.NotEqual(shoes, Child.Data.Shoes);
        Tap("ButtonRevert");
        Assert.Equal(shoes, Child.Data.Shoes);
        // The shoes are tried on again and left unbought, so the saved look can be checked for
        // them after the exit.
        Tap(OnSale.SceneObject);

        Tap("IconGroupHeader/Top");
        var top = OnSale.OutfitData!;
        Tap(OnSale.SceneObject);
        ShotAfter("wardrobe-tops", seconds: 0.6f);
        Buy();
        Wait(PurchaseSeconds);
        Assert.True(Shows($"{45 - top.Cost}"));
        // The number on the screen and the value behind it are checked separately, as one could
        // change without the other.
        Assert.Equal(45 - top.Cost, ((CommonUIGameWorld)CommonUI.Instance!)[CommonUI.IntValue.Coins]);
        Tap("IconGroupHeader/Hats");
        Shot("wardrobe-hats");
        Keep("portrait", static () => AvatarPortrait.CreatePng(Child));
        Tap("ButtonExit");
        ShotAfter("wardrobe-left", seconds: 0.5f);

        Assert.Equal(top.Object, Saved.Top);
        Assert.Equal(shoes, Saved.Shoes);
        Assert.Equal(FourthOfSixColours, Saved.SkinValue);
        Assert.Equal(45 - top.Cost, Coins);
        // Wearing and owning are stored apart, so the saved look above does not prove that the
        // outfit is owned.
        Assert.True(PlayerOutfitsOwn.Instance[top.Asset]);
    }

    [Fact]
    public void WardrobeShowsCoinsFromElsewhereAfterAPurchase()
    {
        const int CoinsElsewhere = 100;
        var backend = Own(new BackendDriver(this));
        Start(Product.WrenfoldWorld, backend: DeploymentSettings.Current.Backend);
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running);
        _wardrobe.Open(coins: 45);
        // The 45 coins must have arrived and the open requests must have ended before the stored
        // value is changed, or a late request could interfere with it.
        UntilInRealTime(() => backend.Accounts["child"].Flag((int)InGameFlags.Coins) == 45);
        OpenRequests.WaitForAll(() => Frames());
        var stored = backend.Accounts["child"].List("world", "InGameFlags").Single(static flag => (int)flag["Key"]! == (int)InGameFlags.Coins);
        // Changes the backend's entry behind the game's back, as if 100 coins had been earned in
        // another place.
        stored["Value"] = 45 + CoinsElsewhere;
        Tap("IconGroupHeader/Top");
        var top = OnSale.OutfitData!;
        Tap(OnSale.SceneObject);
        Buy();
        // The purchase must be taken from the backend's balance. With a price of 20 this would
        // show 125, whereas the game's own count would give 25.
        UntilInRealTime(() => Shows($"{45 + CoinsElsewhere - top.Cost}"));
    }

    [Fact]
    public void WardrobeTakesOffAnOutfitForWhichTheCoinsHaveBeenSpentElsewhere()
    {
        _wardrobe.Open(coins: 45);
        Tap("IconGroupHeader/Top");
        var worn = Child.Data.Top;
        var top = OnSale.OutfitData!;
        Tap(OnSale.SceneObject);
        Wait(0.3f);
        // The outfit was affordable when it was tried on, and is now one coin too expensive when
        // it is bought.
        Flags.Set(InGameFlags.Coins, top.Cost - 1);
        Buy();
        Assert.Equal(top.Cost - 1, Coins);
        Assert.False(PlayerOutfitsOwn.Instance[top.Asset]);
        Assert.Equal(worn, Child.Data.Top);
        // The slots must follow the lower balance too, so none may still be offered as affordable.
        Assert.Null(OnSale);
    }

    [Fact]
    public void WardrobePutsABoughtOutfitBackOnAfterAnotherWasTriedOn()
    {
        _wardrobe.Open(coins: 45);
        Tap("IconGroupHeader/Top");
        var bought = OnSale.OutfitData!;
        Tap(OnSale.SceneObject);
        Buy();
        Wait(PurchaseSeconds);
        // The bought top no longer counts as on sale, so this picks another one.
        Tap(OnSale.SceneObject);
        Wait(0.3f);
        Assert.NotEqual(bought.Object, Child.Data.Top);
        Tap("ButtonRevert");
        Assert.Equal(bought.Object, Child.Data.Top);

        // Changing the tab must undo an unbought choice just as the revert button does, and fall
        // back to the bought top, not to the one worn at the start.
        Tap(OnSale.SceneObject);
        Wait(0.3f);
        Tap("IconGroupHeader/Shoes");
        Assert.Equal(bought.Object, Child.Data.Top);
    }

    [Theory]
    [InlineData("IconGroupHeader/Shoes")]
    [InlineData("ButtonExit")]
    public void WardrobePutsOnAnOwnedOutfitThatWasStillLoading(string nextButton)
    {
        _wardrobe.Open(coins: 0);
        Tap("IconGroupHeader/Top");
        var owned = Owned;
        var top = owned.OutfitData!.Object;
        // Both in one frame, so that the outfit has no time to load.
        owned.Toggle.IsOn = true;
        // The tab is a toggle and the exit is a button. Both are operated directly, because a tap
        // would let frames pass in which the outfit could load.
        if (Find(nextButton).Get<UiToggle>() is { } tab)
            tab.IsOn = true;
        else
            Find(nextButton).Get<UiButton>()!.RunHandlers();
        Wait(1);
        Assert.Equal(top, Child.Data.Top);
    }

    [Fact]
    public void WardrobePutsOnOwnedOutfitsOfTwoTabsThatWereBothStillLoading()
    {
        _wardrobe.Open(coins: 0);
        Tap("IconGroupHeader/Top");
        // All in one frame, so that the outfits have no time to load.
        var top = SwitchOn(Owned);
        Find("IconGroupHeader/Shoes").Get<UiToggle>()!.IsOn = true;
        // Has to follow the change of tab, because the owned outfit is looked up among the slots
        // that are shown at that moment.
        var shoes = SwitchOn(Owned);
        Wait(1);
        // The second choice must not cancel the loading of the first, as they belong to different
        // parts of the body.
        Assert.Equal((top, shoes), (Child.Data.Top, Child.Data.Shoes));

        static object SwitchOn(ItemSlot slot)
        {
            slot.Toggle.IsOn = true;
            return slot.OutfitData!.Object;
        }
    }

    [Fact]
    public void WardrobePutsOnTheOutfitThatWasChosenAfterTheExitButton()
    {
        _wardrobe.Open(coins: 10000);
        Tap("IconGroupHeader/Top");
        var first = Owned;
        var last = OnSale;
        var top = last.OutfitData!;
        // Ownership is granted directly, so the last choice is an owned outfit that may stay on
        // without a purchase.
        PlayerOutfitsOwn.Instance[top.Asset] = true;
        // All in one frame, so that the first outfit has no time to load.
        first.Toggle.IsOn = true;
        Find("ButtonExit").Get<UiButton>()!.RunHandlers();
        // The slot is switched on after the exit handlers have run, while the first outfit is
        // still loading. The later choice must win, whichever finishes first.
        last.Toggle.IsOn = true;
        Wait(1);
        Assert.Equal(top.Object, Child.Data.Top);
    }

    [Fact]
    public void WardrobeSellsAHatThatIsStillWornAfterARestart()
    {
        _wardrobe.Open(coins: 200);
        Tap("IconGroupHeader/Hats");
        var hat = OnSale.OutfitData!;
        Tap(OnSale.SceneObject);
        Wait(1);
        Buy();
        ShotAfter("wardrobe-hat-bought", seconds: PurchaseSeconds);
        Tap("ButtonExit");
        World.GoTo(AreaNames.World);
        Shot("hat-in-the-world");
        // Checked before the restart as well, so that a hat lost on leaving is not mistaken for
        // one that was not saved.
        Assert.Equal(hat.Object, Child.Data.Hat);
        Restart();
        Assert.Equal(hat.Object, Child.Data.Hat);
    }

    [Fact]
    public void WardrobeMirrorDoesNotShowCoinsInFrontOfThePlayer()
    {
        const float CoinDistanceMetres = 1.2f;
        _wardrobe.Open(coins: 0);
        var camera = GameCamera.VirtualCameraRender;
        var coin = Child.Position + Child.Direction * CoinDistanceMetres;
        // The dot product is the coin's depth along the camera's view. Between 0 and the near
        // plane it lies in front of the camera, but too close to be drawn.
        Assert.InRange(Vector3.Dot(coin - camera.Transform.Position, camera.Transform.Forward), 0, camera.NearPlane);
    }

    [Fact]
    public void WardrobeCannotSpendCoinsTwiceDuringAPurchaseAnimation()
    {
        _wardrobe.Open(coins: 9999);
        Tap("IconGroupHeader/Top");
        var cheaper = OnSale;
        var moreExpensive = Slots[Slots.IndexOf(OnSale) + 1];
        var bought = moreExpensive.OutfitData!;
        // The balance equals the price of the second outfit, so the first purchase uses up all
        // coins.
        Flags.Set(InGameFlags.Coins, bought.Cost);
        // There is no wait between the two rounds, so the second purchase is attempted while the
        // first is still being animated.
        foreach (var slot in new[] { moreExpensive, cheaper })
        {
            Tap(slot.SceneObject);
            Buy();
        }

        Shot("wardrobe-spent");
        Tap("ButtonExit");
        // The fallback of -1 tells a missing flag from a balance of exactly 0.
        Assert.Equal(0, Flags.GetValue(InGameFlags.Coins, -1));
        // Free outfits are left out, since the child may own those without buying them.
        Assert.Single(OutfitData.All, static outfit => outfit.Cost > 0 && PlayerOutfitsOwn.Instance[outfit.Asset]);
        Wait(1);
        // The outfit that could not be paid for must have come off again, leaving the bought one
        // on.
        Assert.Equal(bought.Object, Child.Data.Top);
    }

    [Fact]
    public void WardrobeBuysTheOutfitTriedOnDuringAPurchaseAnimation()
    {
        _wardrobe.Open(coins: 9999);
        Tap("IconGroupHeader/Top");
        var cheaper = OnSale;
        var next = cheaper.OutfitData!;
        Tap(Slots[Slots.IndexOf(cheaper) + 1].SceneObject);
        Buy();
        // Tried on while the neighbouring outfit is still being bought, and must survive the end
        // of that animation.
        Tap(cheaper.SceneObject);
        Wait(PurchaseSeconds);

        // The purchase has rearranged the slots.
        Assert.NotEqual(next, cheaper.OutfitData);
        // Has to buy the outfit that is worn, not whatever its former slot holds now.
        Buy();
        Assert.True(PlayerOutfitsOwn.Instance[next.Asset]);
    }

    [Fact]
    public void WardrobeRemovesTheHatWithTheFirstItemOfTheHairTab()
    {
        World.GoTo(AreaNames.Bedroom);
        var hat = OutfitData.All.First(static outfit => outfit is { OutfitCategory: OutfitSlot.Hat, IsPlayerOutfit: true });
        // Granted before the wardrobe opens, so that the hat can be put on there without coins.
        PlayerOutfitsOwn.Instance[hat.Asset] = true;
        _wardrobe.Open(coins: 0);
        Tap("IconGroupHeader/Hats");
        Tap(Slots.Find(slot => slot.OutfitData == hat)!.SceneObject);
        Wait(1);
        Tap("IconGroupHeader/Hair");
        Shot("wardrobe-hair");
        // Opening the hair tab must not take the hat off by itself. The tap on its first item does
        // that.
        Assert.Equal(hat.Object, Child.Data.Hat);
        Tap(Slots[0].SceneObject);
        Assert.Null(Child.Data.Hat);
        Assert.DoesNotContain(Slots, static slot => slot.OutfitData == null);
    }

    [Fact]
    public void WardrobeMirrorTurnsThePlayerWhenItIsDragged()
    {
        _wardrobe.Open(coins: 0);
        var mirror = PlaceOf(Find("MirrorPanel"));
        // A drag of 100 pixels should leave 180 - 50 = 130 degrees. The tolerance of 6 degrees
        // corresponds to 12 pixels.
        Drag(mirror, mirror + new Vector2(100, 0));
        // The player faces the mirror at 180 degrees, and turns by half a degree for each pixel.
        Assert.Equal(180 - 100 / 2, Child.Transform.LocalEuler.Y, 6f);
    }

    [Fact]
    public void WardrobeCameraFitsAResizedWindowAndReturnsToTheWorld()
    {
        _wardrobe.Open(coins: 0);
        var camera = GameCamera.VirtualCameraRender;
        var mirror = camera.Target;
        Window.Resize(1600, 600);
        Frames(2);
        // The resize must not point the camera at the canvas while the wardrobe is open. It keeps
        // the mirror's target and fills the whole of it.
        Assert.Same(mirror, camera.Target);
        Assert.Equal(new Rect(0, 0, 1, 1), camera.Viewport);

        Tap("ButtonExit");
        Assert.False(camera.Orthographic);
        Assert.Same(GameCanvas.RenderTexture, camera.Target);
        Assert.Equal(GameCanvas.FullViewPort, camera.Viewport);
        // In a window of 1600 by 600 the world does not take up the full width, so the restored
        // viewport must differ from the mirror's.
        Assert.True(camera.Viewport.Width < 1);
    }

    [Fact]
    public void BedroomCanBeCustomisedDuringTheAnimationAfterTheWardrobe()
    {
        _wardrobe.Open(coins: 0);
        Tap("Colour6Red");
        Tap("ButtonExit");
        Tap("CustomizeBedroom");
        Wait(2);
        // Confirms that the animation after the wardrobe is still playing, without which the test
        // would prove nothing.
        Assert.False(Child.Controller.IsPlayingDefaultAnimation());
        Tap("DoneButton");
        Until(Child.Controller.IsPlayingDefaultAnimation, 5);
    }

    [Fact]
    public void RestartInTheWardrobeKeepsOnlyTheSavedLook()
    {
        _wardrobe.Open(coins: 45);
        var top = Child.Data.Top;
        Tap("Colour6Red");
        Tap("ButtonExit");
        // The first visit saved the red hair by leaving. This one is cut off by the restart, so
        // its top must be lost.
        _wardrobe.Open(coins: 45);
        Tap("IconGroupHeader/Top");
        Tap(OnSale.SceneObject);
        Wait(0.3f);
        Assert.NotEqual(top, Child.Data.Top);
        Restart();
        Assert.Equal(HairColor.Red, Child.Data.HairColor);
        Assert.Equal(top, Child.Data.Top);
        // The restart skips the exit from the wardrobe, so the camera must be reset without it.
        Assert.False(GameCamera.VirtualCameraRender.Orthographic);
    }

    /// <summary>Buys the clothes that the player has tried on.</summary>
    private void Buy() => Tap(PlaceOf(Find("ButtonCart")));
}
