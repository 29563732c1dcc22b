/*
 * Plays the rewards for an activity: stickers, the rope swing, coins, presents and the choice of a
 * hat. The first test follows the chain from an activity's result to the last coin, while the
 * others start a sequence by its constructor or by DebugPreview. Coins and presents on the ground
 * are found through the static RewardObjects list. Several tests end by checking the display mode
 * and the player's freedom to move, which a sequence must give back.
 */
using System;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.CharacterCustomization;
using Client.GameData.Common;
using Client.Physicals;
using Client.Screens.Common;
using Client.Sequences.GrowthMindset;
using Client.Sequences.RewardCoinsOrItem;
using Client.Sequences.RewardHat;
using Client.Sequences.RewardSticker;
using Client.StickerBook;
using EngineClient;
using GameEngine;
using GameWorld.Learning.Core;
using Tests.Support;
using Xunit;
using static Client.Sequences.RewardCoinsOrItem.RewardCoinsOrItemSequence;
using static Tests.Support.GameState;

namespace Tests.Tutor;

public sealed class RewardTests : EndToEndTestBase
{
    [Fact]
    public void ActivityIsRewardedWithStickersTutorAndCoins()
    {
        Tutor.EnterHub();
        // Kept from before the activity, to be compared once the sequences are over.
        var view = Camera.Main!.LayerMask;
        var game = Tutor.StartActivity();
        string[] words = ["cat", "dog", "apple", "red", "ball", "fish", "bird"];
        // "cat" is answered twice but may earn only one sticker, and "banana", answered wrongly
        // below, none. Seven stickers are expected for the nine answers.
        foreach (var word in words.Append("cat"))
            Answer(word, true);
        Answer("banana", false);
        // Ends the activity and sets off the chain: stickers first, then the swing, then the
        // coins.
        game.SetResult(5, 6);

        Until(static () => RewardStickerSequence.Instance != null);
        ShotAfter("stickers", seconds: 2.1f);
        Assert.Equal(RewardStickerSequence.MaxStickerDisplay, All("Sticker").Count);
        // The screen shows MaxStickerDisplay stickers, whereas the tracker must hold all seven.
        // Both sides are sorted, so the order of the keys doesn't matter.
        Assert.Equal(words.Select(IdOf).Order(), PlayerStickerTracker.GetInstance().All.Keys.Order());
        Until(static () => Sees("Crest/Sticker"));
        ShotAfter("stickers-into-book", seconds: 0.4f);

        Find("Rope");
        ShotAfter("swing", seconds: 0.7f);
        Until(() => Tutor.Heard.Exists(static name => name.StartsWith("GM_Effort", StringComparison.Ordinal)));
        ShotAfter("rainbow", seconds: 1.3f);

        Until(static () => RewardObjects.Count == 5);
        ShotAfter("coins", seconds: 0.3f);
        Assert.Equal(view, Camera.Main.LayerMask);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
        Assert.Null(ActivityManager.Instance!.Current);
        Wait(1);
        // The loop runs over a copy, since RewardObjects may change while coins are collected.
        // Where is evaluated step by step and skips those picked up in passing.
        foreach (var coin in RewardObjects.ToList().Where(static coin => !coin.IsDeleted))
        {
            Child.Controller.WalkToWorldPoint(coin.Position);
            Until(() => coin.IsDeleted, 10);
        }

        Assert.Equal(5, Coins);
    }

    [Fact]
    public void RewardCoinInsideALauncherCanBeTapped()
    {
        Tutor.EnterHub();
        var launcher = Here.ActivityLauncherManager.Launchers.Find(static one => one is { IsInstatiated: true, InteractRange: > 0 })!;
        World.StandAt(launcher.Position + new Vector3(2, 0, -1));
        _ = new RewardCoinsOrItemSequence(1, null);
        Until(static () => RewardObjects.Count == 1);
        Wait(2);
        var coin = RewardObjects[0];
        // Moved only after the coin has had 2 seconds to come to rest, so that it shares its place
        // with the launcher and a tap could mean either.
        coin.Position = launcher.Position;
        ShotAfter("coin-in-launcher", seconds: 0.5f);
        Tap(coin.SceneObject);
        Until(() => coin.IsDeleted, 10);
        // No question was opened, so the tap went to the coin and not to the launcher around it.
        Assert.Null(YesNoPrompt.Current);
        Assert.Equal(1, Coins);
    }

    [Fact]
    public void RewardPresentGivesItsOutfitWhenTapped()
    {
        Tutor.EnterHub();
        var outfit = PlayerOutfitsOwn.Instance.GetRandomOutfit();
        _ = new RewardCoinsOrItemSequence(0, outfit);
        Until(static () => RewardObjects.Count == 1);
        var box = RewardObjects[0];
        ShotAfter("present", seconds: 3);
        Tap(box.SceneObject);
        Find("RewardItem");
        ShotAfter("present-open", seconds: 0.5f);
        Until(() => box.IsDeleted);
        // The indexer tells whether the player owns the outfit.
        Assert.True(PlayerOutfitsOwn.Instance[outfit.Asset]);
        Assert.False(Child.Controller.DenialOfMoving);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
    }

