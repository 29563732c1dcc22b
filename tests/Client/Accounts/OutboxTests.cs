/*
 * Drives the client through outages, restarts and damaged files, and checks that unsent changes
 * reach the account in the end. A typical test connects, makes posts fail with Fail, changes
 * something, calls Mend, and lets time pass or connects again. Unsent changes are kept in a file
 * in Folder, which a later Connect reads and merges with the loaded data: numbers such as coins
 * are added as differences, while other values follow rules of their own. Tests compare three
 * places: what World shows, what the backend's account holds, and which files are left. Files are
 * written and deleted in real time, hence RealTimeWait for them.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Backend;
using Client.Account;
using Client.Physicals;
using Client.StickerBook;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Flow;
using Tech.Pellora;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Velmont.Wrenfold.Shared.Learning;
using Velmont.Wrenfold.Shared.World;
using Velmont.Wrenfold.World.API.Models.Shared;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests that no change is lost on its way from the screen to the account, whatever fails, unless the backend refuses it.</summary>
public sealed class OutboxTests : AccountTestBase
{
    /// <summary>
    /// The tests count this word's results from zero, so one right answer must give exactly one
    /// point.
    /// </summary>
    private const string Word = "0a8d6c1e-0000-4000-8000-00000000000f";
    private const string Hat = "B-Hat-HatAlien";
    private const int ChangedCoins = 300;
    private const int ServerError = 500;

    /// <summary>
    /// A file here carries the name of the session that wrote it, so several programs can leave
    /// their changes side by side.
    /// </summary>
    private static string Folder => Path.Combine(Application.PersistentFolder, "unsent");

    private Account Child => Backend.Accounts["child"];

    /// <summary>
    /// Whether the backend reports an error, breaks the connection or answers with something
    /// unusable, the change counts as unsent and must be repeated.
    /// </summary>
    [Theory]
    [InlineData("503")]
    [InlineData("cut")]
    [InlineData("garbage")]
    [InlineData("body")]
    public void OutboxSendsChangesOnceAnOutageIsOver(string fault)
    {
        Connect();
        Fail(fault);
        ChangeEverything();
        // Flags are posted after 3 s, so 8 s let the posts fail before the outage ends.
        Pass(8);
        AllowErrors("^Http Error");

        Backend.Faults.Mend();
        // The repeats are spaced out, so the end of the outage isn't noticed at once and 20 s are
        // allowed for it.
        Pass(20);
        AssertEverythingIsInTheAccount();
        UntilNothingIsStored();
    }

    /// <summary>
    /// The values must appear right after the restart in both cases, whether or not the backend can
    /// take them by then.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OutboxKeepsChangesWhenTheProgramEndsDuringAnOutage(bool isOverAtTheNextStart)
    {
        Connect();
        Fail("503");
        ChangeEverything();
        // A killed program sends and writes nothing more, so the file must be complete by itself.
        RealTimeWait.Until(() => File.Exists(UnsentFile()) && File.ReadAllText(UnsentFile()).Contains("Outfits"));
        if (isOverAtTheNextStart)
            Backend.Faults.Mend();

        // The first session is neither flushed nor closed, so what appears now can come just from
        // the file and the account's old data.
        Connect();
        Assert.Equal(ChangedCoins, World.FlagStore.GetValue(InGameFlags.Coins, 0));
        Assert.Equal(1, World.LearningData.GetAll().Single(static word => word.ID == Word).Points);
        Assert.Equal(StoryState.Finished, World.StoryThreads.StoryThreads[0].State);
        // The finished point must replace the loaded one; adding it as a further entry would raise
        // the count.
        Assert.Equal(SampleStories, World.StoryThreads.StoryThreads.Count);
        Assert.Equal(7, World.StickerBooks.StickerbookEntries.Single(sticker => sticker.Id == FirstSticker()).Page);
        Assert.Contains(Hat, World.OwnedOutfits.OutfitsOwned);
        Assert.Equal("Zoe", World.Avatar.StudentData.Name);

        Backend.Faults.Mend();
        Pass(20);
        AssertEverythingIsInTheAccount();
        AllowErrors("^Http Error");
    }

    [Fact]
    public void OutboxFileIsPrivateToItsOwner()
    {
        Connect();
        Fail("503");
        World.FlagStore.Set(InGameFlags.Coins, ChangedCoins);
        RealTimeWait.Until(static () => File.Exists(UnsentFile()));
        // Equality also fails if the group or others have any permission, not just if the owner
        // lacks one.
        Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, new FileInfo(UnsentFile()).UnixFileMode);
        AllowErrors("^Http Error");
    }

    [Fact]
    public void OutboxKeepsWhatWasDoneWithoutTheAccountsDataUntilItCanBeMerged()
    {
        // Copied from the account beforehand, because the client can't load its story points in
        // the sessions below.
        var story = Child.List("world", "StoryThreads")[0].ToObject<StoryThread>()!;
        story.State = StoryState.Finished;
        var points = (int)Child.List("world", "StickerbookEntries")[0]["Progression"]!;
        // Here the loading fails, not the posting. Without the account's data the client can't
        // know the totals, so posting its own would overwrite them.
        foreach (var part in new[] { "InGameFlags", "StoryThreads", "StickerbookEntries", "Outfits", "TrackedElement" })
            Backend.Faults.Add("GET world/api/" + part, "503");

        // Two sessions in which nothing can be loaded.
        for (var session = 1; session <= 2; session++)
        {
            Connect();
            // Coins are a sum: the sessions take them from 0 to 5 and from 5 to 10, which later
            // gives SampleCoins + 10.
            World.FlagStore.Set(InGameFlags.Coins, World.FlagStore.GetValue(InGameFlags.Coins, 0) + 5);
            // The floor is a plain value, so the second session's 2 replaces the 1 instead of
            // being added to it.
            World.FlagStore.Set(InGameFlags.Floor, session);
            // Each session adds one step, so the account must later show its old progression plus
            // 2.
            new PlayerStickerTracker(World.StickerBooks).AddProgression(new() { [FirstSticker()] = 1 });
            _ = new Coroutine(() => World.LearningData.SaveResult(Word, LearningCategory.ListenUnderstandWord, true, false));
            Pass(5);
            World.Flush();
        }

        World.OwnedOutfits.RegisterAsOwned(Hat);
        World.StoryThreads.StoryPointChanged(story);
        World.Flush();
        ClaimErrors("^Http Error");
        // Posting was possible throughout, so unchanged coins show that the client held them back
        // by itself.
        Assert.Equal(SampleCoins, Child.Flag((int)InGameFlags.Coins));

        Backend.Faults.Mend();
        Connect();
        Assert.Equal(SampleCoins + 10, World.FlagStore.GetValue(InGameFlags.Coins, 0));
        Pass(5);
        Assert.Equal(SampleCoins + 10, Child.Flag((int)InGameFlags.Coins));
        Assert.Equal(2, Child.Flag((int)InGameFlags.Floor));
        Assert.Equal(points + 2, (int)Child.List("world", "StickerbookEntries")[0]["Progression"]!);
        Assert.Equal((int)StoryState.Finished, (int)Child.List("world", "StoryThreads")[0]["State"]!);
        Assert.Contains(Child.List("world", "Outfits"), static key => (string?)key == Hat);
        // The word has one result from each of the two sessions, and neither may replace the
        // other.
        Assert.Equal(2, PointsOfWord());
        UntilNothingIsStored();
    }

    /// <summary>The child earns 10 and then 40 coins during an outage, and goes on at another computer before this one is started again.</summary>
    [Theory]
    [InlineData("503", 1000, 1050)]
    [InlineData("503", SampleCoins + 10, SampleCoins + 60)]
    [InlineData("503", 20, 70)]
    [InlineData("503", SampleCoins + 50, SampleCoins + 100)]
    // The backend has received the first 10 coins, but its answer was lost.
    [InlineData("cut", null, SampleCoins + 50)]
    [InlineData("done", null, SampleCoins + 50)]
    public void OutboxAddsUnsentCoinsToThoseEarnedElsewhereSince(string firstFault, int? coinsElsewhere, int sum)
    {
        // The session leaves 50 coins unsent, which are added to what the account then holds: 1000
        // gives 1050 and 20 gives 70. If the account happens to hold SampleCoins + 50 already, the
        // sum is still SampleCoins + 100. If the first post did arrive, the account has 10 of them
        // and must get just the other 40.
        Connect();
        Pass(5);
        Fail("503");
        // The first post of coins meets this fault, and those after it the 503 from Fail.
        Backend.Faults.Add("POST world/api/InGameFlags", firstFault, ServerError, times: 1);
        World.FlagStore.Set(InGameFlags.Coins, SampleCoins + 10);
        // The pause exceeds the 3 s before a post, so the 10 coins are sent by themselves and not
        // together with the next 40.
        Pass(4);
        World.FlagStore.Set(InGameFlags.Coins, SampleCoins + 50);
        Pass(4);
        World.Close();
        Backend.Faults.Mend();
        // Null leaves the account as the posts have left it; a number stands for a total reached
        // at another computer.
        if (coinsElsewhere is { } coins)
            CoinsRecord()["Value"] = coins;

        // The first start can't load the coins, so it must not send any.
        Backend.Faults.Add("GET world/api/InGameFlags", "503");
        var coinsBefore = Child.Flag((int)InGameFlags.Coins);
        Connect();
        Pass(5);
        World.Flush();
        Assert.Equal(coinsBefore, Child.Flag((int)InGameFlags.Coins));
        Backend.Faults.Mend();
        // The second start shows that the difference isn't added again once it has been sent.
        for (var start = 1; start <= 2; start++)
        {
            Connect();
            Assert.Equal(sum, World.FlagStore.GetValue(InGameFlags.Coins, 0));
            Pass(5);
            Assert.Equal(sum, Child.Flag((int)InGameFlags.Coins));
        }

        UntilNothingIsStored();
        AllowErrors("^Http Error");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OutboxKeepsWhatWasDoneElsewhereSince(bool hasPlayedElsewhere)
    {
        Connect();
        Fail("503");
        ChangeEverything();
        var sticker = Child.List("world", "StickerbookEntries")[0];
        var points = (int)sticker["Progression"]!;
        // This save raises the progression by 2 as well as setting the page, so both ways of
        // merging can be seen in one record.
        World.StickerBooks.Save(new PlayerSticker { Id = FirstSticker(), Page = 7, Progression = points + 2 });
        World.Close();
        Backend.Faults.Mend();
        var avatar = Child.Data["world"]!["User"]!["Avatar"]!;
        if (hasPlayedElsewhere)
        {
            // The progression is added up, 5 from elsewhere and 2 unsent giving points + 7. The
            // page and the avatar keep the values from elsewhere, but a finished story point wins
            // over a current one.
            sticker["Progression"] = points + 5;
            sticker["Page"] = 3;
            Child.List("world", "StoryThreads")[0]["State"] = (int)StoryState.Current;
            avatar["Name"] = "Ann";
        }

        // Failed posts of the image from before are in the list already, so counting starts here.
        var requests = Backend.Requests.Count;
        Connect();
        Pass(5);
        Assert.Equal(hasPlayedElsewhere ? "Ann" : "Zoe", World.Avatar.StudentData.Name);
        Assert.Equal(hasPlayedElsewhere ? "Ann" : "Zoe", (string?)Child.Data["world"]!["User"]!["Avatar"]!["Name"]);
        // The image belongs to the avatar: if the name was changed elsewhere since, the old
        // picture must not be sent either.
        Assert.Equal(hasPlayedElsewhere ? 0 : 1, Backend.Requests.Skip(requests).Count(static request => request.Address == "world/api/Avatars/image"));
        // Read again, because a post may have put a new record in place of the one held above.
        sticker = Child.List("world", "StickerbookEntries")[0];
        Assert.Equal(hasPlayedElsewhere ? points + 7 : points + 2, (int)sticker["Progression"]!);
        Assert.Equal(hasPlayedElsewhere ? 3 : 7, (int)sticker["Page"]!);
        Assert.Equal((int)StoryState.Finished, (int)Child.List("world", "StoryThreads")[0]["State"]!);
        UntilNothingIsStored();
        AllowErrors("^Http Error");
    }

    [Fact]
    public void OutboxKeepsChangesForTheUserWhoMadeThem()
    {
        Connect();
        Fail("503");
        World.FlagStore.Set(InGameFlags.Coins, ChangedCoins);
        // Signing out during the outage leaves the change unsent, and it must wait for this user
        // to return.
        Run(World.SignOut());
        Backend.Faults.Mend();

        Connect("new");
        // The new account starts with no coins; 300 here would mean that the child's change had
        // been applied to another user.
        Assert.Equal(0, World.FlagStore.GetValue(InGameFlags.Coins, 0));
        World.FlagStore.Set(InGameFlags.Coins, 5);
        Pass(5);
        Assert.Equal(5, Backend.Accounts["new"].Flag((int)InGameFlags.Coins));
        Assert.Equal(SampleCoins, Child.Flag((int)InGameFlags.Coins));
        Run(World.SignOut());

        Connect();
        Pass(5);
        Assert.Equal(ChangedCoins, Child.Flag((int)InGameFlags.Coins));
        // The child's changes are sent now, and must not touch the other account on their way.
        Assert.Equal(5, Backend.Accounts["new"].Flag((int)InGameFlags.Coins));
        ClaimErrors("^Http Error");
    }

    [Fact]
    public void OutboxSendsItsLastChangesAtTheNextStartIfTheTokenHasExpired()
    {
        Backend.Faults.TokenLifeSeconds = 5;
        Connect();
        // One second more than the token lives, so the flush below has no valid token to post
        // with.
        Pass(6);
        World.FlagStore.Set(InGameFlags.Coins, ChangedCoins);
        World.Flush();
        Assert.Equal(SampleCoins, Child.Flag((int)InGameFlags.Coins));

        Connect();
        // The new sign-in brings a new token, with which the change from the file can be sent.
        Until(() => Child.Flag((int)InGameFlags.Coins) == ChangedCoins);
    }

    [Fact]
    public void OutboxRepeatsOnlyTheNewestValue()
    {
        Connect();
        Backend.Faults.Add("POST world/api/StickerbookEntries", "503", times: 2);
        // The five saves concern the same sticker, so each replaces the one before as long as it
        // is unsent.
        for (var page = 1; page <= 5; page++)
            World.StickerBooks.Save(new PlayerSticker { Id = "cat", Page = page });
        Pass(15);
        // Two refused posts and the successful one make three, each with the newest page.
        Assert.Equal([5, 5, 5], Posted("world/api/StickerbookEntries").Select(static body => (int)JObject.Parse(body)["Page"]!));
        ClaimErrors("^Http Error");
    }

    /// <summary>
    /// 400 and 422 reject the change itself, so it is dropped after one post. 403 and 404 may pass,
    /// so it is posted again and the second attempt succeeds.
    /// </summary>
    [Theory]
    [InlineData("400", 1)]
    [InlineData("422", 1)]
    [InlineData("403", 2)]
    [InlineData("404", 2)]
    public void OutboxDropsOnlyAChangeThatTheBackendRejects(string status, int posts)
    {
        Connect();
        Backend.Faults.Add("POST world/api/StoryThreads", status, times: 1);
        World.StoryThreads.StoryPointChanged(new StoryThread { State = StoryState.Current });
        Pass(10);
        Assert.Equal(posts, Posted("world/api/StoryThreads").Count);
        ClaimErrors("^Http Error");
    }

    [Theory]
    [InlineData("507")]
    [InlineData("garbage")]
    public void OutboxSendsOtherChangesWhileOneFails(string fault)
    {
        Connect();
        Backend.Faults.Add("POST world/api/StickerbookEntries", fault);
        World.StickerBooks.Save(new PlayerSticker { Id = "cat" });
        World.FlagStore.Set(InGameFlags.Coins, ChangedCoins);
        // A minute gives the failing sticker time for several attempts, after which the connection
        // must still not count as broken for other changes.
        Pass(60);
        Assert.Equal(ChangedCoins, Child.Flag((int)InGameFlags.Coins));
        World.FlagStore.Set(InGameFlags.Coins, ChangedCoins + 1);
        Pass(5);
        // A flag changed now arrives within 5 s, so it doesn't have to wait for the sticker's next
        // attempt.
        Assert.Equal(ChangedCoins + 1, Child.Flag((int)InGameFlags.Coins));
        World.StickerBooks.Save(new PlayerSticker { Id = "cat", Page = 2 });
        World.OwnedOutfits.RegisterAsOwned(Hat);
        // The flush has a failing change and a good one to send, and the failure must not keep the
        // outfit back.
        World.Flush();
        Assert.Contains(Child.List("world", "Outfits"), static key => (string?)key == Hat);
        AllowErrors("^Http Error");
    }

    [Fact]
    public void OutboxCountsAnAnswerOnceWhenItsReplyWasLost()
    {
        Connect();
        Backend.Faults.Add("POST world/api/TrackedElement", "cut", times: 1);
        for (var i = 0; i < 2; i++)
            _ = new Coroutine(() => World.LearningData.SaveResult(Word, LearningCategory.ListenUnderstandWord, true, false));
        Pass(15);
        // Three posts for two answers: the one whose reply was lost, its repeat, and the other
        // answer.
        Until(() => Posted("world/api/TrackedElement/").Count == 3);
        // The time ends in Z, so it is sent as UTC and doesn't depend on this computer's time
        // zone.
        Assert.All(Posted("world/api/TrackedElement/"), static answer => Assert.Matches("\"LastMaintained\":\"[^\"]+Z\"", answer));
        Pass(1);
        // The repeat must not count as a third result, neither in the account nor in the client.
        Assert.Equal(2, PointsOfWord());
        Assert.Equal(2, World.LearningData.GetAll().Single(static word => word.ID == Word).Points);
    }

    [Fact]
    public void OutboxReportsAndReplacesAnUnreadableFile()
    {
        Connect();
        Fail("503");
        World.FlagStore.Set(InGameFlags.Coins, ChangedCoins);
        World.Close();
        Backend.Faults.Mend();
        // The array is never closed, so no record of the file can be read, unlike in the next
        // test.
        File.WriteAllText(UnsentFile(), "[{");
        AllowErrors("^Http Error");

        Connect();
        ClaimErrors("^The changes that were not sent in an earlier session can't be read");
        World.FlagStore.Set(InGameFlags.Coins, ChangedCoins + 1);
        Pass(5);
        // The lost change must not block new ones, and the coins can be posted as usual.
        Assert.Equal(ChangedCoins + 1, Child.Flag((int)InGameFlags.Coins));
    }

    [Fact]
    public void OutboxSendsTheOtherChangesOfAFileWithADamagedOne()
    {
        LeaveCoinsAndAStickerUnsent();
        AllowErrors("^Http Error");
        // The bad record is put before the good ones, so a reader that stopped at it would lose
        // them.
        File.WriteAllText(UnsentFile(), File.ReadAllText(UnsentFile()).Replace("[{", """[{"Url":"Avatars/image","Key":"","File":"?"},{"""));
        Connect();
        ClaimErrors("^A change that was not sent in an earlier session can't be read");
        Pass(5);
        Assert.Equal(ChangedCoins, Child.Flag((int)InGameFlags.Coins));
        // The bad record is reported and then given up, so it doesn't keep the file alive.
        UntilNothingIsStored();
    }

    [Fact]
    public void OutboxLeavesAFileAndARecordThatItCannotRead()
    {
        LeaveCoinsAndAStickerUnsent();
        AllowErrors("^Http Error");
        var ownFile = UnsentFile();
        // Only the amount of coins is replaced, so the sticker's record in the same file can still
        // be used.
        File.WriteAllText(ownFile, File.ReadAllText(ownFile).Replace(ChangedCoins.ToString(), "many"));
        // Nobody can read a link to itself, not even an administrator.
        var unreadable = ownFile.Replace(ApplicationModule.Current.Session, "other");
        File.CreateSymbolicLink(unreadable, unreadable);
        var warnings = new List<string>();
        EngineLog.Message += (text, _, _) => warnings.Add(text);

        Connect();
        Assert.Contains(warnings, text => text.StartsWith(unreadable, StringComparison.Ordinal));
        ClaimErrors("^A change of InGameFlags .* can't be read");
        // The unreadable amount is ignored, and the coins are those of the account.
        Assert.Equal(SampleCoins, World.FlagStore.GetValue(InGameFlags.Coins, 0));
        Pass(5);
        Assert.Contains(Child.List("world", "StickerbookEntries"), static entry => (string?)entry["Key"] == "cat");
        World.Close();
        // The sticker has been sent, but the file stays because it still holds the record that
        // couldn't be read. The link is left alone too.
        Assert.Equal([unreadable, ownFile], Directory.GetFiles(Folder).Order());
        Assert.Contains("many", File.ReadAllText(ownFile));
    }

    [Fact]
    public void OutboxTakesOverTheChangesOfAnotherProgramThatHasEnded()
    {
        LeaveCoinsAndAStickerUnsent();
        var ownFile = UnsentFile();
        var otherFile = ownFile.Replace(ApplicationModule.Current.Session, "other");
        // Renaming the file makes its changes look like those of another session.
        File.Move(ownFile, otherFile);
        var sessions = Directory.CreateDirectory(Path.Combine(Application.PersistentFolder, "sessions")).FullName;
        // While this log is held open without sharing, the other program counts as running, and
        // its changes must stay where they are.
        using (new FileStream(Path.Combine(sessions, "other.log"), FileMode.Create, FileAccess.Write, FileShare.None))
        {
            Connect();
            Pass(5);
            Assert.Equal(SampleCoins, Child.Flag((int)InGameFlags.Coins));
            Fail("503");
            World.StickerBooks.Save(new PlayerSticker { Id = "cat", Page = 4 });
            World.Close();
            // Closing the session stores the new sticker in its own file beside the other one,
            // without taking anything from that.
            Assert.Equal([otherFile, ownFile], Directory.GetFiles(Folder).Order());
            Backend.Faults.Mend();
        }

        // The log has been released, so the other program has ended and both files are now merged.
        Connect();
        Pass(5);
        Assert.Equal(ChangedCoins, Child.Flag((int)InGameFlags.Coins));
        // Both files hold this sticker, with page 3 in the older one and page 4 in the newer one,
        // and the newer has to win.
        Assert.Equal(4, (int)Child.List("world", "StickerbookEntries").Single(static entry => (string?)entry["Key"] == "cat")["Page"]!);
        UntilNothingIsStored();
        AllowErrors("^Http Error");
    }

    [Fact]
    public void OutboxAddsUpTheCoinsOfTwoProgramsThatHaveBothEnded()
    {
        LeaveCoinsAndAStickerUnsent();
        // The copy holds the same difference as the file, as if two programs had each earned it.
        // With 100 coins in the account, for instance, the sum would be 100 + 2 * 200 = 500.
        File.Copy(UnsentFile(), UnsentFile().Replace(ApplicationModule.Current.Session, "other"));
        Connect();
        Assert.Equal(SampleCoins + 2 * (ChangedCoins - SampleCoins), World.FlagStore.GetValue(InGameFlags.Coins, 0));
        Pass(5);
        Assert.Equal(SampleCoins + 2 * (ChangedCoins - SampleCoins), Child.Flag((int)InGameFlags.Coins));
        UntilNothingIsStored();
        AllowErrors("^Http Error");
    }

    [Fact]
    public void OutboxSendsOtherChangesWhileOneIsNotAnswered()
    {
        const int AnswerMilliseconds = 3000;
        Connect();
        Pass(5);
        Backend.Faults.Add("POST world/api/StickerbookEntries", "slow", AnswerMilliseconds);
        World.StickerBooks.Save(new PlayerSticker { Id = "cat" });
        // The sticker's post must already be on its way, or the outfit might simply be sent before
        // it.
        Until(() => Backend.Requests.Any(static request => request is { Method: "POST", Address: "world/api/StickerbookEntries" }));
        World.OwnedOutfits.RegisterAsOwned(Hat);
        Until(() => Child.List("world", "Outfits").Any(static key => (string?)key == Hat));
        World.FlagStore.Set(InGameFlags.Coins, ChangedCoins);
        World.Flush();
        Assert.Equal(ChangedCoins, Child.Flag((int)InGameFlags.Coins));
        // The sticker is still not stored, which proves that the other changes didn't wait for its
        // slow answer.
        Assert.DoesNotContain(Child.List("world", "StickerbookEntries"), static entry => (string?)entry["Key"] == "cat");
    }

    [Fact]
    public void OutboxSendsItsLastChangesAlthoughTheConnectionFailedShortlyBefore()
    {
        Connect();
        Pass(5);
        Backend.Faults.Add("POST world/api/StickerbookEntries", "cut", times: 1);
        World.StickerBooks.Save(new PlayerSticker { Id = "cat", Page = 3 });
        // The post must have failed and been dealt with before the next save, so that the client
        // is in the pause before its next attempt.
        Until(() => Posted("world/api/StickerbookEntries").Count == 1 && !TaskExtensions.IsAnyPending);
        World.StickerBooks.Save(new PlayerSticker { Id = "cat", Page = 4 });
        // No time passes here, so the flush has to send at once instead of waiting for that pause
        // to end.
        World.Flush();
        Assert.Contains(Child.List("world", "StickerbookEntries"), static entry => (string?)entry["Key"] == "cat" && (int)entry["Page"]! == 4);
    }

    [Fact]
    public void OutboxDoesNotRestoreARemovedOutfitAfterAnOutage()
    {
        Connect();
        Fail("503");
        World.OwnedOutfits.RegisterAsOwned(Hat);
        Pass(1);
        // The outfit was never stored, and its pending addition must not be sent after the
        // removal.
        World.OwnedOutfits.Remove(Hat);
        Pass(5);
        Backend.Faults.Mend();
        Pass(10);
        Assert.DoesNotContain(Child.List("world", "Outfits"), static key => (string?)key == Hat);
        ClaimErrors("^Http Error");
    }

    [Fact]
    public void OutboxKeepsATaughtLessonInTheHistoryUntilItIsSent()
    {
        Choose(Product.WrenfoldTeacherPlatform);
        Connect("teacher");
        var classroom = Pellora.ClassroomService!;
        var hill = classroom.School.School!.Classes![1];
        Wait(classroom.SwitchClass(hill));
        Backend.Faults.Add($"POST classroom/api/classes/{hill.Id}/History", "503");
        _ = new Coroutine(() => classroom.SelectedClass!.PostHistory(new() { LessonName = "Fruit", StartedAt = Clock.UtcNow }));
        // The lesson is shown as soon as it is posted, before the backend has answered.
        Assert.Equal("Fruit", classroom.SelectedClass!.RecentHistory.Single().LessonName);
        Until(() => Posted($"classroom/api/classes/{hill.Id}/History").Count == 1);

        // Connecting again replaces the services, so the class and its store have to be looked up
        // anew. The lesson can now come just from the unsent changes.
        Connect("teacher");
        classroom = Pellora.ClassroomService!;
        hill = classroom.School.School!.Classes![1];
        Wait(classroom.SwitchClass(hill));
        Assert.Equal("Fruit", classroom.SelectedClass!.RecentHistory.Single().LessonName);
        Backend.Faults.Mend();
        Pass(10);
        // Exactly one record must match, so the repeat has not stored the lesson twice.
        var stored = Assert.Single(Backend.Accounts["teacher"].List("classroom", "History"), entry => (string?)entry["ClassId"] == hill.Id.ToString());
        // The entry that is shown takes over the id that the backend has given, so the lesson
        // isn't listed a second time.
        Assert.Equal((string?)stored["Lesson"]!["Id"], classroom.SelectedClass!.RecentHistory.Single().Id.ToString());
        ClaimErrors("^Http Error");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OutboxKeepsTheChosenCourseUntilItIsSent(bool isChosenElsewhereSince)
    {
        Choose(Product.WrenfoldTeacherPlatform);
        Connect("teacher");
        var course = Guid.NewGuid();
        var classroom = Pellora.ClassroomService!;
        var hill = classroom.School.School!.Classes![1];
        Wait(classroom.SwitchClass(hill));
        Backend.Faults.Add($"POST classroom/api/classes/{hill.Id}", "503");
        _ = new Coroutine(() => classroom.SelectedClass!.UpdateCourse(course));
        var stored = Backend.Accounts["teacher"].Data["classroom"]!["School"]!["Classes"]![1]!;
        // The name changes in the account after the client has loaded the class. Sending the
        // course later must not bring the old name back.
        stored["Name"] = "New name";
        if (isChosenElsewhereSince)
        {
            // From here on the course chosen elsewhere is the expected one, as it is newer than
            // the unsent choice.
            course = Guid.NewGuid();
            stored["CourseId"] = course;
        }

        Connect("teacher");
        Assert.Equal(course, Pellora.ClassroomService!.School.School!.Classes![1].CourseId);
        Backend.Faults.Mend();
        Pass(10);
        // Looked up again, since saving the class may replace the record that was read before.
        stored = Backend.Accounts["teacher"].Data["classroom"]!["School"]!["Classes"]![1]!;
        Assert.Equal(course.ToString(), (string?)stored["CourseId"]);
        Assert.Equal("New name", (string?)stored["Name"]);
        // The new sign-in can come before the refusal.
        AllowErrors("^Http Error");
    }

    /// <summary>Waits until the file of unsent changes has been deleted, which happens in the background.</summary>
    private static void UntilNothingIsStored() => RealTimeWait.Until(static () => Directory.GetFiles(Folder).Length == 0);

    /// <summary>
    /// Gives an empty text while there is no folder or file. File.Exists is false for that, so
    /// callers can poll with it. More than one file makes SingleOrDefault throw.
    /// </summary>
    private static string UnsentFile() => Directory.Exists(Folder) ? Directory.GetFiles(Folder, "*.json").SingleOrDefault("") : "";

    /// <summary>
    /// Returns the account's own record, not a copy, so that a test can set its Value to act as
    /// another computer.
    /// </summary>
    private JToken CoinsRecord() => Child.List("world", "InGameFlags").Single(static flag => (int)flag["Key"]! == (int)InGameFlags.Coins);

    private string FirstSticker() => (string)Child.List("world", "StickerbookEntries")[0]["Key"]!;

    /// <summary>
    /// Throws if the account has no record of the word yet, so it is called after an answer must
    /// have arrived.
    /// </summary>
    private int PointsOfWord() => Child.List("world", "TrackedElement").Single(static word => (string?)word["Key"] == Word)["Results"]!.Count();

    /// <summary>Changes two records while the backend fails, and ends the session.</summary>
    private void LeaveCoinsAndAStickerUnsent()
    {
        Connect();
        Fail("503");
        World.FlagStore.Set(InGameFlags.Coins, ChangedCoins);
        World.StickerBooks.Save(new PlayerSticker { Id = "cat", Page = 3 });
        // The session is closed while posts still fail, so that closing can't send the changes and
        // they end up in the file.
        World.Close();
        Backend.Faults.Mend();
    }

    /// <summary>Makes all posts fail that <see cref="ChangeEverything"/> causes.</summary>
    private void Fail(string fault)
    {
        foreach (var path in new[] { "InGameFlags", "TrackedElement", "StoryThreads", "StickerbookEntries", "Outfits", "Avatars", "Avatars/image" })
            Backend.Faults.Add(new Fault("POST world/api/" + path, fault, Body: """{"message":"maintenance"}"""));
    }

    /// <summary>
    /// Makes one change of each kind that the outbox carries, to be checked by
    /// AssertEverythingIsInTheAccount. It needs a connected session whose story points and stickers
    /// have loaded.
    /// </summary>
    private void ChangeEverything()
    {
        World.FlagStore.Set(InGameFlags.Coins, ChangedCoins);
        // Started without waiting, because the answer can't be delivered while the outage lasts.
        _ = new Coroutine(() => World.LearningData.SaveResult(Word, LearningCategory.ListenUnderstandWord, true, false));
        var story = World.StoryThreads.StoryThreads[0];
        // A new object is reported, so the loaded point isn't altered before the store has
        // compared the two.
        World.StoryThreads.StoryPointChanged(
            new StoryThread { StoryThreadId = story.StoryThreadId, StoryPointId = story.StoryPointId, State = StoryState.Finished });
        World.StickerBooks.Save(new PlayerSticker { Id = FirstSticker(), Page = 7 });
        World.Avatar.Save(new StudentData { Name = "Zoe" });
        World.Avatar.UpdateImage([1, 2, 3]);
        World.OwnedOutfits.RegisterAsOwned(Hat);
    }

    private void AssertEverythingIsInTheAccount()
    {
        Assert.Equal(ChangedCoins, Child.Flag((int)InGameFlags.Coins));
        Assert.Equal(1, PointsOfWord());
        Assert.Equal((int)StoryState.Finished, (int)Child.List("world", "StoryThreads")[0]["State"]!);
        Assert.Equal(7, (int)Child.List("world", "StickerbookEntries")[0]["Page"]!);
        Assert.Contains(Child.List("world", "Outfits"), static key => (string?)key == Hat);
        Assert.Equal("Zoe", (string?)Child.Data["world"]!["User"]!["Avatar"]!["Name"]);
        // The image is checked by its successful request, whereas the other changes are compared
        // with the account's data.
        Assert.Contains(Backend.Requests, static request => request is { Address: "world/api/Avatars/image", Status: 200 });
    }
}
