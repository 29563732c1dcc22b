using System.Collections;
using Client.Logging;
using Client.Physicals;
using GameWorld.Learning.Core;
using Tech.Pellora;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>The account of a child in the World edition.</summary>
public sealed class WorldService(SecuredHttpClient client, LocationData location) : PelloraService(client, location)
{
    /// <summary>The player's account record; null if it failed to load, even when signed in.</summary>
    public WorldUser? Account { get; set; }

    public IAdaptiveLearningDataStore LearningData { get; set; } = null!;

    public IAvatarData Avatar { get; set; } = null!;

    public IOwnedOutfits OwnedOutfits { get; set; } = null!;

    public IStoryThreadStore StoryThreads { get; set; } = null!;

    public IStickerbookEntryStore StickerBooks { get; set; } = null!;

    public IClassMatesStore ClassMates { get; set; } = null!;

    internal override bool IsAccountLoaded => Account != null;

    public override IEnumerator InitialiseOnline()
    {
        Close();
        Account = null;
        Analytics = new Analytics(HttpClient);
        yield return InitWorldUser();
        LearningData = new LearningData(HttpClient);
        yield return LearningData.Initialise();
        FlagStore = new InGameFlagStore(HttpClient);
        yield return FlagStore.Initialise();
        Avatar = new AvatarData(this);
        Avatar.Initialise(Account?.Avatar);
        OwnedOutfits = new OwnedOutfits(HttpClient);
        yield return OwnedOutfits.Initialise();
        StoryThreads = new StoryThreadStore(HttpClient);
        yield return StoryThreads.Initialise();
        StickerBooks = new StickerbookEntryStore(HttpClient);
        yield return StickerBooks.Initialise();
        ClassMates = new ClassMatesStore(HttpClient);
        yield return ClassMates.Initialise();
        Initialized = true;
    }

    public override IEnumerator InitialiseOffline()
    {
        Close();
        HttpClient.ContinueAsGuest();
        Account = new WorldUser { LearningJourney = new LearningJourney { InstanceIds = [], ActivityDataSources = [] } };
        ProductFlags = new ProductFlags([]);
        Analytics = new AnalyticsOffline();
        yield return InitialiseGuestStores();
        IsOffline = true;
        Initialized = true;
        ServerLogger.LogMessage("User Logged In As Guest");
    }

    public override IEnumerator RefreshAccount() => InitWorldUser();

    internal override void TakeOver(PelloraService previous)
    {
        base.TakeOver(previous);
        if (previous is not WorldService world)
            return;
        LearningData = world.LearningData;
        Avatar = world.Avatar;
        OwnedOutfits = world.OwnedOutfits;
        StoryThreads = world.StoryThreads;
        StickerBooks = world.StickerBooks;
    }

    internal override void Close()
    {
        base.Close();
        (OwnedOutfits as OwnedOutfits)?.Close();
        (StoryThreads as StoryThreadStore)?.Close();
        (StickerBooks as StickerbookEntryStore)?.Close();
    }

    /// <summary>A routine that creates the stores of a guest. Stores of an earlier guest session keep their progress.</summary>
    private IEnumerator InitialiseGuestStores()
    {
        if (LearningData is not AdaptiveLearningMemoryStore)
        {
            LearningData = new AdaptiveLearningMemoryStore();
            yield return LearningData.Initialise();
        }

        if (FlagStore is not InGameFlagMemoryStore)
        {
            FlagStore = new InGameFlagMemoryStore();
            yield return FlagStore.Initialise();
        }

        if (Avatar is not AvatarDataOffline)
        {
            Avatar = new AvatarDataOffline();
            Avatar.Initialise(null);
        }

        if (OwnedOutfits is not OwnedOutfitsOffline)
        {
            OwnedOutfits = new OwnedOutfitsOffline();
            yield return OwnedOutfits.Initialise();
        }

        if (StoryThreads is not StoryThreadStoreOffline)
        {
            StoryThreads = new StoryThreadStoreOffline();
            yield return StoryThreads.Initialise();
        }

        if (StickerBooks is not StickerboookEntryStoreOffline)
        {
            StickerBooks = new StickerboookEntryStoreOffline();
            yield return StickerBooks.Initialise();
        }

        ClassMates = new ClassMatesStoreOffline();
        yield return ClassMates.Initialise();
    }

    private IEnumerator InitWorldUser()
    {
        var reply = GetUser<WorldUser>("worlduser/");
        yield return reply;
        IsAccountRefused = reply.Available && reply.Value.IsForbidden;
        if (!reply.Succeeded(out var account))
            yield break;
        Account = account;
        Accept(account.Flags, account.RequiresSurvey);
    }
}
