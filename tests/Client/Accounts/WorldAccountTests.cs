/*
 * Checks how a child's stored progress is loaded, changed and saved, by comparing the services
 * under World with the account that the backend holds. Changes are often sent late, so a test lets
 * time go by with Pass or waits with Until before it looks at the posted requests.
 * ConnectAndSettle first gets the language flags out of the way, for tests that count flag
 * requests. PlayBeforeLoading covers the hardest case: a part of the account fails to load, the
 * child plays on, and the play must later be merged with what was stored.
 */
using System;
using System.Linq;
using Client.Account;
using Client.Assets.World.Physicals.Actors_.Player_.Customization;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops;
using Client.CharacterCustomization;
using Client.GameData.Common;
using Client.Physicals;
using Client.StickerBook;
using Newtonsoft.Json.Linq;
using Tech.Flow;
using Tech.Pellora;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Learning;
using Velmont.Wrenfold.Shared.World;
using Velmont.Wrenfold.World.API.Models.Shared;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests of a signed-in child's stored progress, and of the requests that save it.</summary>
public sealed class WorldAccountTests : AccountTestBase
{
    private const string Flags = "world/api/InGameFlags";

    /// <summary>The number of requests that store the two languages in use, at the first sign-in to an account.</summary>
    private const int LanguagePosts = 2;

    /// <summary>
    /// What has reached the account, in contrast to Coins, which is what the running game believes.
    /// The two differ while a change is waiting to be sent.
    /// </summary>
    private int CoinsAtBackend => Backend.Accounts["child"].Flag((int)InGameFlags.Coins);

    private int Coins
    {
        get => World.FlagStore.GetValue(InGameFlags.Coins, 0);
        set => World.FlagStore.Set(InGameFlags.Coins, value);
    }

    [Fact]
    public void WorldServiceLoadsTheWholeAccountOnSignIn()
    {
        Connect();

        Assert.Equal("Charlie Child", World.Account!.FullName);
        Assert.Equal(SampleCoins, Coins);
        Assert.Equal(SampleWords, World.LearningData.GetAll().Count);
        Assert.Equal(500, World.LearningData.GetAll().Sum(static element => element.Points));
        Assert.Equal(SampleOutfits, World.OwnedOutfits.OutfitsOwned.Count);
        Assert.Equal(SampleStories, World.StoryThreads.StoryThreads.Count);
        Assert.Equal(SampleStickers, World.StickerBooks.StickerbookEntries.Count);
        Assert.Equal(8, World.ClassMates.ClassmatesData.Count);
        // The device is reported in a POST of its own, which may arrive after Connect has
        // returned.
        Until(() => Posted("world/api/devices/").Count == 1);
        // The list fixes the order of the requests as well as their number. The device id differs
        // between machines and is replaced before the comparison.
        Assert.Equal(
            """
            GET worlduser/?deviceId=DEVICE&Country=UT&City=Here
            GET TrackedElement/?page=0&pageSize=1000
            GET InGameFlags
            GET Outfits/
            GET StoryThreads
            GET StickerbookEntries
            GET Avatars/ClassmateAvatars?page=0&pageSize=2147483647
            """,
            string.Join('\n', Backend.Requests
                .Where(static request => request.Method == "GET" && request.Address.StartsWith("world/api/"))
                .Select(static request => $"GET {request.Address["world/api/".Length..].Replace(DeviceInfo.DeviceId!, "DEVICE")}")));
    }

