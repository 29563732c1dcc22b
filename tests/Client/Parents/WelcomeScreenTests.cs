/*
 * Checks the welcome screen for several kinds of account, from the offer of the learning journey
 * to entering the world, and the question asked before quitting. Both tests sign in to the local
 * backend through the base class.
 */
using Client;
using Client.EntrySequence;
using Xunit;

namespace Tests.Parents;

public sealed class WelcomeScreenTests : SignedInParentTestBase
{
    [Theory]
    [InlineData("child", false)]
    [InlineData("managed", true)]
    [InlineData("expired", true)]
    [InlineData("deleted", true)]
    public void WelcomeScreenOpensTheWorldAndOffersTheLearningJourneyToSchoolAccounts(string account, bool hasLearningJourney)
    {
        SignIn(account);
        Shot($"welcome-{account}");
        Assert.Equal(hasLearningJourney, Sees("LearningJourneyButton"));
        Tap("EnterGWButton_Unlocked");
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running);
    }

    [Fact]
    public void QuitButtonClosesTheProgramOnlyWhenConfirmed()
    {
        SignIn("child");
        // The cancelled attempt comes first, as it must leave neither a quitting host nor a
        // blackout behind.
        Tap("QuitButton");
        Tap("CancelButton");
        Assert.False(Host.IsQuitting);
        Assert.Empty(All("Blackout"));
        Tap("QuitButton");
        Tap("OKButton");
        Assert.True(Host.IsQuitting);
    }
}
