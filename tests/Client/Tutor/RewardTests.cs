using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Areas;
using Client.CharacterCustomization;
using Client.EntrySequence;
using Client.GameData.Common;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Screens;
using Client.Screens.Common;
using Client.Sequences.CelebrateProgression;
using Client.Sequences.EndGameReward;
using Client.Sequences.GrowthMindset;
using Client.Sequences.RewardCoinsOrItem;
using Client.Sequences.RewardHat;
using Client.Sequences.RewardSticker;
using Client.Sequences.UnitStart;
using Client.StickerBook;
using Client.UIs.DebugMenu;
using EngineClient;
using GameEngine;
using GameWorld.Core;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Client.Sequences.RewardCoinsOrItem.RewardCoinsOrItemSequence;
using static Tests.Support.GameState;

namespace Tests.Tutor;

public sealed class RewardTests : EndToEndTestBase
{
    [Fact]
    public void AnActivityEndsWithStickersTheTutorAndCoins()
    {
        Tutor.EnterHub();
        var view = Camera.Main!.LayerMask;
        var game = Tutor.StartActivity();
        string[] words = ["cat", "dog", "apple", "red", "ball", "fish", "bird"];
        foreach (var word in words.Append("cat"))
            Answer(word, true);
        Answer("banana", false);
        game.SetResult(5, 6);

        Until(static () => RewardStickerSequence.Instance != null);
        Wait(2.1f);
        Shot("stickers");
        Assert.Equal(6, All("Sticker").Count);
        Assert.Equal(words.Select(IdOf).Order(), PlayerStickerTracker.GetInstance().All.Keys.Order());
        Until(static () => Sees("Crest/Sticker"));
        Wait(0.4f);
        Shot("stickers-into-book");

        Find("Rope");
        Wait(0.7f);
        Shot("swing");
        Until(() => Tutor.Heard.Exists(static name => name.StartsWith("GM_Effort", System.StringComparison.Ordinal)));
        Wait(1.3f);
        Shot("rainbow");

        Until(static () => RewardObjects.Count == 5);
        Wait(0.3f);
        Shot("coins");
        Assert.Equal(view, Camera.Main.LayerMask);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
        Assert.Null(ActivityManager.Instance!.Current);
        Wait(1);
        while (RewardObjects is [var coin, ..])
        {
            Child.Controller.WalkToWorldPoint(coin.Position);
            Until(() => coin.IsDeleted, 10);
        }

        Assert.Equal(5, Coins);

        static string IdOf(string word) => ActivityQuickStart.GetWord(word)!.ID.ToString()!;

        static void Answer(string word, bool right) =>
            AdaptiveLearning.GetInstance().RegisterResult(IdOf(word), TrackedLearningCategory.ListenUnderstandWord, right);
    }

    [Fact]
    public void ATapFetchesACoinThatLiesWithinALauncher()
    {
        Tutor.EnterHub();
        var launcher = Here.ActivityLauncherManager.Launchers.Find(static one => one is { IsInstatiated: true, InteractRange: > 0 })!;
        World.StandAt(launcher.Position + new Vector3(2, 0, -1));
        _ = new RewardCoinsOrItemSequence(1, null);
        Until(static () => RewardObjects.Count == 1);
        Wait(2);
        var coin = RewardObjects[0];
        coin.Position = launcher.Position;
        Wait(0.5f);
        Shot("coin-in-launcher");
        Tap(coin.SceneObject);
        Until(() => coin.IsDeleted, 10);
        Assert.Null(YesNoPrompt.Current);
        Assert.Equal(1, Coins);
    }

    [Fact]
    public void ATapOpensThePresentAndTheNextActivityTakesAwayWhatIsLeft()
    {
        Tutor.EnterHub();
        var outfit = PlayerOutfitsOwn.Instance.GetRandomOutfit();
        _ = new RewardCoinsOrItemSequence(0, outfit);
        Until(static () => RewardObjects.Count == 1);
        var box = RewardObjects[0];
        Wait(3);
        Shot("present");
        Tap(box.SceneObject);
        Find("RewardItem");
        Wait(0.5f);
        Shot("present-open");
        Until(() => box.IsDeleted);
        Assert.True(PlayerOutfitsOwn.Instance[outfit.Asset]);
        Assert.False(Child.Controller.DenialOfMoving);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);