    [Fact]
    public void FlagStoreSendsABurstOfChangesAsOneRequest()
    {
        // The language flags go to the same address, so they must have been sent before the
        // counting starts.
        ConnectAndSettle();
        for (var i = 0; i < 10; i++)
        {
            // Ten changes at intervals of 0.25 seconds take 2.5 seconds. After the wait below, 5
            // seconds have passed since the first change and 2.5 since the last, and still nothing
            // may have been sent.
            Coins++;
            Pass(0.25f);
        }

        World.FlagStore.Set(InGameFlags.Floor, 3);
        Pass(2.5f);
        Assert.Equal(SampleCoins + 10, Coins);
        Assert.Equal(LanguagePosts, Posted(Flags).Count);
        Pass(2);
        // Two more requests, one for the coins and one for the floor: the burst is merged per
        // flag.
        Until(() => Posted(Flags).Count == LanguagePosts + 2);
        // The first request after the language flags carries the final total, not one of the steps
        // towards it.
        Assert.Equal($$"""{"Key":{{(int)InGameFlags.Coins}},"Value":{{SampleCoins + 10}}}""", Posted(Flags)[LanguagePosts]);
    }

    [Fact]
    public void WorldServiceFlushSendsPendingChangesInOneRequest()
    {
        ConnectAndSettle();
        for (var i = 0; i < 5; i++)
            Coins++;

        World.Flush();
        // No frame has run yet, so the flags' own delay has not passed.
        Assert.Equal(SampleCoins + 5, CoinsAtBackend);
        // Waits past the usual delay, to show that the flush took the change off the waiting list
        // and that it isn't sent a second time.
        Pass(5);
        Assert.Equal(LanguagePosts + 1, Posted(Flags).Count);
    }

    [Fact]
    public void SignOutSendsPendingChangesDespiteAnExpiredToken()
    {
        Backend.Faults.TokenLifeSeconds = 5;
        ConnectAndSettle();
        // With a life of 5 seconds, the token is out of date when the coin is earned. The sign-out
        // therefore has to renew it and send the coin before it gives the session up.
        Pass(6);
        Coins++;
        Run(World.SignOut());
        Assert.Equal(SampleCoins + 1, CoinsAtBackend);
        Assert.True(World.HttpClient.RequiresAuth);
        Assert.Equal(2, Backend.SignInPages);
    }

    [Fact]
    public void FlagStoreAddsCoinsEarnedBeforeTheAccountLoads()
    {
        var shown = 0;
        PlayBeforeLoading("InGameFlags", () =>
        {
            // The callback must run after the merge, so that whatever it shows is the full amount.
            World.FlagStore.WhenLoadedLate(() => shown = Coins);
            // Nothing is loaded yet, so Coins goes from 0 to 5. The merge has to add this to the
            // stored amount; replacing it would leave the child with 5.
            Coins += 5;
        });
        Until(() => CoinsAtBackend == SampleCoins + 5);
        Assert.Equal(SampleCoins + 5, shown);
    }

    /// <summary>A finished tutorial stays finished, but a child who has found a game difficult may have learned it.</summary>
    [Theory]
    [InlineData(InGameFlags.FishingTutorial_PlayCount, 1, 2, 2)]
    [InlineData(InGameFlags.FishingTutorial_PlayCount, 3, 2, 3)]
    [InlineData(InGameFlags.FishingActivity_PlayerIsStillStruggling, 1, 0, 0)]
    public void FlagStoreMergesAFlagThatWasSetBeforeTheAccountLoads(InGameFlags flag, int stored, int early, int merged)
    {
        // Play counts keep the larger value: 1 and 2 give 2, and 3 and 2 give 3. The struggling
        // flag takes the newer value, so a stored 1 and an early 0 give 0.
        Backend.Accounts["child"].List("world", "InGameFlags").Add(new JObject { ["Key"] = (int)flag, ["Value"] = stored });
        PlayBeforeLoading("InGameFlags", () => World.FlagStore.Set(flag, early));
        // The default of -1 tells a flag that is missing from one that is stored as 0.
        Assert.Equal(merged, World.FlagStore.GetValue(flag, -1));
    }

