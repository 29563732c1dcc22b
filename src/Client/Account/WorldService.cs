/*
 * Sets up the account and its stores, either for a signed-in user or for a guest. Both ways run
 * through CreateStores, where a null outbox selects the variants for guests. Online, the account
 * is loaded first, then the stores, and the outbox starts last. The store properties are null
 * until CreateStores has reached them, so callers must wait for the routine to end.
 */
using System.Collections;
using Client.Logging;
using Client.Physicals;
using GameWorld.Learning.Core;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>The account of a child in the World edition.</summary>
public sealed class WorldService(SecuredHttpClient client, LocationData location) : PelloraService(client, location)
{
    private const string UserUrl = "worlduser/";

    private SharedRecords<Avatar>? _avatars;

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
        var outbox = OpenOutbox("world");
        // IsAccountLoaded depends on this field, so clearing it keeps a previous account from
        // passing as loaded if the new load fails.
        Account = null;
        // Must come before InitWorldUser, whose callback passes the loaded avatars to this object.
        // The last lambda reads Account only when it is called, so Account must be set by then.
        _avatars = AvatarData.Share(outbox, () => GetUser<WorldUser>(UserUrl), avatar => Account!.Avatar = avatar);
        Analytics = new Analytics(HttpClient);
        yield return InitWorldUser();
        yield return CreateStores(outbox);
        // Starts only after every store has been created and its Initialise has run.
        outbox.Start();
        Initialized = true;
    }

    public override IEnumerator InitialiseOffline()
    {
        Close();
        HttpClient.ContinueAsGuest();
        // A returning guest gets a new account object too, although their stores are kept.
        Account = new WorldUser { LearningJourney = new LearningJourney { InstanceIds = [], ActivityDataSources = [] } };
        ProductFlags = new ProductFlags([]);
        Analytics = new AnalyticsOffline();
        // A guest who returns to the sign-in screen keeps their progress.
        if (!IsOffline)
            yield return CreateStores(null);
        // Set after the check above, which would otherwise skip creating the stores on the first
        // guest session.
        IsOffline = true;
        Initialized = true;
        ServerLogger.LogMessage("User Logged In As Guest");
    }

    /// <summary>
    /// Loads the account, avatar records and flags again, but leaves the existing stores in place.
    /// </summary>
    public override IEnumerator RefreshAccount() => InitWorldUser();

    /// <summary>A routine that creates and loads all stores, one after the other.</summary>
    /// <param name="outbox">The signed-in user's outbox; null for a guest.</param>
    private IEnumerator CreateStores(Outbox? outbox)
    {
        // The stores are replaced one at a time, and each yield waits for one to finish before the
        // next is created.
        LearningData = outbox == null ? new AdaptiveLearningMemoryStore() : new LearningData(outbox);
        yield return LearningData.Initialise();
        FlagStore = outbox == null ? new InGameFlagMemoryStore() : new InGameFlagStore(outbox);
        yield return FlagStore.Initialise();
        Avatar = outbox == null ? new AvatarDataOffline() : new AvatarData(this, outbox);
        // The account can be null here if it failed to load, and then null is passed on.
        Avatar.Initialise(Account?.Avatar);
        OwnedOutfits = outbox == null ? new OwnedOutfitsOffline() : new OwnedOutfits(outbox);
        yield return OwnedOutfits.Initialise();
        StoryThreads = outbox == null ? new StoryThreadStoreOffline() : new StoryThreadStore(outbox);
        yield return StoryThreads.Initialise();
        StickerBooks = outbox == null ? new StickerboookEntryStoreOffline() : new StickerbookEntryStore(outbox);
        yield return StickerBooks.Initialise();
        ClassMates = outbox == null ? new ClassMatesStoreOffline() : new ClassMatesStore(HttpClient);
        yield return ClassMates.Initialise();
    }

    /// <summary>
    /// The callback sets Account before it hands over the avatars, because the lambda given to
    /// AvatarData.Share writes to Account.
    /// </summary>
    private IEnumerator InitWorldUser() => LoadUser<WorldUser>(UserUrl, account =>
    {
        Account = account;
        // There are no shared avatar records until InitialiseOnline has run, hence the null check.
        _avatars?.Take(AvatarData.RecordsOf(account));
        ApplyFlagsAndAnswerSurvey(account.Flags, account.RequiresSurvey);
    });
}
