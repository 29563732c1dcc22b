/*
 * Checks the data of student outfits (JSON, keys, hats, prices) and how changes to that data reach
 * the meshes, the hat bone and the hands of a spawned student. Most tests of the visible student
 * call SpawnTom, change tom.Data, call Dress, and then read the result through WornMeshes or the
 * bones. The tests of purchases and prizes work on PlayerOutfitsOwn, which begins with just the
 * free outfits.
 */
using System;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Assets.Activities.Common.Content;
using Client.Assets.World.Physicals.Actors_.Player_.Customization;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyBottoms;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair;
using Client.CharacterCustomization;
using Client.GameData.Common;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.Shared.Account;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Actors;

public sealed class StudentOutfitTests : EndToEndTestBase
{
    public StudentOutfitTests() => World.EnterOpenGround();

    [Fact]
    public void StudentDataSurvivesJson()
    {
        // Sue gets a hat here so that at least one look takes a hat through JSON. The strict
        // comparison also fails on members that only one side has.
        foreach (var look in ActorOutfitData.Data.Values.Append(new StudentData(ActorOutfitData.Data[ActorNames.Sue]) { Hat = Hats.HatFrog }))
            Assert.Equivalent(look, StudentData.FromJson(look.ToJson(), useDefaultForBrokenData: false), strict: true);
    }

    [Fact]
    public void StudentDataReplacesOutfitsThatDoNotFit()
    {
        // The top belongs to a boy, the hat is a value of an unrelated enum, and the hair isn't
        // set. Top and hair get a replacement because a student needs them, while hat and extras
        // may be absent and become null.
        var girl = StudentData.FromJson(new StudentData { Top = BoyJacket.BlueBlazer, Hat = DayOfWeek.Monday }.ToJson());
        Assert.Equal(GirlTshirt.DotsTShirt, girl.Top);
        Assert.Equal(Hair05.PonyTails, girl.Hair);
        Assert.Null(girl.Hat);
        Assert.Null(girl.Extras);
    }

    /// <summary>
    /// DistinctBy keeps one outfit per key, so two outfits with the same key make the second count
    /// smaller.
    /// </summary>
    [Fact]
    public void EveryOutfitHasAUniqueKey() =>
        Assert.Equal(OutfitData.All.Count, OutfitData.All.DistinctBy(static outfit => outfit.OutfitKey).Count());

    [Fact]
    public void EveryHatHasItsHairAndAnimations()
    {
        // Param1 of a hat holds the hairs that go with it, parsed for each gender, and Param2
        // holds its animations. A hat without data fails here with a null reference.
        Assert.All(Enum.GetValues<Hats>().Select(static hat => OutfitData.GetDataByOutfitObject(hat)), static hat =>
        {
            Assert.NotEmpty(OutfitData.ParseToStudentAnimations(hat!.Param2));
            Assert.All(Enum.GetValues<Gender>(), gender => Assert.NotEmpty(OutfitData.ParseToStudentHairs(hat.Param1, gender)));
        });
    }

    [Fact]
    public void StudentDataLoadEndsForAnInvalidFile()
    {
        // The key of the outfit list stands for data that loads but describes no avatar. The load
        // has to end by itself and stay unavailable, so that nobody waits for it forever.
        var broken = StudentData.LoadFromDisk_Engine(OutfitData.OutfitsGameDataAssetKey, Here);
        Until(() => broken.IsDeleted, 2);
        Assert.False(broken.Available);
        ClaimErrors("The avatar has no \"Name\"");
    }

    [Fact]
    public void StudentShowsItsOutfit()
    {
        var tom = SpawnTom();
        Assert.Equal("BoyEyebrows BoyPants BoyShoes BoySweater GlassesRound Hair01", WornMeshes(tom));
        tom.Data.Top = BoyTshirt.BoldStripes;
        tom.Data.Bottom = BoyShorts.RedShorts;
        tom.Data.Extras = null;
        Dress(tom);
        // Bare arms and legs come in with the T-shirt and shorts, and the glasses go because
        // Extras is null.
        Assert.Equal("BoyArms BoyEyebrows BoyLegs BoyShoes BoyShorts BoyTshirt Hair01", WornMeshes(tom));
        // The mesh name BoyTshirt doesn't tell the pattern, so the material has to.
        Assert.Contains(tom.MeshCombiner.Materials, static material => material!.Name == "BoldStripes");
    }