    [Fact]
    public void StickerTrackerAddsItsPointsToStickersThatLoadLate()
    {
        const string Entries = "world/api/StickerbookEntries";
        var stored = Backend.Accounts["child"].List("world", "StickerbookEntries");
        // Keys, points and page are copied now, because the saves below change the stored
        // stickers.
        var keys = stored.Select(static sticker => (string)sticker["Key"]!).ToList();
        var pointsBefore = stored.Select(static sticker => (int)sticker["Progression"]!).ToList();
        var pageBefore = (int)stored[0]["Page"]!;
        PlayerStickerTracker tracker = null!;
        PlayBeforeLoading("StickerbookEntries", () =>
        {
            // The tracker has to exist before the stickers load, so it is made during the early
            // play.
            tracker = new PlayerStickerTracker(World.StickerBooks);
            tracker.AddProgression(new() { [keys[0]] = 2 });
        });

        Assert.Equal(SampleStickers, tracker.All.Count);
        tracker.AddProgression(new() { [keys[1]] = 1 });
        Until(() => Posted(Entries).Count == 2);
        // The first request comes from the late merge and adds 2 to the first sticker; the second
        // adds 1 to the next. Neither may start again from zero.
        Assert.Equal([pointsBefore[0] + 2, pointsBefore[1] + 1], Posted(Entries).Select(static body => (int)JObject.Parse(body)["Progression"]!));
        Assert.Equal(pageBefore, (int)stored[0]["Page"]!);
    }

    [Fact]
    public void StickerTrackerKnowsTheStickersFromTheMomentTheyLoadLate()
    {
        Backend.Faults.Add("GET world/api/StickerbookEntries", "500", times: 1);
        Connect();
        ClaimErrors("^Http Error");
        var tracker = new PlayerStickerTracker(World.StickerBooks);
        var stored = Backend.Accounts["child"].List("world", "StickerbookEntries")[0];
        var points = (int)stored["Progression"]!;
        // The wait ends as soon as the stickers are there, and points are added at once. A tracker
        // that learnt of them only later would lose the stored points.
        Until(() => World.StickerBooks.StickerbookEntries.Count == SampleStickers);
        tracker.AddProgression(new() { [(string)stored["Key"]!] = 1 });
        Until(() => Posted("world/api/StickerbookEntries").Count == 1);
        Assert.Equal(points + 1, (int)Backend.Accounts["child"].List("world", "StickerbookEntries")[0]["Progression"]!);
    }

    [Fact]
    public void FinishedStoryIsNotReopenedByAWorldThatStartedWithoutTheAccount()
    {
        var finished = Backend.Accounts["child"].List("world", "StoryThreads")[0].ToObject<StoryThread>()!;
        // The story is repeated once before its stored state is known and once after. Neither may
        // send anything, since the account already has it as finished.
        PlayBeforeLoading("StoryThreads", RepeatStory);
        RepeatStory();
        Pass(1);
        Assert.Empty(Posted("world/api/StoryThreads"));

        // Reports the stored story point as current again, which would reopen the story if it were
        // saved.
        void RepeatStory() => World.StoryThreads.StoryPointChanged(
            new StoryThread { StoryThreadId = finished.StoryThreadId, StoryPointId = finished.StoryPointId, State = StoryState.Current });
    }

    [Fact]
    public void LearningDataAddsAnAnswerToEarlierOnesForTheSameWord()
    {
        Connect();
        var word = World.LearningData.GetAll()[7];
        // The saved word moves to the end of the list as a new entry. The object in word keeps its
        // old points, so it can serve for the comparison below.
        Run(World.LearningData.SaveResult(word.ID, word.LearningCategory, true, false));
        Run(World.LearningData.SaveResult("new word", LearningCategory.ListenUnderstandWord, false, false));

        var all = World.LearningData.GetAll();
        Assert.Equal(SampleWords + 1, all.Count);
        Assert.Equal(word.ID, all[^2].ID);
        Assert.Equal(word.Points + 1, all[^2].Points);
        Assert.Equal("new word", all[^1].ID);
        // A wrong answer earns no points but still creates an entry.
        Assert.Equal(0, all[^1].Points);
    }

