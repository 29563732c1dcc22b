using System;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Areas;
using Client.Areas.Generated;
using Client.CharacterCustomization;
using Client.GameData.Common;
using Client.Physicals;
using Client.Screens;
using Client.Screens.BedroomCustomisation;
using Client.Screens.Common;
using Client.Screens.Fitting;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.World;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Customisation;

public sealed class BedroomTests : EndToEndTestBase
{
    private const string Hand = "FittingTutorial/TutorialHand/Tapping";

    private static readonly InGameFlags[] Steps =
    [
        InGameFlags.FittingTutorial_DidSelectSkinColour, InGameFlags.FittingTutorial_DidSelectEyesColour, InGameFlags.FittingTutorial_DidSelectHairColour,
        InGameFlags.FittingTutorial_DidSwitchTabs, InGameFlags.FittingTutorial_DidSelectItem, InGameFlags.FittingTutorial_DidBuyOutfit,
    ];

    private static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    private static FittingInterface Wardrobe => ((FittingScreen)ScreenManager.Current!).Interface;

    private static StudentData Saved => Pellora.WorldService!.Avatar.StudentData;

    [Fact]
    public void FloorWallsAndBlanketGoRoundTheirLooksAndKeepThem()
    {
        World.GoTo(AreaNames.Bedroom);
        Tap("CustomizeBedroom");
        Wait(2);
        Shot("bedroom-before");
        foreach (var (brush, taps) in new[] { ("Floor", 9), ("Wall", 4), ("Blanket", 2) })
        {
            for (var i = 0; i < taps; i++)
                Tap(PlaceOf(Find("BedroomCustomisationUI/" + brush)));
        }

        Wait(1);
        Shot("bedroom-after");
        var walls = Find("Walls").Get<MeshRenderer>()!.SharedMaterial;
        Tap("DoneButton");
        Assert.Equal("Floor=1, Walls=4, BedBlankets=2", BedroomCustomisationData.Create().ToString());
        Assert.False(Child.Controller.DenialOfMoving);
        Until(Child.Controller.IsPlayingDefaultAnimation, 5);

        World.GoTo(AreaNames.World);
        World.GoTo(AreaNames.Bedroom);
        Assert.Same(walls, Find("Ceiling").Get<MeshRenderer>()!.SharedMaterial);
    }

    [Fact]
    public void TheLampGoesOffAndOnAgainAtAClap()
    {
        World.GoTo(AreaNames.Bedroom);
        var light = Find("Lamp/Light");
        Shot("lamp-on");
        foreach (var isOn in new[] { false, true })
        {
            Tap("Lamp");
            Until(() => light.Active == isOn, 6);
            Wait(0.2f);
            Shot(isOn ? "lamp-on-again" : "lamp-off");
            Until(Child.Controller.IsPlayingDefaultAnimation, 5);
            Wait(0.5f);
        }
    }

    [Fact]
    public void TheChildLeavesWithWhatItHasBoughtAndNotWithWhatItOnlyTriedOn()
    {
        OpenWardrobe(coins: 45);
        var shoes = Child.Data.Shoes;
        var camera = GameCamera.VirtualCameraRender;
        Tap("Colour4Skin4");
        Tap("Colour6Red");
        Wait(0.6f);
        Shot("wardrobe-colours");

        Tap("IconGroupHeader/Shoes");
        Tap(OnSale().SceneObject);
        Wait(0.3f);
        Assert.NotEqual(shoes, Child.Data.Shoes);
        Tap("ButtonRevert");
        Assert.Equal(shoes, Child.Data.Shoes);
        Tap(OnSale().SceneObject);

        Tap("IconGroupHeader/Top");
        var top = OnSale().OutfitData!;
        Tap(OnSale().SceneObject);
        Wait(0.6f);
        Shot("wardrobe-tops");
        Tap(PlaceOf(Find("ButtonCart")));
        Wait(3.5f);
        Assert.True(Shows($"{45 - top.Cost}"));
        Assert.Equal(45 - top.Cost, ((CommonUIGameWorld)CommonUI.Instance!)[CommonUI.IntValue.Coins]);
        Tap("IconGroupHeader/Hats");
        Shot("wardrobe-hats");
        Keep("portrait", static () => AvatarPortrait.Take(Child));
        Tap("ButtonExit");
        Wait(0.5f);
        Shot("wardrobe-left");

        Assert.Equal(top.Object, Saved.Top);
        Assert.Equal(shoes, Saved.Shoes);
        Assert.Equal(3.5f / 6, Saved.SkinValue);
        Assert.Equal(45 - top.Cost, Flags.GetValue(InGameFlags.Coins, 0));
        Assert.True(PlayerOutfitsOwn.Instance[top.Asset]);
        Assert.False(camera.Orthographic);
        Assert.Equal(GameCanvas.RenderTexture, camera.Target);
        Assert.IsType<GameWorldRuntime>(ScreenManager.Current);
    }

