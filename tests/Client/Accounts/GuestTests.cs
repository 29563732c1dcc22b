/*
 * Plays without an account and checks that progress survives a restart, that it stays apart from
 * the accounts of signed-in users, and that no post reaches the backend. PlayAsGuest starts a
 * session by initialising the services and then continuing offline, so calling it again stands for
 * a restart. Signing in uses the same Initialise but then Connect. The teacher tests must choose
 * their product before either step.
 */
using System.Linq;
using Client.Account;
using Client.StickerBook;
using Tech.Pellora;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests of playing without an account: progress is kept, and nothing is sent to the backend.</summary>
public sealed class GuestTests : AccountTestBase
{
    [Theory]
    [InlineData(Product.WrenfoldWorld, Endpoint.VelmontWorld)]
    [InlineData(Product.WrenfoldTeacherPlatform, Endpoint.VelmontClassroom)]
    public void GuestOpensNoConnectionWithoutABackend(Product product, Endpoint endpoint)
    {
        using var connections = new ConnectionListener();
        // Empty settings name no backend, so there is no address to which a connection could be
        // meant to go.
        TestDeployment.Use("{}");
        Choose(product);
        for (var restart = 1; restart <= 3; restart++)
        {
            PlayAsGuest(endpoint);
            Pellora.BaseService!.FlagStore.Set(InGameFlags.Coins, restart);
            Pellora.BaseService.Analytics.SendAnalyticEvent("Playing");
            // The post is refused on this computer for want of a token, and its error is returned
            // to the caller.
            Assert.Equal("Invalid Access Token", Run(Pellora.BaseService.HttpClient.Post<object>("voicesamples", new VoiceSample())).Error);
        }

        // A flag is posted about 3 s after its change, so a wrongly planned post would have been
        // tried within 5 s.
        Pass(5);
        Assert.Equal(0, connections.Count);
        Assert.Equal(0, Backend.SignInPages);
        Assert.True(Pellora.BaseService!.IsOffline);
    }

    [Fact]
    public void GuestProgressIsKeptUntilSomebodySignsIn()
    {
        PlayAsGuest();
        World.FlagStore.Set(InGameFlags.Coins, 7);
        World.StickerBooks.Save(new PlayerSticker { Id = "cat" });
        World.OwnedOutfits.RegisterAsOwned("B-Hat-HatAlien");
        Run(World.LearningData.SaveResult("cat", default, true, false));

        // The second session must find the values of the first in local storage, as nothing was
        // sent.
        PlayAsGuest();
        Assert.Equal(7, World.FlagStore.GetValue(InGameFlags.Coins, 0));
        Assert.Single(World.StickerBooks.StickerbookEntries);
        Assert.Single(World.OwnedOutfits.OutfitsOwned);
        Assert.Equal(1, World.LearningData.GetAll().Single().Points);

        Run(Pellora.Initialise(Endpoint.VelmontWorld));
        Run(Pellora.Connect(false, null));
        // The account's own coins are shown; the guest's 7 are neither added to them nor put in
        // their place.
        Assert.Equal(SampleCoins, World.FlagStore.GetValue(InGameFlags.Coins, 0));

        Run(World.HttpClient.EndSession());
        PlayAsGuest();
        // Signing in has ended the guest's progress, so the next guest starts from nothing and
        // doesn't see the account's coins either.
        Assert.Equal(0, World.FlagStore.GetValue(InGameFlags.Coins, 0));
        Assert.Empty(World.LearningData.GetAll());
    }

    [Fact]
    public void GuestDoesNotPostToTheLastUsersAccount()
    {
        Connect();
        PlayAsGuest();

        // The account object exists for a guest too, so this call must finish without posting.
        Wait(World.Account!.SetLearningJourneyComplete());
        Assert.Equal("Invalid Access Token", Run(World.HttpClient.Post<object>("voicesamples", new VoiceSample())).Error);
        Assert.Empty(Posted("world/api/learningjourney"));
        Assert.Empty(Posted("world/api/voicesamples"));
    }

    [Fact]
    public void GuestLeavesTheLastUserSignedIn()
    {
        Connect();
        PlayAsGuest();
        Run(Pellora.Connect(false, null));
        // The sign-in page was opened by the first Connect. The second one must reuse that sign-in
        // although a guest has played in between.
        Assert.Equal(1, Backend.SignInPages);
        Assert.Equal(SampleCoins, World.FlagStore.GetValue(InGameFlags.Coins, 0));
    }

    [Fact]
    public void GuestTeacherHasAClassAndAllCourses()
    {
        Choose(Product.WrenfoldTeacherPlatform);
        PlayAsGuest(Endpoint.VelmontClassroom);
        var teacher = Pellora.ClassroomService!;

        Assert.Null(Pellora.WorldService);
        Assert.Equal("My Class", teacher.SelectedClass!.Class.Name);
        Assert.Equal("Offline School", teacher.School.School!.Name);
        // The courses are one text separated by commas, so four parts mean four courses.
        Assert.Equal(4, teacher.ProductFlags.GetValue("Courses")!.Split(',').Length);
        Assert.True(teacher.ProductFlags.HasFlag("Levels"));
        Assert.True(teacher.ProductFlags.HasFlag("MyLessons"));
        Assert.False(teacher.ProductFlags.HasFlag("DisableLibrary"));
    }

    [Fact]
    public void GuestTeacherKeepsFlagsAfterReturningToTheSignInScreen()
    {
        Choose(Product.WrenfoldTeacherPlatform);
        PlayAsGuest(Endpoint.VelmontClassroom);
        Pellora.BaseService!.FlagStore.Set(InGameFlags.Coins, 7);
        PlayAsGuest(Endpoint.VelmontClassroom);
        Assert.Equal(7, Pellora.BaseService.FlagStore.GetValue(InGameFlags.Coins, 0));
    }

    [Fact]
    public void GuestTeacherHasNoHistory()
    {
        Choose(Product.WrenfoldTeacherPlatform);
        PlayAsGuest(Endpoint.VelmontClassroom);
        var entry = Pellora.ClassroomService!.SelectedClass!.GetHistoryEntry(default);
        // The entry is finished from the start but has no value, so a caller that waits for it
        // doesn't hang.
        Assert.True(entry.IsDeleted);
        Assert.False(entry.Available);
    }

    private void PlayAsGuest(Endpoint endpoint = Endpoint.VelmontWorld)
    {
        Run(Pellora.Initialise(endpoint));
        Run(Pellora.ContinueOffline());
    }
}
