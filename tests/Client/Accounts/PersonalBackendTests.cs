/*
 * Signs in to a backend started with a secret, once for each presented value.
 */
using Client.Account;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests of the backend that ./play starts for one person.</summary>
public sealed class PersonalBackendTests() : AccountTestBase(Secret)
{
    private const string Secret = "only the owner knows this";

    [Theory]
    [InlineData(Secret, true)]
    [InlineData("a guess", false)]
    [InlineData(null, false)]
    public void PersonalBackendSignsInOnlyWithItsSecret(string? presented, bool isSignedIn)
    {
        // Must come before Connect, which signs in with it; a wrong or null secret leaves Pellora
        // uninitialized and logs access_denied.
        Backend.PresentedSecret = presented;
        Connect("child");
        Assert.Equal(isSignedIn, Pellora.Initialized);
        if (!isSignedIn)
            ClaimErrors("^Token Error: access_denied$");
    }
}