    [Fact]
    public void LearningDataKeepsOneEntryForAWordThatIsAnsweredSeveralTimesAtOnce()
    {
        Connect();
        var word = World.LearningData.GetAll()[7];
        // ToArray starts the three saves together; otherwise the All below would start new ones
        // each time it looked.
        var answers = Enumerable.Range(0, 3)
            .Select(_ => new Coroutine(() => World.LearningData.SaveResult(word.ID, word.LearningCategory, true, false)))
            .ToArray();
        Until(() => answers.All(static answer => answer.IsDeleted));
        Assert.Equal(SampleWords, World.LearningData.GetAll().Count);
    }

    [Fact]
    public void LearningDataThatFailsToLoadIsLoadedLaterWithTheAnswersGivenMeanwhile()
    {
        // Signing in tries this request twice, so two failures leave the list empty at first.
        Backend.Faults.Add("GET world/api/TrackedElement", "500", times: 2);
        Connect();
        Assert.Empty(World.LearningData.GetAll());
        var known = Backend.Accounts["child"].List("world", "TrackedElement")[7];
        // Points are the number of right results, so one more right answer must give points + 1
        // after the merge.
        var points = known["Results"]!.Count(static isRight => (bool)isRight);
        var loads = 0;
        World.LearningData.WhenLoadedLate(() => loads++);
        // Not waited for here, since the answer is given while the stored words are still missing.
        _ = new Coroutine(() => World.LearningData.SaveResult((string)known["Key"]!, (LearningCategory)(int)known["Category"]!, true, false));

        Pass(10);
        Until(() => loads == 1);
        Assert.Equal(SampleWords, World.LearningData.GetAll().Count);
        // Matches on key and category together, because a word is identified by both. Single also
        // fails if the merge left two entries.
        var word = World.LearningData.GetAll().Single(word => word.ID == (string?)known["Key"] && (int)word.LearningCategory == (int)known["Category"]!);
        Assert.Equal(points + 1, word.Points);
        ClaimErrors("^Http Error");
    }

    [Theory]
    [InlineData("pages", 999999, SampleWords, 2)]
    [InlineData("500", 0, 0, 2)]
    public void LearningDataStopsReadingEndlessOrFailingPages(string fault, int amount, int words, int requests)
    {
        // Reading must end after two requests in both cases: with the sample words when pages keep
        // coming, and with none when they fail.
        Backend.Faults.Add("GET world/api/TrackedElement", fault, amount);
        Connect();
        AllowErrors("^Http Error");
        Assert.Equal(words, World.LearningData.GetAll().Count);
        Assert.Equal(requests, Backend.Requests.Count(static request => request.Address.StartsWith("world/api/TrackedElement")));
    }

    [Fact]
    public void AvatarIsSavedAndLoadedAgain()
    {
        var hat = SmallCatalogue.Free("Hat", Hats.HatAlien);
        SmallCatalogue.Install(hat);
        Connect();
        var look = new StudentData { Name = "Zoe" };
        look.SetOutfit(OutfitSlot.Hat, hat.Object);
        look.SetOutfit(OutfitSlot.Top, "not in the catalogue");
        World.Avatar.Save(look);
        // Save returns before the account is updated, so the test waits for the new name.
        Until(() => World.Account!.Avatar!.Name == "Zoe");
        Assert.Equal("B-Hat-HatAlien", World.Account!.Avatar!.Hat);
        // An outfit that the catalogue doesn't know is saved as none, while the hat gets its
        // catalogue key.
        Assert.Null(World.Account.Avatar.Top);
        Assert.Equal("Charlie Child", World.Account.Avatar.Fullname);

        // Loads the account again, to prove that the key is turned back into the same hat.
        Run(Pellora.Initialise(Endpoint.VelmontWorld));
        Run(Pellora.Connect(false, null));
        Assert.Equal(Hats.HatAlien, World.Avatar.StudentData.GetOutfit(OutfitSlot.Hat));
    }

