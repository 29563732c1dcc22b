/*
 * Runs the whole program and changes the signed-in person in the middle, to check that figure,
 * coins and classes follow the account and that nobody's progress lands in another's. SignIn
 * starts a product and waits until it runs. ChangeUser lets the token expire while refreshes are
 * refused, so that the next save leads to a new sign-in, and then waits for the restarted program.
 * The tests share one backend driver, whose Person and Faults have to be set before the step that
 * they influence.
 */
using System.Linq;
using Client;
using Client.Account;
using Client.Areas.Tutorials;
using Client.EntrySequence;
using Tech.General;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Accounts;

/// <summary>Tests of people who share a computer: somebody else signs in while the program runs.</summary>
public sealed class UserChangeTests : EndToEndTestBase
{
    /// <summary>
    /// Long enough to play between two changes of user, and short enough for LetSomebodyElseSignIn
    /// to outwait.
    /// </summary>
    private const int TokenLifeSeconds = 30;

    private readonly BackendDriver _backend;

    public UserChangeTests() => _backend = Own(new BackendDriver(this));

    /// <summary>
    /// Null while there is no base service, so that the waiting loops can ask for it during a
    /// restart.
    /// </summary>
    private static string? User => Pellora.BaseService?.HttpClient.GetUserName();

    [Fact]
    public void ChildWhoSignsInDuringPlayGetsTheirOwnFigureAndKeepsTheirProgress()
    {
        SignIn(Product.WrenfoldWorld);
        Assert.Equal(AccountTestBase.SampleCoins, Coins);
        var figure = Pellora.WorldService!.Avatar.StudentData.Name;

        ChangeUser("partner");
        Assert.NotEqual(figure, Pellora.WorldService!.Avatar.StudentData.Name);
        Assert.Equal(CoinsOf("partner"), Coins);
        Earn(7);
        // The partner's seven coins must not show up in the account of the child who played
        // before.
        Assert.Equal(AccountTestBase.SampleCoins, CoinsOf("child"));

        // The first child finds everything as it was, although others have played since.
        ChangeUser("new");
        Earn(3);
        ChangeUser("child");
        Assert.Equal(figure, Pellora.WorldService!.Avatar.StudentData.Name);
        Assert.Equal(AccountTestBase.SampleCoins, Coins);
        Earn(1);
    }

    [Fact]
    public void TutorsVisitIsDueAgainWhenAnotherChildSignsInDuringPlay()
    {
        SignIn(Product.WrenfoldWorld);
        Assert.False(MonkeyInstructions.IsDue);
        // Calls the inner step and not ChangeUser, because the visit must be due as soon as the
        // other child has signed in, before the program runs again.
        LetSomebodyElseSignIn("partner");
        Assert.True(MonkeyInstructions.IsDue);
    }

    [Fact]
    public void TeacherWhoSignsInDuringPlayGetsTheirOwnClasses()
    {
        _backend.Person = "teacher";
        SignIn(Product.WrenfoldTeacherPlatform);
        // The ids are copied into an array before the change, to be compared in the same order
        // when the teacher returns.
        var classes = Pellora.ClassroomService!.School.School!.Classes!.Select(static known => known.Id).ToArray();

        ChangeUser("head");
        Assert.Equal(4, Pellora.ClassroomService!.School.School!.Classes!.Count);
        ChangeUser("teacher");
        Assert.Equal(classes, Pellora.ClassroomService!.School.School!.Classes!.Select(static known => known.Id));
    }

    [Fact]
    public void ChildWhoSignsInWhileTheWorldLoadsGetsTheirOwnFigure()
    {
        _backend.Person = "partner";
        // Begin returns without waiting for the running state, which leaves time to change the
        // user during loading. The two checks for Loading prove that the change fell within that
        // time.
        Begin(Product.WrenfoldWorld);
        GoOnUntil(static () => Pellora.Initialized);
        Assert.Equal(ApplicationState.Loading, WrenfoldApp.State);
        _backend.Faults.RefusesRefresh = true;
        _backend.Person = "child";
        // The result is dropped, since the refusal leads to a sign-in that needs further frames;
        // the loop below supplies them and watches for the child's name.
        _ = Pellora.BaseService!.HttpClient.RefreshToken();
        GoOnUntil(static () => User == "child");
        Assert.Equal(ApplicationState.Loading, WrenfoldApp.State);
        _backend.Faults.Mend();
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running);
        Assert.Equal((string?)_backend.Accounts["child"].Data["world"]!["User"]!["Avatar"]!["Name"], Pellora.WorldService!.Avatar.StudentData.Name);
        Assert.Equal(AccountTestBase.SampleCoins, Coins);
    }

    private int CoinsOf(string person) => _backend.Accounts[person].Flag((int)InGameFlags.Coins);

    private void Begin(Product product)
    {
        // Set before the start, because the first token is issued during the sign-in.
        _backend.Faults.TokenLifeSeconds = TokenLifeSeconds;
        Start(product, backend: DeploymentSettings.Current.Backend);
    }

    private void SignIn(Product product)
    {
        Begin(product);
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running);
    }

    /// <summary>Signs somebody else in, and waits until the program runs with their account.</summary>
    private void ChangeUser(string person)
    {
        LetSomebodyElseSignIn(person);
        // Refreshes may work again only now that the other person is in. The short life is set
        // after Mend, so that the next change can outwait the token too.
        _backend.Faults.Mend();
        _backend.Faults.TokenLifeSeconds = TokenLifeSeconds;
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running);
        Assert.Equal(person, User);
    }

    /// <summary>Lets the sign-in expire, and saves a flag, so that the program asks for a new sign-in. Somebody else signs in then.</summary>
    /// <remarks>When this method returns, the program has begun to restart.</remarks>
    private void LetSomebodyElseSignIn(string person)
    {
        _backend.Faults.RefusesRefresh = true;
        _backend.Person = person;
        // 30 + 1 seconds, just past the token's life.
        Wait(TokenLifeSeconds + 1);
        var flags = Pellora.BaseService!.FlagStore;
        // Writing back the value just read causes a save without altering progress; a floor that
        // was never stored is written as 0.
        flags.Set(InGameFlags.Floor, flags.GetValue(InGameFlags.Floor, 0));
        GoOnUntil(() => User == person);
    }

    /// <summary>Earns coins, which must reach the account.</summary>
    private void Earn(int coins)
    {
        var total = Coins + coins;
        Flags.Set(InGameFlags.Coins, total);
        // Looks in the account of whoever is signed in now, so coins saved to somebody else's
        // account would not end the wait.
        GoOnUntil(() => CoinsOf(User!) == total);
    }
}