    [Fact]
    public void StudentInNewClothesLeavesThePresetOfItsNameAsItIs()
    {
        // If the student shared its data with the preset, this assignment would change the preset
        // too.
        SpawnTom().Data.Top = BoyTshirt.BoldStripes;
        Assert.Equal(BoySweater.SmileySweater, ActorOutfitData.Data[ActorNames.Tom].Top);
    }

    [Fact]
    public void StudentGetsItsHairBackWithoutAHat()
    {
        var tom = SpawnTom();
        tom.Data.Hat = Hats.HatCat;
        Dress(tom);
        // The hair is last in the sorted names, so EndsWith is enough to see that the cat hat
        // swaps Hair01 for Hair10.
        Assert.EndsWith("Hair10", WornMeshes(tom));
        tom.Data.Hat = null;
        Dress(tom);
        Assert.EndsWith("Hair01", WornMeshes(tom));
        Assert.Empty(tom.Layout.SkinHat01JntTransform.Children);
    }

    [Fact]
    public void StudentWearsOnlyTheSecondOfTwoHatsThatAreChosenAtOnce()
    {
        var tom = SpawnTom();
        tom.Data.SetOutfit(OutfitSlot.Hat, Hats.HatKing);
        // Follows without a frame in between, so the first hat may still be loading. SetOutfit
        // changes the visible student without Dress, and the late first hat must not join the
        // second on the bone.
        tom.Data.SetOutfit(OutfitSlot.Hat, Hats.HatPig);
        Wait(0.5f);
        Assert.Equal("HatPig(Clone)", Assert.Single(tom.Layout.SkinHat01JntTransform.Children).Name);
    }

    [Fact]
    public void StudentHoldsAtMostOnePropInEachHand()
    {
        var tom = SpawnTom();
        tom.AddProp(Props.PaintBrush);
        // Goes to the same hand as the brush and must replace it, or the first count would be 2.
        tom.AddProp(Props.Microphone);
        tom.AddProp(Props.ArtPalette, propBone1: false);
        Assert.Equal((1, 1), (tom.PropBone.ChildCount, tom.PropBone2.ChildCount));
    }

    [Fact]
    public void StudentKeepsItsHoldingPoseUntilBothHandsAreEmpty()
    {
        var tom = SpawnTom();
        tom.AddProp(Props.PaintBrush);
        tom.AddProp(Props.ArtPalette, propBone1: false);
        tom.RemoveProp(propBone1: false);
        Assert.Equal(0, tom.PropBone2.ChildCount);
        // The animator value stays 1 while either hand holds something. The test therefore empties
        // the second hand first, fills it again, and then empties the hands in the other order.
        Assert.Equal(1, tom.ActorController.Animator.GetFloat("Prop"));
        tom.AddProp(Props.ArtPalette, propBone1: false);
        tom.RemoveProp();
        Assert.Equal(1, tom.ActorController.Animator.GetFloat("Prop"));
        tom.RemoveProp(propBone1: false);
        Assert.Equal(0, tom.ActorController.Animator.GetFloat("Prop"));
    }

    [Fact]
    public void NewPlayerOwnsAllFreeOutfits() =>
        Assert.All(OutfitData.All, static outfit => Assert.Equal(outfit.Cost == 0, PlayerOutfitsOwn.Instance[outfit.Asset]));

    [Fact]
    public void PlayerCanPurchaseSomethingWithTheCoinsForTheCheapestOutfit()
    {
        var owned = PlayerOutfitsOwn.Instance;
        // Free outfits are left out, as they would make the lowest price 0. The two checks below
        // sit on either side of the limit: one coin too few, and the exact price.
        var lowestPrice = OutfitData.All.Where(static outfit => outfit.Cost > 0).Min(static outfit => outfit.Cost);
        Assert.False(owned.CanPurchaseSomething(lowestPrice - 1));
        Assert.True(owned.CanPurchaseSomething(lowestPrice));
    }

    [Fact]
    public void PlayerWhoAlreadyOwnsAnOutfitGetsNoFreeOnes()
    {
        var store = Pellora.WorldService!.OwnedOutfits;
        // Leaves one key, so the store isn't empty. Create must then add no free outfits, which
        // would raise the count above one.
        store.OutfitsOwned.RemoveWhere(static key => key != "B-Hair-Bangs");
        PlayerOutfitsOwn.Create(store);
        Assert.Single(store.OutfitsOwned);
    }