    [Fact]
    public void AvatarDoesNotReplaceTheSavedOneIfItsAccountCouldNotBeLoaded()
    {
        // Without a number of times, the fault lasts until Mend.
        Backend.Faults.Add("GET world/api/worlduser", "500");
        Connect();
        World.Avatar.Save(new StudentData());
        Backend.Faults.Mend();
        Run(World.RefreshAccount());
        // The account can be read now, but the figure in the game was never the child's own.
        // Saving it would overwrite the real one, so it must still not be posted.
        World.Avatar.Save(new StudentData());
        Pass(1);
        Assert.Empty(Posted("world/api/Avatars"));
        ClaimErrors("^Http Error");
    }

    [Fact]
    public void AvatarKeepsAnUnknownOutfitUntilAnotherIsChosen()
    {
        static OutfitData Top(string name, BoyTshirt key) => new("Top", name, 0, "Both", StudentData.GetOutfitOptionFromEnum(key));
        OutfitData.LoadData([Top("Alien", BoyTshirt.AlienShirt), Top("Stripes", BoyTshirt.BoldStripes)], []);
        // Put into the account before Connect, as a key that the two-item catalogue lacks.
        Backend.Accounts["child"].Data["world"]!["User"]!["Avatar"]!["Top"] = "B-Top-FromTheFuture";
        Connect();

        // The model wears the default in its place.
        World.Avatar.StudentData.Top = BoyTshirt.AlienShirt;
        // The changed name shows when the save has arrived, since the top is expected to stay the
        // same.
        World.Avatar.StudentData.Name = "Zoe";
        World.Avatar.Save(World.Avatar.StudentData);
        Until(() => World.Account!.Avatar!.Name == "Zoe");
        Assert.Equal("B-Top-FromTheFuture", World.Account!.Avatar!.Top);

        World.Avatar.StudentData.Top = BoyTshirt.BoldStripes;
        World.Avatar.Save(World.Avatar.StudentData);
        Until(() => World.Account.Avatar.Top == "B-Top-Stripes");
        World.Avatar.StudentData.Top = BoyTshirt.AlienShirt;
        World.Avatar.Save(World.Avatar.StudentData);
        Until(() => World.Account.Avatar.Top == "B-Top-Alien");
    }

    [Fact]
    public void AvatarSavesAFreeHatInPlaceOfAnUnknownOne()
    {
        var hat = SmallCatalogue.Free("Hat", Hats.HatAlien);
        OutfitData.LoadData([hat], []);
        Backend.Accounts["child"].Data["world"]!["User"]!["Avatar"]!["Hat"] = "B-Hat-FromTheFuture";
        Connect();
        // Unlike the default top in the previous test, the hat replaces the unknown key at the
        // first save.
        World.Avatar.StudentData.Hat = Hats.HatAlien;
        World.Avatar.Save(World.Avatar.StudentData);
        Until(() => World.Account!.Avatar!.Hat == hat.OutfitKey);
    }

    [Fact]
    public void OwnedOutfitsSurviveABadConnection()
    {
        var hat = SmallCatalogue.Free("Hat", Hats.HatAlien);
        var shirt = new OutfitData("Top", "Alien", 10, "Both", StudentData.GetOutfitOptionFromEnum(BoyTshirt.AlienShirt));
        OutfitData.LoadData([hat, shirt], []);
        const string Outfits = "world/api/Outfits/";
        Backend.Faults.Add("GET " + Outfits, "500", times: 1);
        Backend.Accounts["child"].List("world", "Outfits").Add(shirt.OutfitKey);
        Connect();
        var owned = PlayerOutfitsOwn.Create(World.OwnedOutfits);
        // The child owns the shirt, but the list of owned outfits failed to load. Until it is
        // known, nothing may be offered for sale.
        Assert.False(owned.CanPurchaseSomething(100));
        Assert.Empty(Posted(Outfits));
        // Gives the program time to ask for the list again, which succeeds because the fault
        // applied once.
        Pass(6);
        Assert.True(owned[shirt.Asset]);

        Backend.Faults.Add("POST " + Outfits, "500", times: 2);
        owned[hat.Asset] = true;
        Pass(20);
        // Two failed attempts and the one that succeeded.
        Assert.Equal(3, Posted(Outfits).Count);
        Assert.Contains(Backend.Accounts["child"].List("world", "Outfits"), key => (string?)key == hat.OutfitKey);
        ClaimErrors("^Http Error");
    }