    [Fact]
    public void RewardsThatAreStillThereWhenTheNextActivityStartsAreLost()
    {
        Tutor.EnterHub();
        // Of 30 coins only the first is there when the activity starts. Two seconds later none may
        // be left, none may have followed, and none may have been credited.
        _ = new RewardCoinsOrItemSequence(30, null);
        Until(static () => RewardObjects.Count == 1);
        Tutor.StartActivity();
        Wait(2);
        Assert.Empty(RewardObjects);
        Assert.Equal(0, Coins);
    }

    [Fact]
    public void RewardPresentLetsThePlayerWalkOnAfterACancelledInteraction()
    {
        Tutor.EnterHub();
        _ = new RewardCoinsOrItemSequence(0, PlayerOutfitsOwn.Instance.GetRandomOutfit());
        Until(static () => RewardObjects.Count == 1);
        var box = RewardObjects[0];
        Wait(3);
        Tap(box.SceneObject);
        Find("RewardItem");
        // Interrupts the opening of the present halfway. The box must still go away and the player
        // return to the default animation, or walking would stay blocked.
        Child.Controller.CancelCurrentInteraction();
        Until(() => box.IsDeleted);
        Until(static () => Child.Controller.IsPlayingDefaultAnimation(), 3);
        World.AssertPlayerCanWalk(new Vector3(-1, 0, 0));
    }

    [Fact]
    public void RewardPreviewsLeaveControlsAndPlayerFree()
    {
        Tutor.EnterHub();
        GrowthMindsetSequence.DebugPreview();
        // The start is awaited before the end, because IsRunning could still be false right after
        // the call and the second wait would then pass at once.
        Until(static () => GrowthMindsetSequence.IsRunning);
        Until(static () => !GrowthMindsetSequence.IsRunning);
        AssertFree();

        RewardStickerSequence.DebugPreview();
        Until(static () => RewardStickerSequence.IsRunning);
        Until(static () => !RewardStickerSequence.IsRunning);
        AssertFree();

        RewardCoinsOrItemSequence.DebugPreview();
        Until(static () => !RewardCoinsOrItemSequence.IsRunning);
        // Three to five coins and a present.
        Assert.InRange(RewardObjects.Count, 4, 6);
        AssertFree();

        // Waits a second for things to settle, then asks for a step of 1 and is content with more
        // than 0.8, as the player may stop a little short of the goal.
        void AssertFree()
        {
            Wait(1);
            Assert.Equal(CommonUI.DisplayMode.Main, Mode);
            var before = Child.Position;
            Child.Controller.WalkToWorldPoint(before + new Vector3(1, 0, 0));
            Until(() => Vector3.Distance(before, Child.Position) > 0.8f, 5);
        }
    }

    [Fact]
    public void RewardHatSequenceGivesOnlyTheHatThatIsKept()
    {
        Tutor.EnterHub();
        // Only hats that the player doesn't own yet, so that ownership at the end can come from
        // nothing but the sequence.
        var hats = OutfitData.All.FindAll(static outfit => outfit.OutfitCategory == OutfitSlot.Hat && !PlayerOutfitsOwn.Instance[outfit.Asset]);
        var sequence = new RewardHatSequence(hats[0], hats[1], overridePlayerMovingDenial: true);
        Find("HatAContainer");
        ShotAfter("hats", seconds: 1.5f);
        Tap("HatAContainer");
        Tap("CrossButton");
        Wait(1.5f);
        // The first hat was tried on and turned down with the cross, so the player must be
        // bareheaded again.
        Assert.Null(Child.Data.Hat);
        // Chooses the second hat through the static property instead of a tap, and the tick then
        // confirms it.
        RewardHatSequence.SelectedHat = RewardHatSequence.Controller.HatB;
        Find("TickButton");
        ShotAfter("hat-on", seconds: 0.6f);
        Tap("TickButton");
        Until(() => sequence.IsDeleted);
        Assert.Equal(hats[1].Object, Child.Data.Hat);
        Assert.False(PlayerOutfitsOwn.Instance[hats[0].Asset]);
        Assert.True(PlayerOutfitsOwn.Instance[hats[1].Asset]);
        Assert.False(Child.Controller.DenialOfMoving);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
        Assert.False(RewardHatSequence.IsRunning);
    }

    /// <summary>
    /// Throws for a word that GetWord doesn't know, so the tests can use only words of the
    /// curriculum.
    /// </summary>
    private static string IdOf(string word) => ActivityQuickStart.GetWord(word)!.ID.ToString()!;

    /// <summary>
    /// Registers the answer directly with AdaptiveLearning, without playing the game, and in one
    /// learning category only.
    /// </summary>
    private static void Answer(string word, bool right) =>
        AdaptiveLearning.GetInstance().RegisterResult(IdOf(word), TrackedLearningCategory.ListenUnderstandWord, right);
}