        _ = new RewardCoinsOrItemSequence(30, null);
        Until(static () => RewardObjects.Count == 1);
        Tutor.StartActivity();
        Wait(2);
        Assert.Empty(RewardObjects);
    }

    [Fact]
    public void EachPreviewLeavesTheControlsAndTheChildFree()
    {
        Tutor.EnterHub();
        GrowthMindsetSequence.DebugPreview();
        Until(() => Tutor.Heard.Exists(static name => name.StartsWith("GM_Effort_", System.StringComparison.Ordinal)));
        Wait(1);
        Shot("rainbow-glow");
        // The avatar is no longer drawn, so the camera must have left it behind.
        Assert.InRange(Camera.Main!.WorldToViewport(Child.Position).X, -10, -0.1f);
        Until(static () => !Sees("Rope"));
        Wait(0.1f);
        Shot("wipe-out-1");
        Wait(0.3f);
        Shot("wipe-out-2");
        Assert.InRange(Vector3.Distance(GameCamera.Cinecamera.Position, Camera.Main.Transform.Position), 0, 0.01f);
        Assert.Equal(GameCamera.Cinecamera.FieldOfView, Camera.Main.FieldOfView, 0.01f);
        var toCamera = (Camera.Main.Transform.Position - Child.Position) with { Y = 0 };
        Assert.InRange(Vector3.Dot(Child.Direction, Vector3.Normalize(toCamera)), 0.99f, 1.01f);
        Until(static () => !GrowthMindsetSequence.IsRunning);
        AssertFree();

        RewardStickerSequence.DebugPreview();
        Until(static () => RewardStickerSequence.IsRunning);
        Until(static () => !RewardStickerSequence.IsRunning);
        AssertFree();

        RewardCoinsOrItemSequence.DebugPreview();
        Until(static () => !RewardCoinsOrItemSequence.IsRunning);
        Assert.InRange(RewardObjects.Count, 4, 6);
        AssertFree();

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
    public void TheProgramCanRestartWhileTheTutorStandsBeforeHisRainbow()
    {
        Tutor.EnterHub();
        var view = Camera.Main!.LayerMask;
        Tutor.StartActivity().SetResult(1, 1);
        Find("Rope");
        Wait(3);
        Restart();
        Wait(2);
        Assert.Equal(view, Camera.Main!.LayerMask);
        Assert.False(Sees("Rope"));
        Assert.False(GrowthMindsetSequence.IsRunning);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
    }

    [Fact]
    public void TheShowerStopsAtTheAccountsLimit()
    {
        Tutor.EnterHub();
        Flags.Set(InGameFlags.EndGameCoins, EndGameRewardSequence.MaxCoinsCollected - 12);
        EndGameRewardSequenceManager.StartSequence();
        Wait(3);
        Child.Controller.WalkToWorldPoint(Child.Position + new Vector3(-2.5f, 0, -1));
        Wait(1.2f);
        Shot("shower");
        Wait(7.8f);
        Assert.Equal(12, Coins + All("CoinAnim").Count);
        Assert.Equal(EndGameRewardSequence.MaxCoinsCollected - 12 + Coins, Flags.GetValue(InGameFlags.EndGameCoins, 0));
        Tutor.StartActivity();
        Assert.False(Sees("CoinAnim") || Sees("RainbowTrail"));
    }

    [Fact]
    public void OnlyAResetContinuesAShowerThatWasStopped()
    {
        Tutor.EnterHub();
        EndGameRewardSequenceManager.StartSequence();
        Until(static () => All("CoinAnim").Count == 5);
        DebugMenuLevelProgression.MaxEndGameCoinsCollected();
        Wait(3);
        while (All("CoinAnim") is [var coin, ..])
        {
            Child.Controller.WalkToWorldPoint(coin.Transform.Position);
            Until(() => !coin.Exists(), 10);
        }

        Wait(5);
        Assert.False(Sees("MeteorCoin") || Sees("CoinAnim"));
        DebugMenuLevelProgression.ResetEndGameCoinsCollected();
        Until(static () => Sees("CoinAnim"), 10);
    }

    [Fact]
    public void AChildWhoHasClearedAllLevelsStartsLikeAnyOtherAndFindsCoinsInTheHub()
    {
        Tutor.EnterHub();
        var levels = GameWorldProgression.GetInstance().Progression.Levels;
        foreach (var element in AdaptiveLearning.GetInstance().GetLearningElements([.. levels.SelectMany(static level => level.AllCurriculumWords).Distinct()]))
        {
            for (var answer = 0; answer < LearningElement.MasteryCountThreshold; answer++)
                AdaptiveLearning.GetInstance().RegisterResult(element.CurriculumObject.ID, element.Category, true);
        }

        new RestartApplication().Perform(logout: false);
        RealTimeWait.Until(static () => ScreenManager.Current is GenericScreen<WelcomeScreen> { IsLoading: false }, () => Frames(1, 1 / 30f));
        Wait(3);
        Shot("welcome");
        Assert.True(EndGameRewardSequenceManager.IsRunning);
        Assert.False(LoadingIcon.CurrentlyVisible);
        GoOnUntil(static () => AreaManager.CurrentAreaIs(AreaNames.Bedroom) && !AreaManager.InTransition);
        World.GoTo(AreaNames.World);
        Until(static () => Sees("CoinAnim"), 10);
    }

    [Fact]
    public void ARefusedHatComesOffAndAKeptOneIsOwned()
    {
        Tutor.EnterHub();
        var hats = OutfitData.All.FindAll(static outfit => outfit.OutfitCategory == OutfitSlot.Hat && !PlayerOutfitsOwn.Instance[outfit.Asset]);
        var sequence = new RewardHatSequence(hats[0], hats[1], overridePlayerMovingDenial: true);
        Find("HatAContainer");
        Wait(1.5f);
        Shot("hats");
        Tap("HatAContainer");
        Tap("CrossButton");
        Wait(1.5f);
        Assert.Null(Child.Data.Hat);
        RewardHatSequence.SelectedHat = RewardHatSequence.Controller.HatB;
        Find("TickButton");
        Wait(0.6f);
        Shot("hat-on");
        Tap("TickButton");
        Until(() => sequence.IsDeleted);
        Assert.Equal(hats[1].Object, Child.Data.Hat);
        Assert.False(PlayerOutfitsOwn.Instance[hats[0].Asset]);
        Assert.True(PlayerOutfitsOwn.Instance[hats[1].Asset]);
        Assert.False(Child.Controller.DenialOfMoving);
        Assert.False(RewardHatSequence.IsRunning);
    }

    [Fact]
    public void CrownsFillOneAfterAnotherAndReturnToTheCrest()
    {
        Tutor.EnterHub();
        var sequence = new CelebrateProgressionSequence(20, 30, 10);
        Wait(3);
        Shot("crown");
        Until(() => sequence.IsDeleted);
        var fills = Enumerable.Range(1, 3).Select(static slot => All($"Crown{slot}/Crown/Fill").Single().Get<UiImage>()!.FillAmount);
        Assert.Equal([1, 0.2f, 0], fills, static (a, b) => float.Abs(a - b) < 0.001f);
        Assert.True(CommonUI.Instance!.SettingButtonEnabled);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
    }

    [Fact]
    public void ACelebrationThatIsCutShortGivesEverythingBack()
    {
        Tutor.EnterHub();
        var view = Camera.Main!.Transform.Position;
        var sequence = new CelebrateProgressionSequence(0, 20, 20);
        Wait(4);
        Assert.False(Child.Controller.IsPlayingDefaultAnimation());
        CelebrateProgressionSequence.Instance!.Delete();
        Assert.True(sequence.IsDeleted);
        Assert.False(CelebrateProgressionSequence.IsRunning);
        Wait(0.5f);
        Assert.NotEqual(view, Camera.Main.Transform.Position);
        Wait(1);
        Assert.Equal(view, Camera.Main.Transform.Position);
        Assert.True(Child.Controller.IsPlayingDefaultAnimation());
        Assert.False(Child.Controller.DenialOfMoving);
        Assert.True(CommonUI.Instance!.SettingButtonEnabled);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
    }

    [Fact]
    public void TheTutorsAnimationBringsAndTakesTheBannerOfAUnit()
    {
        Tutor.EnterHub();
        var monkey = World.Spawn(new Monkey(Here), Child.Position + new Vector3(1.5f, 0, 1.7f));
        monkey.Rotate(180);
        var sequence = new UnitStartSequence(monkey);
        Find("PurpleRibbon");
        Wait(1.2f);
        Shot("unit");
        Until(static () => !Sees("PurpleRibbon"));
        Assert.False(sequence.IsDeleted);
    }

    [Fact]
    public void TheTutorComesAfterEveryThirdOrFourthActivityAndDoesNotRepeatHimself()
    {
        Tutor.EnterHub();
        var due = Enumerable.Range(0, 60).Where(static _ => GrowthMindsetSequence.CountActivity(Flags)).ToList();
        Assert.Equal(0, due[0]);
        Assert.Equal([3, 4], due.Zip(due.Skip(1), static (a, b) => b - a).Distinct().Order());
        var lines = Enumerable.Range(0, 18).Select(static _ => GrowthMindsetSequence.PickLine(effort: true)!.ToString()!).ToList();
        Assert.All(lines.Chunk(9), static round => Assert.Equal(9, round.Distinct().Count()));
        Assert.All(lines, static line => Assert.StartsWith("GM_Effort_", line));
    }
}