    [Fact]
    public void LearningJourneyStaysCompletedAfterAnAccountRefresh()
    {
        Connect();
        Wait(World.Account!.SetLearningJourneyComplete());
        Assert.True(World.Account!.LearningJourney!.Completed);
        // Spoils the local copy on purpose: only a value that was stored at the backend can make
        // it true again.
        World.Account.LearningJourney.Completed = false;
        Run(World.RefreshAccount());
        Assert.True(World.Account.LearningJourney!.Completed);
    }

    [Fact]
    public void EffortCountRestartsAfterPraise()
    {
        Connect();
        for (var i = 0; i < 3; i++)
            GMData.AddGMSequence(true);
        Assert.Equal(3, World.FlagStore.GetValue(InGameFlags._trueEffortCount, 0));
        Assert.True(GMData.TryGiveEffort());
        // The default of 7 would show up if the count were removed and not set to 0.
        Assert.Equal(0, World.FlagStore.GetValue(InGameFlags._trueEffortCount, 7));
        GMData.AddGMSequence(false);
        Assert.Equal(1, World.FlagStore.GetValue(InGameFlags._falseEffortCount, 0));
    }

    [Fact]
    public void EffortCountStartsAtZeroForTheNextAccount()
    {
        Connect();
        GMData.AddGMSequence(false);
        Run(World.HttpClient.EndSession());
        Connect("new");
        // GMData is static and outlives the sign-out. A count carried over from the first account
        // would give 2 here.
        GMData.AddGMSequence(false);
        Assert.Equal(1, World.FlagStore.GetValue(InGameFlags._falseEffortCount, 0));
    }

    [Fact]
    public void InteractiveWorldObserverPostsAnalyticsEvents()
    {
        Connect();
        InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.JoinYoyo, "");
        InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.PlayActivity, "Fishing");
        const string Event = "world/api/Analytics/CreateAnalyticsEvent?key=";
        // The detail is joined to the action with a slash, which is escaped as %2F in the address.
        // An empty detail adds no slash.
        Until(() => Posted(Event + "JoinYoyo").Count == 1 && Posted(Event + "PlayActivity%2FFishing").Count == 1);
        Assert.Equal("", Posted(Event + "JoinYoyo").Single());
    }

    /// <summary>Signs in while a part of the account cannot be read, plays, and then lets that part load.</summary>
    private void PlayBeforeLoading(string part, Action play)
    {
        // The fault must be in place before Connect, which is when the account is first read.
        Backend.Faults.Add("GET world/api/" + part, "500");
        Connect();
        play();
        Pass(10);
        // Saving before the stored part is known could overwrite it, so nothing may be posted for
        // it yet.
        Assert.DoesNotContain(Backend.Requests, request => request.Method == "POST" && request.Address.StartsWith("world/api/" + part));

        Backend.Faults.Mend();
        // Leaves time for a new attempt to load, for the merge, and for the delayed save after it.
        Pass(60);
        ClaimErrors("^Http Error");
    }

    /// <summary>Signs in, and waits until the account knows the two languages in use.</summary>
    private void ConnectAndSettle()
    {
        Connect();
        // Lets the delay of the flag store run out, so that the language flags are on their way.
        Pass(4);
        Until(() => Posted(Flags).Count == LanguagePosts);
    }
}