    [Fact]
    public void CoinsThatAreSpentBuyNothingMoreWhileThePurchaseIsCelebrated()
    {
        OpenWardrobe(coins: 9999);
        Tap("IconGroupHeader/Top");
        var cheaper = OnSale();
        var dearer = Wardrobe.ItemSlots[Wardrobe.ItemSlots.IndexOf(OnSale()) + 1];
        Flags.Set(InGameFlags.Coins, dearer.OutfitData!.Cost);
        foreach (var slot in new[] { dearer, cheaper })
        {
            Tap(slot.SceneObject);
            Tap(PlaceOf(Find("ButtonCart")));
        }

        Tap("ButtonExit");
        Assert.Equal(0, Flags.GetValue(InGameFlags.Coins, -1));
        Assert.Single(OutfitData.All, static outfit => outfit.Cost > 0 && PlayerOutfitsOwn.Instance[outfit.Asset]);
    }

    [Fact]
    public void WhatTheChildTriesOnWhileAPurchaseIsCelebratedIsWhatItBuysNext()
    {
        OpenWardrobe(coins: 9999);
        Tap("IconGroupHeader/Top");
        var cheaper = OnSale();
        var next = cheaper.OutfitData!;
        Tap(Wardrobe.ItemSlots[Wardrobe.ItemSlots.IndexOf(cheaper) + 1].SceneObject);
        Tap(PlaceOf(Find("ButtonCart")));
        Tap(cheaper.SceneObject);
        Wait(3.5f);
        Assert.NotEqual(next, cheaper.OutfitData);
        Tap(PlaceOf(Find("ButtonCart")));
        Assert.True(PlayerOutfitsOwn.Instance[next.Asset]);
    }

    [Fact]
    public void AHatComesOffInTheHairTabAndTheMirrorTurnsTheChild()
    {
        World.GoTo(AreaNames.Bedroom);
        var hat = OutfitData.All.First(static outfit => outfit is { OutfitCategory: OutfitSlot.Hat, IsPlayerOutfit: true });
        PlayerOutfitsOwn.Instance[hat.Asset] = true;
        OpenWardrobe(coins: 0);
        Tap("IconGroupHeader/Hats");
        Tap(Wardrobe.ItemSlots.Find(slot => slot.OutfitData == hat)!.SceneObject);
        Wait(1);
        Tap("IconGroupHeader/Hair");
        Shot("wardrobe-hair");
        Assert.Equal(hat.Object, Child.Data.Hat);
        Tap(Wardrobe.ItemSlots[0].SceneObject);
        Assert.Null(Child.Data.Hat);
        Assert.DoesNotContain(Wardrobe.ItemSlots, static slot => slot.OutfitData == null);

        var mirror = PlaceOf(Find("MirrorPanel"));
        Drag(mirror, mirror + new Vector2(100, 0));
        Assert.Equal(130, Child.Transform.LocalEuler.Y, 6f);
    }

    [Fact]
    public void TheMirrorAndTheRoomFitAWindowThatChangesItsSize()
    {
        OpenWardrobe(coins: 0);
        var camera = GameCamera.VirtualCameraRender;
        var mirror = camera.Target;
        Window.Resize(1600, 600);
        Frames(2);
        Assert.Same(mirror, camera.Target);
        Assert.Equal(new Rect(0, 0, 1, 1), camera.Viewport);

        Tap("ButtonExit");
        Assert.Same(GameCanvas.RenderTexture, camera.Target);
        Assert.Equal(GameCanvas.FullViewPort, camera.Viewport);
        Assert.True(camera.Viewport.Width < 1);
    }