    [Fact]
    public void OutfitPrizesAreCheap()
    {
        const int MostCoins = 20;
        // The sequence is lazy: the 30 prizes are drawn while Assert.All runs through it. None is
        // marked as owned, so the same outfit may come up again.
        var prizes = Enumerable.Range(0, 30).Select(static _ => PlayerOutfitsOwn.Instance.GetRandomOutfit());
        Assert.All(prizes, static prize => Assert.InRange(prize.Cost, 1, MostCoins));
    }

    [Fact]
    public void OutfitPrizesFitThePlayer()
    {
        var owned = PlayerOutfitsOwn.Instance;
        // FindAll builds its list before the first round, so marking prizes as owned doesn't
        // change the number of rounds. Each round must bring a new outfit; a repeated one would
        // leave another unowned and fail the last check.
        foreach (var _ in OutfitData.All.FindAll(owned.IsItemAvailableToBuy))
        {
            var prize = owned.GetRandomOutfit();
            Assert.True(prize.Fits(OutfitSuit.Female));
            Assert.NotEqual(OutfitSlot.Hat, prize.OutfitCategory);
            owned[prize.Asset] = true;
        }

        Assert.False(owned.AreItemsAvailableToBuy());
    }

    [Fact]
    public void EveryHatSitsOnTheHead()
    {
        var master = new StudentBot(Here);
        // The bot is loaded once and then cloned for each hat.
        Here.NewCoroutine(master.Load);
        Until(() => master.IsLoaded);
        foreach (var (page, hats) in Enum.GetValues<Hats>().Chunk(7).Index())
        {
            // A full row has 7 hats, so i - 3 runs from -3 to 3 and the kids stand from 2.55 left
            // to 2.55 right of the player.
            var row = hats.Select((hat, i) => SpawnWearing(master, hat, Child.Position + new Vector3(0.85f * (i - 3), 0, -1))).ToList();
            ShotAfter("hats" + page, seconds: 0.5f);
            // Measures the lower edge of the hat from the kid's own height, so the ground level
            // doesn't matter.
            Assert.All(row, static kid => Assert.InRange(kid.Customizer.Hat!.SceneObject.Get<MeshRenderer>()!.Bounds.Min.Y - kid.Position.Y, 0.75f, 1.1f));
            row.ForEach(static kid => kid.Delete());
        }
    }

    private StudentNamed SpawnTom()
    {
        var tom = World.Spawn(new StudentNamed(Here, ActorNames.Tom), Child.Position + Vector3.UnitX);
        Wait(0.2f);
        return tom;
    }

    /// <summary>
    /// The combiner is off while the separate meshes are read, and on again before the method
    /// returns. Sorting makes the result independent of the order in the hierarchy, and meshes
    /// whose names start with Common are left out.
    /// </summary>
    private static string WornMeshes(Student kid)
    {
        kid.MeshCombiner.Disable();
        var meshes = kid.Layout.MeshGroupParent.GetBelow<SkinnedMeshRenderer>().Select(static mesh => mesh.Name).ToList();
        kid.MeshCombiner.Enable();
        return string.Join(' ', meshes.Where(static name => !name.StartsWith("Common", StringComparison.Ordinal)).Order(StringComparer.Ordinal));
    }

    private StudentBot SpawnWearing(StudentBot master, Hats hat, Vector3 place)
    {
        var kid = master.Clone(place, Rotations.FromEuler(0, 180, 0));
        kid.Data.Gender = (Gender)((int)hat % 2);
        kid.Data.RandomizeEverything();
        // Has to follow RandomizeEverything, which could otherwise replace the hat under test.
        kid.Data.Hat = hat;
        Dress(kid);
        return kid;
    }

    /// <summary>
    /// Loads the assets, applies them, and then waits until the hat exists. Load may return null,
    /// which leaves nothing to wait for, and so does a student without a hat. Callers can read
    /// meshes and bones right after it.
    /// </summary>
    private void Dress(Student kid)
    {
        var loading = kid.Data.Load(Here);
        Until(() => loading is null or { IsDeleted: true });
        kid.ApplyOutfits();
        Until(() => kid.Customizer.Hat is null or { IsInstatiated: true });
    }
}