    [Fact]
    public void AChildWhoFollowsTheHandLearnsAllAndBuysSomething()
    {
        OpenWardrobe(coins: 20);
        for (var taps = 0; taps < 7; taps++)
        {
            Wait(1.5f);
            Tap(PlaceOf(Find("FittingTutorial/TutorialHand")));
        }

        Wait(4);
        Assert.All(Steps, static step => Assert.True(Flags.GetFlag(step, false)));
        Assert.InRange(Flags.GetValue(InGameFlags.Coins, 0), 0, 19);
    }

    [Fact]
    public void AChildWhoTurnsBackFromItsFirstPurchaseIsLedToTheWardrobeAgain()
    {
        World.GoTo(AreaNames.Bedroom);
        Teach(Steps[..5]);
        OpenWardrobe(coins: 20);
        for (var taps = 0; taps < 2; taps++)
        {
            Wait(1.5f);
            Tap(PlaceOf(Find(Hand)));
        }

        Wait(0.5f);
        Shot("wardrobe-buy");
        Assert.NotEmpty(All(Hand));
        Tap("ButtonRevert");
        Wait(1.5f);
        Assert.Empty(All(Hand));
        Tap("ButtonExit");
        Wait(8);
        Shot("wardrobe-again");
        Find("BedroomTutorial/TutorialHand/Tapping");
    }

    [Fact]
    public void OneVisitToATabTeachesNothingAboutAnother()
    {
        World.GoTo(AreaNames.Bedroom);
        Teach(Steps[..4]);
        OpenWardrobe(coins: 0);
        Tap("IconGroupHeader/Hair");
        Wait(0.5f);
        Tap("IconGroupHeader/Hats");
        Tap(Wardrobe.ItemSlots[0].SceneObject);
        Wait(0.5f);
        Assert.False(Flags.GetFlag(InGameFlags.FittingTutorial_DidSelectItem, false));
        Tap("IconGroupHeader/Shoes");
        Wait(0.5f);
        Tap(PlaceOf(Find(Hand)));
        Wait(0.5f);
        Assert.True(Flags.GetFlag(InGameFlags.FittingTutorial_DidSelectItem, false));
    }

    [Fact]
    public void TheRoomCanBeRestyledWhileTheChildStillShowsOff()
    {
        OpenWardrobe(coins: 0);
        Tap("Colour6Red");
        Tap("ButtonExit");
        Tap("CustomizeBedroom");
        Wait(2);
        Assert.False(Child.Controller.IsPlayingDefaultAnimation());
        Tap("DoneButton");
        Until(Child.Controller.IsPlayingDefaultAnimation, 5);
    }

    [Fact]
    public void ARestartInTheWardrobeLeavesAGuestItsSavedLookAndNothingThatItTriedOn()
    {
        OpenWardrobe(coins: 45);
        var top = Child.Data.Top;
        Tap("Colour6Red");
        Tap("ButtonExit");
        OpenWardrobe(coins: 45);
        Tap("IconGroupHeader/Top");
        Tap(OnSale().SceneObject);
        Restart();
        Assert.Equal(HairColor.Red, Child.Data.HairColor);
        Assert.Equal(top, Child.Data.Top);
        Assert.False(GameCamera.VirtualCameraRender.Orthographic);
    }

    private static void Teach(params ReadOnlySpan<InGameFlags> steps)
    {
        foreach (var step in steps)
            Flags.Set(step, true);
    }

    private static ItemSlot OnSale() => Wardrobe.ItemSlots.Find(static slot => slot.ItemState == ItemSlot.ItemSlotState.AvailableToPurchase)!;

    private void OpenWardrobe(int coins)
    {
        if (!AreaManager.CurrentAreaIs(AreaNames.Bedroom))
            World.GoTo(AreaNames.Bedroom);
        Flags.Set(InGameFlags.Coins, coins);
        Until(Child.Controller.IsPlayingDefaultAnimation);
        Tap(Here.GetTrigger(BedroomAreaData.Triggers.Wardrobe).SceneObject);
        Find("MirrorPanel");
    }
}
